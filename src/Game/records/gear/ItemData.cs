namespace app;

/// <summary>
/// One piece of equipment. No operation copies an item: shops, bag, storage and equipment slots hand on the same object and compare it by identity.
/// </summary>
public sealed partial class ItemData : SaveRecord
{
    const int ReservedBytes = 16;

    // A weapon without effects, less the reserved bytes that a list's end may lack.
    const int SmallestSize = 21;

    public ItemSlot slot { get; set; } = ItemSlot.None;

    /// <summary>The <see cref="WeaponKind"/> of a weapon, the <see cref="WeightClass"/> of an armour piece, 0 otherwise.</summary>
    public int kind { get; set; }

    public ItemRarity rarity { get; set; }
    public int level { get; set; }

    /// <summary>Which picture of its kind it has.</summary>
    public int variant { get; set; }

    /// <summary>The attack of a weapon, the defence of an armour piece.</summary>
    public float power { get; set; }

    public int vitality { get; set; }
    public float muscle { get; set; }
    public float intelligence { get; set; }
    public ItemFlag flags { get; set; }
    public byte reinforceCount { get; set; }
    public int reinforceLimit => 4;

    public bool isArmor => slot is ItemSlot.Armor or ItemSlot.Helm or ItemSlot.Boots;
    public bool isNotAccessory => slot is not (ItemSlot.AccessoryA or ItemSlot.AccessoryB);

    public void setupWeapon(WeaponKind kind, int variant, int level, ItemRarity rarity, float power)
    {
        slot = ItemSlot.Weapon;
        (this.kind, this.variant, this.level, this.rarity, this.power) = ((int)kind, variant, level, rarity, MathUtil.round1(power));
    }

    public void setupArmor(
        ItemSlot slot, WeightClass kind, int variant, int level, ItemRarity rarity, float power, int vitality, float muscle, float intelligence)
    {
        (this.slot, this.kind, this.variant, this.level, this.rarity) = (slot, (int)kind, variant, level, rarity);
        (this.power, this.vitality) = (MathUtil.round1(power), vitality);
        (this.muscle, this.intelligence) = (MathUtil.round1(muscle), MathUtil.round1(intelligence));
    }

    protected override void readBody(BinaryReader reader)
    {
        variant = Math.Clamp(reader.ReadInt32(), 0, byte.MaxValue);
        flags = (ItemFlag)reader.ReadInt32();
        kind = reader.ReadInt16();
        level = Math.Max((int)reader.ReadInt16(), 0);
        rarity = (ItemRarity)Math.Min((int)reader.ReadByte(), (int)ItemRarity.Max - 1);
        slot = (ItemSlot)reader.ReadByte();
        if (!Enum.IsDefined(slot)) throw new InvalidDataException($"No item goes into slot {slot}.");
        kind = Math.Clamp(kind, 0, (slot == ItemSlot.Weapon ? (int)WeaponKind.Max : (int)WeightClass.Max) - 1);
        power = readFloat(reader);
        reinforceCount = reader.ReadByte();
        if (slot != ItemSlot.Weapon)
        {
            vitality = reader.ReadInt32();
            muscle = readFloat(reader);
            intelligence = readFloat(reader);
        }
        readEffects(reader);
        skip(reader, ReservedBytes);
    }

    protected override void writeBody(BinaryWriter writer)
    {
        writer.Write(variant);
        writer.Write((int)flags);
        writer.Write((short)kind);
        writer.Write((short)level);
        writer.Write((byte)rarity);
        writer.Write((byte)slot);
        writer.Write(power);
        writer.Write(reinforceCount);
        if (slot != ItemSlot.Weapon)
        {
            writer.Write(vitality);
            writer.Write(muscle);
            writer.Write(intelligence);
        }
        writer.Write((byte)effectCount);
        writer.Write(effects, 0, effectCount * 2);
        skipBytes(writer, ReservedBytes);
    }

    public static void readList(BinaryReader reader, List<ItemData> items)
    {
        items.Clear();
        for (int left = readCount(reader, SmallestSize); left > 0; left--)
        {
            var item = new ItemData();
            item.read(reader);
            items.Add(item);
        }
    }

    public static void writeList(BinaryWriter writer, List<ItemData> items)
    {
        writer.Write(items.Count);
        foreach (var item in items) item.write(writer);
    }
}
