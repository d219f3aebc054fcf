/// <summary>
/// The land below the walls, seen where a region ends. It wraps round on all sides, lies in mist and is darker than the open ground: a place to
/// look at, never one to look for enemies in.
/// </summary>
public sealed partial record Region
{
    /// <summary>Between the near and the far side of what rises out of the mist.</summary>
    const double Near = 0.4, Far = 0.8;

    public SKBitmap PaintBelow()
    {
        var random = new Random(61);
        var s = Sheet(Ramp.Of(Mist, 0.35), 2, Open);
        Patches(s, Open, 0.3f, 0.3f);
        var lights = new List<(float X, float Y, float Reach, string Color)>();
        switch (Land)
        {
            case Land.Treetops: Treetops(s, random, lights); break;
            case Land.Peaks: Peaks(s, random); break;
            case Land.Cavern: Cavern(s, random, lights); break;
            case Land.Town: Town(s, random, lights); break;
            case Land.Mesas: Mesas(s, random); break;
            case Land.Sea: Sea(s, random); break;
            case Land.Fires: Fires(s, random, lights); break;
            case Land.Lava: return Crust();
        }
        return Veil(s.Finish(false), lights);
    }

    /// <summary>What hides the foot of a large thing that stands down there; its middle is at 100, 30.</summary>
    public SKBitmap PaintClouds()
    {
        var random = new Random(71);
        var cloud = Ramp.Of(Mist, 0.3);
        var s = new Sketch(200, 58).Flat(0.45f);
        for (int i = 0; i < 26; i++)
        {
            float x = 22 + i * 17 % 157, from = MathF.Abs(x - 100) / 80, r = 20 - 9 * from + random.Next(5);
            s.Layer(true).Tuft(cloud, x, 22 + i * 0.7f + random.Next(3), r, r * (0.5f - 0.15f * from), 6, 0.14f, i);
        }
        return s.Finish(false);
    }

    /// <summary>Banks of mist over everything, in flat steps, and what shines through them.</summary>
    SKBitmap Veil(SKBitmap picture, List<(float X, float Y, float Reach, string Color)> lights)
    {
        var (mist, pixels) = (SKColor.Parse(Mist), picture.Pixels);
        for (int i = 0; i < pixels.Length; i++)
        {
            float x = i % Open, y = i / Open;
            float thick = Noise.At(x * 4 / Open, y * 9 / Open, 4, 9) * 0.65f + Noise.At(x * 11 / Open + 3, y * 23 / Open, 11, 23) * 0.35f;
            pixels[i] = Ramp.Mix(pixels[i], mist, Math.Clamp(MathF.Round(thick * 7) * 0.1, 0, 0.6));
            foreach (var (atX, atY, reach, color) in lights)
            {
                float right = MathF.Abs(x - atX), down = MathF.Abs(y - atY);
                (right, down) = (MathF.Min(right, Open - right), MathF.Min(down, Open - down));
                float near = 1 - (right * right + down * down * 1.5f) / (reach * reach);
                if (near > 0) pixels[i] = Ramp.Mix(pixels[i], SKColor.Parse(color), MathF.Ceiling(near * 4) * 0.07);
            }
        }
        picture.Pixels = pixels;
        return picture;
    }

    /// <summary>Places for things from far to near, loosely in rows; none where the noise leaves room for mist.</summary>
    static IEnumerable<(float X, float Y, float High)> Places(Random random, int columns, int rows, float least)
    {
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                float x = (column + row % 2 * 0.5f + random.NextSingle() * 0.5f) * Open / columns, y = (row + random.NextSingle() * 0.6f) * Open / rows;
                float high = Noise.At(x * 5 / Open, y * 7 / Open, 5, 7) * 0.5f + 0.5f;
                if (high > least) yield return (x, y, high);
            }
    }

    /// <summary>The lower something lies, the more it takes on the colour of the mist.</summary>
    Ramp Misty(Ramp ramp, float high) => ramp.Toward(Mist, Far - (Far - Near) * high);

    void Treetops(Sketch s, Random random, List<(float X, float Y, float Reach, string Color)> lights)
    {
        foreach (var (x, y, high) in Places(random, 17, 30, 0.22f))
        {
            float river = Open * 0.5f + 46 * MathF.Sin(x * MathF.Tau / Open) + 18 * MathF.Sin(x * 2 * MathF.Tau / Open), r = 12 + 9 * high;
            if (MathF.Abs(y - river) < 26) continue;
            s.Layer(true).Flat(0.15f).Tuft(Misty(Leaf, high), x, y, r, r * 0.85f, 7 + random.Next(3), 0.2f, x);
            if (Name != "grassland" && random.Next(9) == 0) lights.Add((x, y, 15, Name == "mystic forest" ? "#a0f0ff" : "#ffd890"));
        }
    }

    /// <summary>Mountains that stand in a sea of clouds.</summary>
    void Peaks(Sketch s, Random random)
    {
        Ramp rock = Ramp.Of("#5c74a8", 0.45).Toward(Mist, 0.4), snow = Ramp.Of("#a0b4dc", 0.4).Toward(Mist, 0.35), cloud = Ramp.Of(Mist, 0.25).Soft();
        foreach (var (x, y, high) in Places(random, 5, 9, 0.2f))
        {
            float w = 34 + 34 * high, h = 40 + 62 * high, lean = random.Next(-8, 9);
            s.Layer(true).Facet(rock, 2, x - w, y, x + lean, y - h, x + lean * 0.4f, y)
                .Facet(rock, 0, x + lean, y - h, x + w, y, x + lean * 0.4f, y)
                .Inside().Facet(snow, 3, x - w * 0.42f + lean * 0.6f, y - h * 0.58f, x + lean, y - h, x + lean * 0.8f, y - h * 0.48f,
                x - w * 0.16f + lean * 0.6f, y - h * 0.6f)
                .Facet(snow, 1, x + lean, y - h, x + w * 0.4f + lean * 0.6f, y - h * 0.6f, x + w * 0.2f + lean * 0.6f, y - h * 0.5f, x + lean * 0.8f,
                y - h * 0.48f);
            for (int i = 0; i < 5; i++)
                s.Layer(true).Flat(0.35f).Tuft(cloud, x - w + i * w * 0.5f + random.Next(-5, 6), y + 2 + random.Next(8), w * 0.42f, 13, 5, 0.16f, i);
        }
    }

    /// <summary>A lake deep under the ground, and what glows on its shores.</summary>
    void Cavern(Sketch s, Random random, List<(float X, float Y, float Reach, string Color)> lights)
    {
        Ramp[] glows = Soil == Soil.Gems ? [Gems.Of(1), Gems.Of(3), Gems.Of(4)] : [Ramp.Of("#58c8e8"), Ramp.Of("#70e0b8")];
        var water = Ramp.Of("#2c5478", 0.5).Toward(Mist, 0.3);
        for (int i = 0; i < 70; i++)
        {
            float x = random.Next(Open), y = random.Next(Open), w = 8 + random.Next(22);
            s.Patch(water, 2 + i % 2, x - w, y, x, y - 2, x + w, y, x, y + 2);
        }
        foreach (var (x, y, high) in Places(random, 12, 17, 0.42f))
        {
            var rock = Misty(Stone, high * 0.7f);
            float w = 9 + 9 * high, h = 18 + 44 * high * random.NextSingle();
            s.Layer(true).Flat(0.1f).Blob(rock, x - w, y, x - w * 0.4f, y - h * 0.5f, x, y - h, x + w * 0.45f, y - h * 0.45f, x + w, y, x, y + w * 0.4f);
            if (random.Next(3) > 0) continue;
            var glow = glows[random.Next(glows.Length)];
            float at = x + w + 4, foot = y + 3;
            if (Soil == Soil.Gems) s.Layer(true).Blade(glow.Toward(Mist, 0.3), at, foot, at + random.Next(-3, 4), foot - 17, 4)
                .Blade(glow.Toward(Mist, 0.3), at + 5, foot, at + 10, foot - 10, 3);
            else s.Layer(true).Limb(glow.Toward(Mist, 0.5), at, foot, 1.2f, at, foot - 5, 1).Ball(glow.Toward(Mist, 0.25), at, foot - 7, 5, 3);
            lights.Add((at, foot - 6, 26, Ramp.Hex(glow.Tones[3])));
        }
    }

    /// <summary>The roofs of a town at dusk; here and there somebody is still up.</summary>
    void Town(Sketch s, Random random, List<(float X, float Y, float Reach, string Color)> lights)
    {
        Ramp[] roofs = [Ramp.Of("#7c5060", 0.7), Ramp.Of("#54587c", 0.7), Ramp.Of("#6c5c70", 0.7)];
        foreach (var (x, y, high) in Places(random, 10, 19, 0.2f))
        {
            Ramp roof = Misty(roofs[random.Next(roofs.Length)], high), wall = Misty(Ramp.Of("#8c7c84", 0.6), high * 0.6f);
            float w = 13 + random.Next(8), h = 15 + random.Next(5), side = random.Next(2) == 0 ? 5 : -5;
            s.Layer(true).Facet(wall, 1, x - w + 2, y - 2, x + w - 2, y - 2, x + w - 2, y + 11, x - w + 2, y + 11);
            for (float at = x - w + 6; at < x + w - 6; at += 7)
            {
                bool isLit = random.Next(9) == 0;
                s.Inside().Stamp(wall, (int)at, (int)y + 3, "aa\naa\nbb", ('a', isLit ? "#f0c070" : Ramp.Hex(wall.Line)), ('b',
                    isLit ? "#d08c50" : Ramp.Hex(wall.Line)));
                if (isLit) lights.Add((at + 1, y + 5, 13, "#ffb860"));
            }
            s.Layer(true).Facet(roof, 2, x - w, y, x - w + 5, y - h, x + w - 5, y - h, x + w, y).Inside()
                .Facet(roof, 3, x - w + 4, y - h, x + w - 4, y - h, x + w - 4, y - h + 2, x - w + 4, y - h + 2);
            for (int i = 1; i < 4; i++) s.Facet(roof, 1, x - w, y - h + i * 5, x + w, y - h + i * 5, x + w, y - h + i * 5 + 1, x - w, y - h + i * 5 + 1);
            if (high > 0.6f) s.Layer(true).Facet(wall, 2, x + side, y - h - 5, x + side + 4, y - h - 5, x + side + 4, y - h + 4, x + side, y - h + 4);
        }
    }

    /// <summary>Table mountains in layers of sandstone.</summary>
    void Mesas(Sketch s, Random random)
    {
        foreach (var (x, y, high) in Places(random, 6, 11, 0.3f))
        {
            var rock = Misty(Stone, high * 0.8f);
            float w = 20 + 22 * high, h = 26 + 40 * high, lean = random.Next(-6, 7);
            // In layers that are a little wider each and sink into the mist; the right third lies in the shade.
            const int layers = 5;
            for (int i = layers; i-- > 0;)
            {
                float top = y - h + h * i / layers, foot = top + h / layers + 3, wide = w * (1 + 0.09f * i) + random.Next(4), dusk = i / (layers + 0.4f);
                var layer = rock.Toward(Mist, dusk * dusk);
                s.Layer(true).Facet(layer, i % 2 + 1, x - wide, top, x + wide, top, x + wide + 2, foot, x - wide - 2, foot)
                    .Facet(layer, i % 2, x + wide * 0.3f + lean, top, x + wide, top, x + wide + 2, foot, x + wide * 0.4f + lean, foot);
            }
            s.Layer(true).Patch(rock, 3, x - w, y - h, x - w * 0.5f, y - h - 7, x + w * 0.3f + lean, y - h - 6, x + w, y - h, x + w * 0.5f, y - h + 4,
                x - w * 0.4f + lean, y - h + 5);
        }
    }

    /// <summary>What the water has taken: columns and walls that still look out of it.</summary>
    void Sea(Sketch s, Random random)
    {
        var water = Ramp.Of(Mist, 0.5);
        for (int i = 0; i < 260; i++)
        {
            float x = random.Next(Open), y = random.Next(Open), w = 5 + random.Next(16);
            s.Patch(water, i % 3 == 0 ? 3 : 1, x - w, y, x - w * 0.2f, y - 1.6f, x + w, y, x + w * 0.2f, y + 1.6f);
        }
        foreach (var (x, y, high) in Places(random, 9, 13, 0.55f))
        {
            var stone = Misty(Stone, high * 0.7f);
            float h = 10 + 26 * random.NextSingle();
            s.Layer(true).Patch(water, 4, x - 13, y + 1, x, y - 4, x + 13, y + 1, x, y + 5).Layer(true).Flat(0.2f)
                .Shape(stone, x - 6, y - h, x - 2, y - h - 4, x + 3, y - h + 1, x + 6, y - h - 2, x + 6, y + 1, x - 6, y + 1).Stroke(-1, x - 2, y - h, x - 2, y)
                .Stroke(-1, x + 2, y - h, x + 2, y);
        }
    }

    /// <summary>A plain of tents, stakes and watch fires under smoke.</summary>
    void Fires(Sketch s, Random random, List<(float X, float Y, float Reach, string Color)> lights)
    {
        foreach (var (x, y, high) in Places(random, 12, 17, 0.35f))
        {
            Ramp cloth = Misty(random.Next(3) == 0 ? Ramp.Of("#8c4c48") : Ramp.Of("#8c7c68"), high * 0.8f), wood = Misty(Ramp.Of("#6c5448"), high);
            int kind = random.Next(5);
            if (kind < 2) s.Layer(true).Facet(cloth, 2, x - 13, y, x, y - 17, x + 2, y).Facet(cloth, 1, x, y - 17, x + 13, y - 1, x + 2, y);
            else if (kind < 4)
                for (int i = 0; i < 4; i++) s.Layer(true).Limb(wood, x + i * 6, y, 1.4f, x + i * 6 + 5, y - 11, 0.6f);
            else
            {
                s.Layer(true).Ball(Effects.Flame.Toward(Mist, 0.25), x, y - 3, 2.4f, 4).Layer(true).Ball(wood, x, y, 5, 2);
                lights.Add((x, y - 3, 30, "#ff9848"));
            }
        }
    }

    /// <summary>Cooled plates on a lake of lava, whose glow is kept low: nothing here may outshine the pools of a room.</summary>
    SKBitmap Crust()
    {
        const int plates = 9;
        var random = new Random(67);
        var seeds = Enumerable.Range(0, plates * plates).Select(i => new Vector2((i % plates + 0.15f + 0.7f * random.NextSingle()) * Open / plates,
            (i / plates + 0.15f + 0.7f * random.NextSingle()) * Open / plates)).ToArray();
        var crust = Ramp.Of("#44303c", 0.5);
        SKColor[] glow = [SKColor.Parse("#b04c24"), SKColor.Parse("#843424"), SKColor.Parse("#5c2c30")];
        var pixels = new SKColor[Open * Open];
        for (int i = 0; i < pixels.Length; i++)
        {
            float x = i % Open, y = i / Open, bend = 7 * Noise.At(x * 24 / Open, y * 32 / Open, 24, 32);
            var (first, second, plate) = (float.MaxValue, float.MaxValue, 0);
            for (int k = 0; k < seeds.Length; k++)
            {
                float right = MathF.Abs(x + bend - seeds[k].X), down = MathF.Abs(y + bend - seeds[k].Y);
                (right, down) = (MathF.Min(right, Open - right), MathF.Min(down, Open - down));
                float away = MathF.Sqrt(right * right + down * down * 1.7f);
                if (away < first) (first, second, plate) = (away, first, k); else if (away < second) second = away;
            }
            float hot = 0.5f + 0.5f * Noise.At(x * 5 / Open, y * 6 / Open, 5, 6), gap = (second - first) / (0.15f + hot);
            pixels[i] = gap < 2 ? glow[0] : gap < 5 ? glow[1] : gap < 9 ? glow[2] : gap < 12 ? crust.Tones[0]
                : crust.Tones[1 + plate % 2 + (Noise.At(x * 20 / Open, y * 34 / Open, 20, 34) > 0.45f ? 1 : 0)];
        }
        return Veil(new SKBitmap(Open, Open, SKColorType.Rgba8888, SKAlphaType.Unpremul) { Pixels = pixels }, []);
    }
}
