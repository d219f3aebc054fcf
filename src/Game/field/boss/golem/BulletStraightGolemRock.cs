namespace app;

/// <summary>A piece of the meadow. It rolls as it flies, and wherever it lands the ground shakes.</summary>
public sealed class BulletStraightGolemRock : BulletStraight
{
    const float RollSpeed = 0.2f;

    protected override void OnCreate()
    {
        base.OnCreate();
        getState(ConvertUtil.toInt(StraightBulletState.Loop))!.addEveryFrame(() => rotationZ += RollSpeed * deltaTime);
    }

    protected override void onImpact()
    {
        base.onImpact();
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        SEManager.Instance?.RequestSE(SE.blast);
    }
}
