namespace app;

/// <summary>
/// The pictures of the hero and of everyone with a body like his. Kinds, weight classes, variants and looks are the numbers that items and
/// characters carry. The sheet's values tell for each armour, such as "heavy2", which ArmorOption it has.
/// </summary>
public static class HeroSprites
{
    public static readonly SheetId sheet = new("hero");
    public static readonly RigId rig = sheet.Rig("hero");

    public static readonly SpriteId[] heads = series("head", 4), mouths = series("mouth", 4), eyes = series("eye", 8), hair = series("hair", 16);

    /// <summary>What shows without armour and boots.</summary>
    public static readonly SpriteId body = sheet.Sprite("undressed body"), leg = sheet.Sprite("undressed leg"),
        upperArm = sheet.Sprite("undressed upper arm"), lowerArm = sheet.Sprite("undressed lower arm");

    /// <summary>A part that shows nothing, such as an empty hand.</summary>
    public static readonly SpriteId empty = sheet.Sprite("empty");

    static SpriteId[] series(string name, int count) => [.. Enumerable.Range(0, count).Select(i => sheet.Sprite($"{name}{i}"))];
}
