namespace app;

/// <summary>Throws the body up in three hops, each lower than the last, and lets it rest. The character itself stays on the ground.</summary>
public sealed class BodyHopAction : CharacterAction
{
    const float Spin = 20, RestFrames = 20;
    static readonly (float frames, float height)[] hops = [(30, 64), (20, 32), (10, 16)];

    int phase;
    float timer;

    public override void start()
    {
        base.start();
        (phase, timer) = (0, 0);
    }

    public override void lateUpdate()
    {
        if (phase > hops.Length) isFinished = true;
        if (isFinished) return;
        timer += getDeltaTime();
        var (frames, height) = phase < hops.Length ? hops[phase] : (RestFrames, 0);
        bool isOver = timer >= frames;
        character?.tumble(isOver ? 0 : height * MathF.Sin(MathF.PI * timer / frames), isOver || phase > 0 ? 0 : timer * Spin);
        if (isOver) (phase, timer) = (phase + 1, 0);
    }
}
