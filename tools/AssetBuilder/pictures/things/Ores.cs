using static Materials;

/// <summary>Crafting materials, 32 x 32: eleven kinds in three grades. Higher grades are larger, then set in gold and shining.</summary>
public static class Ores
{
    public const int Kinds = 11, Grades = 3;

    static readonly Ramp Silver = Ramp.Of("#c0d4e4"), Horn = Ramp.Of("#d8b888"), Quill = Ramp.Of("#5890e0"),
        Amber = Ramp.Of("#f0902c"), Scale = Ramp.Of("#4cb08c"),
        Root = Ramp.Of("#e0707c");
    static readonly Ramp[] Glass = [Ramp.Of("#a8c0d0"), Ramp.Of("#84c4ec"), Gold];

    public static SKBitmap Of(int kind, int grade)
    {
        var s = new Sketch(32, 32);
        float k = 0.72f + grade * 0.12f; // everything is drawn at full size and shrunk about the middle
        s.Turn(0, 16, 17, k, k);
        switch (kind)
        {
            case 0: Splinters(s, grade); break;
            case 1: Claw(s); break;
            case 2: Feather(s); break;
            case 3: Shell(s); break;
            case 4: Plates(s); break;
            case 5: Mandrake(s); break;
            case 6: Fire(s); break;
            case 7: Ice(s); break;
            case 8: Thunder(s); break;
            case 9: Light(s); break;
            default: Dark(s); break;
        }
        s.ResetTransform();
        if (grade == 1) s.Layer().Stamp(Silver, 25, 24, ".4.\n444\n.4.");
        if (grade == 2) s.Layer().Stamp(Gold, 24, 2, "..4..\n..4..\n44444\n..4..\n..4..").Stamp(Gold, 3, 25, ".4.\n444\n.4.");
        return s.Finish();
    }

    /// <summary>Broken glass, pointed at both ends; the better ones are more and bluer, and in the end full of light.</summary>
    static void Splinters(Sketch s, int grade)
    {
        if (grade == 2) Splinter(25, 20, 0.62f);
        if (grade > 0) Splinter(7, 19, 0.66f);
        Splinter(16, 16, 1);

        void Splinter(float x, float y, float k) => s.Layer().Facet(Glass[grade], 2, x + 4 * k, y - 15 * k, x + 9 * k, y - 5 * k, x + 5 * k, y + 8 * k, x - 4 * k, y + 15 * k,
                x - 9 * k, y + 4 * k, x - 5 * k, y - 7 * k)
            .Facet(Glass[grade], 4, x + 4 * k, y - 15 * k, x - 1 * k, y - 3 * k, x - 4 * k, y + 15 * k, x - 9 * k, y + 4 * k, x - 5 * k, y - 7 * k)
            .Facet(Glass[grade], 3, x + 4 * k, y - 15 * k, x + 3 * k, y - 2 * k, x - 4 * k, y + 15 * k, x - 1 * k, y - 3 * k)
            .Facet(Glass[grade], 1, x + 9 * k, y - 5 * k, x + 5 * k, y + 8 * k, x - 4 * k, y + 15 * k, x + 4 * k, y + 1 * k);
    }

    static void Claw(Sketch s)
    {
        s.Strand(Horn, 5.5f, 0.6f, 7, 25, 18, 23, 26, 14, 27, 3).Stroke(-1, 10, 27, 20, 24, 27, 14).Stroke(1, 8, 22, 17, 19, 24, 11);
        s.Layer().Strand(Crimson, 5.8f, 5.4f, 5, 26, 10, 25).Stroke(-1, 9, 20, 10, 30);
    }

    public static void Feather(Sketch s)
    {
        s.Blob(Quill, 8, 24, 6, 14, 13, 5, 26, 2, 28, 10, 22, 20, 13, 26).Stroke(2, 5, 28, 14, 17, 26, 4).Stroke(-1, 9, 15, 13, 17).Stroke(-1, 13, 9, 17, 13)
            .Stroke(-1, 17, 22, 15, 17).Stroke(-1, 23, 16, 20, 12);
        s.Layer(true).Strand(Linen, 1, 0.7f, 3, 30, 9, 23);
    }

    /// <summary>A snail's shell that hums with power.</summary>
    static void Shell(Sketch s)
    {
        s.Blob(Amber, 17, 4, 27, 9, 28, 20, 22, 28, 12, 28, 5, 21, 6, 11).Stroke(-1, 8, 25, 22, 25, 25, 16, 20, 9, 12, 11, 11, 19, 17, 21, 19, 16, 16, 15)
            .Stroke(1, 9, 20, 9, 12, 15, 7).Stamp(Effects.Thunder, 13, 13, "4\n44");
        s.Layer(true).Blob(Linen, 3, 24, 10, 22, 22, 28, 20, 30, 8, 30);
    }

    static void Plates(Sketch s)
    {
        foreach (var (x, y) in new[] { (16f, 8f), (10f, 16f), (22f, 16f), (16f, 23f) })
            s.Layer().Blob(Scale, x - 6, y - 5, x, y - 6.5f, x + 6, y - 5, x + 5.5f, y + 2, x, y + 7, x - 5.5f, y + 2).Stroke(1, x - 3, y - 4, x - 3, y + 1)
                .Stroke(-1, x + 1, y - 3, x + 1, y + 4);
    }

    static void Mandrake(Sketch s)
    {
        s.Strand(Root, 2.6f, 0.6f, 12, 22, 7, 26, 4, 30).Strand(Root, 2.6f, 0.6f, 19, 22, 23, 26, 28, 28);
        s.Blob(Root, 16, 9, 25, 11, 26, 19, 20, 25, 15, 26, 7, 21, 6, 13).Stroke(-1, 8, 17, 13, 19).Stroke(-1, 20, 13, 24, 14).Stamp(Root, 10, 12, ".44\n44")
            .Stamp(Root, 12, 17, "#..#\n....\n.##.");
        s.Layer().Strand(Jade, 2.4f, 0.5f, 16, 10, 15, 5, 10, 2).Layer().Strand(Jade, 2.4f, 0.5f, 17, 10, 20, 5, 25, 3);
    }

    public static void Fire(Sketch s) => s.Blob(Effects.Flame, 16, 30, 6, 26, 5, 17, 10, 11, 11, 16, 15, 2, 22, 10, 23, 14, 26, 12, 27, 22, 23, 28).Inside()
        .Patch(Effects.Flame, 3, 16, 29, 9, 24, 10, 18, 14, 19, 16, 11, 20, 18, 23, 20, 21, 27).Patch(Effects.Flame, 4, 16, 28, 13, 25, 14, 21, 17, 19, 19, 24);

    public static void Ice(Sketch s)
    {
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 60 + 30) * MathF.PI / 180);
            s.Limb(Effects.Frost, 16, 16, 1.9f, 16 + cos * 12, 16 + sin * 12, 1.5f);
            foreach (int side in new[] { -1, 1 })
            {
                var (sin2, cos2) = MathF.SinCos((i * 60 + 30 + side * 45) * MathF.PI / 180);
                s.Limb(Effects.Frost, 16 + cos * 7.5f, 16 + sin * 7.5f, 1.4f, 16 + cos * 7.5f + cos2 * 4.4f, 16 + sin * 7.5f + sin2 * 4.4f, 1);
            }
        }
        s.Ball(Effects.Frost, 16, 16, 3.4f, 3.4f);
    }

    public static void Thunder(Sketch s) => s.Facet(Effects.Thunder, 2, 19, 1, 6, 18, 14, 18, 10, 31, 27, 12, 18, 12, 24, 1)
        .Facet(Effects.Thunder, 3, 18, 3, 9, 16, 16, 17, 13, 26, 23, 13, 15, 13, 21, 3).Stroke(1, 18, 3, 10, 16);

    public static void Light(Sketch s) => s.Facet(Effects.Holy, 1, 16, 1, 20, 12, 31, 16, 20, 20, 16, 31, 12, 20, 1, 16, 12, 12)
        .Facet(Effects.Holy, 3, 16, 1, 16, 31, 12, 20, 1, 16, 12, 12)
        .Facet(Effects.Holy, 4, 16, 7, 18, 14, 25, 16, 18, 18, 16, 25, 14, 18, 7, 16, 14, 14);

    public static void Dark(Sketch s) => s.Ball(Effects.Shade, 16, 16, 13, 13).Hole(21.5f, 12, 9.2f, 9.2f).Layer()
        .Stamp(Effects.Shade, 19, 9, "..3..\n.343.\n34443\n.343.\n..3..");
}
