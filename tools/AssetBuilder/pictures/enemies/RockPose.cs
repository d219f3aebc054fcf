/// <summary>
/// How a rock lies: turned as it rolls, or awake with a face; squashed; its fists lifted; its cracks aglow; fire bursting out of its top.
/// </summary>
public readonly record struct RockPose(float Roll = 0, bool Awake = true, float Squash = 0, float Fists = 0, float X = 0, float Air = 0, float Glow = 0,
    float Burst = 0, Mood Mood = Mood.Calm);
