using static Materials;

/// <summary>The game's name in gold letters on a slight arch, with a lit lantern under the arm of the F.</summary>
public static class Logo
{
    const int High = 40, Foot = 5, Edge = 6, Gap = 2;

    // From the upper edge down: each colour fills a band, so the letters catch light from above.
    static readonly string[] Bands = ["#fffbe0", "#fff2b0", "#ffe888", "#ffdc68", "#ffcc50", "#ffe07c", "#fbb844", "#f4a038", "#e8862e", "#d86c2c"];
    static readonly SKColor Rim = SKColor.Parse("#fffdf0"), Shade = SKColor.Parse("#a8482c"), Side = SKColor.Parse("#7a2440"),
        Deep = SKColor.Parse("#4c1638"), Ink = SKColor.Parse("#15122c");

    public static SKBitmap Draw()
    {
        const string name = "LANTERNFALL";
        var glyphs = name.Select(Strokes).ToArray();
        int width = glyphs.Sum(g => g.Width + Gap) + 2 * Edge, high = High + 2 * Edge + Foot + 9, x = Edge, lamp = 0;
        using var letters = new SKBitmap(width, high, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using (var canvas = new SKCanvas(letters))
        {
            using SKPaint fill = new() { Color = SKColors.White }, clear = new() { BlendMode = SKBlendMode.Clear };
            for (int i = 0; i < glyphs.Length; i++)
            {
                int y = Edge + (int)MathF.Round(MathF.Pow((i - 5) / 5f, 2) * 7);
                foreach (var (points, hole) in glyphs[i].Shapes)
                {
                    using var path = new SKPath();
                    path.AddPoly([.. points.Chunk(2).Select(p => new SKPoint(x + p[0], y + p[1]))]);
                    canvas.DrawPath(path, hole ? clear : fill);
                }
                if (name[i] == 'F') lamp = x + 23;
                x += glyphs[i].Width + Gap;
            }
        }

        bool On(int i, int j) => i >= 0 && j >= 0 && i < width && j < high && letters.GetPixel(i, j).Alpha > 0;
        var picture = new SKBitmap(width, high, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int j = 0; j < high; j++)
            for (int i = 0; i < width; i++)
            {
                if (On(i, j))
                {
                    int letterTop = Edge + (int)MathF.Round(MathF.Pow((i - width / 2f) / (width / 2f), 2) * 7), band = (j - letterTop) * Bands.Length / High;
                    picture.SetPixel(i, j, !On(i, j - 1) || !On(i - 1, j) ? Rim : !On(i + 1, j) || !On(i, j + 1) ? Shade
                        : SKColor.Parse(Bands[Math.Clamp(band, 0, Bands.Length - 1)]));
                    continue;
                }
                int below = 0; // how far under a letter: its side shows there
                while (below <= Foot && !On(i, j - below)) below++;
                bool near = false, far = false;
                for (int a = -3; a <= 3; a++)
                    for (int b = -3 - Foot; b <= 3; b++)
                        if (On(i + a, j + b)) (near, far) = (near || (Math.Abs(a) <= 1 && b >= -1 - Foot && b <= 1), true);
                if (below <= Foot) picture.SetPixel(i, j, below <= 2 ? Side : Deep);
                else if (near) picture.SetPixel(i, j, Deep);
                else if (far) picture.SetPixel(i, j, Ink);
            }

        using var lantern = Lantern();
        using var over = new SKCanvas(picture);
        over.DrawBitmap(lantern, lamp - lantern.Width / 2f, Edge + 9);
        return picture;
    }

    /// <summary>The lantern that the hero carries home.</summary>
    public static SKBitmap Lantern()
    {
        var s = new Sketch(19, 34).Limb(Gold, 9.5f, 2, 1, 9.5f, 7, 1).Layer().Shape(Crimson, 3, 12, 9.5f, 5, 16, 12);
        s.Layer().Blob(Effects.Flame, 4, 13, 15, 13, 16, 20, 14, 27, 5, 27, 3, 20).Layer(true)
            .Patch(Effects.Flame, 4, 7, 17, 9.5f, 14, 12, 17, 12, 24, 7, 24);
        return s.Layer().Facet(Crimson, 2, 4, 27, 15, 27, 14, 31, 5, 31).Finish();
    }

    /// <summary>The same lantern on a square, for the window and the list of programs.</summary>
    public static SKBitmap Icon()
    {
        using var lantern = Lantern();
        int side = lantern.Height + 2;
        var icon = new SKBitmap(side, side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(icon);
        canvas.DrawBitmap(lantern, (side - lantern.Width) / 2, 1);
        return icon;
    }

    static (int Width, (float[] Points, bool Hole)[] Shapes) Strokes(char letter)
    {
        const float h = High;
        var shapes = new List<(float[], bool)>();
        void Bar(float x, float y, float w, float high) => shapes.Add(([x, y, x + w, y, x + w, y + high, x, y + high], false));
        void Cut(params float[] points) => shapes.Add((points, true));
        void Form(params float[] points) => shapes.Add((points, false));
        void Stem() { Bar(3, 0, 9, h); Bar(0, 0, 15, 4); Bar(0, h - 4, 15, 4); }
        switch (letter)
        {
            case 'L': Stem(); Bar(3, h - 7, 22, 7); Form(21, h - 14, 26, h - 15, 26, h, 16, h); return (27, [.. shapes]);
            case 'A':
                Form(12, 0, 21, 0, 31, h, 20, h, 18, 31, 12, 31, 10, h, 1, h);
                Bar(0, h - 4, 13, 4);
                Bar(18, h - 4, 15, 4);
                Cut(15.5f, 11, 17.5f, 24, 13.2f, 24);
                return (33, [.. shapes]);
            case 'N': Stem(); Form(2, 0, 12, 0, 31, h, 22, h); Bar(23, 0, 8, h); Bar(20, 0, 14, 4); return (34, [.. shapes]);
            case 'T': Bar(10, 0, 9, h); Bar(0, 0, 29, 7); Bar(0, 0, 4, 13); Bar(25, 0, 4, 13); Bar(7, h - 4, 15, 4); return (29, [.. shapes]);
            case 'E':
                Stem(); Bar(3, 0, 21, 7); Bar(21, 0, 4, 12); Bar(8, 16, 11, 7); Bar(17, 14, 3, 11); Bar(3, h - 7, 22, 7); Bar(22, h - 13, 4, 13);
                return (27, [.. shapes]);
            case 'R':
                Stem(); Form(3, 0, 22, 0, 28, 5, 28, 17, 22, 23, 3, 23); Cut(12, 6, 18, 6, 20, 8, 20, 15, 18, 17, 12, 17);
                Form(13, 21, 21, 19, 30, h, 20, h); Bar(19, h - 4, 14, 4);
                return (32, [.. shapes]);
            default: Stem(); Bar(3, 0, 26, 7); Bar(8, 17, 6, 7); return (33, [.. shapes]);
        }
    }
}
