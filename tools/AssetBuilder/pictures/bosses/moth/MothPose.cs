/// <summary>
/// How the moth hangs in the air: height, shift, clockwise lean of the body, and how far each wing is turned away from her side (0 hangs down, 90 lies
/// level, 150 stands up). Tail: how far the sting is curled forward. Lantern: how far she holds it up. The eyes on her wings are shut, open or lit.
/// </summary>
public readonly record struct MothPose(float Near = 10, float Far = 10, float Lean = 0, float Air = 16, float X = 0, float Tail = 0, float Lantern = 0,
    int Gaze = 0, float Head = 0, float Fold = 1, bool Hurt = false, bool Lit = false);
