namespace app.gui;

/// <summary>An upgrade and its next step; none is left when all are bought.</summary>
public sealed record UpgradeOffer(ShopUpgradeKind kind, int? slot)
{
    public uint price => slot is { } next ? (uint)ShopUpgrade.table[next]!.price : 0;

    public static UpgradeOffer of(ShopUpgradeKind kind)
    {
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++)
            if (ShopUpgrade.table[slot]?.kind == kind && !SystemManager.gameData.isUpgradePurchased(slot)) return new(kind, slot);
        return new(kind, null);
    }
}
