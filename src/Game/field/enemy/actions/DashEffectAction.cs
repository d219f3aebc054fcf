namespace app;

/// <summary>Lets the body spin, with a trail behind it, as long as the state lasts. One that was in the air sinks on the way.</summary>
public sealed class DashEffectAction : CharacterAction
{
    const float Spin = 20, Sink = 2.5f;
    float height, angle;

    public DashEffectAction() => isBackground = true;

    public override void start()
    {
        base.start();
        (height, angle) = character?.tumbled ?? default;
        GameManager.Instance?.requestDash().SetParent(model.cachedTransform, false);
    }

    public override void lateUpdate()
    {
        height = Math.Max(height - getDeltaTime() * Sink, 0);
        angle += getDeltaTime() * Spin;
        character?.tumble(height, angle);
    }
}
