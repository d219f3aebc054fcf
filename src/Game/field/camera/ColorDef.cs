namespace app.vfx;

/// <summary>The light of a region: dim everywhere, and warm from above. Under a roof no beams of the sun fall in.</summary>
public sealed record ColorDef(Vector3 ColorA, Vector3 ColorB, float Beams = 1);
