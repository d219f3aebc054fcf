/// <summary>
/// How a crane's grab is held: how far its outer claws' joints stand out and how deep below its cap, the same for their tips, and whether there is
/// light in it. A grab on its back holds its claws up.
/// </summary>
public readonly record struct GrabPose(float Out, float Down, float TipOut, float TipDown, bool Lit = false, bool OnBack = false);
