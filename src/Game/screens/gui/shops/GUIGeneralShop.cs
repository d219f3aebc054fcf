namespace app.gui;

/// <summary>Hanne offers the next step of each kind. The ores have a dealer of their own.</summary>
public sealed class GUIGeneralShop : UpgradeShop
{
    protected override (NPCId Who, NPCName Name) keeper => (NPCId.GeneralStore, NPCName.Hanne);

    protected override IEnumerable<UpgradeOffer> offers =>
        Enumerable.Range(0, (int)ShopUpgradeKind.Max).Cast<ShopUpgradeKind>().Where(static kind => kind != ShopUpgradeKind.OreShop).Select(UpgradeOffer.of);
}
