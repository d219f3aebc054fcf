/// <summary>
/// How a body stands at one moment: the shift of its middle (right and down) and clockwise degrees. Arms and legs hang at 0, the weapon
/// points up at 0; all count from upright, but for the elbows, which count from the upper arm, and the hair, which counts from the head.
/// The weapon lies in the front hand, or in the back one, and may be shifted from there (right and down).
/// </summary>
public readonly record struct Pose(float Lean = 0, float Head = 0, float ArmF = 0, float ElbowF = 0, float Weapon = 0, float ArmB = 0, float ElbowB = 0,
    float LegF = 0, float LegB = 0, float X = 0, float Y = 0, float Spin = 0, float Hair = 0, float WeaponX = 0, float WeaponY = 0, bool InBackHand = false,
    float Size = 1, bool Loosed = false)
{
    public float HandF => ArmF + ElbowF;
    public float HandB => ArmB + ElbowB;
}
