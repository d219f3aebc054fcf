/// <summary>
/// How a knight stands: clockwise degrees for legs, body, both arms and the weapon (0 points up); squashed or stretched; a shift (right) and the
/// height over the ground. The cape flies back by Wind.
/// </summary>
public readonly record struct KnightPose(float Step = 0, float Lean = 0, float Arm = 0, float Weapon = -28, float Far = 0, float Squash = 0, float X = 0,
    float Air = 0, float Wind = 0, bool Bare = false);
