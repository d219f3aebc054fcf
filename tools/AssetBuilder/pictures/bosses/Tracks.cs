/// <summary>How the loose parts of a boss's figure move in a clip.</summary>
public static class Tracks
{
    /// <summary>A part glides from place to place, counted in pixels and degrees from where it usually is.</summary>
    public static Track Part(string name, params (int Frame, float X, float Y, float Turn)[] keys) =>
        new(name, [.. keys.Select(k => new Key(k.Frame) { X = k.X, Y = k.Y, Turn = k.Turn, Ease = Ease.Smooth })]);

    /// <summary>A part is only seen between two frames, such as the lids of eyes that close for a moment.</summary>
    public static Track Shown(string part, int from, int until) => new(part, [new(0) { Hidden = true }, new(from), new(until) { Hidden = true }]);
}
