namespace app.vfx;

/// <summary>The light of a region: dim everywhere, and warm from above.</summary>
public sealed record ColorDef(Vector3 ColorA, Vector3 ColorB);
