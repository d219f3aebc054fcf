namespace app.vfx;

/// <summary>Lets the wind of the stage blow through a field of particles.</summary>
[Runs(Phase.Effects)]
public sealed class WindController : Component
{
    const float Strength = 100;

    public required ForceField Field { get; init; }

    protected override void OnUpdate()
    {
        var wind = GameManager.Instance?.windVector ?? default;
        (Field.DirectionX, Field.DirectionY) = (wind.X * Strength, wind.Y * Strength);
    }
}
