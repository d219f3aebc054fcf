namespace app;

partial class ItemData
{
    public float attack => MathUtil.round1(ParameterMaster.getAttackValue(this, 0));
    public float nextAttack => MathUtil.round1(ParameterMaster.getAttackValue(this, 1));
    public float defence => MathUtil.round1(ParameterMaster.getDefenceValue(this, 0));
    public float nextDefence => MathUtil.round1(ParameterMaster.getDefenceValue(this, 1));

    /// <summary>By which lists sort.</summary>
    public int powerKey => (int)(power * 100);

    public uint price => (uint)(isNotAccessory ? ParameterMaster.getGearPrice(level, rarity) : ParameterMaster.getAccessoryPrice(this));
    public uint sellPrice => Math.Max(price / 10, 1);
    public uint forgePrice => (uint)ParameterMaster.getForgeCost(this);

    public bool isWeaponKind(WeaponKind kind) => slot == ItemSlot.Weapon && this.kind == (int)kind;
    public bool isWeaponType(DamageType type) => ParameterMaster.weaponTable[kind].damageType == type;

    /// <summary>A weapon's reach in cells.</summary>
    public float getWeaponParam => ParameterMaster.weaponTable[kind].range;

    public bool hasFlag(ItemFlag bits) => (flags & bits) != 0;
    public void setFlag(ItemFlag bits) => flags |= bits;
    public void clearFlag(ItemFlag bits) => flags &= ~bits;
    public bool isLocked => hasFlag(ItemFlag.Locked);

    public void setLocked(bool on)
    {
        if (on) setFlag(ItemFlag.Locked);
        else clearFlag(ItemFlag.Locked);
    }

    public bool isReinforceMax => reinforceCount >= reinforceLimit;

    public void addReinforceCount()
    {
        if (reinforceCount < byte.MaxValue) reinforceCount++;
    }
}
