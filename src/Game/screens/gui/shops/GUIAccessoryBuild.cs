namespace app.gui;

/// <summary>What a jeweller can make of an accessory. The rarer it is, the more effects it has room for.</summary>
public sealed class GUIAccessoryBuild
{
    /// <summary>Those of its effects, then the free one, then those that open after it.</summary>
    public BuildSlot[] slots { get; }

    public GUIAccessoryBuild(ItemData item)
    {
        int known = item.slot == ItemSlot.AccessoryA ? (int)AccessoryEffect.Max : (int)PassiveKind.Max;
        slots = [.. Enumerable.Range(0, (int)item.rarity + 1).Select(i => i < item.effectCount ? new BuildSlot(true, [step(item.getEffectId(i))])
            : new(false, i == item.effectCount ? [.. Enumerable.Range(0, known).Where(id => !item.hasEffect(id)).Select(step)] : []))];

        BuildSkill step(int id) => new(item, id, item.getEffectLevel(id));
    }
}
