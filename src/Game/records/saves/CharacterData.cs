/*
 * Holds one character's look, class, skill levels and worn items, and moves them to and from a
 * save. The constructor and readBody both call ensureMinSkillLevels, so the lowest allowed levels
 * hold for new and loaded characters alike. readBody and writeBody must go through the same values
 * in the same order, because nothing in the data marks where a value starts. Look numbers, class
 * and skill levels are brought into range on reading, not in their setters.
 */
namespace app;

/// <summary>One playable character: name, level, look, class skills and what it wears.</summary>
public sealed partial class CharacterData : SaveRecord
{
    public const int MaxSkillLevel = 5;
    /// <summary>
    /// The reserved bytes close the record: reading skips them and writing leaves the same number,
    /// so both sides must use this one count.
    /// </summary>
    const int ReservedBytes = 56, SkillColumns = 8;

    public ulong exp { get; set; }
    public ushort level { get; set; } = 1;

    public byte skin { get; set; }
    public byte eye { get; set; }
    public byte hair { get; set; }

    /// <summary>Hues are shifts in turns.</summary>
    public float hairHue { get; set; }
    public float eyeHue { get; set; }
    public float hairSaturation { get; set; } = 1;
    public float eyeSaturation { get; set; } = 1;
    public float hairBrightness { get; set; }

    public byte classId { get; set; }
    public CharacterFlag flags { get; set; } = CharacterFlag.None;

    /// <summary>
    /// One row of eight columns per class, laid end to end: row 1, column 2 is at 1 * 8 + 2 = 10.
    /// </summary>
    readonly byte[] skillLevels = new byte[8 * SkillColumns];
    readonly ItemData?[] equipment = new ItemData?[(int)EquipSlot.Max];

    public CharacterData() => ensureMinSkillLevels();

    public ItemData? getEquipment(EquipSlot slot) => equipment[(int)slot];
    public void setEquipment(EquipSlot slot, ItemData? item) => equipment[(int)slot] = item;
    public void clearEquipment() => Array.Clear(equipment);
    public bool isEquipped(ItemData? item) => item is not null && Array.IndexOf(equipment, item) >= 0;

    /// <summary>Gives all gear the strength of a level, as companions need it. Accessories have no level.</summary>
    public void levelCompanionGear(int level)
    {
        // An empty place fails both tests, since null has no slot and doesn't match the pattern.
        foreach (var item in equipment)
            if (item?.slot == ItemSlot.Weapon) ParameterMaster.setItemPower(item, level);
            else if (item is { isArmor: true }) ParameterMaster.setItemStats(item, level);
    }

    public int getSkillLevel(int row, int column) => skillLevels[row * SkillColumns + column];
    public bool isSkillMax(int row, int column) => getSkillLevel(row, column) >= MaxSkillLevel;

    /// <summary>
    /// Returns false and changes nothing once the level is 5, so a caller that loops must not aim
    /// higher.
    /// </summary>
    public bool raiseSkillLevel(int row, int column)
    {
        if (isSkillMax(row, column)) return false;
        skillLevels[row * SkillColumns + column]++;
        return true;
    }

    /// <summary>Every class but the first knows its skills from the start.</summary>
    public void ensureMinSkillLevels()
    {
        // Starting at index 8 passes over row 0, the first class; Max keeps levels that are
        // already higher.
        for (int i = SkillColumns; i < skillLevels.Length; i++) skillLevels[i] = Math.Max(skillLevels[i], (byte)1);
    }

    public bool hasFlags(CharacterFlag bits) => (flags & bits) == bits;
    public void setFlags(CharacterFlag bits) => flags |= bits;
    public void clearFlags(CharacterFlag bits) => flags &= ~bits;

    protected override void readBody(BinaryReader reader)
    {
        // The setter cleans the name; if nothing is left, the name held before stays, which is
        // "Hero" in a new object.
        name = reader.ReadString();
        exp = reader.ReadUInt64();
        level = Math.Max(reader.ReadUInt16(), (ushort)1);
        skin = readLook(reader, HeroSprites.heads);
        eye = readLook(reader, HeroSprites.eyes);
        hair = readLook(reader, HeroSprites.hair);
        hairHue = readFloat(reader);
        eyeHue = readFloat(reader);
        hairSaturation = readFloat(reader);
        eyeSaturation = readFloat(reader);
        // GetValues is sorted by number, so its last entry is the highest class, and larger bytes
        // are lowered to it.
        classId = Math.Min(reader.ReadByte(), (byte)Enum.GetValues<PlayerClass>()[^1]);
        readBytes(reader, skillLevels.Length).CopyTo(skillLevels, 0);
        // Only the upper bound is set here; the call at the end of this method sets the lower one.
        for (int i = 0; i < skillLevels.Length; i++) skillLevels[i] = Math.Min(skillLevels[i], (byte)MaxSkillLevel);
        for (int i = 0; i < equipment.Length; i++)
        {
            // A flag stands before each place, and an item's data follows only if it is true.
            equipment[i] = reader.ReadBoolean() ? new ItemData() : null;
            equipment[i]?.read(reader);
        }
        hairBrightness = readFloat(reader);
        flags = (CharacterFlag)reader.ReadInt32();
        skip(reader, ReservedBytes);
        ensureMinSkillLevels();
    }

    /// <summary>
    /// A number beyond the table of looks becomes 0, the first look.
    /// </summary>
    static byte readLook(BinaryReader reader, SpriteId[] looks) => reader.ReadByte() is var look && look < looks.Length ? look : (byte)0;

    protected override void writeBody(BinaryWriter writer)
    {
        writer.Write(name);
        writer.Write(exp);
        writer.Write(level);
        writer.Write(skin);
        writer.Write(eye);
        writer.Write(hair);
        writer.Write(hairHue);
        writer.Write(eyeHue);
        writer.Write(hairSaturation);
        writer.Write(eyeSaturation);
        writer.Write(classId);
        writer.Write(skillLevels);
        foreach (var item in equipment)
        {
            writer.Write(item is not null);
            item?.write(writer);
        }
        writer.Write(hairBrightness);
        writer.Write((int)flags);
        skipBytes(writer, ReservedBytes);
    }
}
