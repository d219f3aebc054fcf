namespace app.vfx;

/// <summary>Small animations by list and entry.</summary>
public sealed class SpriteAnimationResource(params SpriteWork[][] works)
{
    readonly HashSet<(int, int)> missed = [];

    /// <summary>Null for one that is missing, and a single line in the log.</summary>
    public SpriteWork? getWork(int list, int index)
    {
        if ((uint)list < (uint)works.Length && (uint)index < (uint)works[list].Length) return works[list][index];
        if (missed.Add((list, index))) Log.Warn("Sprites", $"There is no animation {list}|{index}.");
        return null;
    }
}
