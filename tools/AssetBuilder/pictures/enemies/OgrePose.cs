/// <summary>How the ogre stands: clockwise degrees of legs, body, head, both arms and the club (0 points up), squashed, shifted, his mouth open.</summary>
public readonly record struct OgrePose(float Step = 0, float Lean = 0, float Head = 0, float Arm = 0, float Weapon = -30, float Far = 0, float Squash = 0,
    float X = 0, float Air = 0, Mood Mood = Mood.Calm);
