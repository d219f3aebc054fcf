/// <summary>
/// How the shutters round the eye are held: the two on each side by their degrees above the horizon, then how far they reach, and how far the
/// uppermost and the lowest one do. Shut tells how far the lids are closed, from 0 to 1; what is lit is about to strike, what is warm is a lamp and
/// nothing else.
/// </summary>
public readonly record struct EyePose(float Upper, float Lower, float Reach, float Top, float Bottom, float Shut = 0, bool Lit = false, bool Warm = false);
