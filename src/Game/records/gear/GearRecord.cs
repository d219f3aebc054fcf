namespace app;

/// <summary>What a chest's equipment is rolled from when the chest opens.</summary>
public readonly record struct GearRecord(int level, ItemRarity rarity, int seed, GearRecordKind kind);
