using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// A named movement of a tree of parts. A flip-book is a clip with one track for the part "" (the figure itself) whose keys name sprites.
/// Parts without a track stand at their joints.
/// </summary>
public sealed record Clip(string Name, int Length, bool Loops, Track[] Tracks, ClipEvent[]? Events = null);

/// <summary>The keys of one part, by name, in the order of their frames; the first stands at frame 0.</summary>
public sealed record Track(string Part, Key[] Keys);

/// <summary>Fires once each time the clip passes its frame: calls Name on the components beside the animator.</summary>
public sealed record ClipEvent(int Frame, string Name);

/// <summary>
/// Where a part is at a frame: shifted from its joint (right and up), turned counter-clockwise in degrees, scaled, tinted.
/// Sprite and Hidden hold until the next key; null leaves the sprite alone. Ease tells how the way to the next key is gone.
/// </summary>
public sealed record Key(int Frame)
{
    public string? Sprite;
    public float X, Y, Turn;
    [JsonIgnore(Condition = JsonIgnoreCondition.Never)] public float ScaleX = 1, ScaleY = 1, Alpha = 1; // 0 must not read back as 1
    public bool Hidden;
    public Ease Ease;
}
