/*
 * Keeps bought upgrades as bits and derives from them a level for each kind, which the capacities
 * look up.
 */
namespace app;

partial class GameData
{
    readonly int[] upgradeLevels = new int[(int)ShopUpgradeKind.Max];

    /// <summary>Bit n is set when slot n of the upgrade table was bought.</summary>
    public ulong purchasedUpgrades
    {
        get;
        // Each change recounts the levels, so they can't drift from the bits; loading passes
        // through here too.
        private set
        {
            field = value;
            ShopUpgrade.countByKind(value, upgradeLevels);
        }
    }

    /// <summary>
    /// Slots run from 0 to 63; a shift by 64 would wrap round to slot 0.
    /// </summary>
    public void purchaseUpgrade(int slot) => purchasedUpgrades |= 1ul << slot;
    public bool isUpgradePurchased(int slot) => (purchasedUpgrades >> slot & 1) != 0;
    public int getUpgradeLevel(ShopUpgradeKind kind) => upgradeLevels[(int)kind];
    public bool hasUpgrade(ShopUpgradeKind kind) => getUpgradeLevel(kind) > 0;

    public int potionCapacity => getAmount(ShopUpgradeKind.Potion);
    public int bagCapacity => getAmount(ShopUpgradeKind.Inventory);
    public int storageCapacity => getAmount(ShopUpgradeKind.Storage);

    int getAmount(ShopUpgradeKind kind) => ShopUpgrade.amountAt(kind, getUpgradeLevel(kind))!.Value;
}
