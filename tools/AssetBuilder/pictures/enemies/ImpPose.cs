/// <summary>How an imp hangs in the air: wings up (1) or down (-1), clockwise degrees, a shift (right) and the height over the ground.</summary>
public readonly record struct ImpPose(float Flap, float Air = 6, float Lean = 0, float Arm = 0, float Weapon = -24, float Tail = 0, float X = 0, Mood Mood = Mood.Calm);
