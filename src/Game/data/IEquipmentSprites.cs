namespace app;

/// <summary>The authored pictures of equipment, as items and the item factory ask for them. Missing ones are null.</summary>
public interface IEquipmentSprites
{
    Sprite? getWeaponSprite(WeaponKind kind, int index);
    Sprite? getArmorSprite(WeightClass weight, ArmorPart part, int index);
    Sprite? getAccessorySpriteA(int index);
    Sprite? getAccessorySpriteB(int index);

    /// <summary>What hides an item that is still sealed.</summary>
    Sprite? getSealedSprite(int index);

    /// <summary>Whether the armour's picture has all these options.</summary>
    bool isOption(int mask, WeightClass weight, int index);

    /// <summary>The variant of a biome's own armour, where it has one of this class and rarity.</summary>
    int? getBiomeArmor(int biome, WeightClass weight, ItemRarity rarity);
}
