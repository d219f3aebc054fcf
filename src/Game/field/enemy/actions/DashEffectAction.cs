namespace app;

/// <summary>Lets the body spin, with a trail behind it, as long as the state lasts.</summary>
public sealed class DashEffectAction : CharacterAction
{
    const float Spin = 20;
    float angle;

    public DashEffectAction() => isBackground = true;

    public override void start()
    {
        base.start();
        angle = 0;
        GameManager.Instance?.requestDash().SetParent(model.cachedTransform, false);
    }

    public override void lateUpdate()
    {
        angle += getDeltaTime() * Spin;
        character?.tumble(0, angle);
    }
}
