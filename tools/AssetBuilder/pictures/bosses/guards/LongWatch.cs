using static Materials;

/// <summary>
/// Machir, who never heard that the war is over. Her helm is a watchtower with the gate down, and her own hair is its plume. Three phases:
/// in full order; the cape gone and the gate broken; the helm lost, with nothing before her eyes. In a fourth she carries her partner's door on her back.
/// At ease she is Izara, who has stood there for twelve years.
/// </summary>
public sealed class LongWatch(int phase) : GateGuard(15)
{
    public const int AtEase = 4;

    static readonly Ramp hair = Ramp.Of("#e4dcf0", 0.9), wine = Ramp.Of("#a03050"), shade = Ramp.Of("#54406c", 0.6), light = Effects.Frost;

    readonly int state = phase == AtEase ? 0 : Math.Min(phase, 2);
    readonly bool isBare = phase >= 2;
    protected override Ramp Plate { get; } = phase switch
    {
        0 => Ramp.Of("#5c6488"),
        1 => Ramp.Of("#745c80"),
        AtEase => Ramp.Of("#98a4bc"),
        _ => Ramp.Of("#50406c")
    };
    protected override Ramp Trim => state == 2 ? Steel : Gold;

    protected override void Behind(Func<Sketch> upper, GuardPose p)
    {
        float wind = p.Wind;
        if (state == 0)
            upper().Blob(wine, -6, -70, -20, -60, -27 - wind, -36, -32 - wind * 1.7f, -10 - wind * 0.5f, -34 - wind * 2.1f, 0 - wind * 0.7f,
                -25 - wind * 1.6f, -4 - wind * 0.5f, -20 - wind * 1.4f, 2 - wind * 0.5f, -13 - wind, -4 - wind * 0.3f, -6 - wind * 0.6f, 1, 4, -8, 12, -40,
                8, -68)
                .Stroke(-1, -14, -62, -20 - wind, -30, -24 - wind * 1.6f, -6 - wind * 0.5f).Stroke(-1, -6, -60, -10 - wind * 0.6f, -6)
                .Stroke(1, -19, -56, -26 - wind, -30, -30 - wind * 1.8f, -8 - wind * 0.5f);
        else
            for (int i = 0; i < 3; i++) upper().Strand(wine, 6 - i, 0.6f, Tail(-8 + i * 7, -66, 12 + i * 2, 34 + i % 2 * 12, wind * 0.8f, i));
        if (!isBare) return;
        // Once the helm is gone the hair flies free, down to the knees.
        upper().Blob(hair, 4, -100, -12 - wind * 0.3f, -100, -26 - wind * 0.8f, -82, -32 - wind * 1.4f, -56, -38 - wind * 2, -30 - wind * 0.4f,
            -26 - wind * 1.6f, -38 - wind * 0.4f, -24 - wind * 1.3f, -22 - wind * 0.3f, -16 - wind * 0.9f, -36, -8, -30, -4, -60, 4, -76)
            .Stroke(-1, -8, -92, -20 - wind * 0.8f, -70, -26 - wind * 1.6f, -42 - wind * 0.4f)
            .Stroke(-2, -4, -80, -12 - wind * 0.6f, -60, -18 - wind * 1.1f, -34)
            .Stroke(1, -12, -97, -25 - wind * 0.9f, -76, -33 - wind * 1.6f, -44 - wind * 0.4f);
        if (phase == 3) DoorKeeper.Door(upper().Turn(-9 - wind * 0.5f, -8, -64).Move(-25, -60), 2);
    }

    protected override void Body(Func<Sketch> upper, GuardPose p)
    {
        // A skirt of plates, over cloth.
        upper().Shape(wine, -11, -40, 11, -40, 15, -20, 9, -16, 4, -20, -2, -15, -8, -19, -15, -17);
        foreach (var (x, turn) in new[] { (9f, -10f), (-9f, 10f), (0f, 0f) })
            upper().Turn(turn, x, -40).Shape(Plate, x - 6, -42, x + 6, -42, x + 7, -25, x, -21, x - 7, -25).Stroke(1, x - 4, -39, x - 5, -27)
                .Inside().Facet(Trim, 2, x - 8, -27, x, -23, x + 8, -27, x + 8, -25, x, -20, x - 8, -25);
        upper().Blob(Plate, 0, -73, 13, -70, 16, -60, 12, -50, 9, -42, 0, -40, -9, -42, -12, -50, -16, -60, -13, -70)
            .Stroke(-2, 3, -70, 5, -56, 3, -43).Stroke(1, 1, -70, 3, -56, 1, -43).Stroke(-1, -12, -54, -2, -50, 11, -54)
            .Inside().Facet(Trim, 2, -16, -46, 16, -46, 16, -42, -16, -42).Facet(Trim, 3, -16, -46, 4, -46, 4, -45, -16, -45);
        if (state > 0) upper().Crack(light, 1.4f, -9, -66, -4, -60, -7, -55, -1, -49);
        if (state == 2) upper().Crack(light, 1.4f, 11, -67, 8, -60, 11, -54);
        upper().Strand(Trim, 2.4f, 2.4f, -10, -71, 1, -68, 11, -71);
    }

    protected override void Pauldron(Sketch s, bool isNear)
    {
        float side = isNear ? -1 : 1, size = isNear ? 1 : 0.86f;
        if (state > 0 && !isNear) { s.Ball(Plate, 0, -2, 7, 6); return; }
        s.Blob(Plate, side * -8 * size, -8 * size, side * 3 * size, -12 * size, side * 13 * size, -6 * size, side * 15 * size, 4 * size, side * 6 * size,
            7 * size, side * -6 * size, 5 * size)
            .Inside().Facet(Trim, 2, -18, 3, 18, 1, 18, 9, -18, 9).Facet(Trim, 3, -18, 3, 18, 1, 18, 2, -18, 4);
        // In the last state it has burst into points, like a wall that was climbed too often.
        for (int i = 0; i < 3 && state == 2; i++) s.Layer().Shape(Plate, side * (i * 5 - 5), -6, side * (i * 7 - 2), -23 + i * 4, side * (i * 5 + 2), -5 + i);
        // Somebody puts a fresh flower there, every day.
        if (isNear) s.Layer().Stamp(Gold, -10, -15, ".pp.pp.\nppppppp\nppcccpp\n.pcccp.\nppcccpp\nppppppp\n.pp.pp.",
            ('p', state == 2 ? "#ffffff" : "#ffe4ec"), ('c', "#f8b430"));
    }

    protected override void Head(Sketch s, GuardPose p)
    {
        float wind = p.Wind;
        if (isBare) { Bare(s, p); return; }
        s.Strand(hair, 5.5f, 1, -2, -106, -17 - wind * 0.6f, -112, -31 - wind * 1.3f, -98, -35 - wind * 1.8f, -76, -29 - wind * 2.2f, -50 - wind * 0.5f)
            .Stroke(1, -6, -109, -20 - wind * 0.6f, -110, -31 - wind * 1.3f, -94).Stroke(-1, -6, -104, -18 - wind * 0.6f, -106, -28 - wind * 1.3f, -92,
            -30 - wind * 1.8f, -66);
        s.Layer().Blob(Plate, 1, -101, 12, -98, 17, -88, 16, -76, 9, -69, -5, -69, -13, -75, -14, -89, -9, -98)
            .Stroke(1, -9, -94, -10, -80)
            .Inside().Patch(Dark, 0, 1, -82, 3, -90, 10, -93, 18, -90, 18, -72, 9, -68, 2, -72)
            .Stamp(light, 4, -84, p.Hurt ? "...........\n333.....333" : state == 1 ? "444.....44\n444.....444\n.44.....44." : p.Lit
                ? "444.....444\n444.....444" : "333.....333\n.44.....44.");
        // The gate of the tower. In the second state its bars are bent.
        for (int i = 0; i < 4; i++)
            if (state == 0) s.Facet(Steel, 1, 3 + i * 4, -94, 4.4f + i * 4, -94, 4.4f + i * 4, -68, 3 + i * 4, -68);
            else if (i != 2) s.Facet(Steel, 1, 3 + i * 4, -94, 4.4f + i * 4, -94, 5 + i * 4 - i % 2 * 4, -77 - i, 3.4f + i * 4 - i % 2 * 4, -77 - i);
        s.Facet(Trim, 2, 0, -93, 19, -93, 19, -90, 0, -90);
        // Battlements, one of which breaks off.
        s.Layer().Shape(Plate, -13, -101, 14, -101, 13, -95, -12, -95).Inside().Facet(Trim, 3, -14, -97, 16, -97, 16, -95, -14, -95);
        for (int i = 0; i < 4; i++)
            if (state == 0 || i != 2) s.Layer().Facet(Plate, 2, -14 + i * 7.6f, -108, -8.6f + i * 7.6f, -108, -8.6f + i * 7.6f, -100, -14 + i * 7.6f, -100)
                .Facet(Plate, 4, -14 + i * 7.6f, -108, -8.6f + i * 7.6f, -108, -8.6f + i * 7.6f, -107, -14 + i * 7.6f, -107);
    }

    /// <summary>Without the helm: a face in its own shadow, and the light that she was to guard. At ease it is only a face.</summary>
    void Bare(Sketch s, GuardPose p)
    {
        float wind = p.Wind;
        s.Blob(phase == AtEase ? Skin : shade, 2, -100, 12, -96, 15, -86, 13, -77, 7, -70, 0, -70, -8, -76, -10, -88, -6, -97);
        if (phase == AtEase) s.Stamp(Skin, 1, -87, p.Hurt ? ".........\n.........\n###...###" : "###...###\n#w#...#w#\n###...###\n.##...##.", ('w', "#a8d8ff"))
            .Stamp(Skin, 5, -76, "#...#\n.###.");
        else s.Stamp(light, 1, -87, p.Hurt ? ".........\n333...333" : "33.....33\n3444.4443\n.444.444.")
            .Stamp(light, 5, -76, p.Lit ? "4444\n.44." : "....\n2222");
        s.Layer().Blob(hair, 4, -106, 15, -100, 17, -91, 12, -94, 8, -90, 4, -95, -2, -88, -5, -80, -9, -72, -15, -78, -15, -92, -8, -103)
            .Stroke(1, -10, -98, -12, -84).Stroke(-1, 2, -103, -4, -92, -8, -78).Stroke(-1, 8, -102, 10, -95);
        for (int i = 0; i < 3 && state == 2; i++)
            s.Layer(true).Strand(hair, 4, 0.5f, Tail(-4 + i * 5, -103 - i % 2, 14 - i * 2, 2 - i * 6, wind * 0.6f + 2, -3));
    }

    protected override void Weapon(Sketch s, GuardPose p, float ground) => Sword(s, Trim, p.Lit, state == 2, ground);

    /// <summary>Nearly as long as she is. It glows along its ridge in her last state, and all over before a blow.</summary>
    public static void Sword(Sketch s, Ramp trim, bool isLit, bool glows, float ground)
    {
        bool sunk = ground < 68;
        float tip = -MathF.Min(68, ground), neck = sunk ? tip : tip + 13;
        s.Limb(Leather, 0, 12, 2, 0, -6, 2).Layer().Ball(trim, 0, 14, 3.6f, 3.6f).Layer();
        s.Facet(Steel, 3, -5.5f, -8, -4.8f, neck, 0, tip, 0, -8).Facet(Steel, 1, 0, -8, 0, tip, 4.8f, neck, 5.5f, -8)
            .Facet(Steel, 2, -1.4f, -8, -1.4f, neck, 1.4f, neck, 1.4f, -8);
        if (isLit || glows) s.Inside().Facet(light, isLit ? 4 : 2, -1.6f, -8, -1.2f, neck, 1.2f, neck, 1.6f, -8);
        if (isLit) s.Facet(light, 3, -6, -8, -5, neck, -3, neck, -4, -8).Facet(light, 2, 6, -8, 5, neck, 3, neck, 4, -8);
        // The guard of the sword is a little gate.
        s.Layer().Facet(trim, 2, -12, -10, 12, -10, 12, -6, -12, -6).Facet(trim, 4, -12, -10, 12, -10, 12, -9, -12, -9)
            .Layer().Facet(trim, 2, -13, -14, -9, -14, -9, -6, -13, -6).Facet(trim, 2, 9, -14, 13, -14, 13, -6, 9, -6);
    }
}
