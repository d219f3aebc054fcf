/// <summary>A loose piece of a figure and the point it turns about, from its upper left corner.</summary>
public sealed record Piece(SKBitmap Picture, float PivotX, float PivotY);

/// <summary>Collects the sprites, clips and figures of one sheet and writes them, packed on as few pages as they need.</summary>
public sealed class SheetMaker(string name)
{
    const int Most = 2048; // an edge that every graphics card takes
    const float Effort = 75;
    readonly List<(SpriteFacts Facts, SKBitmap Painted, SKRectI Box)> sprites = [];
    readonly HashSet<string> names = [];
    readonly List<Clip> clips = [];
    readonly List<Rig> rigs = [];
    readonly Dictionary<string, string> values = [];

    /// <summary>The pivot is counted from the painting's upper left corner. Without one the sprite stands on the middle of its lower edge.</summary>
    public SheetMaker Add(string sprite, SKBitmap painted, float? pivotX = null, float? pivotY = null, int[]? slice = null)
    {
        if (!names.Add(sprite)) throw new InvalidOperationException($"The sheet {name} has two sprites named {sprite}.");
        var box = slice == null ? Trim(painted) : new(0, 0, painted.Width, painted.Height);
        float left = box.Left - 1 - (pivotX ?? painted.Width / 2f), top = box.Top - 1 - (pivotY ?? painted.Height - 1);
        sprites.Add((new(sprite, 0, 0, 0, box.Width + 2, box.Height + 2, left, top, slice), painted, box));
        return this;
    }

    /// <summary>A painting that is cut up or repeated: it keeps its clear edges, and its pivot is its upper left corner.</summary>
    public SheetMaker AddWhole(string sprite, SKBitmap painted) => Add(sprite, painted, 0, 0, [0, 0, 0, 0]);

    /// <summary>How many sprites so far begin with these letters.</summary>
    public int Count(string start) => names.Count(n => n.StartsWith(start, StringComparison.Ordinal));

    public SheetMaker Add(string sprite, Piece piece) => Add(sprite, piece.Picture, piece.PivotX, piece.PivotY);

    /// <summary>Pictures shown one after the other: the sprites NAME_0, NAME_1 and so on, and the clip NAME. Each stays for some frames.</summary>
    public SheetMaker FlipBook(string clip, int each, bool loops, IEnumerable<SKBitmap> pictures, float? pivotX = null, float? pivotY = null)
    {
        var keys = new List<Key>();
        foreach (var picture in pictures)
        {
            string sprite = $"{clip}_{keys.Count}";
            Add(sprite, picture, pivotX, pivotY);
            keys.Add(new(keys.Count * each) { Sprite = sprite });
        }
        return Add(new Clip(clip, keys.Count * each, loops, [new("", [.. keys])]));
    }

    /// <summary>The same, drawn by a time that runs from 0 to 1.</summary>
    public SheetMaker FlipBook(string clip, int frames, int each, bool loops, Func<float, SKBitmap> draw, float pivotX, float pivotY) =>
        FlipBook(clip, each, loops, Enumerable.Range(0, frames).Select(i => draw(i / (float)frames)), pivotX, pivotY);

    public SheetMaker Add(params Clip[] more) { clips.AddRange(more); return this; }

    public SheetMaker Add(Rig rig) { rigs.Add(rig); return this; }

    /// <summary>A fact of another kind that the game reads beside the pictures, such as a region's light.</summary>
    public SheetMaker Value(string key, string value) { values.Add(key, value); return this; }

    public void Save(string folder)
    {
        var facts = new SpriteFacts[sprites.Count];
        var (pages, shelves) = (0, new List<(int Page, int Top, int High, int Used)>());
        int[] bottoms = [];
        foreach (int i in Enumerable.Range(0, sprites.Count).OrderByDescending(i => sprites[i].Facts.Height))
        {
            var (sprite, _, _) = sprites[i];
            if (sprite.Width > Most || sprite.Height > Most) throw new InvalidOperationException($"{name}/{sprite.Name} is larger than a page.");
            int at = shelves.FindIndex(s => s.High >= sprite.Height && s.Used + sprite.Width <= Most);
            if (at < 0)
            {
                int page = Array.FindIndex(bottoms, b => b + sprite.Height <= Most);
                if (page < 0) (page, bottoms, pages) = (pages, [.. bottoms, 0], pages + 1);
                at = shelves.Count;
                shelves.Add((page, bottoms[page], sprite.Height, 0));
                bottoms[page] += sprite.Height;
            }
            var shelf = shelves[at];
            shelves[at] = shelf with { Used = shelf.Used + sprite.Width };
            facts[i] = sprite with { Page = shelf.Page, X = shelf.Used, Y = shelf.Top };
        }

        for (int page = 0; page < pages; page++)
        {
            using var sheet = new SKBitmap(shelves.Where(s => s.Page == page).Max(s => s.Used), bottoms[page], SKColorType.Rgba8888, SKAlphaType.Unpremul);
            using (var canvas = new SKCanvas(sheet))
                for (int i = 0; i < facts.Length; i++)
                    if (facts[i].Page == page)
                    {
                        var box = sprites[i].Box;
                        canvas.DrawBitmap(sprites[i].Painted, box, SKRect.Create(facts[i].X + 1, facts[i].Y + 1, box.Width, box.Height));
                    }
            using var pixels = sheet.PeekPixels();
            using var packed = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, Effort));
            using var file = File.Create(Path.Combine(folder, SheetFile.PageName(name, page)));
            packed!.SaveTo(file);
        }
        new SheetFile(name, pages, facts, [.. clips], [.. rigs], values.Count > 0 ? values : null).Save(folder);
    }

    public static SKRectI Trim(SKBitmap painted)
    {
        int width = painted.Width, left = width, right = 0, top = painted.Height, bottom = 0;
        var pixels = painted.Pixels;
        for (int i = 0; i < pixels.Length; i++)
        {
            if (pixels[i].Alpha == 0) continue;
            (left, right) = (Math.Min(left, i % width), Math.Max(right, i % width + 1));
            (top, bottom) = (Math.Min(top, i / width), i / width + 1);
        }
        return right == 0 ? new(0, 0, 1, 1) : new(left, top, right, bottom);
    }
}
