/// <summary>Open ground: a painting that wraps round on all sides.</summary>
public sealed partial record Region
{
    static Sketch Sheet(Ramp ramp, int tone, int size) => new Sketch(size, size, true).Facet(ramp, tone, 0, 0, size, 0, size, size, 0, size).Inside();

    /// <summary>Wide quiet patches, flat as all that lies on the ground.</summary>
    static Sketch Patches(Sketch s, int size, float light, float dark) => s.Shade((x, y) =>
    {
        float high = Wave(8, 13) * 0.56f + Wave(11, 17) * 0.4f + Wave(17, 27) * 0.32f + Noise.At(x / 2f, y / 2f, size / 2, size / 2) * 0.025f;
        return high > light ? 1 : high < -dark ? -1 : 0;

        // So many waves on an area's width and height.
        float Wave(int right, int down)
        {
            (right, down) = (right * size / Open, down * size / Open);
            return Noise.At((float)x * right / size + down, (float)y * down / size, right, down);
        }
    });

    static void Marks(Sketch s, Random random, Ramp ramp, int count, params string[] marks)
    {
        for (int i = 0; i < count; i++) s.Stamp(ramp, random.Next(Ground - 4), random.Next(Ground - 4), marks[random.Next(marks.Length)]);
    }

    /// <summary>Open ground: wide quiet patches, then small marks of its own kind.</summary>
    public SKBitmap PaintField()
    {
        var random = new Random(11);
        var s = Sheet(Field, 2, Ground);
        if (Soil is Soil.Slabs or Soil.Moss) Flagstones(s, random, Field);
        else Patches(s, Ground, 0.33f, Soil is Soil.Snow or Soil.Sand ? 0.52f : 0.42f);
        switch (Soil)
        {
            case Soil.Grass:
                Marks(s, random, Field, 1400, "+.+\n.+.", ".+\n+.", "-.-\n.-.", "-\n-", "+..\n.+.+\n..+");
                Flowers(s, random);
                break;
            case Soil.Snow:
                for (int i = 0; i < 38; i++) Drift(s, random);
                Marks(s, random, Field, 400, "++", "-", ".++\n+", "--\n..-");
                break;
            case Soil.Sand:
                for (int i = 0; i < 68; i++) Dune(s, random);
                Marks(s, random, Field, 340, "+", "--", "-+");
                break;
            case Soil.Mud:
                for (int i = 0; i < 20; i++) Rut(s, random);
                Marks(s, random, Field, 960, "--\n..-", "-..\n.--", "++\n--", "0..\n.00", "+\n-");
                break;
            case Soil.Moss:
                for (int i = 0; i < 94; i++) Moss(s, random);
                Marks(s, random, Field, 690, "+.+\n.+.", "-\n-", "-.-\n.-.", "+");
                break;
            case Soil.Slabs:
                Marks(s, random, Field, 340, "--\n..-", "-", "+\n-");
                break;
            default:
                for (int i = 0; i < 68; i++) Crack(s, random);
                Marks(s, random, Field, 880, "--\n..-", "-..\n.--\n...-", "++\n--", "+\n-", "--.\n.--");
                break;
        }
        return s.Finish(false);
    }

    void Flowers(Sketch s, Random random)
    {
        string[] petals = Name switch
        {
            "mystic forest" => ["#a8f0ff", "#e0a8ff", "#7ce4e0"],
            "resting place" => ["#ffffff", "#ffd860", "#ff9cb4", "#b8a0f8"],
            _ => ["#fff4c8", "#ffd860", "#f4a8c0"],
        };
        for (int i = 0; i < petals.Length * 20; i++)
        {
            int x = random.Next(Ground - 12), y = random.Next(Ground - 12);
            for (int k = 0; k < 3; k++)
                s.Stamp(Field, x + random.Next(9), y + random.Next(7), ".p.\npcp\n.p-", ('p', petals[i % petals.Length]), ('c', "#e08838"));
        }
    }

    /// <summary>What creeps out of the joints between old slabs.</summary>
    void Moss(Sketch s, Random random)
    {
        var moss = Leaf.Toward(Ramp.Hex(Field.Tones[2]), 0.62);
        float x = random.Next(Ground), y = random.Next(Ground / 32) * 32, r = 5 + random.Next(12);
        var points = new float[20];
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            float far = r * (0.6f + 0.6f * random.NextSingle());
            (points[2 * i], points[2 * i + 1]) = (x + cos * far * 1.4f, y + sin * far * 0.6f);
        }
        s.Patch(moss, 2, points);
    }

    /// <summary>A ridge of snow: lit above, in shadow below.</summary>
    void Drift(Sketch s, Random random)
    {
        float x = random.Next(Ground), y = random.Next(Ground), w = 12 + random.Next(16);
        s.Patch(Field, 1, x - w, y + 2, x, y - 1, x + w, y + 2, x + w * 0.3f, y + 5, x - w * 0.4f, y + 5)
            .Patch(Field, 4, x - w, y + 1, x, y - 4, x + w, y + 1, x + w * 0.3f, y + 1.5f, x - w * 0.4f, y + 1.5f);
    }

    /// <summary>Wind ripples in sand.</summary>
    void Dune(Sketch s, Random random)
    {
        float x = random.Next(Ground), y = random.Next(Ground), w = 10 + random.Next(14);
        for (int i = 0; i < 2 + random.Next(2); i++, y += 5, x += 3)
        {
            s.Strand(Field, 0.6f, 0.5f, x - w, y + 1, x - w * 0.4f, y - 1, x + w * 0.2f, y + 1, x + w, y - 1);
            s.Lighten(-1).Strand(Field, 0.6f, 0.5f, x - w, y + 2, x - w * 0.4f, y, x + w * 0.2f, y + 2, x + w, y).Lighten(0);
        }
    }

    /// <summary>The tracks of a cart.</summary>
    void Rut(Sketch s, Random random)
    {
        float x = random.Next(Ground), y = random.Next(Ground), w = 26 + random.Next(20), slope = random.Next(-14, 15);
        foreach (int beside in new[] { 0, 10 })
            s.Lighten(-2).Strand(Field, 1.3f, 0.6f, x - w, y + beside - slope, x, y + beside + 3, x + w, y + beside + slope)
                .Lighten(1).Strand(Field, 0.6f, 0.5f, x - w, y + beside - slope + 2, x, y + beside + 5, x + w, y + beside + slope + 2).Lighten(0);
    }

    /// <summary>A crack in the rock, with embers or gems where the region has them.</summary>
    void Crack(Sketch s, Random random)
    {
        float x = 12 + random.Next(Ground - 40), y = 10 + random.Next(Ground - 24), w = 7 + random.Next(9), bend = random.Next(-5, 6);
        float[] line = [x, y, x + w * 0.5f, y + bend, x + w, y + bend * 0.4f, x + w * 1.7f, y + bend * 1.6f];
        if (Soil == Soil.Ash && random.Next(2) == 0)
            s.Patch(Way, 1, x - 2, y, x + w, y + bend * 0.5f - 3, x + w * 1.7f + 2, y + bend * 1.6f, x + w, y + bend * 0.5f + 3)
                .Lighten(-1).Strand(Molten, 1, 0.5f, line).Lighten(0);
        else s.Stroke(-1, line).Stroke(-1, x + w * 0.5f, y + bend, x + w * 0.4f, y + bend + 5);
        if (Soil != Soil.Gems || random.Next(2) == 0) return;
        var (light, dark) = random.Next(3) switch { 0 => ("#7cf0e0", "#3cb0c8"), 1 => ("#f0a0f0", "#a860d0"), _ => ("#a8d0ff", "#5c80e0") };
        s.Stamp(Field, (int)x, (int)y + 6, ".a.\naab\n.b.", ('a', light), ('b', dark));
    }

    /// <summary>Large floor slabs in rows, some sunk, some worn.</summary>
    static void Flagstones(Sketch s, Random random, Ramp ramp)
    {
        for (int row = 0; row < 20; row++)
            for (int at = row % 2 * 16, end = at + Ground; at < end;)
            {
                int wide = end - at < 56 ? end - at : 24 + 8 * random.Next(4), top = row * 32, tone = random.Next(6) switch { 0 => 1, 1 => 3, _ => 2 };
                s.Facet(ramp, 1, at, top, at + wide, top, at + wide, top + 32, at, top + 32)
                    .Facet(ramp, tone, at, top, at + wide - 1, top, at + wide - 1, top + 31, at, top + 31)
                    .Facet(ramp, tone + 1, at, top, at + wide - 1, top, at + wide - 1, top + 1, at, top + 1);
                at += wide;
            }
    }
}
