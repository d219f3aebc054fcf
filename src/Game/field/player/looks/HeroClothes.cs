/*
 * Picks a sprite for each part of a figure by the name of the part's object, once from a
 * character's record and once from an NPC's definition. Both ways of dressing go through the parts
 * one by one, colour hair and eyes through applyColors, and leave the sprite of a part whose name
 * they don't list. A closed helmet puts the empty sprite on head, eyes and hair. The two face
 * methods read that sprite back as the sign to leave the face alone, so they belong after
 * dressing.
 */
namespace app;

/// <summary>Gives the parts of a figure the looks of a character and of what he wears.</summary>
public static class HeroClothes
{
    /// <summary>
    /// It is compared as well as shown: PlayerBase checks for the same asset before it moves a
    /// face, so a hidden part must get this sprite and no other blank one.
    /// </summary>
    static readonly Sprite nothing = Assets.Get(HeroSprites.empty);

    public static void dress(List<SpriteRenderer> parts, CharacterData character)
    {
        var armor = character.getEquipment(EquipSlot.Armor);
        var boots = character.getEquipment(EquipSlot.Boots);
        // With the helmet dropped here, hat is null and covers is false, so face and hair show as
        // if he wore none.
        var helm = character.hasFlags(CharacterFlag.HideHelm) ? null : character.getEquipment(EquipSlot.Helm);
        var weapon = character.getEquipment(EquipSlot.WeaponA);
        var hat = helm?.getArmorSprite(ArmorPart.Helm);
        bool covers = helm?.hasOptionPart(ArmorOption.FULLFACE) == true;
        // Fist weapons are drawn on both lower arms, before the armour's own sleeves, and the
        // Weapon part then stays empty so that they aren't seen twice.
        var fists = weapon?.isWeaponKind(WeaponKind.Fist) == true ? weapon.getSpriteUArm() : null;
        var held = weapon?.isWeaponKind(WeaponKind.Bow) == true ? ResourceLoader.getStrungBow(weapon.variant) : weapon?.getSpriteUArm();
        foreach (var part in parts)
        {
            // The guarded case must stay first: when covers is false, the same three names fall
            // through to their own cases below.
            part.Sprite = part.Object.Name switch
            {
                "Head" or "Eye" or "Hair" when covers => nothing,
                "Head" => Assets.Get(HeroSprites.heads[character.skin]),
                "Eye" => Assets.Get(HeroSprites.eyes[character.eye]),
                "Hair" => ResourceLoader.getHair(character.hair, hat),
                "Helm" => hat ?? nothing,
                "Body" => armor?.getArmorSprite(ArmorPart.Armor) ?? Assets.Get(HeroSprites.body),
                "ArmFU" or "ArmBU" => armor?.getSpriteUArm() ?? Assets.Get(HeroSprites.upperArm),
                "ArmFD" or "ArmBD" => fists ?? armor?.getArmorSpriteLArm() ?? Assets.Get(HeroSprites.lowerArm),
                "LegF" or "LegB" => boots?.getArmorSprite(ArmorPart.Leg) ?? Assets.Get(HeroSprites.leg),
                "Weapon" => fists == null ? held ?? nothing : nothing,
                _ => part.Sprite,
            };
            applyColors(part, character.eyeHue, character.eyeSaturation, character.hairHue, character.hairSaturation, character.hairBrightness);
            // Set at each dressing, so that armour without OVERWRAP brings the leg back from -1 to
            // 1.
            if (part.Object.Name == "LegF") part.Order = armor?.hasOptionPart(ArmorOption.OVERWRAP) == true ? -1 : 1;
        }
    }

    static void applyColors(SpriteRenderer part, float eyeHue, float eyeSaturation, float hairHue, float hairSaturation, float hairBrightness)
    {
        // The record counts hair brightness from 0 and the renderer from 1: -0.2 in the record
        // becomes 0.8 here.
        if (part.Object.Name == "Hair") (part.Hue, part.Saturation, part.Brightness) = (hairHue, hairSaturation, hairBrightness + 1);
        if (part.Object.Name == "Eye") (part.Hue, part.Saturation) = (eyeHue, eyeSaturation);
    }

    /// <summary>Until he is dressed again.</summary>
    public static void closeEyes(List<SpriteRenderer> parts)
    {
        if (parts.Find(part => part.Object.Name == "Eye") is { } eyes && eyes.Sprite != nothing) eyes.Sprite = Assets.Get(HeroSprites.closedEyes);
    }

    /// <summary>To speak or to cheer.</summary>
    public static void moveMouth(List<SpriteRenderer> parts, int skin, bool isOpen)
    {
        if (parts.Find(part => part.Object.Name == "Head") is not { } head || head.Sprite == nothing) return;
        head.Sprite = Assets.Get((isOpen ? HeroSprites.mouths : HeroSprites.heads)[skin]);
    }

    /// <summary>The same for those who live in the world. What somebody carries is made at the first time.</summary>
    public static void dress(List<SpriteRenderer> parts, NPCDefine.NPC npc)
    {
        // A custom helmet goes before the numbered one, and a negative helmID without it means a
        // bare head.
        var helm = npc.customHelm is { } own ? Assets.Get(own) : npc.helmID < 0 ? null : worn(ArmorPart.Helm, npc.helmSubType, npc.helmID);
        bool covers = helm != null && ResourceLoader.isOption(ArmorOption.FULLFACE, npc.helmSubType, npc.helmID);
        SpriteRenderer? carries = null;
        foreach (var part in parts)
        {
            // Unlike a character, an NPC has no bare body to fall back on: armour or legs without
            // a picture come out empty.
            part.Sprite = part.Object.Name switch
            {
                "Head" or "Eye" or "Hair" when covers => nothing,
                "Head" => Assets.Get(HeroSprites.heads[npc.skin]),
                "Eye" => Assets.Get(HeroSprites.eyes[npc.eye]),
                "Hair" => Assets.Get(HeroSprites.hair[npc.hair]),
                "Helm" => helm ?? nothing,
                "Body" => worn(ArmorPart.Armor, npc.armorSubType, npc.armorID),
                "ArmFU" or "ArmBU" => worn(ArmorPart.UArm, npc.armorSubType, npc.armorID),
                "ArmFD" or "ArmBD" => worn(ArmorPart.LArm, npc.armorSubType, npc.armorID),
                "LegF" or "LegB" => worn(ArmorPart.Leg, npc.legSubType, npc.legID),
                "Weapon" => nothing,
                _ => part.Sprite,
            };
            applyColors(part, npc.eyeColor, npc.eyeSaturation, npc.hairColor, npc.hairSaturation, npc.hairBrightness);
            if (part.Object.Name == "LegF") part.Order = ResourceLoader.isOption(ArmorOption.OVERWRAP, npc.armorSubType, npc.armorID) ? -1 : 1;
            if (part.Object.Name == npc.SubDataParent.ToString()) carries = part;
        }
        if (carries == null || npc.SubData is not { } thing) return;
        // The thing is a child of the part that carries it, so it moves along, and dressing again
        // finds the same child instead of adding a second.
        var held = carries.Object.Find("SubData") ?? new SceneObject("SubData", carries.Object);
        held.LocalPosition = npc.SubDataOffset;
        var picture = held.Get<SpriteRenderer>() ?? held.Add<SpriteRenderer>();
        (picture.Sprite, picture.Order) = (Assets.Get(thing), npc.SubDataPriority);

        static Sprite worn(ArmorPart part, WeightClass weight, int variant) => ResourceLoader.getArmorSprite(weight, part, variant) ?? nothing;
    }
}
