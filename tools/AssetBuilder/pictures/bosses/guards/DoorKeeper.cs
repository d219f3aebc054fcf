using static Materials;

/// <summary>
/// Dolu, who guards a house that isn't his, behind its front door. The door is hinged on the side of its handle. It is shut; then it stands ajar and light
/// falls out; and when he is the only one left, half of it is gone and he fights with her sword. Without his helm he is Drew, who is late for his own
/// wedding.
/// </summary>
public sealed class DoorKeeper(int phase) : GateGuard(19)
{
    public const int AtHome = 3;

    static readonly Ramp paint = Ramp.Of("#b84c3c"), scarf = Ramp.Of("#5c6cb0"), beard = Ramp.Of("#b8683c");

    protected override Ramp Plate { get; } = phase switch
    {
        0 => Ramp.Of("#5c8c84"),
        1 => Ramp.Of("#6c7c74"),
        AtHome => Ramp.Of("#88b0a4"),
        _ => Ramp.Of("#44506c")
    };
    protected override Ramp Trim => Ramp.Of("#c89858");
    protected override float Thick => 1.22f;

    protected override void Behind(Func<Sketch> upper, GuardPose p)
    {
        float wind = p.Wind, lifted = Math.Clamp(wind / 8, 0, 1);
        upper().Strand(scarf, 4.6f, 3, -8, -69, -20 - wind * 0.5f, -70 - lifted * 4, -29 - wind, -62 - lifted * 6, -35 - wind * 1.6f, -50 - lifted * 12)
            .Stroke(-1, -12, -68 - lifted * 2, -28 - wind, -61 - lifted * 6, -33 - wind * 1.5f, -52 - lifted * 11);
    }

    protected override void Body(Func<Sketch> upper, GuardPose p)
    {
        foreach (var (x, turn) in new[] { (13f, -8f), (-13f, 8f), (0f, 0f) })
            upper().Turn(turn, x, -40).Shape(Plate, x - 8, -42, x + 8, -42, x + 9, -26, x - 9, -26)
                .Inside().Facet(Trim, 2, x - 10, -29, x + 10, -29, x + 10, -25, x - 10, -25);
        upper().Blob(Plate, 0, -74, 17, -71, 22, -58, 19, -45, 12, -38, 0, -36, -12, -38, -19, -45, -22, -58, -17, -71)
            .Stroke(-2, 6, -71, 9, -56, 6, -38).Stroke(1, 4, -71, 7, -56, 4, -38)
            .Inside().Facet(Leather, 2, -24, -47, 24, -47, 24, -41, -24, -41).Layer().Shape(Trim, 2, -49, 11, -49, 11, -39, 2, -39)
            .Inside().Facet(Dark, 1, 5, -46, 8, -46, 8, -42, 5, -42);
        if (phase is 1 or 2) upper().Crack(Effects.Flame, 1.6f, -14, -66, -8, -60, -12, -54, -6, -50);
        if (phase == 2) upper().Crack(Effects.Flame, 1.6f, 16, -66, 12, -60, 15, -54);
        // A ring on a string: he was going to be married.
        upper().Strand(Linen, 0.8f, 0.8f, -7, -70, -2, -62, 3, -70);
        if (!p.Ring) upper().Ball(Gold, -2, -60, 3.6f, 3.6f).Inside().Ball(Plate, -2, -60, 1.6f, 1.6f);
        upper().Strand(scarf, 5, 5, -12, -71, 0, -67, 13, -71).Stroke(-1, -10, -69, 0, -65, 11, -69);
    }

    protected override void Pauldron(Sketch s, bool isNear)
    {
        float side = isNear ? -1 : 1;
        s.Ball(Plate, side * 3, -1, 11, 9.5f, side * -14).Inside().Facet(Trim, 2, -16, 3, 16, 3, 16, 6, -16, 6).Stroke(1, -4, -7, 4, -8);
        foreach (int x in new[] { -4, 3 }) s.Stamp(Trim, (int)(side * 3) + x, -2, "4\n2");
    }

    protected override void Head(Sketch s, GuardPose p)
    {
        // A pot of a helm with a keyhole in it, and a beard that didn't fit inside.
        foreach (var (x, tx, ty) in new[] { (-6f, -9f, -58f), (12f, 14f, -59f), (0f, -2f, -55f), (6f, 7f, -54f) })
            s.Layer(true).Strand(beard, 5, 1, x, -74, (x + tx) / 2, -66, tx, ty);
        if (phase == AtHome)
        {
            s.Layer().Blob(Skin, 2, -99, 13, -95, 16, -84, 13, -73, 2, -69, -8, -73, -11, -86, -7, -96)
                .Stamp(Skin, 1, -88, "####..####\n.##....##.").Stamp(Skin, 2, -86, p.Hurt ? "........\n##....##" : "##....##\n##....##");
            s.Layer(true).Blob(beard, -10, -86, -5, -80, 3, -79, 7, -77, 12, -79, 16, -85, 15, -72, 8, -65, 0, -64, -8, -70)
                .Stamp(Skin, 5, -76, "#####\n.###.");
            s.Layer().Blob(beard, 0, -104, 12, -101, 15, -94, 5, -95, -3, -92, -7, -82, -13, -86, -12, -98).Stroke(1, -4, -101, -9, -92);
            return;
        }
        s.Layer().Shape(Plate, -14, -99, 14, -99, 17, -92, 17, -73, 12, -69, -10, -69, -15, -73, -16, -92).Stroke(1, -12, -95, -12, -74)
            .Stroke(-1, -13, -83, 16, -83)
            .Inside().Facet(Trim, 2, -18, -99, 18, -99, 18, -95, -18, -95).Facet(Trim, 3, -18, -99, 8, -99, 8, -98, -18, -98)
            .Facet(Trim, 2, -18, -73, 18, -73, 18, -68, -18, -68);
        var light = p.Hurt ? Dark : Effects.Flame;
        s.Layer().Facet(Trim, 1, 0, -94, 14, -94, 14, -74, 0, -74).Facet(Trim, 3, 0, -94, 14, -94, 14, -93, 0, -93).Layer(true)
            .Ball(light, 7, -88, 4, 4).Facet(light, p.Lit ? 4 : 3, 5.6f, -87, 8.4f, -87, 10.4f, -77, 3.6f, -77).Inside().Ball(light, 7, -88, 2, 2);
        if (phase == 2) s.Layer().Crack(Effects.Flame, 1.2f, -12, -95, -7, -88, -10, -82, -5, -77);
        s.Layer().Strand(Trim, 2.4f, 1.8f, -4, -99, -3, -105, 4, -105, 5, -99);
    }

    protected override void Weapon(Sketch s, GuardPose p, float ground)
    {
        if (phase == 2) { LongWatch.Sword(s, Gold, p.Lit, false, ground); return; }
        // The long strap of a hinge, with its curl, sharpened.
        s.Limb(Leather, 0, 9, 2.4f, 0, -6, 2.4f).Layer();
        s.Shape(Steel, -4, -8, 5, -8, 7, -34, 13, -54, 8, -66, -2, -60, -7, -46, -6, -24).Stroke(1, -4, -12, -5, -44, 0, -58)
            .Stroke(-1, 5, -12, 7, -34, 11, -52);
        if (p.Lit) s.Inside().Patch(Effects.Flame, 3, 4, -10, 8, -10, 9, -34, 15, -54, 9, -66, 8, -50, 4, -34);
        foreach (int y in new[] { -18, -32, -46 }) s.Stamp(Dark, 0, y, "12\n00");
        s.Layer().Strand(Steel, 2.4f, 1.4f, 2, -62, -4, -72, -12, -68, -10, -61).Layer().Limb(Trim, -8, -8, 2.8f, 9, -8, 2.8f);
    }

    protected override void OffHand(Sketch s, GuardPose p) => Door(s, phase == AtHome ? 1 : phase);

    /// <summary>The ring that Maren never got. It grows by a good deal when he needs it.</summary>
    protected override void NearHand(Sketch s, GuardPose p)
    {
        if (p.Ring) s.Ball(Effects.Holy, 0, -17, 13, 13).Layer().Ball(Gold, 0, -17, 11, 11).Hole(0, -17, 7.5f, 7.5f);
    }

    /// <summary>Somebody's front door, held before its middle: 0 shut, 1 ajar, 2 with its window and a corner out.</summary>
    public static void Door(Sketch s, int open)
    {
        const float left = -15, right = 17, top = -36, foot = 30;
        if (open == 1) s.Facet(Effects.Holy, 2, right - 2, top + 3, right + 7, top + 6, right + 7, foot - 5, right - 2, foot - 2).Layer();
        Board(Wood, 1, 3).Layer();
        Board(paint, 2, 0).Inside();
        for (float x = left; x < right; x += 8) s.Facet(paint, 3, x, top, x + 1, top, x + 1, foot, x, foot)
            .Facet(paint, 1, x + 7, top, x + 8, top, x + 8, foot, x + 7, foot);
        s.Layer().Facet(Wood, 2, -9, top + 6, 11, top + 6, 11, top + 24, -9, top + 24).Layer(true)
            .Facet(open == 2 ? Dark : Effects.Holy, 1, -6, top + 9, 8, top + 9, 8, top + 21, -6, top + 21);
        if (open < 2) s.Facet(Effects.Holy, 2, -6, top + 9, 4, top + 9, -6, top + 19);
        s.Layer(true).Facet(Wood, 2, 0, top + 8, 2, top + 8, 2, top + 22, 0, top + 22);
        // Hinges and handle on the same side.
        foreach (float y in new[] { top + 4, foot - 8 }) s.Layer(true).Facet(Steel, 2, right - 12, y, right + 2, y, right + 2, y + 3, right - 12, y + 3);
        s.Layer().Ball(Gold, right - 4, 2, 2.6f, 2.6f).Layer().Facet(Gold, 2, -7, 8, 5, 8, 5, 12, -7, 12).Facet(Dark, 1, -5, 9, 3, 9, 3, 10, -5, 10);

        Sketch Board(Ramp ramp, int tone, float more) => open < 2
            ? s.Facet(ramp, tone, left - more, top - more, right + more, top - more, right + more, foot + more, left - more, foot + more)
            : s.Facet(ramp, tone, left + 5 - more, top - more, right + more, top - more, right + more, foot + more, left + 17 - more, foot + more, left + 13 - more,
                foot - 8, left + 7 - more, foot - 10, left + 8 - more, foot - 19, left - more, foot - 24, left - more, top + 7, left + 4 - more, top + 4);
    }
}
