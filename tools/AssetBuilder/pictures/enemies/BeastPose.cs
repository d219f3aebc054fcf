/// <summary>How the beast stands: clockwise degrees for steps, body and head, the near paw lifted, crouched, shifted, off the ground.</summary>
public readonly record struct BeastPose(float Step = 0, float Lean = 0, float Head = 0, float Paw = 0, float Crouch = 0, float X = 0, float Air = 0,
    float Tail = 0, bool Lit = false, Mood Mood = Mood.Calm);
