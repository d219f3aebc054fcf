namespace app;

/// <summary>Equipment that is rolled when it falls. A sealed one tells what it is only at home.</summary>
public sealed record TreasureEquipmentContent(GearRecord template, bool sealRare) : TreasureContent
{
    const float RingChance = 0.1f;

    public override void spawn(Vector3 position, bool direct)
    {
        if (request(position) is not { } drop) return;
        var item = roll();
        if (sealRare && template.rarity >= ItemRarity.Rare) item.setFlag(ItemFlag.Sealed);
        drop.setEquipment(item);
        bool stays = direct || GameManager.Instance is { GameMode: GameMode.Sanctuary }; // the gift, which would hide it
        if (stays) drop.setSortingLayer(GameConstants.uiSortingLayer);
        if (direct) drop.directPickup();
    }

    ItemData roll()
    {
        var (level, rarity, seed, kind) = template;
        return kind == GearRecordKind.Ring && RandomUtil.chance(RandomUtil.shared, RingChance)
            ? ParameterMaster.makeAccessory(rarity, seed, level)
            : ParameterMaster.makeGear(level, rarity, seed, (int)(GameManager.stageData?.Biome ?? BiomeId.Forest));
    }
}
