namespace app.vfx;

/// <summary>Lets the wind of the stage blow through a field of particles, and each gust be seen.</summary>
[Runs(Phase.Effects)]
public sealed class WindController : Component
{
    const float Strength = 100, Gusty = 0.3f;

    public required ForceField Field { get; init; }

    /// <summary>Streaks that fly to the right of their object.</summary>
    public ParticleSystem? Gust { get; init; }

    protected override void OnUpdate()
    {
        var wind = GameManager.Instance?.windVector ?? default;
        (Field.DirectionX, Field.DirectionY) = (wind.X * Strength, wind.Y * Strength);
        if (Gust == null) return;
        bool blows = MathF.Abs(wind.X) > Gusty;
        if (blows) Gust.Object.LocalScale = new(MathF.Sign(wind.X), 1, 1);
        if (blows == Gust.IsEmitting) return;
        if (blows) Gust.Play();
        else Gust.Stop();
    }
}
