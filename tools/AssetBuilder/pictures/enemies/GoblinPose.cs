/// <summary>
/// How a goblin stands: clockwise degrees for the legs, the body, the head and both arms; where what he holds points, 0 for up; a shift of the
/// whole (right and down). The mouth opens in anger and pain.
/// </summary>
public readonly record struct GoblinPose(float Step = 0, float Lean = 0, float Head = 0, float Arm = 0, float Weapon = Goblin.AtRest, float Far = 0,
    float X = 0, float Y = 0, bool Open = false, bool Hurt = false, bool Thrown = false);
