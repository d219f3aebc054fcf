namespace app;

/// <summary>
/// Gives an arm an order, also in the middle of another one. While it gets up it only listens when the tower dies. The order can wait until the arm
/// hangs still again.
/// </summary>
public sealed class SentinelArmAction(SentinelArmState armState, bool isRight, bool waitForLoop = false) : SentinelBossAction
{
    BulletSentinelBossArm arm => isRight ? boss.ArmR : boss.ArmL;

    public override void start()
    {
        base.start();
        if (armState >= SentinelArmState.Die || !arm.isState(SentinelArmState.Wakeup)) arm.setState(armState, true);
        isFinished = !waitForLoop;
    }

    public override void update() => isFinished = arm.isState(SentinelArmState.Loop);
}
