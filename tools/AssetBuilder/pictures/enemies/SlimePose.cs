/// <summary>
/// How a slime stands: squashed (1) to stretched (-1), leaning (to the right), off the ground, and in what mood. What bubbles inside it rises with time.
/// </summary>
public readonly record struct SlimePose(float Squash = 0, float Lean = 0, float Air = 0, Mood Mood = Mood.Calm, float Time = 0);
