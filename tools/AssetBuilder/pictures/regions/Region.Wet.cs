/// <summary>What is slippery, poisonous or liquid, and the small things that lie on open ground.</summary>
public sealed partial record Region
{
    const int Small = 128;
    public const int Ripples = 3, RippleFrames = 6, Decorations = 6, Islets = 3;

    static readonly Ramp Ice = Ramp.Of("#a4d4f0", 0.6), Bog = Ramp.Of("#7c54a0", 0.6), Glass = Ramp.Of("#54546c", 0.9);

    static Sketch Pool(Ramp ramp, int tone) =>
        new Sketch(Small, Small, true).Facet(ramp, tone, 0, 0, Small, 0, Small, Small, 0, Small).Inside();

    /// <summary>A wavy band that lies level, as all marks on a still surface do.</summary>
    static void Band(Sketch s, Random random, Ramp ramp, int tone, float length, float thick)
    {
        float x = random.Next(Small), y = random.Next(Small), bend = random.Next(-2, 3);
        s.Patch(ramp, tone, x - length, y, x - length * 0.3f, y - thick + bend, x + length * 0.4f, y - thick, x + length, y + bend * 0.5f, x + length * 0.3f,
            y + thick, x - length * 0.4f, y + thick * 0.8f + bend);
    }

    /// <summary>What makes one slide: clear sheets of ice with slanting gleams, and where lava cools, of black glass.</summary>
    public SKBitmap PaintSlip()
    {
        var random = new Random(31);
        var ice = (Soil == Soil.Ash ? Glass : Ice).Toward(Ramp.Hex(Field.Tones[2]), 0.2);
        var s = Pool(ice, 2);
        for (int i = 0; i < 7; i++) Band(s, random, ice, i % 2 == 0 ? 1 : 3, 12 + random.Next(12), 4 + random.Next(4));
        for (int i = 0; i < 14; i++)
        {
            int x = random.Next(Small), y = random.Next(Small), length = 4 + random.Next(9);
            for (int wide = 0; wide < 1 + i % 2; wide++)
                s.Facet(ice, 4, x + wide * 4, y, x + 1.6f + wide * 4, y, x + 1.6f + wide * 4 - length, y + length, x + wide * 4 - length, y + length);
        }
        return s.Finish(false);
    }

    /// <summary>A bog that poisons: thick, violet, with bubbles.</summary>
    public SKBitmap PaintPoison()
    {
        var random = new Random(37);
        var s = Pool(Bog, 2);
        for (int i = 0; i < 12; i++) Band(s, random, Bog, i % 3 == 0 ? 3 : 1, 8 + random.Next(12), 3 + random.Next(3));
        for (int i = 0; i < 16; i++)
            s.Stamp(Bog, random.Next(Small - 6), random.Next(Small - 6), i % 3 == 0 ? ".333.\n34223\n32221\n32211\n.111." : i % 3 == 1
                ? ".33.\n3421\n3211\n.11." : "43\n31");
        return s.Finish(false);
    }

    /// <summary>Deep water under its ripples; lava drifts in glowing plates.</summary>
    public SKBitmap PaintLiquid()
    {
        var random = new Random(41);
        bool lava = Water == Molten;
        var s = Pool(Water, 1);
        if (!lava)
        {
            for (int i = 0; i < 16; i++) Band(s, random, Water, 2, 9 + random.Next(16), 2 + random.Next(4));
            for (int i = 0; i < 9; i++) Band(s, random, Water, 3, 4 + random.Next(7), 0.9f);
            return s.Finish(false);
        }
        for (int i = 0; i < 11; i++) Band(s, random, Water, 2, 9 + random.Next(14), 2 + random.Next(4));
        for (int i = 0; i < 9; i++) Band(s, random, Water, 0, 6 + random.Next(10), 2 + random.Next(3));
        for (int i = 0; i < 6; i++) Band(s, random, Water, 3, 5 + random.Next(8), 1.1f);
        return s.Finish(false);
    }

    /// <summary>
    /// The moving part of a cell of liquid, 32 x 32 and mostly clear: gleams that drift, on lava bubbles that swell and burst. It keeps clear
    /// of the banks beside the cell; kind 0 also of one above.
    /// </summary>
    public SKBitmap PaintRipple(int kind, int frame)
    {
        var s = new Sketch(32, 32);
        float time = frame / (float)RippleFrames;
        if (Water == Molten)
        {
            float x = kind == 0 ? 19 : 8 + kind * 5, y = kind == 0 ? 21 : 6 + kind * 6, r = 1 + 4 * time;
            if (time > 0.75f) s.Patch(Water, 2, x - 6, y, x, y - 3, x + 6, y, x, y + 3).Inside().Patch(Water, 1, x - 4, y, x, y - 2, x + 4, y, x, y + 2);
            else s.Patch(Water, 2, x - r - 1, y + 1, x, y - r, x + r + 1, y + 1, x, y + r * 0.7f)
                .Patch(Water, 3, x - r, y, x - 1, y - r + 1, x + r * 0.3f, y - 1, x - 1, y);
            return s.Finish(false);
        }
        for (int i = 0; i < 2; i++)
        {
            float t = (time + i * 0.5f + kind * 0.3f) % 1, half = 4.5f * MathF.Sin(t * MathF.PI), x = 12 + (kind * 5 + i * 7) % 9 + 2 * t, y = kind == 0
                ? 18 + i * 5 : 5 + (kind * 4 + i * 11) % 18;
            if (half > 1) s.Facet(Water, 4, x - half, y, x + half, y, x + half, y + 1, x - half, y + 1)
                .Facet(Water, 3, x - half * 0.5f, y + 1, x + half + 1, y + 1, x + half + 1, y + 2, x - half * 0.5f, y + 2);
        }
        return s.Finish(false);
    }

    /// <summary>What lies or floats in open water, with the light ring that it draws round itself; in lava, crust.</summary>
    public SKBitmap PaintIslet(int kind)
    {
        var s = new Sketch(32, 28).Flat(0.3f);
        bool isLava = Water == Molten;
        void Ring(float x, float y, float wide) => s.Layer(true).Ball(Water, x, y, wide, wide * 0.5f).Inside()
            .Patch(Water, isLava ? 4 : 3, x - wide, y, x, y - wide * 0.5f, x + wide, y, x, y + wide * 0.5f);
        if (isLava || Cover == Cover.Snow)
        {
            // A plate that has broken off, with its thickness towards the viewer.
            Ramp plate = isLava ? Stone.Toward("#2c1c28", 0.4) : Ice.Toward("#ffffff", 0.45);
            float[] rim = kind switch
            {
                0 => [4, 12, 12, 6, 25, 8, 28, 15, 18, 20, 7, 18],
                1 => [8, 10, 20, 7, 26, 13, 20, 18, 10, 17],
                _ => [5, 14, 14, 9, 20, 12, 16, 17, 8, 18],
            };
            s.Layer(true).Facet(plate, 0, [.. rim.Select((at, i) => i % 2 == 0 ? at : at + 3)]).Layer(true).Facet(plate, 2, rim);
            return s.Inside().Facet(plate, 3, rim[0], rim[1], rim[2], rim[3], rim[4], rim[5], rim[0] + 6, rim[1]).Finish(false);
        }
        if (Cover == Cover.Leaves || Soil == Soil.Moss)
        {
            var pad = Leaf.Toward(Ramp.Hex(Water.Tones[1]), 0.25);
            foreach (var (x, y, r) in kind switch
            {
                0 => new[] { (10f, 10f, 7f), (21f, 15f, 6f), (11f, 20f, 4f) },
                1 => [(17f, 13f, 8f), (7f, 18f, 4f)],
                _ => [(12f, 13f, 5f), (22f, 11f, 4f)]
            })
                s.Layer(true).Ball(Water, x + 1, y + 1.5f, r, r * 0.6f).Layer(true)
                    .Facet(pad, 2, x, y, x + r, y - r * 0.25f, x + r * 0.7f, y - r * 0.5f, x, y - r * 0.65f, x - r * 0.8f, y - r * 0.4f, x - r, y,
                        x - r * 0.7f, y + r * 0.45f, x, y + r * 0.65f, x + r * 0.7f, y + r * 0.45f, x + r, y + r * 0.1f)
                    .Stroke(1, x - r * 0.7f, y - r * 0.2f, x, y - r * 0.45f);
            if (kind < 2) s.Stamp(Ramp.Of("#f4a8c4"), 15 - kind, 6 + kind * 3, ".4.4.\n43434\n.333.");
            return s.Finish(false);
        }
        foreach (var (x, y, r) in kind switch
        {
            0 => new[] { (12f, 13f, 7f), (22f, 16f, 4.5f) },
            1 => [(17f, 14f, 8f)],
            _ => [(10f, 15f, 4f), (18f, 12f, 5f), (23f, 17f, 3f)],
        })
        {
            Ring(x, y + r * 0.3f, r + 2.6f);
            s.Layer().Ball(Stone, x, y, r, r * 0.72f);
        }
        return s.Finish();
    }

    /// <summary>Something small and flat on open ground.</summary>
    public SKBitmap PaintDecoration(int kind)
    {
        var s = new Sketch(18, 14).Flat(0.35f);
        Ramp stone = Stone.Toward(Ramp.Hex(Field.Tones[2]), 0.35).Soft(), plant = Blade;
        if (kind == 0) return s.Ball(stone, 6, 8, 3.4f, 2.6f).Layer(true).Ball(stone, 11.5f, 9, 2.4f, 1.8f).Finish();
        if (kind == 1) return s.Ball(stone, 9, 7, 4.6f, 3.2f).Stroke(-1, 8, 5, 9, 7, 8, 10).Finish();
        if (kind == 2 && Cover is Cover.Rock or Cover.Slabs)
            return s.Stamp(Field, 2, 3, "0......0\n.0...00.\n..0000..\n....0...\n....00..\n......0.").Finish(false);
        if (Cover == Cover.Snow && kind < 5) return s.Ball(Field.Toward("#ffffff", 0.5), 9, 8, 4 + kind, 2.4f).Finish(false);
        if (kind < 4) return s.Strand(plant, 1.2f, 0.3f, 6, 11, 5, 8, 2, 6).Strand(plant, 1.2f, 0.3f, 9, 11, 9, 7, 10, 3 + kind % 2)
            .Strand(plant, 1.2f, 0.3f, 12, 11, 13, 8, 16, 7).Finish();
        return s.Ball(stone, 5, 6, 1.8f, 1.4f).Ball(stone, 10, 9, 2.2f, 1.6f).Ball(stone, 14, 6, 1.4f, 1.2f).Finish();
    }
}
