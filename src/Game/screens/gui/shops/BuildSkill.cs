/*
 * Describes one step for a ring or a charm by looking everything up under skillID: recipe, icon,
 * name and description. The item's slot decides between two sets of tables, so the same skillID
 * means different effects for the two. Price and materials follow from the level reached so far
 * and the item's rarity.
 */
namespace app.gui;

/// <summary>A step of a ring or charm.</summary>
public sealed record BuildSkill(ItemData item, int skillID, int level) : EffectStep(item, skillID, level)
{
    bool isRing => item.slot == ItemSlot.AccessoryA;
    EffectRow recipe => (isRing ? ParameterMaster.accessoryEffectTable : ParameterMaster.passiveEffectTable)[skillID];

    public override int topLevel => 4;
    public override ulong price => isMaxLevel ? 0 : ParameterMaster.getAccessoryBuildPrice(level, item.rarity);

    /// <summary>The better ones are needed from the third level on.</summary>
    public override IEnumerable<BuildMaterial> materials
    {
        get
        {
            if (isMaxLevel) yield break;
            // The level is the one before the step: 0 and 1 take the low grade, 2 and 3 the middle
            // one. The kind is added to it, so the materials of a grade must follow each other in
            // the enum.
            var grade = level < 2 ? MaterialId.Class_Low : MaterialId.Class_Middle;
            for (int kind = 0; kind < recipe.materials.Length; kind++)
                if (recipe.materials[kind] > 0) yield return new(grade + kind, ParameterMaster.scaleByFlag(recipe.materials[kind], item.rarity, level));
        }
    }

    public override SpriteId icon => (isRing ? IconSprites.accessoryEffects : IconSprites.passives)[skillID];
    public override string name => getText(TextTable.name);
    protected override string description => getText(TextTable.description);
    /// <summary>
    /// Levels count from 1 and the table from 0: level 4 reads index 3, and so does 5. Level 0
    /// would read index -1 and throw.
    /// </summary>
    protected override float valueAt(int level) => recipe.values[Math.Min(level, topLevel) - 1];

    string getText(int k) => isRing ? TextTable.getRingSkill((AccessoryEffect)skillID, k) : TextTable.getPassiveSkill((PassiveKind)skillID, k);
}
