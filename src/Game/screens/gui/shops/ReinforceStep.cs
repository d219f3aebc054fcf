namespace app.gui;

/// <summary>A step of a weapon's effect. It is the dearest thing there is, and counts as one more time at the forge.</summary>
public sealed record ReinforceStep(ItemData item, int skillID, int level) : EffectStep(item, skillID, level)
{
    WeaponEffect effect => (WeaponEffect)skillID;

    public override int topLevel => 3;
    public override bool isMaxLevel => item.isReinforceMax || item.isEffectMax(skillID);
    public override ulong price => isMaxLevel ? 0 : (ulong)ParameterMaster.getReinforceCost(item.level, item.reinforceCount);

    public override IEnumerable<BuildMaterial> materials
    {
        get
        {
            var needed = new List<(MaterialId id, int count)>();
            if (!isMaxLevel) ParameterMaster.getReinforceMaterials(skillID, level, needed);
            return needed.Select(static need => new BuildMaterial(need.id, need.count));
        }
    }

    public override SpriteId icon => IconSprites.weaponEffects[skillID];
    public override string name => TextTable.getWeaponSkill(effect, TextTable.name);
    protected override string description => TextTable.getWeaponSkill(effect, TextTable.description);
    protected override float valueAt(int level) => ParameterMaster.getEffectValue(effect, level);

    public override bool build()
    {
        if (!base.build()) return false;
        item.addReinforceCount();
        return true;
    }

    /// <summary>What a weapon has, and the plain strength of the forge, which each can get.</summary>
    public static IEnumerable<ReinforceStep> of(ItemData weapon)
    {
        var known = Enumerable.Range(0, weapon.effectCount).Select(weapon.getEffectId);
        if (!weapon.hasEffect(WeaponEffect.Start)) known = known.Append((int)WeaponEffect.Start);
        return known.Select(id => new ReinforceStep(weapon, id, weapon.getEffectLevel(id)));
    }
}
