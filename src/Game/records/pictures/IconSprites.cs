namespace app;

/// <summary>Icons, 32 x 32, each list in the order of its enumeration.</summary>
public static class IconSprites
{
    static readonly SheetId sheet = new("icons");

    public static readonly SpriteId[]
        weaponEffects = sheet.Sprites("weaponEffect", 19), accessoryEffects = sheet.Sprites("accessoryEffect", 14),
        passives = sheet.Sprites("passive", 11), upgrades = sheet.Sprites("upgrade", 9), classes = sheet.Sprites("class", 4);

    /// <summary>By <see cref="PlayerClass"/> and <see cref="SkillKind"/>.</summary>
    public static readonly SpriteId[][] classSkills = [.. Enumerable.Range(0, 4).Select(job => sheet.Sprites($"skill{job}_", 3))];

    /// <summary>Small ones for rows of figures: attack, defence, muscle, intelligence, vitality, any effect.</summary>
    public static readonly SpriteId[] stats = sheet.Sprites("stat", 6);

    /// <summary>Faint outlines for the empty slots of <see cref="EquipSlot"/>, without the last.</summary>
    public static readonly SpriteId[] emptySlots = sheet.Sprites("empty", 9);

    /// <summary>Closed and open.</summary>
    public static readonly SpriteId[] locks = sheet.Sprites("lock", 2);
    /// <summary>Experience as usual, and raised.</summary>
    public static readonly SpriteId[] experience = sheet.Sprites("exp", 2);
}
