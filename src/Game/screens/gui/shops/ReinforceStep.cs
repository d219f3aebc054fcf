namespace app.gui;

/// <summary>A step of a weapon's effect, or of armour's. It is the dearest thing there is, and counts as one more time at the forge.</summary>
public sealed record ReinforceStep(ItemData item, int skillID, int level) : EffectStep(item, skillID, level)
{
    const int FirstArmorSign = 1; // behind that of an attack

    bool isWeapon => item.slot == ItemSlot.Weapon;

    public override int topLevel => Math.Max(level, ItemData.MaxEffectLevel); // the forge goes on beyond that
    public override bool isMaxLevel => item.isReinforceMax || item.isEffectMax(skillID);
    public override ulong price => isMaxLevel ? 0 : (ulong)ParameterMaster.getReinforceCost(item.level, item.reinforceCount);

    public override IEnumerable<BuildMaterial> materials
    {
        get
        {
            var needed = new List<(MaterialId id, int count)>();
            if (isMaxLevel) return [];
            if (isWeapon) ParameterMaster.getReinforceMaterials(skillID, level, needed);
            else ParameterMaster.getReinforceMaterialsB(skillID, level, needed);
            return needed.Select(static need => new BuildMaterial(need.id, need.count));
        }
    }

    public override SpriteId icon => isWeapon ? IconSprites.weaponEffects[skillID] : IconSprites.stats[FirstArmorSign + skillID];
    public override string name => getText(TextTable.name);

    /// <summary>Extra blows have no number that could tell what a step adds.</summary>
    protected override string description => getText(TextTable.description)
        + (isWeapon && (WeaponEffect)skillID is WeaponEffect.Bomb or WeaponEffect.Slash ? $"\n{TextTable.getSystem(SystemText.LargerBlows)}" : "")
        + item.getEffectLimit(skillID);

    protected override float valueAt(int level) => isWeapon ? ParameterMaster.getEffectValue((WeaponEffect)skillID, level) : level;

    string getText(int k) => isWeapon ? TextTable.getWeaponSkill((WeaponEffect)skillID, k) : TextTable.getArmorSkill((ArmorEffect)skillID, k);

    public override bool build()
    {
        if (!base.build()) return false;
        item.addReinforceCount();
        return true;
    }

    /// <summary>What it has, and for weapons the plain strength of the forge, which each can get. What counts once, whatever its level, isn't sold.</summary>
    public static IEnumerable<ReinforceStep> of(ItemData item)
    {
        bool isWeapon = item.slot == ItemSlot.Weapon;
        int[] fixedOnes = isWeapon ? [(int)WeaponEffect.Blessing, (int)WeaponEffect.Penetrate] : [(int)ArmorEffect.Blessing];
        var known = Enumerable.Range(0, item.effectCount).Select(item.getEffectId).Where(id => !fixedOnes.Contains(id));
        if (isWeapon && !item.hasEffect(WeaponEffect.Start)) known = known.Append((int)WeaponEffect.Start);
        return known.Select(id => new ReinforceStep(item, id, item.getEffectLevel(id)));
    }
}
