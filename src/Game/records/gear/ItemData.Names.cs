namespace app;

partial class ItemData
{
    /// <summary>Not saved: screens ask for it with <see cref="makeName"/>.</summary>
    public string name { get; private set; } = "";

    public string makeName()
    {
        if (slot != ItemSlot.None) name = kindName + (isBlessed ? "+" : "");
        return name;
    }

    /// <summary>As much of the name as the player may know.</summary>
    public string knownName => isSealed ? TextTable.getSystem(SystemText.Sealed) : makeName();

    /// <summary>The name as the battle log shows it, with rarity, colour and strength.</summary>
    public string getDisplayName()
    {
        string stars = rarity switch
        {
            ItemRarity.Common => "★ ",
            ItemRarity.Uncommon => "<color=cyan>★★ </color> ",
            ItemRarity.Rare => "<color=purple>★★★ </color> ",
            _ => "<color=yellow>★★★★ </color> ",
        };
        if (isSealed) return stars + TextTable.getSystem(SystemText.Sealed);
        return stars + kindName + (slot == ItemSlot.Weapon ? $"▶{attack}" : isArmor ? $"▶{defence}" : "");
    }

    public string getEffectName(int id) => getEffectEntry(id, TextTable.name);

    public string getEffectText(int id)
    {
        if (isArmor) return getEffectEntry(id, TextTable.description);

        // Rings tell the value of the next level, up to the last.
        float value = slot == ItemSlot.Weapon
            ? ParameterMaster.getEffectValue(this, (WeaponEffect)id)
            : ParameterMaster.accessoryEffectTable[id].values[Math.Clamp(getEffectLevel(id), 0, 3)];
        return getEffectEntry(id, TextTable.description).Replace("[x]", value.ToString());
    }

    /// <summary>The rays of a light rod's cube are not the hero's own shots, so what his weapon adds to those passes them by.</summary>
    public string getEffectLimit(int id) => isWeaponKind(WeaponKind.LightRod)
        && (WeaponEffect)id is WeaponEffect.Bomb or WeaponEffect.Slash or WeaponEffect.Giant or WeaponEffect.Penetrate or WeaponEffect.Ricochet
        ? $"\n{TextTable.getSystem(SystemText.NotTheRays)}" : "";

    public string getEffectLevelText(int id) => " Lv." + getEffectLevel(id);

    string kindName => slot switch
    {
        ItemSlot.Weapon => TextTable.getSystem(SystemText.BareHands + kind),
        ItemSlot.None => "",
        _ when isArmor => $"{TextTable.getSystem(SystemText.Bare + kind)} {slotName}",
        _ => slotName,
    };

    string slotName => TextTable.getSystem(SystemText.Weapon + (int)slot);

    string getEffectEntry(int id, int k) => slot == ItemSlot.Weapon ? TextTable.getWeaponSkill((WeaponEffect)id, k)
        : isArmor ? TextTable.getArmorSkill((ArmorEffect)id, k)
        : TextTable.getRingSkill((AccessoryEffect)id, k);
}
