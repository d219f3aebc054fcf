/// <summary>
/// How a body stands at one moment: the shift of its middle (right and down) and clockwise degrees. Arms and legs hang at 0, the weapon
/// points up at 0; all count from upright, but for the elbows, which count from the upper arm, and the hair, which counts from the head.
/// </summary>
public readonly record struct Pose(float Lean = 0, float Head = 0, float ArmF = 0, float ElbowF = 0, float Weapon = 0, float ArmB = 0, float ElbowB = 0,
    float LegF = 0, float LegB = 0, float X = 0, float Y = 0, float Spin = 0, float Hair = 0, float WeaponX = 0, float WeaponY = 0)
{
    public float HandF => ArmF + ElbowF;
    public float HandB => ArmB + ElbowB;

    public static Pose Between(Pose a, Pose b, float t)
    {
        float M(float p, float q) => p + (q - p) * t;
        return new(M(a.Lean, b.Lean), M(a.Head, b.Head), M(a.ArmF, b.ArmF), M(a.ElbowF, b.ElbowF), M(a.Weapon, b.Weapon), M(a.ArmB, b.ArmB),
            M(a.ElbowB, b.ElbowB), M(a.LegF, b.LegF), M(a.LegB, b.LegB), M(a.X, b.X), M(a.Y, b.Y), M(a.Spin, b.Spin), M(a.Hair, b.Hair),
            M(a.WeaponX, b.WeaponX), M(a.WeaponY, b.WeaponY));
    }
}
