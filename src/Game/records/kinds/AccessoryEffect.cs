namespace app;

public enum AccessoryEffect
{
    All, Physics, Magic, Awakening, Fire, Ice, Thunder, Light, Dark, Weapon_Skill, Dying, Critical, MaxHP, DeBuff, Max,
}
