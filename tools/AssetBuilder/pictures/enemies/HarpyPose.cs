/// <summary>How a harpy flies: wings up (1) or down (-1), folded back (1), her body tilted, her claws stretched forward, a shift and the height.</summary>
public readonly record struct HarpyPose(float Flap, float Fold = 0, float Lean = 0, float Claws = 0, float X = 0, float Air = 16, Mood Mood = Mood.Calm);
