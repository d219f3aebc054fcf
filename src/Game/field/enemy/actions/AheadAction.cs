namespace app;

/// <summary>Points the body the way it flies for so many frames after the wind-up, also up and down the floor: its picture only looks aside.</summary>
public sealed class AheadAction : CharacterAction
{
    const float TurnFrames = 4;
    readonly float windUp, frames;
    float timer;

    public AheadAction(float windUp, float frames) => (this.windUp, this.frames, isBackground) = (windUp, frames, true);

    public override void start()
    {
        base.start();
        timer = -windUp;
    }

    public override void lateUpdate()
    {
        timer += getDeltaTime();
        float share = Math.Min(Math.Min(timer, frames - timer) / TurnFrames, 1);
        if (share <= 0 || character is not { BodyTransform: { } body }) return;
        var way = VectorMath.unit(model.moveDirection);
        character.tumble(body.LocalPosition.Y, share * MathF.Atan2(way.Y, MathF.Abs(way.X)) * 180 / MathF.PI);
    }
}
