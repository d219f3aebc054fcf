using app;
using static Materials;

/// <summary>
/// The land of the world map, painted flat, one pixel a unit. Every place colours the land around it like its region; where no place is near
/// lies the sea. Shores have a cliff towards the viewer, so the land looks thick.
/// </summary>
public static class MapGround
{
    public const int Left = -1000, Near = -420, Width = 2040, Height = 1840;
    const float Land = 116, Cliff = 12;

    /// <summary>The colour of the open sea, which has no end.</summary>
    public static string OpenSea => Ramp.Hex(Sea.Tones[1]);

    static readonly Ramp Sand = Ramp.Of("#e4c88c", 0.7), Rock = Ramp.Of("#8c6c64", 0.7), Sea = Ramp.Of("#2f6cac", 0.6), Pine = Ramp.Of("#3c7c58"),
        Snowfield = Ramp.Of("#98aacc", 0.4); // darker than on its floors: the light of a lit place would burn it out

    static readonly (Vector2 At, Region Region)[] places = [.. WorldmapPlaces.shown.Select(place =>
    {
        var at = WorldmapPlaces.of(place);
        return (new Vector2(at.X, at.Z), RegionOf(place));
    })];

    public static SKBitmap Paint()
    {
        var depth = new float[Width * Height]; // how far inland, below 0 at sea
        var owner = new Region[Width * Height];
        Parallel.For(0, Height, y =>
        {
            for (int x = 0; x < Width; x++)
            {
                float wx = x + Left, wz = Near + Height - y;
                Vector2 at = new(wx + Noise.At(wx * 0.02f, wz * 0.02f + 40) * 22 + Noise.At(wx * 0.09f, wz * 0.09f) * 5,
                    wz + Noise.At(wx * 0.02f + 70, wz * 0.02f) * 22 + Noise.At(wx * 0.09f + 9, wz * 0.09f) * 5);
                // Some places reach further than others, and between two regions the land can't make up its mind.
                var claimed = at + new Vector2(Noise.At(wx * 0.011f + 31, wz * 0.011f), Noise.At(wx * 0.011f, wz * 0.011f + 57)) * 30
                    + new Vector2(Noise.At(wx * 0.16f, wz * 0.16f + 5), Noise.At(wx * 0.16f + 8, wz * 0.16f)) * 7;
                float least = float.MaxValue, strongest = float.MaxValue;
                foreach (var (place, region) in places)
                {
                    least = MathF.Min(least, Vector2.Distance(at, place));
                    float claim = Vector2.Distance(claimed, place) * (1 + 0.2f * Noise.At(place.X * 0.37f, place.Y * 0.53f));
                    if (claim < strongest) (strongest, owner[y * Width + x]) = (claim, region);
                }
                depth[y * Width + x] = Land - least;
            }
        });

        var pixels = new SKColor[Width * Height];
        Parallel.For(0, Height, y =>
        {
            for (int x = 0; x < Width; x++) pixels[y * Width + x] = ColorAt(depth, owner, x, y);
        });
        var picture = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul) { Pixels = pixels };
        Grow(picture, depth, owner);
        using var canvas = new SKCanvas(picture);
        foreach (var (thing, x, z) in new[] { (Islet(), -330, -168), (Whale(), -70, -206), (Ship(), 196, -176), (Rose(), 372, -206), (Whale(), 590, -170), (Ship(), 800, -190) })
            canvas.DrawBitmap(thing, x - Left - thing.Width / 2, Near + Height - z - thing.Height / 2);
        return picture;
    }

    /// <summary>A fishing boat with a lantern at its mast.</summary>
    static SKBitmap Ship() => new Sketch(64, 62).Patch(Sea, 4, 4, 52, 30, 48, 60, 52, 30, 57).Layer().Limb(Wood, 30, 8, 1.3f, 30, 44, 1.6f)
        .Layer().Blob(Ramp.Of("#e8d4b0", 0.8), 33, 12, 52, 26, 50, 38, 33, 39).Stroke(-1, 35, 26, 50, 30).Layer().Shape(Ramp.Of("#c8543c"), 28, 16, 28, 38, 12, 38)
        .Layer().Shape(Wood, 6, 42, 56, 42, 48, 53, 14, 53).Inside().Facet(Wood, 4, 6, 42, 56, 42, 55, 44, 7, 44)
        .Layer().Ball(Effects.Flame, 30, 7, 3.4f, 4).Finish();

    static SKBitmap Whale()
    {
        Ramp skin = Ramp.Of("#3c5484", 0.8), spray = Ramp.Of("#b4dcf4", 0.6);
        var s = new Sketch(78, 52).Patch(Sea, 4, 4, 42, 34, 37, 74, 42, 36, 48);
        s.Layer().Strand(spray, 1.6f, 0.8f, 28, 22, 27, 12, 20, 7).Strand(spray, 1.6f, 0.8f, 28, 22, 29, 12, 36, 7);
        s.Layer().Strand(skin, 3, 1.6f, 58, 40, 64, 30, 60, 23).Strand(skin, 2.6f, 1.2f, 64, 30, 71, 26, 73, 22);
        return s.Layer().Blob(skin, 8, 42, 10, 30, 22, 22, 38, 24, 50, 34, 54, 43).Inside().Patch(skin, 4, 14, 30, 24, 25, 34, 27, 22, 31).Stamp(skin, 17, 36, "0\n0").Finish();
    }

    /// <summary>A rock with a light on it, for whoever comes home from the sea.</summary>
    static SKBitmap Islet() => new Sketch(72, 74).Patch(Sea, 4, 3, 62, 36, 55, 69, 62, 36, 70).Layer().Blob(Rock, 10, 62, 18, 50, 36, 46, 54, 51, 62, 62, 36, 67)
        .Layer().Shape(Ramp.Of("#ece4d4", 0.8), 31, 22, 41, 22, 44, 52, 28, 52).Inside().Facet(Crimson, 2, 28, 32, 44, 32, 44, 39, 28, 39)
        .Layer().Facet(Effects.Flame, 3, 32, 14, 40, 14, 40, 22, 32, 22).Layer().Shape(Crimson, 29, 14, 36, 7, 43, 14).Finish();

    /// <summary>The winds, as on old charts; the long point shows north.</summary>
    static SKBitmap Rose()
    {
        var s = new Sketch(110, 110).Flat(0.4f);
        for (int i = 0; i < 8; i++)
        {
            float far = i == 0 ? 50 : i % 2 == 0 ? 40 : 24;
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            float x = 55 + sin * far, y = 55 - cos * far * 0.86f, wide = i % 2 == 0 ? 8 : 5;
            s.Facet(Sea, 4, 55, 55, 55 + cos * wide, 55 + sin * wide * 0.86f, x, y).Facet(Sea, 2, 55, 55, 55 - cos * wide, 55 - sin * wide * 0.86f, x, y);
        }
        return s.Facet(Gold, 3, 51, 20, 55, 11, 59, 20, 55, 17).Finish(false);
    }

    static SKColor ColorAt(float[] depth, Region[] owner, int x, int y)
    {
        float inland = depth[y * Width + x];
        if (inland > 0)
        {
            if (inland < 5) return Sand.Tones[inland < 2 ? 4 : 3];
            var field = owner[y * Width + x] is { Name: not "snow", Field: var land } ? land : Snowfield;
            bool border = x + 3 < Width && y + 3 < Height && (owner[y * Width + x + 3] != owner[y * Width + x]
                || owner[(y + 3) * Width + x] != owner[y * Width + x]);
            float patch = Noise.At(x * 0.022f, y * 0.03f) + 0.4f * Noise.At(x * 0.08f, y * 0.1f);
            return field.Tones[border ? 1 : inland < 8 ? 1 : patch > 0.45f ? 3 : patch < -0.5f ? 1 : 2];
        }
        for (int up = 1; up <= Cliff; up++)
            if (y >= up && depth[(y - up) * Width + x] > 0) return up == (int)Cliff ? Sea.Tones[4]
                : Rock.Tones[up < 3 ? 2 : (x + up / 4 * 5) % 11 == 0 ? 0 : 1];
        float wave = Noise.At(x * 0.03f, y * 0.12f);
        if (inland > -26 && MathF.Abs(inland + 20 + wave * 4) < 1) return Sea.Tones[4];
        bool isOpen = Math.Min(Math.Min(x, Width - x), Math.Min(y, Height - y)) < 40; // there the scene's own colour goes on
        return Sea.Tones[inland > -16 ? 3 : inland > -52 + wave * 10 ? 2 : wave > 0.72f && !isOpen ? 2 : 1];
    }

    /// <summary>Small woods, rocks and peaks, away from places and roads.</summary>
    static void Grow(SKBitmap picture, float[] depth, Region[] owner)
    {
        using var canvas = new SKCanvas(picture);
        var cut = new Dictionary<(string, int), SKBitmap>();
        for (int y = 16; y < Height - 8; y += 15)
            for (int x = 12; x < Width - 12; x += 19)
            {
                int px = x + (int)(Noise.At(x, y) * 8), py = y + (int)(Noise.At(y, x) * 6), at = py * Width + px;
                if (depth[at] < 16 || Noise.At(px * 0.018f + 7, py * 0.018f) < -0.12f) continue;
                var here = new Vector2(px + Left, Near + Height - py);
                if (places.Any(p => Vector2.Distance(p.At, here) < 52) || IsOnRoad(here)) continue;
                var region = owner[at];
                int kind = (px * 7 + py * 3) % 3;
                if (!cut.TryGetValue((region.Name, kind), out var thing)) cut[(region.Name, kind)] = thing = Thing(region, kind);
                canvas.DrawBitmap(thing, px - thing.Width / 2, py - thing.Height);
            }
    }

    static bool IsOnRoad(Vector2 at)
    {
        const float road = WorldmapPlaces.Road;
        float across = MathF.Abs(at.X - MathF.Round(at.X / road) * road), along = MathF.Abs(at.Y - MathF.Round(at.Y / road) * road);
        return MathF.Min(across, along) < 13;
    }

    static SKBitmap Thing(Region region, int kind)
    {
        var s = new Sketch(20, 22);
        switch (region.Name)
        {
            case "snow": return Fir(s, Pine, kind).Layer(true).Facet(Snow, 3, 10, 2, 13, 8, 7, 8).Finish();
            case "volcano":
                return s.Shape(Ramp.Of("#604c58"), 3, 20, 9, 6 + kind * 2, 12, 6 + kind * 2, 17, 20).Layer(true)
                .Facet(Effects.Flame, 2, 9, 6 + kind * 2, 12, 6 + kind * 2, 11, 12 + kind).Finish();
            case "wasteland":
                return kind == 0 ? s.Limb(Jade, 10, 9, 2, 10, 20, 2).Limb(Jade, 6, 12, 1.2f, 10, 15, 1.2f).Finish()
                : s.Blob(region.Stone, 3, 20, 6, 11 + kind, 13, 10 + kind, 17, 20).Finish();
            case "cave" or "fort" or "battlefield" or "ruin":
                return kind == 0 ? Round(s, region.Leaf, 0).Finish()
                : s.Blob(region.Stone, 3, 20, 6, 11, 12, 9 + kind * 2, 17, 20).Stroke(-1, 8, 13, 12, 18).Finish();
            case "mystic forest": return Round(s, kind == 0 ? Ramp.Of("#8c70d0") : region.Leaf, kind).Finish();
            case "grassland": return kind == 2 ? Fir(s, Pine, 0).Finish() : Round(s, region.Leaf, kind).Finish();
            default: throw region.Missing();
        }
    }

    static Sketch Round(Sketch s, Ramp leaf, int kind) => s.Limb(Wood, 10, 14, 1.2f, 10, 20, 1.4f).Layer().Tuft(leaf, 10, 9 + kind, 7, 7, 6);

    static Sketch Fir(Sketch s, Ramp leaf, int kind) => s.Limb(Wood, 10, 16, 1.2f, 10, 20, 1.2f).Layer().Shape(leaf, 10, 2 + kind, 17, 17, 3, 17)
        .Stroke(-1, 6, 12, 14, 12);

    static Region RegionOf(WMData place) => WorldmapPlaces.landOf(place.Biome) is { } name ? Region.All.First(r => r.Name == name)
        : RegionOf(WorldmapResource.Data.First(before => before.ID == place.Condition0));
}
