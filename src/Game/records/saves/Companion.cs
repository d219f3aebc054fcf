/*
 * Builds a ready-equipped character for use as a companion, from fixed looks, skills and gear.
 * make fills a fresh CharacterData, whose constructor has set the lowest skill levels, and the
 * three helpers each make one item of level 1. CharacterData.levelCompanionGear can later set
 * weapons and armor to another level; it passes over accessories.
 */
namespace app;

/// <summary>Relic, whom summoning circles call. His gear takes the stage's level, so only its kinds and effects are told here.</summary>
public static class Companion
{
    public static CharacterData make()
    {
        var relic = new CharacterData
        {
            name = "Relic",
            classId = (byte)PlayerClass.Warrior,
            skin = 7, // as he stands in the sanctuary, see People
            eye = 3,
            eyeHue = 0.6f,
            eyeSaturation = 0.8f,
            hair = 6,
            hairSaturation = 0.1f,
            hairBrightness = 0.2f,
        };
        // Raises the first three skills of his class's row to 3 from whatever the constructor
        // left. The target must stay within MaxSkillLevel: above it raiseSkillLevel would refuse
        // and the while loop would never end.
        for (int skill = 0; skill < 3; skill++)
            while (relic.getSkillLevel(relic.classId, skill) < 3) relic.raiseSkillLevel(relic.classId, skill);

        relic.setEquipment(EquipSlot.WeaponA, weapon(WeaponKind.Axe, WeaponEffect.Critical, WeaponEffect.Giant));
        relic.setEquipment(EquipSlot.WeaponB, weapon(WeaponKind.Bow, WeaponEffect.Ice, WeaponEffect.Penetrate));
        relic.setEquipment(EquipSlot.SkillWeaponA, weapon(WeaponKind.Sword, WeaponEffect.Light));
        relic.setEquipment(EquipSlot.SkillWeaponB, weapon(WeaponKind.IceRod, WeaponEffect.Ice, WeaponEffect.Charge));
        relic.setEquipment(EquipSlot.Armor, armor(ItemSlot.Armor));
        relic.setEquipment(EquipSlot.Helm, armor(ItemSlot.Helm));
        relic.setEquipment(EquipSlot.Boots, armor(ItemSlot.Boots));
        relic.setEquipment(EquipSlot.AccA, accessory(ItemSlot.AccessoryA, AccessoryEffect.Physics));
        relic.setEquipment(EquipSlot.AccB, accessory(ItemSlot.AccessoryB, PassiveKind.Fall));
        // The third accessory place also takes an item whose own slot is AccessoryB, so the place
        // worn and the item's slot differ here.
        relic.setEquipment(EquipSlot.AccC, accessory(ItemSlot.AccessoryB, PassiveKind.Trap));

        // His face is known from the ice.
        relic.setFlags(CharacterFlag.HideHelm);
        return relic;
    }

    static ItemData weapon(WeaponKind kind, params WeaponEffect[] effects)
    {
        var item = new ItemData();
        // Power is worked out for level 1, matching the level passed in.
        item.setupWeapon(kind, (int)ItemRarity.Rare, 1, ItemRarity.Rare, ParameterMaster.getItemPower(1));
        foreach (var effect in effects) item.addEffect(effect);
        return item;
    }

    static ItemData armor(ItemSlot slot)
    {
        var item = new ItemData { slot = slot, kind = (int)WeightClass.Heavy, rarity = ItemRarity.Uncommon, variant = (int)ItemRarity.Uncommon, level = 1 };
        ParameterMaster.setItemStats(item, 1); // a place of the first level leaves it as it is
        return item;
    }

    static ItemData accessory(ItemSlot slot, EffectId effect)
    {
        // No setItemStats call here, unlike for armor: an accessory's worth lies in its effect.
        var item = new ItemData { slot = slot, rarity = ItemRarity.Rare, variant = (int)ItemRarity.Rare, level = 1 };
        item.addEffect(effect);
        return item;
    }
}
