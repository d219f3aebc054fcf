namespace app;

/// <summary>
/// The lamp's beam: it grows out of the head to where the target is, burns there for so long while its end follows, and closes. Whoever interrupts it
/// puts it out at once.
/// </summary>
public sealed class SentinelTweenAction(float duration) : SentinelBossAction
{
    enum Step { Charge, Fire, Shrink }

    const float ChargeFrames = 30, ShrinkFrames = 30, AimFrames = 30, Thickness = 32;

    PoolRef<BulletStay> beamBullet;
    Vector3 aimPoint, aimVelocity;
    float timer;
    Step step;

    SpriteRenderer lazer => boss.Lazer;

    /// <summary>Straight down without a target.</summary>
    public override void start()
    {
        base.start();
        (timer, step, aimVelocity) = (0, Step.Charge, default);
        aimPoint = boss.targetModel?.position ?? lazer.Object.Position with { Y = 0 };
        lazer.Object.LocalScale = Vector3.One;
        lazer.Object.Active = true;
        draw(0);
    }

    public override void update()
    {
        timer += getDeltaTime();
        if (step != Step.Shrink && boss.targetModel is { } target)
            aimPoint = SmoothDamp.dampToward(aimPoint, target.position, ref aimVelocity, AimFrames, getDeltaTime());
        switch (step)
        {
            case Step.Charge:
                if (timer >= ChargeFrames) ignite();
                draw(step == Step.Charge ? timer / ChargeFrames : 1);
                break;
            case Step.Fire:
                draw(1);
                beamBullet.value?.position = aimPoint;
                if (timer >= duration) close();
                break;
            case Step.Shrink:
                lazer.Object.LocalScale = new(1, Math.Max(1 - timer / ShrinkFrames, 0), 1);
                isFinished = timer >= ShrinkFrames;
                break;
        }
    }

    void ignite()
    {
        (step, timer) = (Step.Fire, 0);
        beamBullet = boss.requestBullet(Judarl.scorch, aimPoint, 0) as BulletStay;
    }

    void close()
    {
        (step, timer) = (Step.Shrink, 0);
        release();
    }

    void release()
    {
        beamBullet.value?.erase();
        beamBullet = default;
    }

    /// <summary>So much of the way to its aim. It lies in the plane of the picture.</summary>
    void draw(float share)
    {
        var way = aimPoint - lazer.Object.Position;
        lazer.Size = new(MathUtil.length(way) * share, Thickness);
        lazer.Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(MathUtil.angle(way))));
    }

    public override void exit()
    {
        release();
        lazer.Object.Active = false;
    }
}
