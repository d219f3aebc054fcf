namespace app;

/// <summary>Moves a shot with whom it sticks in. It comes after the models, as they throw up and turn their bodies late in each frame.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class BulletRide(Action follow) : Component
{
    protected override void OnLateUpdate() => follow();
}
