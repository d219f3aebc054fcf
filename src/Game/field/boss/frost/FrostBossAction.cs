namespace app;

/// <summary>Turns the chain of wheels round its head: faster for so many frames, and then slower until it stands.</summary>
public sealed class FrostBossAction(float duration) : BossAction
{
    const float Acceleration = 0.001f, TopSpeed = 0.1f, FirstSound = 60, SoundEvery = 80; // radians a frame

    float elapsed, angularSpeed, soundTimer;

    public override void start()
    {
        base.start();
        (elapsed, angularSpeed, soundTimer) = (0, 0, FirstSound);
    }

    public override void update()
    {
        float frames = getDeltaTime();
        if ((soundTimer -= frames) <= 0)
        {
            soundTimer += SoundEvery;
            if (elapsed <= duration) SEManager.Instance?.RequestSE(SE.heavySwing);
        }
        elapsed += frames;
        if (elapsed < duration) angularSpeed = MathF.Min(angularSpeed + Acceleration * frames, TopSpeed);
        else if ((angularSpeed -= Acceleration * frames) <= 0)
        {
            isFinished = true;
            return;
        }
        model.moveDirection += angularSpeed * frames;
    }
}
