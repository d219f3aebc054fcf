namespace app;

public enum WeaponEffect
{
    Start = 0, AttackUp = 0,
    Fire, Ice, Thunder, Light, Dark,
    Bomb, Slash, Giant, Critical, Heart, Gem, Penetrate, Ricochet, Concentrate, Lite, Exp, Charge, Blessing, Max,
}
