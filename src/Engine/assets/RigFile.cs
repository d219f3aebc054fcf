namespace Engine;

/// <summary>A figure made of loose parts: a tree, parents before their children.</summary>
public sealed record Rig(string Name, RigPart[] Parts);

/// <summary>
/// One part of a figure. X and Y place its joint on its parent, right and up, before any clip moves it. Order sorts the parts of one
/// figure, back to front. A part without a sprite is a bare joint. Parent is empty for what hangs on the figure itself.
/// </summary>
public sealed record RigPart(string Name, string Parent, float X, float Y, int Order = 0, string? Sprite = null);
