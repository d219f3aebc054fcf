/// <summary>
/// How a spirit hovers: a moment of its flicker, leaning, its two hands lifted, the near one reaching forward, its glow swelling, and that hand
/// grown.
/// </summary>
public readonly record struct SpiritPose(float Time, float Lean = 0, float Near = 0, float Far = 0, float Reach = 0, float X = 0, float Air = 6,
    float Swell = 0, Mood Mood = Mood.Calm, float Fist = 0);
