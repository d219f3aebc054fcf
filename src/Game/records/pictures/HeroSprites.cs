namespace app;

/// <summary>
/// The pictures of the hero and of everyone with a body like his. Kinds, weight classes, variants and looks are the numbers that items and
/// characters carry.
/// </summary>
public static class HeroSprites
{
    public static readonly SheetId sheet = new("hero");
    public static readonly RigId rig = sheet.Rig("hero");

    /// <summary>How many heads, haircuts and clothes of each weight are there for heroes. Those that follow belong to the people.</summary>
    public const int heroHeads = 4, heroHair = 16, heroVariants = 4;
    const int folkHeads = 18, folkHair = 2, outfits = 22, dyes = 5, firstRare = 2, rares = heroVariants - firstRare;

    /// <summary>By a character's skin, eye and hair. A mouth is the head of the same number that speaks; the third eye is closed.</summary>
    public static readonly SpriteId[] heads = sheet.Sprites("head", heroHeads + folkHeads), mouths = sheet.Sprites("mouth", heroHeads + folkHeads),
        eyes = sheet.Sprites("eye", 8), hair = sheet.Sprites("hair", heroHair + folkHair);

    public static readonly SpriteId closedEyes = eyes[2];

    /// <summary>Haircuts whose tails hang down beside a hat, from higher than its brim.</summary>
    public static readonly int[] tails = [3, 7];

    /// <summary>Eyes pressed together, with a mouth that covers the head's own.</summary>
    public static readonly SpriteId wince = sheet.Sprite("wince");

    /// <summary>What shows without armour and boots.</summary>
    public static readonly SpriteId body = sheet.Sprite("undressed body"), leg = sheet.Sprite("undressed leg"),
        upperArm = sheet.Sprite("undressed upper arm"), lowerArm = sheet.Sprite("undressed lower arm");

    /// <summary>A part that shows nothing, such as an empty hand.</summary>
    public static readonly SpriteId empty = sheet.Sprite("empty");

    /// <summary>
    /// By <see cref="WeaponKind"/> and rarity: what the hand holds. Fist weapons take the place of the lower arms; a flail is its ball.
    /// </summary>
    public static readonly SpriteId[][] weapons = byKind("");

    /// <summary>By <see cref="WeaponKind"/> and rarity: the same drawn for the bag.</summary>
    public static readonly SpriteId[][] weaponIcons = byKind(" icon");

    /// <summary>
    /// The halves of a bow's string, for the parts StringU and StringD. They are shown and hidden with the bow, and the clips draw them.
    /// </summary>
    public static readonly SpriteId[] bowstring = sheet.Sprites("bowstring", 2);

    /// <summary>By rarity: a bow with its string, for whoever only holds it.</summary>
    public static readonly SpriteId[] strungBows = sheet.Sprites("strung bow", 4);

    /// <summary>By the rarity of the bow. They fly to the right.</summary>
    public static readonly SpriteId[] arrows = sheet.Sprites("arrow", 4);

    /// <summary>Finds that are still sealed: rare weapon, rare armour, other weapon, other armour.</summary>
    public static readonly SpriteId[] sealedSprites = sheet.Sprites("sealed", 4);

    /// <summary>By <see cref="WeightClass"/> and variant: body, helm, leg, upper arm and lower arm, in this order.</summary>
    public static readonly SpriteId[][][] armor =
        [.. names<WeightClass>((int)WeightClass.Max).Select((weight, i) => Enumerable.Range(0, heroVariants + (i == (int)WeightClass.Bare ? outfits : dyes * rares))
            .Select(variant => pieces(weight + variant)).ToArray())];

    /// <summary>The one helm that lets the hair stand out above it.</summary>
    public static readonly SpriteId headband = armor[(int)WeightClass.Normal][0][(int)ArmorPart.Helm];

    /// <summary>The regions that dye what is rare there, by their dyes; elsewhere it is as it was made.</summary>
    static readonly Dictionary<BiomeId, int> dyeOf = new()
    {
        [BiomeId.Snow] = 0, [BiomeId.Volcano] = 1, [BiomeId.Wasteland] = 2, [BiomeId.DeepForest] = 3, [BiomeId.Cave] = 4, [BiomeId.Fort] = 4,
        [BiomeId.BattleField] = 1,
    };

    /// <summary>The variant of an armour that is found in a region.</summary>
    public static int armorOf(BiomeId region, ItemRarity rarity) =>
        rarity >= ItemRarity.Rare && dyeOf.TryGetValue(region, out int dye) ? heroVariants + dye * rares + (int)rarity - firstRare : (int)rarity;

    /// <summary>By <see cref="WeightClass"/> and variant: body, helm and boots drawn for the bag.</summary>
    public static readonly SpriteId[][][] armorIcons = [.. armor.Select((weight, i) =>
        weight.Take(i == (int)WeightClass.Bare ? heroVariants : weight.Length)
            .Select(pieces => pieces.Take(3).Select(piece => sheet.Sprite(piece.Name + " icon")).ToArray()).ToArray())];

    /// <summary>Accessories by rarity: rings, and charms for the second set.</summary>
    public static readonly SpriteId[] rings = sheet.Sprites("ring", 4), charms = sheet.Sprites("charm", 4);

    /// <summary>The sheet's value of this name tells the options of an armour, such as "OVERWRAP, FULLFACE".</summary>
    public static string armorOptions(WeightClass weight, int variant) => $"{weight.ToString().ToLowerInvariant()}{variant}";

    static SpriteId[] pieces(string name) => [.. new[] { "body", "helm", "leg", "upper arm", "lower arm" }.Select(piece => sheet.Sprite($"{name} {piece}"))];

    // Bare hands have no picture of their own.
    static SpriteId[][] byKind(string end) =>
        [.. names<WeaponKind>((int)WeaponKind.Max).Select((name, kind) => kind == 0 ? [empty, empty, empty, empty] : sheet.Sprites(name, 4, end))];

    static IEnumerable<string> names<T>(int count) where T : struct, Enum => Enum.GetNames<T>().Take(count).Select(n => n.ToLowerInvariant());
}
