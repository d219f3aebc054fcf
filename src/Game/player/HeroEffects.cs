namespace app;

/// <summary>The effects that hang on the hero, by their places in his list.</summary>
public static class HeroEffects
{
    public const int Dust = 0, Impact = 1, ImpactRing = 2, Evade = 3, Landing = 4, Flare = 5, Aura = 6;
}
