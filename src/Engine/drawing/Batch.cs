using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Collects quads in the order in which they are to be drawn. The window hands them to the graphics card in one go; without a window
/// they are just numbers.
/// </summary>
public sealed class Batch
{
    /// <summary>A part of the window in pixels from its upper left corner: outside, nothing is drawn.</summary>
    public readonly record struct Clip(int Left, int Top, int Right, int Bottom);

    /// <summary>What can be drawn in one go. Quads that are more than tinted are dearer, so they have runs of their own.</summary>
    public readonly record struct Run(int First, Clip? Clip, bool IsTurned = false);

    Corner[] corners = new Corner[4096 * 4];
    readonly List<Run> runs = [new(0, null)];

    public TexturePages Pages { get; } = new();

    /// <summary>The camera's, for what turns towards it.</summary>
    public View View { get; internal set; }

    /// <summary>Quads so far.</summary>
    public int Count { get; private set; }

    public ReadOnlySpan<Corner> Corners => corners.AsSpan(0, Count * 4);

    /// <summary>Each reaches from its First to the next one's.</summary>
    public IReadOnlyList<Run> Runs => runs;

    /// <summary>What is drawn next shows only there; null lifts the limit.</summary>
    public void SetClip(Clip? clip)
    {
        if (runs[^1].Clip != clip) BeginRun(new Run(Count, clip, runs[^1].IsTurned));
    }

    void BeginRun(Run run)
    {
        if (runs[^1].First == Count) runs.RemoveAt(runs.Count - 1);
        runs.Add(run);
    }

    /// <summary>Begins a picture, which may be made in several goes.</summary>
    public void Begin()
    {
        Pages.Begin();
        Clear();
    }

    /// <summary>Forgets the quads; textures stay where they are.</summary>
    public void Clear()
    {
        Count = 0;
        runs.Clear();
        runs.Add(new Run(0, null));
    }

    /// <summary>Has a texture brought to the graphics card before it is needed.</summary>
    public void Upload(Texture texture)
    {
        if (texture.Drawn != Pages.Picture) Pages.Use(texture);
    }

    public void Draw(Sprite sprite, in Place place, in Look look) =>
        Draw(sprite.Page, sprite.U, sprite.V, sprite.Width, sprite.Height, place.Origin + place.Right * sprite.Left + place.Down * sprite.Top,
            place.Right * sprite.Width, place.Down * sprite.Height, sprite.IsLight ? look.AsLight() : look);

    /// <summary>Any part of a texture, from a corner of the quad along its upper and its left edge.</summary>
    public void Draw(Texture texture, float u, float v, float width, float height, Vector3 corner, Vector3 right, Vector3 down, in Look look)
    {
        var quad = Add(texture, u, v, width, height, look);
        quad[0].Place = corner;
        quad[1].Place = corner + right;
        quad[2].Place = corner + right + down;
        quad[3].Place = corner + down;
    }

    /// <summary>A quad of four free corners, clockwise from the upper left one. Their places are for the caller to set.</summary>
    public Span<Corner> Add(Texture texture, float u, float v, float width, float height, in Look look)
    {
        Upload(texture);
        if (runs[^1].IsTurned != look.IsTurned) BeginRun(new Run(Count, runs[^1].Clip, look.IsTurned));
        if (Count * 4 == corners.Length) Array.Resize(ref corners, corners.Length * 2);
        var quad = MemoryMarshal.CreateSpan(ref corners[Count++ * 4], 4);
        ushort left = Corner.ToParts(texture.X + u), right = Corner.ToParts(texture.X + u + width);
        ushort top = Corner.ToParts(texture.Y + v), bottom = Corner.ToParts(texture.Y + v + height);
        ushort page = (ushort)texture.Page!.Number;
        quad[0] = new Corner { U = left, V = top, Page = page, Look = look };
        quad[1] = new Corner { U = right, V = top, Page = page, Look = look };
        quad[2] = new Corner { U = right, V = bottom, Page = page, Look = look };
        quad[3] = new Corner { U = left, V = bottom, Page = page, Look = look };
        return quad;
    }
}
