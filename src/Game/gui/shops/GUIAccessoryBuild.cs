namespace app.gui;

/// <summary>What a jeweller can make of an accessory. The rarer it is, the more effects it has room for.</summary>
public sealed class GUIAccessoryBuild
{
    public BuildSlot[] slots { get; }

    public GUIAccessoryBuild(ItemData item)
    {
        slots = new BuildSlot[(int)item.rarity + 1];
        int known = item.slot == ItemSlot.AccessoryA ? (int)AccessoryEffect.Max : (int)PassiveKind.Max;
        for (int i = 0; i < slots.Length; i++)
            slots[i] = new(i < item.effectCount ? [step(item.getEffectId(i))]
                : i == item.effectCount ? [.. Enumerable.Range(0, known).Where(id => !item.hasEffect(id)).Select(step)] : []);

        BuildSkill step(int id) => new(item, id, item.getEffectLevel(id));
    }

    public bool enablebuild => Array.Exists(slots, static slot => slot.enablebuild);

    /// <summary>Nothing can be built, and that isn't for want of gems or materials for what it has.</summary>
    public bool isMaxLevel => !enablebuild && Array.TrueForAll(slots, static slot => !slot.isUpgrade || slot.skills[0].error == BuildError.MaxLevel);
}
