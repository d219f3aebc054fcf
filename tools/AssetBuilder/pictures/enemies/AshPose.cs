/// <summary>
/// How the dead stand: clockwise degrees for legs, body, head, arms and the sword (0 points up), a shift, the fire in their ribs, and how far it blazes
/// out.
/// </summary>
public readonly record struct AshPose(float Step = 0, float Lean = 0, float Head = 0, float Arm = 0, float Weapon = -36, float Far = 0, float X = 0,
    float Y = 0, bool Lit = false, Mood Mood = Mood.Calm, float Blaze = 0);
