namespace app;

/// <summary>What Kobb digs up while the hero is away: his shelf is full after three hours, and stays so for as long as one likes.</summary>
public static class OreTrade
{
    const float FullSeconds = 10800;
    const int Draws = 3;

    /// <summary>How much fits his shelf, and the share of plain shards among it.</summary>
    readonly record struct OreRate(int capacity, float lowShare);

    /// <summary>By the level of his trade.</summary>
    static readonly OreRate[] levels = [new(10, 1), new(20, 1), new(30, 0.9f), new(40, 0.7f), new(50, 0.5f)];

    static GameData game => GameData.current;
    static OreRate level => levelOf(game.getUpgradeLevel(ShopUpgradeKind.OreShop));

    public static int capacity => level.capacity;
    public static int capacityAt(int upgrades) => levelOf(upgrades).capacity;

    public static int accruedCount(long now) => (int)(Math.Min((now - game.oreShopTime) / FullSeconds, 1) * capacity);

    static OreRate levelOf(int upgrades) => levels[Math.Min(upgrades, levels.Length - 1)];

    /// <summary>Takes it all. Half of each class is its plain material.</summary>
    public static Dictionary<MaterialId, int> collect(long now, SeededRandom random)
    {
        var found = new Dictionary<MaterialId, int>();
        int low = 0, draws = Math.Max(accruedCount(now), 0) * Draws;
        for (int i = 0; i < draws; i++) if (RandomUtil.chance(random, level.lowShare)) low++;
        add(MaterialId.Class_Low, low);
        add(MaterialId.Class_High, draws - low);
        foreach (var (id, count) in found) game.inventory.addMaterial(id, count);
        game.oreShopTime = now;
        return found;

        void add(MaterialId grade, int count)
        {
            if (count < 2) return;
            found[grade] = count / 2;
            for (int i = 0; i < count / 2; i++)
            {
                var id = grade + random.Next(0, (int)MaterialId.MaterialNum);
                found[id] = found.GetValueOrDefault(id) + 1;
            }
        }
    }
}
