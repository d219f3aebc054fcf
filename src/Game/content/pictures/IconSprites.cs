namespace app;

/// <summary>Icons, 32 x 32, each list in the order of its enumeration.</summary>
public static class IconSprites
{
    static readonly SheetId sheet = new("icons");

    public static readonly SpriteId[]
        weaponEffects = series("weaponEffect", 19), armorEffects = series("armorEffect", 5), accessoryEffects = series("accessoryEffect", 14),
        passives = series("passive", 11), upgrades = series("upgrade", 9), classes = series("class", 4), sortKeys = series("sort", 7);

    /// <summary>By <see cref="PlayerClass"/> and <see cref="SkillKind"/>.</summary>
    public static readonly SpriteId[][] classSkills = [.. Enumerable.Range(0, 4).Select(job => series($"skill{job}_", 3))];

    /// <summary>Small ones for rows of figures: attack, defence, muscle, intelligence, vitality, any effect.</summary>
    public static readonly SpriteId[] stats = series("stat", 6);

    /// <summary>Faint outlines for the empty slots of <see cref="EquipSlot"/>, without the last.</summary>
    public static readonly SpriteId[] emptySlots = series("empty", 9);

    /// <summary>Closed and open.</summary>
    public static readonly SpriteId[] locks = series("lock", 2);
    /// <summary>Experience as usual, and raised.</summary>
    public static readonly SpriteId[] experience = series("exp", 2);

    static SpriteId[] series(string name, int count) => [.. Enumerable.Range(0, count).Select(i => sheet.Sprite($"{name}{i}"))];
}
