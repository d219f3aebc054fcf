namespace app;

/// <summary>Leaps to the model's target position, so high at the middle; the shadow stays on the ground.</summary>
public sealed class JumpToAction(float time, float height) : ModelAction
{
    float timer;
    Vector3 startPosition, endPosition;

    /// <summary>No leap is longer than this; below 0 all are.</summary>
    public float maxDistance { get; init; } = -1;

    public override void start()
    {
        base.start();
        timer = 0;
        (startPosition, endPosition) = (model.position, model.targetPosition);
        var way = endPosition - startPosition;
        float length = way.Length();
        if (maxDistance >= 0 && length > maxDistance) endPosition = startPosition + way * (maxDistance / length);
    }

    public override void update()
    {
        timer += getDeltaTime();
        if (timer >= time)
        {
            model.position = endPosition;
            isFinished = true;
            land();
            return;
        }
        float share = timer / time, rise = MathF.Sin(MathF.PI * share);
        var ground = Vector3.Lerp(startPosition, endPosition, share);
        model.shadow?.setSize(1 - rise / 2);
        model.lift = rise * height;
        model.position = ground + new Vector3(0, model.lift, 0);
    }

    /// <summary>Who is torn out of it falls to the ground below him: his next movement begins with his body where it was.</summary>
    public override void exit()
    {
        model.position -= new Vector3(0, model.lift, 0);
        model.BodyTransform?.LocalPosition += new Vector3(0, model.lift * GameConstants.upright.Y, 0);
        land();
    }

    void land()
    {
        model.lift = 0;
        model.shadow?.setSize(1);
    }
}
