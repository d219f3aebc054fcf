namespace app;

/// <summary>A hero with a full bag in a quiet place, to try the screens on.</summary>
static class FullBag
{
    const int Level = 12;

    public static SceneObject build()
    {
        var game = GameData.current = new GameData { language = GameData.current.language };
        game.addMoney(1140);
        game.addOrbs(3);
        game.purchaseUpgrade(21);
        game.purchaseUpgrade(22);
        game.purchaseUpgrade(30);
        game.purchaseUpgrade(31);
        var hero = game.inventory.hero;
        (hero.name, hero.level) = ("Wick", Level);
        hero.setEquipment(EquipSlot.WeaponA, weapon(WeaponKind.Sword, ItemRarity.Uncommon, 1));
        hero.setEquipment(EquipSlot.WeaponB, weapon(WeaponKind.Bow, ItemRarity.Common));
        hero.setEquipment(EquipSlot.SkillWeaponA, weapon(WeaponKind.FireRod, ItemRarity.Rare, 1));
        hero.setEquipment(EquipSlot.SkillWeaponB, weapon(WeaponKind.Bomb, ItemRarity.Uncommon));
        hero.setEquipment(EquipSlot.Armor, armor(ItemSlot.Armor, ItemRarity.Uncommon, WeightClass.Normal));
        hero.setEquipment(EquipSlot.Boots, armor(ItemSlot.Boots, ItemRarity.Common, WeightClass.Normal));
        hero.setEquipment(EquipSlot.AccA, ParameterMaster.makeAccessory(ItemRarity.Rare, 5, Level));

        game.inventory.bag.AddRange(
        [
            armor(ItemSlot.Boots, ItemRarity.Common, WeightClass.Light), weapon(WeaponKind.ThunderRod, ItemRarity.Rare),
            armor(ItemSlot.Helm, ItemRarity.Rare, WeightClass.Heavy), ParameterMaster.makeAccessory(ItemRarity.Rare, 9, Level),
            weapon(WeaponKind.Axe, ItemRarity.Uncommon, 1), armor(ItemSlot.Armor, ItemRarity.Uncommon, WeightClass.Light),
            armor(ItemSlot.Boots, ItemRarity.Uncommon, WeightClass.Heavy), weapon(WeaponKind.IceRod, ItemRarity.Uncommon),
            weapon(WeaponKind.Flail, ItemRarity.Common), weapon(WeaponKind.Fist, ItemRarity.Common),
            armor(ItemSlot.Armor, ItemRarity.Common, WeightClass.Heavy), armor(ItemSlot.Helm, ItemRarity.Common, WeightClass.Light),
            armor(ItemSlot.Helm, ItemRarity.Common, WeightClass.Normal), weapon(WeaponKind.Bow, ItemRarity.Common),
            weapon(WeaponKind.Sword, ItemRarity.Common), weapon(WeaponKind.Sword, ItemRarity.Legendary, 2),
            ParameterMaster.makeAccessory(ItemRarity.Common, 3, Level),
        ]);
        game.inventory.bag[4].setLocked(true);
        game.inventory.bag[7].setFlag(ItemFlag.Sealed);
        game.inventory.foods.AddRange([FoodKind.HPSeedM, FoodKind.MPSeed, FoodKind.HPSeedM, FoodKind.Nectal, FoodKind.Defence, FoodKind.Meat]);
        for (int i = 0; i < 22; i++) game.inventory.addMaterial((MaterialId)i, i * 37 % 90 + 9);
        return DuelScene.build();
    }

    static ItemData weapon(WeaponKind kind, ItemRarity rarity, int forged = 0)
    {
        var item = ParameterMaster.makeWeapon(Level, rarity, kind);
        for (; forged > 0; forged--)
        {
            item.addEffect(WeaponEffect.Start);
            item.addReinforceCount();
        }
        return item;
    }

    static ItemData armor(ItemSlot slot, ItemRarity rarity, WeightClass weight) => ParameterMaster.makeArmor(Level, rarity, slot, 0, 0, weight);
}
