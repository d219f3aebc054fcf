/// <summary>How a golem stands: clockwise degrees of the body and of both arms, squashed, shifted, off the ground.</summary>
public readonly record struct GolemPose(float Lean = 0, float Near = 0, float Far = 0, float Squash = 0, float X = 0, float Air = 0, float Step = 0, bool Lit = false);
