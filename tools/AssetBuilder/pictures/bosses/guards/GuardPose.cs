/// <summary>
/// How a guard of the gate stands, in pixels and clockwise degrees. Low: how far the hips sink. Near and Far: where the feet stand, and how high they
/// are lifted. Arm and Bend: the near arm and its elbow; Off and OffBend: the other one. Weapon: 0 points up, 180 down. What is Held in both hands
/// draws the other arm along. Shield: how far the door leans.
/// </summary>
public readonly record struct GuardPose(float Lean = 0, float Low = 0, float Near = -9, float Far = 10, float Arm = 0, float Bend = 30, float Weapon = -20,
    float Off = -10, float OffBend = 40, float Head = 0, float X = 0, float Air = 0, float Wind = 0, float NearUp = 0, float FarUp = 0,
    bool Held = false, bool Lit = false, bool Before = false, bool Hurt = false, bool Bare = false, float Shield = 0, bool Ring = false);
