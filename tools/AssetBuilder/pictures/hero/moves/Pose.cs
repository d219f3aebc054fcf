/// <summary>A pose on its frame, and how the way to the next one is gone.</summary>
public readonly record struct Beat(int Frame, Pose Pose, Ease Ease = Ease.Smooth);

/// <summary>
/// How a body stands at one moment: the shift of its middle (right and down) and clockwise degrees. Arms and legs hang at 0, the weapon
/// points up at 0; all count from upright, but for the elbows, which count from the upper arm, and the hair, which counts from the head.
/// The weapon lies in the front hand, or in the back one, and may be shifted from there (right and down).
/// </summary>
public readonly record struct Pose(float Lean = 0, float Head = 0, float ArmF = 0, float ElbowF = 0, float Weapon = 0, float ArmB = 0, float ElbowB = 0,
    float LegF = 0, float LegB = 0, float X = 0, float Y = 0, float Spin = 0, float Hair = 0, float WeaponX = 0, float WeaponY = 0, bool InBackHand = false,
    float Size = 1, bool Loosed = false)
{
    /// <summary>The chest turns: at 1 the front shoulder is thrust ahead, at -1 the back one. That is where a blow gets its length from.</summary>
    public float Twist { get; init; }

    /// <summary>Seen from the side the hips lie one behind the other: 0 stands with legs apart, 1 strides the same way with either leg.</summary>
    public float Stride { get; init; }

    /// <summary>
    /// How far the front leg slides ahead of its hip and the back one behind: long steps stay near the ground, where a coat doesn't hide them.
    /// </summary>
    public float Slide { get; init; }

    /// <summary>How far each foot is drawn up, as by a bent knee.</summary>
    public float KneeF { get; init; }
    public float KneeB { get; init; }

    /// <summary>How far a fist flies ahead of its arm, for the frames of a blow; 4 at most, or the joint gapes.</summary>
    public float ReachF { get; init; }
    public float ReachB { get; init; }

    /// <summary>Below 1 the body is squashed, above 1 stretched; the feet stay where they are and the volume is kept.</summary>
    public float Tall { get; init; } = 1;

    /// <summary>How far the string of a bow is drawn.</summary>
    public float Pull { get; init; }

    public float HandF => ArmF + ElbowF;
    public float HandB => ArmB + ElbowB;
}
