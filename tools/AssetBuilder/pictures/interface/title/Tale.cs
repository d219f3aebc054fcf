using static Materials;

/// <summary>What the opening tells, in three pictures that come out of the dark: a sky of lanterns, the night in which they fell, and who was found.</summary>
public static class Tale
{
    /// <summary>The third is there once for each skin.</summary>
    public static readonly int Pages = 2 + Faces.Skins.Length;

    const int Left = -160, Right = 800, Height = 170, Ground = 132, Torn = 10; // usual screens show them from 0 to 640

    /// <summary>Where people live, how many houses, and how high their lantern hangs. The third hangs right before the viewer.</summary>
    static readonly (int X, int Houses, int Lamp)[] villages = [(-84, 2, 34), (70, 3, 26), (196, 1, 38), (334, 5, 22), (488, 2, 36), (606, 4, 28), (742, 2, 36)];

    /// <summary>How far the lantern of each has fallen.</summary>
    static readonly int[] fallen = [30, 52, 20, 70, 40, 14, 50];

    const int NearX = 250;
    const float Fading = 0.55f;
    static readonly Vector3 warm = new(1.25f, 0.72f, 0.34f);

    public static SKBitmap Paint(int page)
    {
        var p = new NightPainting(Right - Left, Height, page switch { 0 => new(0.52f, 0.5f, 0.72f), 1 => new(0.26f, 0.28f, 0.54f), _ => new(0.22f, 0.25f, 0.5f) }, Left);
        Sky(p, page);
        Hills(p, page);
        if (page < 2)
        {
            for (int i = 0; i < villages.Length; i++) Halo(p, LanternAt(i, page), page == 0 ? 1 : Fading);
            foreach (var (x, houses, _) in villages)
                for (int i = 0; i < houses; i++) Home(p, x - houses * 14 + i * 28 + i * i % 3 * 3, Ground - 30 + (i * 5 + x) % 9, (x + i * 7) % 3, (x / 2 + i) % 3, page == 0);
            foreach (int x in new[] { -132, 10, 132, 420, 552, 690 }) p.Put(Plants.Bush(Ramp.Of("#4c9054"), null), x, Ground - 14 + x % 7);
            if (page == 0) Line(p);
            else Fall(p);
        }
        else Found(p, Faces.Skins[page - 2]);
        return Tear(p.Finish(Height, SKColors.Black));
    }

    static void Sky(NightPainting p, int page)
    {
        string[] bands = page == 0 ? ["#1c1b54", "#262264", "#352a74", "#4a3482", "#66408a", "#86508c", "#aa6488"] : ["#10103a", "#161646", "#1c1c54", "#242462"];
        for (int y = 0; y < Ground; y++)
            for (int x = Left; x < Right; x++)
                p.Set(x, y, SKColor.Parse(bands[Math.Clamp((int)((y + Noise.At(x * 0.02f, y * 0.06f) * 7) * bands.Length / Ground), 0, bands.Length - 1)]), true);
        if (page > 0) return; // this sky has no stars, only lanterns far away
        for (int i = 0; i < 100; i++) p.Set(Left + i * 197 % (Right - Left), i * 37 % 91, SKColor.Parse(i % 3 == 0 ? "#ffe0a0" : "#c08498"), true);
    }

    static void Hills(NightPainting p, int page)
    {
        for (int x = Left; x < Right; x++)
        {
            int far = Ground - 26 - (int)(Noise.At(x * 0.014f, 3) * 14), near = Ground - 4 - (int)(Noise.At(x * 0.02f, 31) * 5);
            p.Fill(x, far, 1, Height - far, SKColor.Parse(page == 0 ? "#34306c" : "#14143c"), true);
            for (int y = near; y < Height; y++)
                p.Set(x, y, SKColor.Parse(y < near + 2 ? "#b4dc78" : Noise.At(x * 0.04f, y * 0.09f) > 0.3f ? "#9ccc68" : "#7cb054"));
        }
    }

    /// <summary>Of three kinds: a cottage, a tall one with a gable, and a long one with a chimney.</summary>
    static void Home(NightPainting p, int x, int y, int kind, int roof, bool isLit)
    {
        (kind, roof) = (Math.Abs(kind), Math.Abs(roof));
        if (kind == 0)
        {
            Town.Cottage(p, x, y, roof, isLit);
            return;
        }
        Ramp wall = Ramp.Of("#ecd8b4", 0.7), tiles = Ramp.Of(roof switch { 0 => "#7a4a74", 1 => "#44549c", _ => "#3c6c84" });
        var s = new Sketch(44, 48).Flat(0.5f);
        if (kind == 1) s.Facet(wall, 2, 6, 18, 26, 18, 26, 46, 6, 46).Facet(wall, 1, 18, 18, 26, 18, 26, 46, 18, 46).Layer().Shape(tiles, 3, 21, 16, 3, 29, 21);
        else s.Layer().Facet(Stone, 2, 30, 14, 35, 14, 35, 26, 30, 26).Layer().Facet(wall, 2, 4, 30, 40, 30, 40, 46, 4, 46)
            .Layer().Shape(tiles, 1, 32, 7, 20, 37, 20, 43, 32).Stroke(-1, 5, 26, 39, 26);
        p.Put(s.Finish(), x, y - 14, SKColor.Parse("#2c2a66").WithAlpha(90));
        if (!isLit) return;
        foreach (var (right, down) in kind == 1 ? new[] { (10, 10), (18, 10), (14, 22) } : [(9, 21), (18, 21), (28, 21)])
        {
            p.Fill(x + right, y + down, 4, 5, SKColor.Parse("#ffd870"), true);
            p.Fill(x + right, y + down + 2, 4, 1, SKColor.Parse("#b06a3c"), true);
        }
        p.Shine(x + 18, y + 24, 24, warm * 0.5f);
    }

    /// <summary>The rope sags between two lanterns.</summary>
    static int RopeAt(int x)
    {
        int next = Math.Clamp(villages.Count(village => village.X <= x), 1, villages.Length - 1);
        var (from, to) = (villages[next - 1], villages[next]);
        float way = (x - from.X) / (float)(to.X - from.X);
        return (int)(float.Lerp(from.Lamp, to.Lamp, way) - 44 * way * (way - 1) * MathF.Min(1, (to.X - from.X) / 160f) - 12);
    }

    static void Line(NightPainting p)
    {
        for (int x = Left; x < Right; x++) p.Fill(x, RopeAt(x), 1, 2, SKColor.Parse("#c8a468"), true);
        for (int i = 0; i < villages.Length; i++) Lantern(p, LanternAt(i, 0), 1);
        Mast(p, true);
    }

    /// <summary>A post of the Line, right before the viewer.</summary>
    static void Mast(NightPainting p, bool isLit)
    {
        var s = new Sketch(96, 168).Flat(0.25f).Limb(Wood, 26, 8, 3.4f, 24, 166, 5).Layer().Strand(Wood, 3, 2, 25, 20, 40, 10, 60, 12).Layer().Limb(Wood, 26, 44, 2, 42, 16, 1.6f);
        foreach (int band in new[] { 30, 74, 118 }) s.Layer(true).Facet(Steel, 1, 20, band, 31, band, 31, band + 4, 20, band + 4);
        p.Put(s.Finish(), NearX - 26, 4);
        if (!isLit) return;
        const int x = NearX + 32, y = 18;
        p.Fill(x, y - 4, 2, 6, SKColor.Parse("#c8a468"), true);
        p.Shine(x, y + 24, 130, warm * 0.9f);
        p.Put(Large(), x - 18, y, default, true);
    }

    /// <summary>A paper lantern as one sees it who stands below.</summary>
    static SKBitmap Large() => new Sketch(38, 48).Flat(0.4f).Blob(Effects.Flame, 8, 8, 19, 4, 30, 8, 35, 22, 28, 38, 10, 38, 3, 22).Layer(true)
        .Patch(Effects.Flame, 4, 13, 18, 19, 14, 25, 18, 25, 34, 13, 34).Stroke(-1, 5, 16, 33, 16).Stroke(-1, 4, 27, 34, 27)
        .Layer().Facet(Crimson, 2, 11, 4, 27, 4, 28, 8, 10, 8).Layer().Facet(Crimson, 1, 10, 38, 28, 38, 26, 43, 12, 43).Finish();

    /// <summary>The rope has broken. Some still fall, one has arrived.</summary>
    static void Fall(NightPainting p)
    {
        for (int x = Left; x < Right; x++)
        {
            float torn = MathF.Abs(x - 400) / 90f;
            int y = RopeAt(x) + (int)(torn < 1 ? (1 - torn) * (1 - torn) * 62 : 0);
            if (MathF.Abs(x - 400) > 12) p.Fill(x, y, 1, 2, SKColor.Parse("#8c7454"), true);
        }
        for (int i = 0; i < villages.Length; i++)
        {
            var (x, y) = LanternAt(i, 1);
            for (int up = 0; up < fallen[i] + 14; up++)
            {
                var trail = SKColor.Parse(up < 8 ? "#ffe088" : up < 22 ? "#f08c3c" : "#a03c4c").WithAlpha((byte)Math.Max(40, 230 - up * 4));
                p.Fill(x - up / 5 - (up < 12 ? 1 : 0), y - up, up < 12 ? 3 : 1, 1, trail, true);
            }
            Lantern(p, (x, y), Fading);
        }
        Mast(p, false);
    }

    static (int X, int Y) LanternAt(int village, int page) =>
        page == 0 ? (villages[village].X, RopeAt(villages[village].X) + 2) : (villages[village].X + village * 5 - 12, 18 + fallen[village]);

    static void Lantern(NightPainting p, (int X, int Y) at, float power)
    {
        p.Shine(at.X, at.Y + 66, 84, warm * power);
        p.Put(Town.SkyLantern(0), at.X - 10, at.Y, default, true);
    }

    /// <summary>The light in the air, which stays behind the roofs.</summary>
    static void Halo(NightPainting p, (int X, int Y) at, float power)
    {
        p.Halo(at.X, at.Y + 11, SKColor.Parse("#ffb858").WithAlpha((byte)(34 * power)), 24, 16);
    }

    /// <summary>Somebody small, asleep beside the last light, under a tree that is older than the Line. A hood hides the hair, which everybody chooses for himself.</summary>
    static void Found(NightPainting p, Ramp skin)
    {
        foreach (var (x, kind) in new[] { (-140, 1), (-66, 0), (60, 1), (436, 0), (520, 1), (660, 0), (716, 1) }) p.Put(Plants.Tree(Ramp.Of("#4c9054"), Wood, kind), x, 48 + x % 7);
        var old = new Sketch(170, 170).Flat(0.25f).Shape(Wood, 52, 0, 92, 0, 88, 96, 104, 140, 132, 158, 92, 156, 74, 166, 56, 155, 14, 160, 42, 138, 56, 96)
            .Stroke(-1, 64, 8, 62, 120).Stroke(-1, 78, 20, 80, 140).Stroke(1, 56, 30, 54, 100);
        for (int i = 0; i < 7; i++) old.Layer(true).Tuft(Ramp.Of("#4c9054"), 12 + i * 24, 6 + i % 2 * 7, 22, 17, 9, 0.2f, i);
        p.Put(old.Finish(), 184, -6);
        for (int x = 40; x < 600; x += 29 + x % 23) p.Put(Plants.Tuft(Ramp.Of("#5c9848", 0.8), x % 2 == 0 ? "#ffe8b0" : null), x, 118 + x % 13);
        var s = new Sketch(60, 40).Flat(0.25f).Blob(Leather, 22, 20, 36, 16, 50, 22, 55, 31, 46, 36, 24, 36, 18, 29).Stroke(-1, 30, 20, 34, 34)
            .Stroke(-1, 42, 20, 47, 33);
        s.Layer().Limb(Wood, 49, 34, 3, 56, 35, 2.6f).Layer().Limb(Linen, 26, 27, 3, 18, 34, 2.6f);
        s.Layer().Flat(0.5f).Ball(skin, 16, 25, 9, 8.6f).Stamp(Hair, 17, 25, "#..#\n.##.").Flat(0.2f)
            .Layer().Blob(Leather, 0, 13, 9, 13, 17, 11, 25, 16, 27, 22, 18, 20, 13, 24, 10, 34, 4, 32, 5, 20).Stroke(-1, 9, 16, 12, 19).Stroke(1, 24, 19, 16, 18, 11, 23, 8, 31);
        p.Put(s.Finish(), 300, 116);
        p.Halo(373, 128, SKColor.Parse("#ff9c50").WithAlpha(26), 86, 62, 42, 24);
        p.Put(Logo.Lantern(), 364, 114, default, true);
        p.Shine(372, 132, 120, warm * 1.1f);
        p.Shine(330, 136, 60, warm * 0.6f);
    }

    /// <summary>The dark has eaten at its edges.</summary>
    static SKBitmap Tear(SKBitmap picture)
    {
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Right - Left; x++)
            {
                float inside = MathF.Min(MathF.Min(x, Right - Left - 1 - x) * 0.5f, Height - 1 - y) + Noise.At(x * 0.09f, y * 0.09f + 60) * Torn * 0.7f;
                if (inside < Torn) picture.SetPixel(x, y, inside < Torn * 0.6f ? default : Ramp.Mix(picture.GetPixel(x, y), SKColors.Black, 0.55));
            }
        return picture;
    }
}
