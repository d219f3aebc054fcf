namespace app;

/// <summary>How chests and what comes out of them shine, by rarity.</summary>
public sealed partial class TreasureBox
{
    public static readonly Vector4 RareParticleColor = new(0.9f, 0.5f, 1, 0.76f), LegendaryParticleColor = new(1, 0.6f, 0, 0.76f);
}
