namespace app;

public enum EquipSlot
{
    WeaponA, WeaponB, SkillWeaponA, SkillWeaponB, Armor, Helm, Boots, AccA, AccB, AccC, Max,
}
