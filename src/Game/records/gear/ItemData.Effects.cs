namespace app;

partial class ItemData
{
    /// <summary>Rolled and bought effects end at this level.</summary>
    public const int MaxEffectLevel = 3;

    // Two bytes an entry: level, then id, of which only the low seven bits count.
    byte[] effects = [];

    public int effectCount { get; private set; }

    public int getEffectId(int i) => effects[i * 2 + 1] & 0x7F;

    public int getEffectLevel(EffectId id) => find(id) is >= 0 and var i ? effects[i * 2] : 0;

    public bool hasEffect(EffectId id) => getEffectLevel(id) > 0;

    public bool isEffectMax(EffectId id) => getEffectLevel(id) >= MaxEffectLevel;

    /// <summary>Raises the effect by one level; a new one starts at 1.</summary>
    public void addEffect(EffectId id)
    {
        if (find(id) is >= 0 and var i)
        {
            if (effects[i * 2] < byte.MaxValue) effects[i * 2]++;
            return;
        }
        if (effectCount * 2 == effects.Length) Array.Resize(ref effects, Math.Max(effects.Length * 2, 16));
        effects[effectCount * 2] = 1;
        effects[effectCount * 2 + 1] = (byte)id.Number;
        effectCount++;
    }

    public void addEffectLevel(EffectId id) => addEffect(id);

    public bool isBlessed => slot == ItemSlot.Weapon ? hasEffect(WeaponEffect.Blessing) : isArmor && hasEffect(ArmorEffect.Blessing);

    /// <summary>A blessed weapon also gets one of its effects raised.</summary>
    public void bless(SeededRandom random)
    {
        if (isBlessed) return;
        if (isArmor) addEffect(ArmorEffect.Blessing);
        if (slot != ItemSlot.Weapon) return;

        var raisable = Enumerable.Range(0, effectCount).Select(getEffectId)
            .Where(id => id is not ((int)WeaponEffect.AttackUp or (int)WeaponEffect.Blessing or (int)WeaponEffect.Max) && !isEffectMax(id)).ToList();
        addEffect(WeaponEffect.Blessing);
        if (raisable.Count > 0) addEffect(raisable[random.Next(0, raisable.Count)]);
    }

    /// <summary>The share by which a ring's effect works, 0 without it.</summary>
    public float getAccessoryEffectRate(AccessoryEffect id) => rate(ParameterMaster.accessoryEffectTable[(int)id], getEffectLevel(id));

    public float getPassiveEffectRate(PassiveKind id) => rate(ParameterMaster.passiveEffectTable[(int)id], getEffectLevel(id));

    public float giantRate => ParameterMaster.getEffectValue(this, WeaponEffect.Giant) * 0.01f;

    static float rate(EffectRow row, int level) => level == 0 ? 0 : row.values[Math.Min(level, row.values.Length) - 1] * 0.01f;

    void readEffects(BinaryReader reader)
    {
        int known = slot switch
        {
            ItemSlot.Weapon => (int)WeaponEffect.Max,
            ItemSlot.AccessoryA => (int)AccessoryEffect.Max,
            ItemSlot.AccessoryB => (int)PassiveKind.Max,
            _ => (int)ArmorEffect.Max,
        };
        effects = [.. readBytes(reader, reader.ReadByte() * 2).Chunk(2).Where(entry => entry[1] < known).SelectMany(entry => entry)];
        effectCount = effects.Length / 2;
    }

    int find(EffectId id)
    {
        for (int i = 0; i < effectCount; i++)
            if (effects[i * 2 + 1] == id.Number) return i;
        return -1;
    }
}
