namespace app;

/// <summary>Shoots at where the target is, again and again, the first time after one interval.</summary>
public sealed class FrostBodyShotAction(float interval) : CallbackLoopAction<EnemyFrostBossBody>
{
    float timer;

    public override void start()
    {
        base.start();
        timer = 0;
    }

    public override void update()
    {
        base.update();
        timer += getDeltaTime();
        if (timer < interval) return;
        timer -= interval;
        owner.requestBullet(Euroza.trout, owner.position, MathUtil.angle(owner.targetCOG - owner.position));
        SEManager.Instance?.RequestSE(SE.iceShot);
    }
}
