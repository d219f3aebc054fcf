namespace app;

/// <summary>What he holds, which is seen only while he uses it.</summary>
public abstract partial class PlayerBase
{
    SpriteRenderer?[] bowstring = [];

    /// <summary>The weapon in his hand, larger than it is if asked; a bow with its arrow and its string.</summary>
    public void dispWeaponSprite(bool show, float scale = 1)
    {
        var weapon = show ? currentWeapon : null;
        bool isBow = weapon?.isWeaponKind(WeaponKind.Bow) == true;
        setHeldSprite(BodySpriteSlot.Weapon, weapon?.getSpriteUArm(), isBow ? Vector3.One : getWeaponScale() * scale);
        setHeldSprite(BodySpriteSlot.Arrow, isBow ? ResourceLoader.getArrowSprite(weapon!.variant) : null, getWeaponScale() * scale);
        for (int i = 0; i < bowstring.Length; i++) setHeldSprite(bowstring[i], isBow ? Assets.Get(HeroSprites.bowstring[i]) : null, Vector3.One);
    }

    /// <summary>What is worn on the fists takes the place of the lower arms.</summary>
    public void dispWeaponSpriteArm(bool show)
    {
        var sprite = (show ? currentWeapon?.getSpriteUArm() : null)
            ?? characterData.getEquipment(EquipSlot.Armor)?.getArmorSpriteLArm() ?? Assets.Get(HeroSprites.lowerArm);
        setBodySprite(BodySpriteSlot.ArmFD, sprite);
        setBodySprite(BodySpriteSlot.ArmBD, sprite);
    }

    public void setShieldSprite(bool show) => setHeldSprite(BodySpriteSlot.Shield, show ? currentWeapon?.getSprite() : null, Vector3.One);

    void setHeldSprite(BodySpriteSlot slot, Sprite? sprite, Vector3 scale) => setHeldSprite(parts[(int)slot], sprite, scale);

    static void setHeldSprite(SpriteRenderer? part, Sprite? sprite, Vector3 scale)
    {
        if (part == null) return;
        part.Enabled = sprite != null;
        if (sprite == null) return;
        part.Sprite = sprite;
        part.Object.LocalScale = scale;
    }
}
