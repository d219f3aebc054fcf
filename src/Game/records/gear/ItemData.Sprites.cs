namespace app;

partial class ItemData
{
    public bool isSealed => hasFlag(ItemFlag.Sealed);

    /// <summary>As it lies in the bag or on the floor.</summary>
    public Sprite? getSprite() => slot switch
    {
        ItemSlot.Weapon => isSealed ? getSealedSprite(0) : ResourceLoader.getWeaponSprite((WeaponKind)kind, variant),
        ItemSlot.Armor => getArmorIcon(ArmorPart.Armor),
        ItemSlot.Helm => getArmorIcon(ArmorPart.Helm),
        ItemSlot.Boots => getArmorIcon(ArmorPart.Leg),
        ItemSlot.AccessoryA => ResourceLoader.getAccessorySpriteA(variant),
        ItemSlot.AccessoryB => ResourceLoader.getAccessorySpriteB(variant),
        _ => null,
    };

    /// <summary>A part of an armour piece as it is worn. Another player's record may have a weapon in its place, which shows nothing there.</summary>
    public Sprite? getArmorSprite(ArmorPart part) =>
        !isArmor ? null : isSealed ? getSealedSprite(1) : ResourceLoader.getArmorSprite((WeightClass)kind, part, variant);

    /// <summary>A weapon in the hand, or an armour's upper arm.</summary>
    public Sprite? getSpriteUArm() => slot switch
    {
        ItemSlot.Weapon => ResourceLoader.getWeaponSprite((WeaponKind)kind, variant + ResourceLoader.HeldVariant),
        ItemSlot.Armor => ResourceLoader.getArmorSprite((WeightClass)kind, ArmorPart.UArm, variant),
        _ => null,
    };

    public Sprite? getArmorSpriteLArm() => slot == ItemSlot.Armor ? ResourceLoader.getArmorSprite((WeightClass)kind, ArmorPart.LArm, variant) : null;

    public bool hasOptionPart(ArmorOption options) => slot != ItemSlot.Weapon && ResourceLoader.isOption(options, (WeightClass)kind, variant);

    Sprite? getArmorIcon(ArmorPart part) => isSealed ? getSealedSprite(1) : ResourceLoader.getArmorIcon((WeightClass)kind, part, variant);

    /// <summary>0 is a weapon, 1 a piece of armour. Rare ones look different even now.</summary>
    Sprite getSealedSprite(int what) => Assets.Get(HeroSprites.sealedSprites[rarity == ItemRarity.Rare ? what : what + 2]);
}
