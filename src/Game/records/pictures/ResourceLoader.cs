namespace app;

/// <summary>The pictures of equipment. Variants come from saves and from other players, so one that doesn't exist has no picture.</summary>
public static partial class ResourceLoader
{
    // A weapon's second picture, as the hand holds it, lies this far behind its first.
    public const int HeldVariant = 20;

    const float Brim = 15; // above the neck
    static readonly Sprite?[] underHelm = new Sprite?[HeroSprites.hair.Length];

    public static Sprite? getWeaponSprite(WeaponKind kind, int index) =>
        index < HeldVariant ? find(HeroSprites.weaponIcons[(int)kind], index) : find(HeroSprites.weapons[(int)kind], index - HeldVariant);

    public static Sprite? getStrungBow(int index) => find(HeroSprites.strungBows, index);

    /// <summary>What a bow shoots.</summary>
    public static Sprite? getArrowSprite(int index) => find(HeroSprites.arrows, index);

    /// <summary>A piece as it is worn.</summary>
    public static Sprite? getArmorSprite(WeightClass weight, ArmorPart part, int index) => find(HeroSprites.armor[(int)weight], index, part);

    /// <summary>Hair as it is seen under a helm: only below the brim.</summary>
    public static Sprite getHair(int cut, Sprite? helm)
    {
        var hair = Assets.Get(HeroSprites.hair[cut]);
        if (helm == null || helm == Assets.Get(HeroSprites.headband) || HeroSprites.tails.Contains(cut)) return hair;
        float hidden = -Brim - hair.Top;
        return underHelm[cut] ??= hair with { V = hair.V + hidden, Height = hair.Height - hidden, Top = -Brim };
    }

    /// <summary>Body armour, helm or boots as they lie in the bag.</summary>
    public static Sprite? getArmorIcon(WeightClass weight, ArmorPart part, int index) => find(HeroSprites.armorIcons[(int)weight], index, part);

    public static Sprite? getAccessorySpriteA(int index) => find(HeroSprites.rings, index);
    public static Sprite? getAccessorySpriteB(int index) => find(HeroSprites.charms, index);

    /// <summary>Whether the armour has all these options.</summary>
    public static bool isOption(ArmorOption mask, WeightClass weight, int index) =>
        Assets.Get(HeroSprites.sheet).Values.TryGetValue(HeroSprites.armorOptions(weight, index), out string? options)
        && Enum.Parse<ArmorOption>(options).HasFlag(mask);

    static Sprite? find(SpriteId[] variants, int index) => index < variants.Length ? Assets.Get(variants[index]) : null;
    static Sprite? find(SpriteId[][] variants, int index, ArmorPart part) => index < variants.Length ? find(variants[index], (int)part) : null;
}
