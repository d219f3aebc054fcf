namespace app.gui;

/// <summary>What a jeweller can make of an accessory. The rarer it is, the more effects it has room for.</summary>
public sealed class GUIAccessoryBuild
{
    /// <summary>For each effect its next step, then all that could be added, then nothing for what isn't open yet.</summary>
    public BuildSkill[][] slots { get; }

    public GUIAccessoryBuild(ItemData item)
    {
        int known = item.slot == ItemSlot.AccessoryA ? (int)AccessoryEffect.Max : (int)PassiveKind.Max;
        slots = [.. Enumerable.Range(0, (int)item.rarity + 1).Select(i => i < item.effectCount ? [step(item.getEffectId(i))]
            : i == item.effectCount ? Enumerable.Range(0, known).Where(id => !item.hasEffect(id)).Select(step).ToArray() : [])];

        BuildSkill step(int id) => new(item, id, item.getEffectLevel(id));
    }
}
