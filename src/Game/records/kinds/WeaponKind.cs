namespace app;

public enum WeaponKind
{
    Bare, Sword, Axe, Bow, Fist, FireRod, IceRod, ThunderRod, LightRod, DarkRod, Bomb, Flail, Max,
}
