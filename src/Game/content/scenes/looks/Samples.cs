namespace app;

/// <summary>A hero and a full bag, for the scenes that show how screens look.</summary>
static class Samples
{
    const int Level = 12;

    public static readonly List<ItemData> bag = [];
    public static readonly CharacterData hero = make();

    /// <summary>A room in which nobody is.</summary>
    public static SceneObject field()
    {
        var scene = new SceneObject("Field");
        scene.Add<AppInput>();
        GalleryFurniture.place(scene);
        var eye = GalleryRoom.at(12.9f, 8.8f) + new Vector3(0, -200, -350);
        new SceneObject("Camera", scene) { LocalPosition = eye, LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        return scene;
    }

    static CharacterData make()
    {
        var hero = new CharacterData { name = "Wick", level = Level, classId = (byte)PlayerClass.Fighter };
        hero.setEquipment(EquipSlot.WeaponA, weapon(WeaponKind.Sword, ItemRarity.Uncommon, 1));
        hero.setEquipment(EquipSlot.WeaponB, weapon(WeaponKind.Bow, ItemRarity.Common));
        hero.setEquipment(EquipSlot.SkillWeaponA, weapon(WeaponKind.FireRod, ItemRarity.Rare, 1));
        hero.setEquipment(EquipSlot.SkillWeaponB, weapon(WeaponKind.Bomb, ItemRarity.Uncommon));
        hero.setEquipment(EquipSlot.Armor, armor(ItemSlot.Armor, ItemRarity.Uncommon, WeightClass.Normal));
        hero.setEquipment(EquipSlot.Boots, armor(ItemSlot.Boots, ItemRarity.Common, WeightClass.Normal));
        hero.setEquipment(EquipSlot.AccA, ParameterMaster.makeAccessory(ItemRarity.Rare, 5, Level));

        bag.AddRange([
            weapon(WeaponKind.Sword, ItemRarity.Legendary, 2), weapon(WeaponKind.ThunderRod, ItemRarity.Rare),
            armor(ItemSlot.Helm, ItemRarity.Rare, WeightClass.Heavy),
            ParameterMaster.makeAccessory(ItemRarity.Rare, 9, Level), weapon(WeaponKind.Axe, ItemRarity.Uncommon, 1),
            armor(ItemSlot.Armor, ItemRarity.Uncommon, WeightClass.Light), armor(ItemSlot.Boots, ItemRarity.Uncommon, WeightClass.Heavy),
            weapon(WeaponKind.IceRod, ItemRarity.Uncommon), weapon(WeaponKind.Flail, ItemRarity.Common), weapon(WeaponKind.Fist, ItemRarity.Common),
            armor(ItemSlot.Armor, ItemRarity.Common, WeightClass.Heavy), armor(ItemSlot.Helm, ItemRarity.Common, WeightClass.Light),
            armor(ItemSlot.Helm, ItemRarity.Common, WeightClass.Normal), weapon(WeaponKind.Bow, ItemRarity.Common),
            weapon(WeaponKind.Sword, ItemRarity.Common),
            armor(ItemSlot.Boots, ItemRarity.Common, WeightClass.Light), ParameterMaster.makeAccessory(ItemRarity.Common, 3, Level),
        ]);
        bag[4].setLocked(true);
        return hero;
    }

    static ItemData weapon(WeaponKind kind, ItemRarity rarity, int forged = 0)
    {
        var item = ParameterMaster.makeWeapon(Level, rarity, kind);
        for (; forged > 0; forged--) item.addReinforceCount();
        return item;
    }

    static ItemData armor(ItemSlot slot, ItemRarity rarity, WeightClass weight) => ParameterMaster.makeArmor(Level, rarity, slot, 0, 0, weight);
}
