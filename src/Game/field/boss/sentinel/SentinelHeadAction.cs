namespace app;

/// <summary>Gives the eye an order, and waits until it hovers again unless told otherwise. Nothing happens before it has come up.</summary>
public sealed class SentinelHeadAction(SentinelHeadState headState, bool noWait = false) : SentinelBossAction
{
    EnemySentinelBossHead core => boss.HeadCore;

    public override void start()
    {
        base.start();
        if (core.isUp) core.setState(headState);
        isFinished = noWait || !core.isUp;
    }

    public override void update() => isFinished = core.isUp && core.isState(SentinelHeadState.Wait);
}
