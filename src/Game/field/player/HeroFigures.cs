namespace app;

/// <summary>What his gear makes of a hero, as screens show it; the attacks are in the order of the weapon slots.</summary>
public readonly record struct HeroFigures(float defence, int vitality, float muscle, float intelligence, Vector4 attacks)
{
    /// <summary>With another thing in one slot, or after one of his own was forged once more.</summary>
    public static HeroFigures of(CharacterData hero, EquipSlot slot = EquipSlot.Max, ItemData? item = null, ItemData? forged = null)
    {
        var (defence, vitality, muscle, intelligence) = Player.calcParam(worn(EquipSlot.Armor), worn(EquipSlot.Helm), worn(EquipSlot.Boots), false);
        if (forged is { isArmor: true } && hero.isEquipped(forged)) defence = MathUtil.round1(defence + forged.nextDefence - forged.defence);
        return new(defence, vitality, muscle, intelligence, new(getWeaponAttackForGUI(0), getWeaponAttackForGUI(1), getWeaponAttackForGUI(2), getWeaponAttackForGUI(3)));

        ItemData? worn(EquipSlot place) => place == slot ? item : hero.getEquipment(place);

        float getWeaponAttackForGUI(int i)
        {
            if (worn(EquipSlot.WeaponA + i) is not { } weapon) return MathUtil.round1(ParameterMaster.getHalfPower(hero.level));
            float rate = ParameterMaster.getAttackUpRate(weapon, weapon == forged ? 1 : 0) + 1;
            return MathUtil.round1(ParameterMaster.getWeaponPower(weapon, muscle, intelligence) * rate);
        }
    }
}
