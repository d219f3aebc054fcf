namespace Engine;

/// <summary>
/// Finds room for textures on a few large pages of equal size, so that everything can be drawn in one go. When all are full, the page that
/// has not been drawn from for the longest time is emptied; its textures come back by themselves when they are drawn again.
/// </summary>
public sealed class TexturePages
{
    /// <summary>Four baked pieces of floor, each with a border.</summary>
    public const int Side = 2064;

    /// <summary>Room for a fight on a floor with all its pictures. To get more takes long enough to be seen.</summary>
    const int Usual = 8;

    internal sealed class Page(int number)
    {
        public readonly int Number = number;
        public readonly List<(int Top, int High, int Used)> Shelves = [];
        public long Drawn;
    }

    /// <summary>A texture that belongs at a place of a page.</summary>
    public readonly record struct Upload(Texture Texture, int Page, int X, int Y);

    static long lastPicture;

    readonly List<Page> pages = [.. Enumerable.Range(0, Usual).Select(i => new Page(i))];

    /// <summary>Grows only when a single picture needs more.</summary>
    public int Count => pages.Count;

    /// <summary>What the window must do before it draws: clear pages, then bring textures over. It empties both lists.</summary>
    public List<int> Cleared { get; } = [];
    public List<Upload> Uploads { get; } = [];

    internal long Picture { get; private set; } = Interlocked.Increment(ref lastPicture);

    internal void Begin() => Picture = Interlocked.Increment(ref lastPicture);

    /// <summary>The first time that a picture draws from a texture.</summary>
    internal void Use(Texture texture)
    {
        if (texture.Page == null || !pages.Contains(texture.Page)) Place(texture);
        texture.Page!.Drawn = texture.Drawn = Picture;
        if (texture.HasChanged) Uploads.Add(new Upload(texture, texture.Page.Number, texture.X, texture.Y));
        texture.HasChanged = false;
    }

    void Place(Texture texture)
    {
        if (texture.Width > Side || texture.Height > Side) throw new InvalidDataException($"{texture.Name} is larger than {Side} pixels.");
        texture.MarkChanged();
        foreach (var page in pages) if (Fits(page, texture)) return;

        var oldest = pages.MinBy(p => p.Drawn)!;
        int number = oldest.Drawn < Picture ? oldest.Number : pages.Count;
        var empty = new Page(number);
        if (number < pages.Count) pages[number] = empty; else pages.Add(empty);
        Fits(empty, texture);
    }

    /// <summary>Textures stand in shelves of about their own height, one clear texel apart.</summary>
    bool Fits(Page page, Texture texture)
    {
        int width = Math.Min(texture.Width + 1, Side), height = Math.Min(texture.Height + 1, Side), top = 0;
        for (int i = 0; i < page.Shelves.Count; i++)
        {
            var (shelfTop, high, used) = page.Shelves[i];
            top = shelfTop + high;
            if (high < height || high > height * 1.3f + 8 || used + width > Side) continue;
            page.Shelves[i] = (shelfTop, high, used + width);
            (texture.Page, texture.X, texture.Y) = (page, (ushort)used, (ushort)shelfTop);
            return true;
        }
        if (top + height > Side) return false;
        if (page.Shelves.Count == 0) Cleared.Add(page.Number);
        page.Shelves.Add((top, height, width));
        (texture.Page, texture.X, texture.Y) = (page, 0, (ushort)top);
        return true;
    }
}
