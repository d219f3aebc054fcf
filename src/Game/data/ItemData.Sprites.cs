namespace app;

partial class ItemData
{
    // A weapon's second picture, as the hand holds it, lies this far behind its first.
    const int HeldVariant = 20;

    /// <summary>The authored pictures; without them items have none.</summary>
    public static IEquipmentSprites? sprites { get; set; }

    bool isSealed => hasFlag(ItemFlag.Sealed);

    public Sprite? getSprite() => slot switch
    {
        ItemSlot.Weapon => isSealed ? sprites?.getSealedSprite(rarity == ItemRarity.Rare ? 0 : 2) : sprites?.getWeaponSprite((WeaponKind)kind, variant),
        ItemSlot.Armor => getArmorSprite(ArmorPart.Armor),
        ItemSlot.Helm => getArmorSprite(ArmorPart.Helm),
        ItemSlot.Boots => getArmorSprite(ArmorPart.Leg),
        ItemSlot.AccessoryA => sprites?.getAccessorySpriteA(variant),
        ItemSlot.AccessoryB => sprites?.getAccessorySpriteB(variant),
        _ => null,
    };

    public Sprite? getArmorSprite(ArmorPart part) =>
        isSealed ? sprites?.getSealedSprite(rarity == ItemRarity.Rare ? 1 : 3) : sprites?.getArmorSprite((WeightClass)kind, part, variant);

    public Sprite? getSpriteUArm() => slot switch
    {
        ItemSlot.Weapon => sprites?.getWeaponSprite((WeaponKind)kind, variant + HeldVariant),
        ItemSlot.Armor => sprites?.getArmorSprite((WeightClass)kind, ArmorPart.UArm, variant),
        _ => null,
    };

    public Sprite? getArmorSpriteLArm() => slot == ItemSlot.Armor ? sprites?.getArmorSprite((WeightClass)kind, ArmorPart.LArm, variant) : null;

    /// <summary>Whether a worn piece is drawn with these options, such as a helm that covers the whole face.</summary>
    public bool hasOptionPart(int options) => slot != ItemSlot.Weapon && sprites?.isOption(options, (WeightClass)kind, variant) == true;
}
