using static Materials;

/// <summary>A mill without its wheels: the miller ran when they rolled off, and the washing froze on the line.</summary>
public static class MillThings
{
    static readonly Ramp planks = Ramp.Of("#a4806c"), roof = Ramp.Of("#4c6c94"), light = Ramp.Of("#ffd070", 0.7);

    public static void AddTo(SheetMaker sheet) => sheet.Add("mill", Mill(), 90, 176).Add("axle", Axle(), 46, 62).Add("washing0", Washing(0), 74, 84)
        .Add("washing1", Washing(1), 74, 84).Add("basket", Basket());

    /// <summary>Its door stands open. Where the largest wheel hung, there is a wet stump of an axle.</summary>
    static SKBitmap Mill()
    {
        var s = new Sketch(184, 184).Flat(0.4f);
        // foot of stones
        for (int row = 0; row < 4; row++)
            for (int i = -1; i < 9; i++)
            {
                float left = Math.Max(16, 16 + i * 18 + row % 2 * 9), right = Math.Min(160, 16 + i * 18 + row % 2 * 9 + 17);
                if (right - left > 2) s.Layer(true)
                    .Facet(Stone, (i * 7 + row * 3) % 5 == 0 ? 1 : 2, left, 130 + row * 11, right, 130 + row * 11, right, 140 + row * 11, left, 140 + row * 11)
                    .Facet(Stone, 3, left, 130 + row * 11, right, 130 + row * 11, right, 131 + row * 11, left, 131 + row * 11);
            }
        s.Layer().Facet(planks, 2, 20, 66, 156, 66, 156, 130, 20, 130);
        for (int y = 66; y < 130; y += 9) s.Facet(planks, y / 9 % 3 == 0 ? 1 : 2, 20, y, 156, y, 156, y + 8, 20, y + 8)
            .Facet(planks, 3, 20, y, 156, y, 156, y + 1, 20, y + 1);
        s.Facet(planks, 0, 20, 66, 156, 66, 156, 74, 20, 74);
        foreach (int x in new[] { 18, 84, 152 }) s.Layer().Facet(Wood, 2, x, 64, x + 6, 64, x + 6, 131, x, 131)
            .Facet(Wood, 3, x, 64, x + 2, 64, x + 2, 131, x, 131);
        // the door, left open
        s.Layer().Facet(Wood, 0, 38, 104, 66, 104, 66, 174, 38, 174).Facet(light, 1, 44, 112, 66, 112, 66, 174, 50, 174)
            .Facet(light, 2, 54, 120, 66, 118, 66, 174, 58, 174);
        s.Layer().Shape(Crimson, 66, 104, 82, 110, 82, 181, 66, 174).Stroke(-1, 71, 108, 71, 176).Stroke(-1, 77, 110, 77, 179).Stamp(Gold, 77, 146, "34\n23");
        s.Layer().Facet(Wood, 3, 35, 100, 69, 100, 69, 104, 35, 104);
        s.Layer().Facet(Wood, 2, 34, 80, 56, 80, 56, 97, 34, 97).Inside().Facet(light, 3, 36, 82, 54, 82, 54, 95, 36, 95)
            .Facet(Wood, 1, 44, 82, 46, 82, 46, 95, 44, 95);
        // the axle that the wheel came off
        s.Layer().Ball(Wood, 120, 108, 17, 17).Inside().Lighten(-2).Ball(Wood, 120, 108, 12, 12).Lighten(0).Layer().Limb(Wood, 120, 108, 7, 126, 113, 7)
            .Layer().Ball(Steel, 127, 114, 5, 5);
        foreach (var (x, y) in new[] { (112, 128), (120, 132), (129, 127) }) s.Layer().Strand(RiverWheel.Ice, 2.6f, 0.5f, x, y - 4, x, y + 6, x, y + 16);
        for (int row = 0; row < 7; row++)
        {
            float y = 72 - row * 9, slope = row * 7;
            s.Layer(true).Facet(roof, row % 2 + 1, 10 + slope, y - 9, 166 - slope, y - 9, 170 - slope, y, 6 + slope, y);
            for (float x = 12 + slope + row % 2 * 7; x < 164 - slope; x += 14) s.Facet(roof, row % 2 == 0 ? 2 : 1, x, y - 9, x + 1, y - 9, x + 1, y, x, y);
        }
        s.Layer().Facet(Stone, 2, 124, 8, 140, 8, 140, 44, 124, 44).Facet(Stone, 1, 134, 8, 140, 8, 140, 44, 134, 44).Layer()
            .Facet(Stone, 3, 121, 5, 143, 5, 143, 11, 121, 11);
        return Winter.Cover(s.Finish(), 7);
    }

    /// <summary>A trestle for one wheel, whose hub lies 44 above the ground.</summary>
    static SKBitmap Axle()
    {
        var s = new Sketch(92, 66).Flat(0.2f);
        foreach (int x in new[] { 12, 80 })
            s.Layer().Limb(Wood, x, 16, 3, x - 7, 60, 3).Layer().Limb(Wood, x, 16, 3, x + 7, 60, 3).Layer()
            .Facet(Wood, 2, x - 6, 40, x + 6, 40, x + 6, 44, x - 6, 44);
        s.Layer().Limb(Steel, 12, 17, 2.4f, 80, 17, 2.4f);
        foreach (int x in new[] { 28, 44, 50, 66 }) s.Layer().Strand(RiverWheel.Ice, 2.2f, 0.5f, x, 19, x, 24, x, 30 + x % 3 * 3);
        return Winter.Cover(s.Finish(), 2);
    }

    /// <summary>It was windy when it froze.</summary>
    static SKBitmap Washing(int kind)
    {
        var s = new Sketch(148, 88).Flat(0.25f);
        foreach (int x in new[] { 8, 138 }) s.Layer().Facet(Wood, 2, x, 8, x + 4, 8, x + 4, 84, x, 84).Facet(Wood, 3, x, 8, x + 1, 8, x + 1, 84, x, 84);
        s.Layer().Strand(Linen, 0.9f, 0.9f, 10, 14, 74, 22, 140, 14);
        void Hang(Ramp cloth, float x, float y, float wide, float tall) => s.Layer()
            .Shape(cloth, x, y, x + wide, y + 1, x + wide + 8, y + tall * 0.4f, x + wide + 22, y + tall * 0.62f, x + wide + 18, y + tall, x + 16,
            y + tall * 0.9f, x + 4, y + tall * 0.5f)
            .Stroke(-1, x + wide * 0.4f, y + 3, x + wide * 0.6f + 3, y + tall * 0.45f, x + wide * 0.7f + 12, y + tall * 0.85f)
            .Stroke(1, x + 2, y + 2, x + wide, y + 2);
        if (kind == 0)
        {
            Hang(Linen, 20, 16, 34, 44);
            Hang(Ramp.Of("#e8b04c"), 84, 20, 12, 30);
            Hang(Crimson, 108, 18, 10, 24);
        }
        else
        {
            Hang(Ramp.Of("#6cb48c"), 24, 17, 14, 30);
            Hang(Ramp.Of("#7c9cdc"), 62, 21, 36, 42);
        }
        return Winter.Cover(s.Finish(), 1);
    }

    static SKBitmap Basket()
    {
        var s = new Sketch(40, 30).Flat(0.2f);
        s.Layer().Blob(Linen, 8, 14, 12, 5, 22, 3, 32, 7, 33, 15).Layer(true).Blob(Crimson, 20, 14, 24, 6, 33, 8, 33, 15);
        s.Layer().Shape(Wood, 4, 13, 36, 13, 32, 27, 8, 27);
        foreach (int y in new[] { 17, 21, 25 }) s.Stroke(-1, 5, y, 35, y);
        for (int x = 9; x < 34; x += 5) s.Stroke(1, x, 14, x, 27);
        return s.Finish();
    }
}
