namespace app.gui;

/// <summary>Kobb's list has every step that nobody has bought yet, first those of his own trade.</summary>
public sealed class GUIShop : UpgradeShop
{
    protected override (NPCId Who, NPCName Name) keeper => (NPCId.Oreshop, NPCName.Kobb);

    protected override IEnumerable<UpgradeOffer> offers => Enumerable.Range(0, ShopUpgrade.table.Length)
        .Where(static slot => ShopUpgrade.table[slot] != null && !GameData.current.isUpgradePurchased(slot))
        .Select(static slot => new UpgradeOffer(ShopUpgrade.table[slot]!.kind, slot))
        .OrderByDescending(static offer => offer.kind == ShopUpgradeKind.OreShop);

    /// <summary>He says what a bottle is good for.</summary>
    protected override string skillInfo(ShopUpgradeKind kind) =>
        kind == ShopUpgradeKind.Potion ? TextTable.getSystem(SystemText.MorePotions) : base.skillInfo(kind);
}
