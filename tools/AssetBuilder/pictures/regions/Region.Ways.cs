using static Materials;

/// <summary>Paths and paving. Each region has a drawing of its own, so that a path alone tells where one is.</summary>
public sealed partial record Region
{
    public SKBitmap PaintWay()
    {
        var random = new Random(5);
        var s = Sheet(Way, 2, Ground);
        if (Trail is Trail.Basalt) return Basalt(s, random).Finish(false);
        if (Trail is Trail.Parade) return Parade(s, random).Finish(false);
        Patches(s, Ground, 0.36f, 0.52f);
        for (int i = 0; i < 660; i++) s.Stamp(Way, random.Next(Ground - 4), random.Next(Ground - 4), i % 2 == 0 ? "++\n--" : "-..\n..-");
        s.Flat(0.55f);
        return (Trail switch
        {
            Trail.Boards => Boards(s, random, Wood.Toward("#7c88b0", 0.55), 15, 12, -1),
            Trail.Sand => Sand(s, random),
            Trail.Clay => Clay(s, random),
            Trail.Roots => Roots(s, random),
            Trail.Logs => Logs(s, random),
            Trail.Sleepers => Boards(s, random, Wood.Toward(Ramp.Hex(Way.Tones[2]), 0.45), 22, 11, -0.25f),
            Trail.Mosaic => Mosaic(s, random),
            Trail.Cobbles => Cobbles(s, random),
            _ => Flags(s, random),
        }).Finish(false);
    }

    /// <summary>How well kept a path is at this place, from -1 to 1.</summary>
    static float Care(float x, float y) => Noise.At(x * 8 / Ground, y * 10 / Ground, 8, 10);

    /// <summary>Worn flagstones in trodden earth, in groups.</summary>
    Sketch Flags(Sketch s, Random random)
    {
        var stone = Way.Toward("#b8b4b8", 0.35);
        for (int y = 0; y < 40; y++)
            for (int x = 0; x < 27; x++)
            {
                float px = (x + y % 2 * 0.5f) * Ground / 27f + random.Next(-2, 3), py = y * 16 + random.Next(-1, 2), w = 8 + random.Next(3),
                    h = 5 + random.Next(2);
                if (Care(px, py) * 70 + 14 < random.Next(-20, 60)) continue;
                s.Layer(true).Blob(stone, px - w, py - h * 0.5f, px - w * 0.4f, py - h, px + w * 0.6f, py - h * 0.9f, px + w, py - h * 0.2f, px + w * 0.8f,
                    py + h * 0.8f, px - w * 0.2f, py + h, px - w * 0.9f, py + h * 0.6f);
            }
        return s;
    }

    /// <summary>Planks laid across the way, a row each so many pixels; where nobody swept, the ground has taken them back.</summary>
    Sketch Boards(Sketch s, Random random, Ramp wood, int each, int high, float least)
    {
        for (int row = 0; row < Ground / each; row++)
            for (float x = random.Next(40), end = x + Ground; x < end;)
            {
                float wide = Math.Min(end - x, 52 + random.Next(34)), y = row * each * (Ground / (float)(Ground / each * each)), tilt = random.Next(-1, 2);
                if (Care(x + wide / 2, y) > least)
                {
                    int tone = random.Next(4) == 0 ? 1 : 2;
                    s.Layer(true).Facet(wood, tone, x + 1, y, x + wide - 1, y + tilt, x + wide - 1, y + high + tilt, x + 1, y + high)
                        .Facet(wood, tone + 1, x + 1, y, x + wide - 1, y + tilt, x + wide - 1, y + 1 + tilt, x + 1, y + 1)
                        .Facet(wood, 0, x + 1, y + high - 1, x + wide - 1, y + high - 1 + tilt, x + wide - 1, y + high + tilt, x + 1, y + high)
                        .Stroke(-1, x + 9, y + high * 0.5f, x + wide * 0.5f, y + high * 0.5f + tilt, x + wide - 12, y + high * 0.4f);
                    foreach (float nail in new[] { x + 4, x + wide - 5 }) s.Stamp(wood, (int)nail % Ground, (int)y + high / 2, "0");
                }
                x += wide;
            }
        if (Soil == Soil.Snow)
            for (int i = 0; i < 120; i++)
            {
                // Where nobody sweeps, the wind has driven it together: a few long drifts, and crumbs around them.
                float x = random.Next(Ground), y = random.Next(Ground), care = Care(x, y), w = care > 0.3f ? 3 + random.Next(4) : 8 + random.Next(46) * MathF.Max(0.15f, -care);
                if (care > -0.1f && random.Next(4) > 0) continue;
                s.Layer(true).Flat(0.7f).Tuft(Field, x, y, w, w * 0.3f, 5 + random.Next(4), 0.3f, x)
                    .Tuft(Field, x + w * random.Next(-7, 8) * 0.1f, y + w * 0.18f, w * 0.6f, w * 0.22f, 6, 0.3f, y);
            }
        return s;
    }

    /// <summary>Pale sand that water has left in the cave, with its ripples and round pebbles.</summary>
    Sketch Sand(Sketch s, Random random)
    {
        for (int i = 0; i < 140; i++)
        {
            float x = random.Next(Ground), y = random.Next(Ground), w = 14 + random.Next(18);
            for (int k = 0; k < 3; k++, y += 5, x += 4)
            {
                s.Lighten(1).Strand(Way, 0.8f, 0.5f, x - w, y, x - w * 0.3f, y - 2, x + w * 0.3f, y, x + w, y - 2);
                s.Lighten(-1).Strand(Way, 0.7f, 0.5f, x - w, y + 1.6f, x - w * 0.3f, y - 0.4f, x + w * 0.3f, y + 1.6f, x + w, y - 0.4f).Lighten(0);
            }
        }
        for (int i = 0; i < 200; i++) s.Layer(true).Ball(Stone.Toward(Ramp.Hex(Way.Tones[2]), 0.4), random.Next(Ground), random.Next(Ground), 2 + random.Next(3),
            2 + random.Next(2));
        return s;
    }

    /// <summary>The heads of basalt columns; in some joints there is still fire.</summary>
    Sketch Basalt(Sketch s, Random random)
    {
        const int columns = 25, rows = 38;
        const float wide = (float)Ground / columns, high = (float)Ground / rows;
        s.Facet(Way, 0, 0, 0, Ground, 0, Ground, Ground, 0, Ground);
        for (int i = 0; i < 40; i++)
        {
            float x = random.Next(Ground), y = random.Next(Ground), w = 16 + random.Next(16);
            s.Patch(Molten, 1, x - w, y, x, y - w * 0.6f, x + w, y, x, y + w * 0.6f).Patch(Molten, 2, x - w * 0.5f, y, x, y - w * 0.3f, x + w * 0.5f, y, x, y + w * 0.3f);
        }
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                float x = (column + row % 2 * 0.5f) * wide, y = row * high, w = wide / 2 - 0.8f, h = high * 0.66f - 0.7f;
                int tone = random.Next(7) switch { 0 => 1, 1 => 3, _ => 2 };
                s.Facet(Way, tone - 1, x, y - h, x + w, y - h / 2, x + w, y + h / 2, x, y + h, x - w, y + h / 2, x - w, y - h / 2)
                    .Facet(Way, tone, x, y - h, x + w, y - h / 2, x + w, y + h / 2 - 2, x, y + h - 2, x - w, y + h / 2 - 2, x - w, y - h / 2)
                    .Facet(Way, tone + 1, x, y - h, x + w * 0.9f, y - h / 2, x, y - h + 1.6f, x - w, y - h / 2 + 1);
            }
        return s;
    }

    /// <summary>Mud that the sun has broken into plates.</summary>
    Sketch Clay(Sketch s, Random random)
    {
        const int columns = 28, rows = 32;
        Vector2[] corners = [.. Enumerable.Range(0, columns * rows).Select(i => new Vector2(
            (i % columns + i / columns % 2 * 0.5f + 0.34f * (random.NextSingle() - 0.5f)) * Ground / columns,
                (i / columns + 0.5f * (random.NextSingle() - 0.5f)) * Ground / rows))];
        return s.Shade((x, y) =>
        {
            var (first, second, plate) = (float.MaxValue, float.MaxValue, 0);
            int row = y * rows / Ground;
            for (int j = row - 1; j <= row + 2; j++)
                for (int i = 0; i < columns; i++)
                {
                    int at = (j + rows) % rows * columns + i;
                    float right = MathF.Abs(x - corners[at].X) % Ground, down = MathF.Abs(y - corners[at].Y);
                    (right, down) = (MathF.Min(right, Ground - right), MathF.Min(down, Ground - down));
                    float away = MathF.Sqrt(right * right + down * down * 1.5f);
                    if (away < first) (first, second, plate) = (away, first, at); else if (away < second) second = away;
                }
            return second - first < 1.8f ? -2 : second - first < 3.4f ? 1 : plate % 7 == 0 ? -1 : 0;
        });
    }

    /// <summary>Old roots that have grown across the path.</summary>
    Sketch Roots(Sketch s, Random random)
    {
        var root = Ramp.Of("#7c6480", 0.7).Toward(Ramp.Hex(Way.Tones[2]), 0.25);
        for (int i = 0; i < 68; i++)
        {
            float x = random.Next(Ground), y = random.Next(Ground), far = 40 + random.Next(50), bend = random.Next(-22, 23), thick = 2.4f + random.NextSingle() * 2;
            s.Layer(true).Strand(root, thick, 0.8f, x, y, x + far * 0.3f, y + bend, x + far * 0.65f, y + bend * 0.3f, x + far, y + bend * 1.3f)
                .Strand(root, thick * 0.6f, 0.6f, x + far * 0.3f, y + bend, x + far * 0.5f, y + bend * 1.6f, x + far * 0.6f, y + bend * 2.2f);
            if (i % 3 == 0) s.Stamp(Way, (int)(x + far * 0.6f) % (Ground - 8), (int)MathF.Abs(y + bend * 0.5f + 8) % (Ground - 8), ".a.\naba\n.a.", ('a',
                "#88c8d8"), ('b', "#d0f4f8"));
        }
        return s;
    }

    /// <summary>A parade ground: large dressed slabs, light and dark in turn, with a small stone where four meet.</summary>
    Sketch Parade(Sketch s, Random random)
    {
        const int side = 32;
        var inlay = Crimson.Toward(Ramp.Hex(Way.Tones[1]), 0.6);
        for (int row = 0; row < Ground / side; row++)
            for (int column = 0; column < Ground / side; column++)
            {
                int x = column * side, y = row * side, tone = (row + column) % 2 == 0 ? 3 : 2;
                s.Facet(Way, 0, x, y, x + side, y, x + side, y + side, x, y + side).Facet(Way, tone, x, y, x + side - 1, y, x + side - 1, y + side - 1, x, y + side - 1)
                    .Facet(Way, tone + 1, x, y, x + side - 1, y, x + side - 1, y + 1, x, y + 1);
                if (random.Next(4) == 0) s.Stroke(-1, x + 4, y + random.Next(8, 24), x + 14, y + random.Next(8, 24), x + 28, y + random.Next(8, 24));
            }
        for (int row = 0; row < Ground / side; row++)
            for (int column = 0; column < Ground / side; column++)
                if ((row + column) % 2 == 0) s.Facet(Way, 0, column * side - 7, row * side, column * side, row * side - 6, column * side + 7, row * side,
                    column * side, row * side + 6)
                    .Facet(inlay, 2, column * side - 5, row * side, column * side, row * side - 4, column * side + 5, row * side, column * side,
                    row * side + 4);
        return s;
    }

    /// <summary>Logs laid side by side, so that wagons don't sink into the mud.</summary>
    Sketch Logs(Sketch s, Random random)
    {
        var log = Wood.Toward(Ramp.Hex(Way.Tones[2]), 0.55);
        for (int row = 0; row < 60; row++)
            for (float x = random.Next(50), end = x + Ground; x < end;)
            {
                float far = Math.Min(end - x, 58 + random.Next(40)), y = row * Ground / 60f, tilt = random.Next(-2, 3);
                if (Care(x + far / 2, y) > -0.15f && random.Next(7) > 0)
                    s.Layer(true).Lighten(random.Next(4) == 0 ? -1 : 0).Limb(log, x + 6, y, 4.6f, x + far - 6, y + tilt, 4.4f).Lighten(1)
                        .Ball(log, x + 5, y, 2.2f, 3);
                x += far;
            }
        return s;
    }

    /// <summary>A floor of small coloured stones in rings, with gaps where they are lost.</summary>
    Sketch Mosaic(Sketch s, Random random)
    {
        const int stone = 8, ring = 128;
        Ramp[] colors = [Way.Toward("#f0e8d0", 0.35), Ramp.Of("#6c9c98", 0.4), Way, Ramp.Of("#b88468", 0.4)];
        s.Layer(true);
        for (int y = 0; y < Ground; y += stone)
            for (int x = 0; x < Ground; x += stone)
            {
                if (Care(x, y) < -0.25f - 0.2f * random.NextSingle()) continue;
                float right = x % ring + stone / 2f - ring / 2f, down = y % ring + stone / 2f - ring / 2f, far = MathF.Sqrt(right * right + down * down);
                var color = colors[far > 62 ? 2 : far > 52 ? 1 : far > 36 ? 0 : far > 27 ? 3 : far > 12 ? 0 : 1];
                int tone = random.Next(5) == 0 ? 1 : 2;
                s.Facet(color, tone, x, y, x + stone - 1, y, x + stone - 1, y + stone - 1, x, y + stone - 1)
                    .Facet(color, tone + 1, x, y, x + stone - 1, y, x + stone - 1, y + 1, x, y + 1);
            }
        return s;
    }

    /// <summary>Round stones set in arcs, as in a village street.</summary>
    Sketch Cobbles(Sketch s, Random random)
    {
        var stone = Way.Toward("#c8c0c0", 0.4);
        for (int row = 0; row < 64; row++)
            for (int column = 0; column < 54; column++)
            {
                float x = (column + row % 2 * 0.5f) * Ground / 54f, y = row * Ground / 64f + 5 * MathF.Abs(MathF.Sin(x * MathF.Tau * 5 / Ground));
                if (Care(x, y) > -0.3f && random.Next(12) > 0) s.Layer(true).Lighten(random.Next(5) == 0 ? -1 : 0).Ball(stone, x, y, 5.2f, 4.2f);
            }
        return s;
    }
}
