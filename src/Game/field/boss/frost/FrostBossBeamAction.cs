namespace app;

/// <summary>The head spouts opposite the wheels, so the chain gets a second arm. It grows slowly, and ends with its state at the latest.</summary>
public sealed class FrostBossBeamAction : BossAction
{
    const float Length = 224, Delay = 60, GrowFrames = 70;

    PoolRef<Bullet> beam;
    float timer;

    public FrostBossBeamAction()
    {
        isBackground = true;
        GameManager.Instance?.prepare<Bullet>(Euroza.beam);
    }

    public override void start()
    {
        base.start();
        timer = 0;
    }

    public override void update()
    {
        bool isDue = timer < Delay;
        timer += getDeltaTime();
        if (timer < Delay) return;
        if (isDue) begin();
        float length = Length * MathUtil.ease(MathF.Min((timer - Delay) / GrowFrames, 1), EaseMode.EaseIn);
        if (beam.value is { } arm) arm.position = VectorMath.unit(model.moveDirection) * MathF.Max(length, 1);
    }

    public override void exit()
    {
        beam.value?.kill();
        beam = default;
    }

    void begin()
    {
        beam = model.requestBullet(Euroza.beam, default, 0);
        SEManager.Instance?.RequestSE(SE.iceShot);
    }
}
