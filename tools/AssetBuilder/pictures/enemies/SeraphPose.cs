/// <summary>
/// How the light hovers: a moment of its wheel's turn, leaning, where its hands are from the middle of its chest, how long a blade the near one
/// holds and where it points (0 up), the wheel swelling, the gown trailing behind, a shift and the height over the ground.
/// </summary>
public readonly record struct SeraphPose(float Time, float Lean = 0, float HandX = -13, float HandY = 8, float FarX = 13, float FarY = 8, float Blade = 0,
    float Point = 0, float Swell = 0, float Swing = 0, float X = 0, float Air = 6, Mood Mood = Mood.Calm);
