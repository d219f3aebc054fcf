/// <summary>
/// How a goblin stands. Lean and Head are clockwise degrees, Twist is how far the near shoulder is thrown forward. Hands are counted from their
/// shoulders, right and down; Weapon is where the near one's weapon points (0 up), Second the far one's. With Both, the far hand holds the near one's
/// weapon, so far along it. Step is how far the near foot stands before the far one; Near and Far lift them. Crouch lowers the hips; cloth and tails
/// trail behind by Swing; a spell or a fuse burns by Glow.
/// </summary>
public readonly record struct GoblinPose(float Lean = 0, float Head = 0, float Twist = 0, float HandX = -7, float HandY = 5, float Weapon = -30,
    float FarX = 4, float FarY = 5, float Second = 30, float Step = 0, float Near = 0, float Far = 0, float Crouch = 0, float X = 0, float Air = 0,
    float Swing = 0, float Glow = 0, float Both = 0, Mood Mood = Mood.Calm, bool Thrown = false);
