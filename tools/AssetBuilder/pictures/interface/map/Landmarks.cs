using static Materials;

/// <summary>The places of the world map, 56 x 52, each on a patch of its own ground.</summary>
public static class Landmarks
{
    static readonly Ramp Black = Ramp.Of("#2c2438", 0.6), Paper = Ramp.Of("#ecd8b4", 0.7);

    public static SKBitmap Of(Region region)
    {
        var s = Ground(region.Field);
        Ramp leaf = region.Leaf, stone = region.Stone;
        switch (region.Name)
        {
            case "grassland": Tree(s, leaf, 18, 40, 10); Tree(s, leaf, 38, 41, 9); Tree(s, leaf, 28, 46, 11); break;
            case "snow":
                Peak(s, Ramp.Of("#7c94c0"), 17, 42, 12, 22); Peak(s, Ramp.Of("#7c94c0"), 40, 42, 11, 19); Peak(s, Ramp.Of("#8ca4cc"), 28, 45, 15,
                34); break;
            case "cave": Mound(s, Ramp.Of("#8c8088")); break;
            case "volcano":
                s.Layer(true).Tuft(Ramp.Of("#8c7c88"), 30, 8, 8, 5, 5).Layer().Shape(Ramp.Of("#74585c"), 23, 16, 33, 16, 48, 45, 8, 45)
                    .Stroke(-1, 34, 22, 40, 42)
                    .Layer(true).Blob(Effects.Flame, 23, 16, 28, 13.5f, 33, 16, 32, 22, 34, 31, 31, 26, 28, 38, 27, 24, 24, 28);
                break;
            case "wasteland":
                s.Layer().Shape(Ramp.Of("#c07848"), 12, 24, 33, 22, 37, 44, 8, 45).Stroke(-1, 11, 31, 35, 30).Stroke(-1, 10, 37, 36, 37);
                s.Layer().Limb(Jade, 43, 29, 2.6f, 43, 44, 2.8f).Limb(Jade, 38, 33, 1.8f, 38, 36, 1.8f).Limb(Jade, 38, 37, 1.8f, 43, 38, 1.8f);
                break;
            case "mystic forest":
                Tree(s, leaf, 18, 41, 11); Tree(s, Ramp.Of("#8c70d0"), 38, 42, 10); s.Layer().Limb(Linen, 28, 41, 2, 28, 47, 2.2f).Layer()
                .Blob(Ramp.Of("#a070e0"), 21, 41, 23, 35, 28, 33, 33, 35, 35, 41); break;
            case "fort": Castle(s, stone, Crimson); break;
            case "battlefield":
                s.Layer().Blob(Ramp.Of("#80684c"), 10, 45, 18, 38, 38, 38, 46, 45).Layer().Blade(Steel, 20, 40, 36, 12, 3, 4).Layer()
                    .Limb(Gold, 16, 37, 1.4f, 25, 42, 1.4f).Layer().Blade(Steel, 36, 40, 18, 12, 3, 3).Layer().Limb(Gold, 31, 42, 1.4f, 40, 37, 1.4f);
                break;
            case "gem mine":
                Mound(s, Ramp.Of("#6c6c98")); s.Layer().Blade(Gems.Of(1), 12, 46, 7, 32, 3.4f, 3).Layer()
                .Blade(Gems.Of(3), 45, 46, 49, 30, 3.4f, 3).Layer().Blade(Gems.Of(4), 40, 48, 41, 38, 2.8f, 3); break;
            case "ruin":
                foreach (var (x, top) in new[] { (14, 22), (25, 14), (40, 28) }) s.Layer()
                    .Shape(stone, x, top, x + 6, top + (x == 25 ? 0 : 3), x + 6, 45, x, 45).Stroke(-1, x + 3, top + 4, x + 3, 44);
                s.Layer().Shape(stone, 10, 17, 34, 11, 35, 15, 11, 21).Layer(true).Tuft(leaf, 17, 45, 6, 3.6f, 5).Layer(true).Tuft(leaf, 38, 46, 6, 3.6f, 5);
                break;
            case "resting place":
                s.Layer().Shape(Linen, 12, 45, 27, 18, 42, 45).Inside().Facet(Crimson, 3, 27, 16, 17, 46, 24, 46).Facet(Crimson, 2, 27, 16, 31, 46, 38, 46)
                    .Layer(true).Facet(Black, 2, 27, 30, 32, 45, 23, 45);
                s.Layer().Limb(Wood, 39, 47, 1.6f, 49, 45, 1.6f).Layer(true).Blob(Effects.Flame, 40, 45, 40, 39, 44, 33, 48, 39, 48, 45)
                    .Facet(Effects.Flame, 4, 42, 45, 44, 38, 46, 45);
                break;
            default: throw region.Missing();
        }
        return s.Finish();
    }

    /// <summary>Where the story ends: a hill under lanterns that hang where they belong.</summary>
    public static SKBitmap Hill()
    {
        var grass = Region.Grassland.Field;
        var s = Ground(grass).Layer().Blob(grass, 7, 46, 15, 37, 28, 33, 41, 37, 49, 46);
        foreach (int x in new[] { 9, 47 }) s.Layer().Limb(Wood, x, 11, 1.4f, x, 44, 1.8f);
        s.Layer(true).Limb(Leather, 9, 13, 0.6f, 28, 17, 0.6f).Limb(Leather, 28, 17, 0.6f, 47, 13, 0.6f);
        foreach (var (x, y, light) in new[] { (17, 20, Jade), (28, 23, Effects.Holy), (39, 20, Crimson) })
            s.Layer().Limb(Wood, x, y - 5, 1.6f, x, y - 5, 1.6f).Ball(light, x, y, 3.6f, 4.4f);
        return s.Finish();
    }

    /// <summary>A piece of road that goes on at both ends.</summary>
    public static SKBitmap Road()
    {
        var s = new Sketch(32, 12, true);
        foreach (int x in new[] { 8, 24 }) s.Layer(true).Ball(Paper, x, 6, 5.5f, 3.4f);
        return s.Finish(false);
    }

    /// <summary>The ring around the chosen place, white to be tinted.</summary>
    public static SKBitmap Halo() => Glow.Paint(76, 44, (x, y) => MathF.Sqrt(x * x + y * y * 3) / 37 is > 0.8f and < 1 and var r
        ? SKColors.White.WithAlpha((byte)(r > 0.9f ? 255 : 150)) : default);

    static Sketch Ground(Ramp ground) => new Sketch(56, 52).Flat(0.4f).Ball(ground, 28, 43, 26, 7.5f).Flat(0);

    static void Tree(Sketch s, Ramp leaf, float x, float foot, float r) => s.Layer().Limb(Wood, x, foot - r, 1.8f, x, foot, 2).Layer()
        .Tuft(leaf, x, foot - r * 1.6f, r, r * 1.05f, 7, 0.16f, x)
        .Stamp(leaf, (int)(x - r * 0.5f), (int)(foot - r * 2), ".++\n++.").Stamp(leaf, (int)x, (int)(foot - r * 1.2f), "--.\n.--");

    static void Peak(Sketch s, Ramp rock, float x, float foot, float half, float high) => s.Layer()
        .Facet(rock, 3, x - half, foot, x, foot - high, x + 1, foot).Facet(rock, 1, x, foot, x, foot - high, x + half, foot)
        .Facet(Ramp.Of("#f0f6fc", 0.7), 3, x, foot - high, x - half * 0.42f, foot - high * 0.58f, x - half * 0.15f, foot - high * 0.66f, x, foot - high * 0.5f)
        .Facet(Ramp.Of("#f0f6fc", 0.7), 1, x, foot - high, x, foot - high * 0.5f, x + half * 0.2f, foot - high * 0.66f, x + half * 0.42f, foot - high * 0.58f);

    static void Mound(Sketch s, Ramp rock) => s.Layer().Blob(rock, 7, 46, 10, 29, 20, 18, 33, 15, 45, 27, 49, 46).Stroke(-1, 14, 30, 20, 24, 19, 19)
        .Stroke(-1, 42, 30, 38, 22).Layer().Blob(Black, 19, 47, 19, 36, 28, 29, 37, 36, 37, 47)
        .Layer().Facet(Wood, 2, 16, 32, 40, 32, 40, 35, 16, 35).Facet(Wood, 2, 17, 33, 20, 33, 20, 47, 17, 47).Facet(Wood, 2, 36, 33, 39, 33, 39, 47, 36, 47);

    static void Castle(Sketch s, Ramp stone, Ramp flag)
    {
        s.Layer().Facet(stone, 2, 13, 25, 43, 25, 43, 46, 13, 46).Stroke(-1, 14, 32, 42, 32).Stroke(-1, 14, 39, 42, 39);
        foreach (int x in new[] { 7, 38 })
        {
            s.Layer().Facet(stone, 3, x, 17, x + 11, 17, x + 11, 47, x, 47).Facet(stone, 1, x + 7, 17, x + 11, 17, x + 11, 47, x + 7, 47)
                .Facet(Black, 1, x + 4, 25, x + 6, 25, x + 6, 31, x + 4, 31);
            for (int i = 0; i < 3; i++) s.Layer(true).Facet(stone, 3, x - 1 + i * 5, 13, x + 2 + i * 5, 13, x + 2 + i * 5, 18, x - 1 + i * 5, 18);
            s.Layer().Facet(Wood, 3, x + 5, 3, x + 6.5f, 3, x + 6.5f, 13, x + 5, 13).Layer().Facet(flag, 3, x + 6.5f, 3, x + 13, 5.5f, x + 6.5f, 8);
        }
        s.Layer().Blob(Black, 23, 47, 23, 38, 28, 33, 33, 38, 33, 47);
    }
}
