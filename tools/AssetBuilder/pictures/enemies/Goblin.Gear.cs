using static Materials;

/// <summary>What goblins wear and hold. Each kind is known by its outline alone.</summary>
public sealed partial record Goblin
{
    // On the back, behind the trunk; (0, 0) is between the hips.
    void DrawBack(Func<Sketch> trunk, Func<Sketch> neck, GoblinPose p, float top, float w)
    {
        float swing = p.Swing;
        switch (Back)
        {
            case Back.Cape:
                trunk().Blob(Crimson, -2, top - 1, -9 * w, top + 3, -13 * w - swing, -2, -15 * w - swing * 1.6f, 7, -8 * w - swing, 6, -4, 8, 4, 5, 6, top)
                    .Stroke(-1, -7, top + 4, -11 - swing, 6).Stroke(-1, -3, top + 4, -5 - swing * 0.5f, 7);
                break;
            case Back.Scarf:
                // It flies behind him whichever way he leans.
                neck().Strand(Glow ?? Cloth, 2.6f, 1.6f, -3, 0, -13, -1 + swing * 0.2f, -20 - swing * 0.5f, 5 - swing * 0.6f, -28 - swing * 0.6f, 1 - swing * 0.7f)
                    .Layer().Strand(Glow ?? Cloth, 2.4f, 1.2f, -3, 1, -11, 5, -17 - swing * 0.5f, 10 - swing * 0.7f, -23 - swing * 0.6f, 8 - swing * 0.7f);
                break;
            case Back.Rucksack:
                trunk().Blob(Leather, -7, top - 4, -15, top - 5, -20, top + 2, -19, 1, -12, 3, -6, 0).Stroke(-1, -18, top + 2, -8, top + 2).Layer()
                    .Shape(Effects.Frost, -19, top - 4, -17, top - 9, -13, top - 8, -12, top - 3).Layer().Ball(Gold, -10, top - 5, 3.4f, 3);
                break;
            case Back.Bombs:
                trunk().Ball(dark, -17, top - 3, 4.6f, 4.6f).Stamp(dark, -19, (int)top - 6, "44\n4").Layer().Ball(dark, -9, top - 5, 4.4f, 4.4f).Layer()
                    .Blob(straw, -6, top - 1, -21, top - 1, -20, 1, -14, 4, -6, 2).Stroke(-1, -20, top + 4, -7, top + 4).Stroke(-1, -19, 0, -7, 0);
                break;
            case Back.Keg:
                trunk().Limb(Wood, -11, top + 1, 5.6f, -11, -2, 5.6f).Layer(true).Limb(iron, -16.5f, top + 2, 1, -5, top + 2, 1)
                    .Limb(iron, -16.5f, -2, 1, -5, -2, 1);
                break;
        }
    }

    // Before the trunk, below the chin.
    void DrawFront(Func<Sketch> trunk, float top, float w)
    {
        switch (Hat)
        {
            case Hat.Horns:
                for (int i = -2; i <= 2; i++) trunk().Layer(true).Ball(Linen, i * 4.4f * w, top + 1 + Math.Abs(i) * 0.8f, 3.8f, 3.4f);
                trunk().Ball(Steel, -8.5f * w, top + 1, 4.6f, 3.8f, -20).Blade(Steel, -9 * w, top, -13 * w, top - 6, 1.6f);
                break;
            case Hat.Fur:
                for (int i = -2; i <= 2; i++) trunk().Layer(true).Ball(Linen, i * 3.8f * w, 2, 3, 2.6f);
                break;
        }
    }

    void DrawHat(Func<Sketch> head, GoblinPose p)
    {
        float swing = p.Swing;
        switch (Hat)
        {
            case Hat.Cap:
                head().Blob(Cloth, -1, -43, 6, -41, 11, -33, 6, -32, -1, -30.5f, -11, -28, -12, -34, -8, -40).Inside()
                    .Facet(Leather, 3, -19, -30, -1, -32.5f, 15, -35.5f, 15, -26, -19, -26).Stroke(-1, -2, -42, -5, -33);
                break;
            case Hat.Horns:
                head().Strand(Linen, 3.6f, 0.4f, -8, -38, -18, -40, -22, -49, -18, -57).Strand(Linen, 3.6f, 0.4f, 7, -40, 16, -43, 19, -52, 14, -60)
                    .Stroke(-1, -15, -40, -21, -48).Stroke(-1, 13, -42, 18, -51);
                head().Blob(Steel, -1, -44, 7, -42, 11, -33, 6, -32, -1, -30.5f, -11, -28, -12, -34, -8, -41).Inside()
                    .Facet(Gold, 2, -19, -30, -1, -33, 15, -36, 15, -26, -19, -26).Stroke(1, -1, -43, 0, -34);
                break;
            case Hat.Flames: // a hood that someone set on fire, and who likes it
                head().Strand(Cloth, 6, 0.5f, -7, -36, -13, -44, -11 - swing, -53).Strand(Cloth, 7, 0.5f, 0, -38, -2, -50, 5 - swing, -62)
                    .Strand(Cloth, 5, 0.5f, 7, -37, 12, -44, 10 - swing, -51)
                    .Inside().Lighten(1).Strand(Glow!, 3, 0.4f, 0, -44, -1, -52, 5 - swing, -62).Strand(Glow!, 2, 0.4f, -10, -44, -11 - swing, -53)
                    .Strand(Glow!, 2, 0.4f, 10, -43, 10 - swing, -51).Lighten(0)
                    .Blob(Cloth, -1, -42, 6, -40, 12, -33, 6, -32, -1, -31, -9, -28, -12, -21, -14, -28, -11, -38);
                break;
            case Hat.Crystals: // a high fur hat with ice grown on it
                foreach (var (x, lean, high) in new[] { (-8f, -5f, 11f), (7f, 5f, 10f), (0f, 0f, 15f) })
                    head().Blade(ice, x, -47, x + lean, -48 - high, 3.4f);
                head().Tuft(Linen, 0, -41, 14, 9.5f, 11, 0.12f).Stroke(-1, -10, -37, 10, -40);
                break;
            case Hat.Straw: // as wide as he is high, and always about to fly off
                head().Turn(-6 - swing, 0, -34).Ball(straw, 0, -34, 25, 5).Stroke(-1, -22, -33, 0, -30.5f, 22, -33).Layer(true)
                    .Blob(straw, -11, -35, -3, -47, 3, -47, 11, -35, 0, -33).Stroke(-1, -5, -44, -8, -36).Stroke(-1, 4, -44, 7, -36).Inside()
                    .Facet(Glow!, 2, -14, -38, 14, -38, 14, -35, -14, -35);
                break;
            case Hat.Lure: // a hood that droops over the nose, a light at its tip
                head().Strand(Cloth, 7, 1.2f, -4, -38, 0, -53, 13, -55, 21 - swing * 0.5f, -47, 21 - swing, -39).Stroke(1, -2, -48, 10, -55).Layer()
                    .Ball(Glow!, 21 - swing, -35, 4, 4.4f).Stamp(Glow!, (int)(19 - swing), -38, "44.\n444\n.4.");
                head().Blob(Cloth, -1, -44, 7, -41, 13, -32, 7, -31, -1, -30, -8, -27, -10, -16, -16, -20, -15, -34, -9, -42)
                    .Stroke(-1, -4, -42, -11, -24);
                break;
            case Hat.Fur:
                head().Blob(Cloth, -1, -42, 7, -40, 13, -32, 8, -31, -1, -30.5f, -10, -27, -12, -17, -16, -22, -15, -34, -9, -40)
                    .Stroke(-1, -2, -41, -3, -33);
                for (int i = 0; i < 9; i++)
                {
                    var (sin, cos) = MathF.SinCos(2.1f + i * 0.5f);
                    head().Layer(true).Ball(Linen, 12.5f * cos, -26 + 11 * sin, 3.3f, 3.1f);
                }
                break;
            case Hat.Lamp:
                head().Strand(Linen, 4, 0.6f, -3, -17, 2, -11, 1 - swing * 0.4f, -4).Layer(true).Strand(Linen, 3, 0.6f, 4, -17, 6, -12, 5 - swing * 0.4f, -7);
                head().Blob(Gold, -1, -44, 7, -41, 11, -34, 5, -32.5f, -1, -31.5f, -11, -29, -12, -35, -8, -41).Stroke(-1, -1, -43, 0, -32).Layer()
                    .Limb(Gold, -14, -28.5f, 1.5f, 16, -34.5f, 1.5f);
                head().Limb(iron, 4, -39, 3, 9, -40, 3.6f).Layer().Ball(Effects.Thunder, 11, -40.5f, 2.6f, 3.4f);
                break;
            case Hat.Mask:
                head().Strand(Cloth, 2.2f, 0.6f, -10, -32, -18, -33 + swing * 0.4f, -26, -27 - swing * 0.6f).Layer()
                    .Strand(Cloth, 2, 0.6f, -10, -30, -16, -28, -22, -20 - swing * 0.6f);
                head().Blob(Cloth, -2, -40, 7, -38, 12, -32, 6, -31, -1, -30, -9, -27, -11, -19, -13, -26, -12, -36).Inside()
                    .Facet(Glow ?? Steel, 2, -14, -32, 14, -37, 14, -34, -14, -29);
                head().Blob(Cloth, -9, -22, 0, -22.5f, 10, -24, 9, -19, 3, -15.5f, -5, -16.5f);
                break;
            case Hat.Goggles:
                head().Blob(Leather, -1, -42, 6, -40, 11, -33, 6, -32, -1, -31, -11, -28, -12, -34, -8, -39).Stroke(-1, -1, -41, -2, -33);
                head().Strand(Leather, 3.4f, 2.4f, -11, -30, -13, -22, -10, -16);
                head().Ball(Steel, 0, -34.5f, 3.8f, 3.6f).Ball(Steel, 8, -35.5f, 3.2f, 3.4f).Layer(true).Ball(ice, 0, -34.5f, 2.4f, 2.2f)
                    .Ball(ice, 8, -35.5f, 1.9f, 2);
                break;
            case Hat.Flyer: // hair that an early bomb has left standing on end
                foreach (var (x, y, tx, ty) in new[] { (-8f, -34f, -17f, -44f), (-5f, -37f, -9f, -50f), (0f, -38f, 0f, -53f), (5f, -37f, 9f, -50f),
                    (8f, -35f, 16f, -45f) })
                    head().Layer(true).Strand(Cloth, 4, 0.4f, x, y, (x + tx) / 2 + 1, (y + ty) / 2, tx - swing, ty);
                head().Blob(Cloth, -1, -40, 7, -38, 11, -33, 6, -32.5f, -1, -31.5f, -11, -29, -11, -35).Layer()
                    .Limb(Leather, -11, -29.5f, 1.6f, 11, -33.5f, 1.6f);
                break;
            case Hat.Topknot:
                head().Strand(Linen, 1.8f, 4.4f, -2, -38, -5, -44, -12 - swing * 0.5f, -47)
                    .Strand(Linen, 4.4f, 0.5f, -12 - swing * 0.5f, -47, -21 - swing, -44, -27 - swing * 1.4f, -33 - swing)
                    .Stroke(-1, -9, -46, -20 - swing, -42).Layer().Ball(Gold, -3, -40, 2.8f, 2.2f, -20);
                head().Layer(true).Strand(Crimson, 1.3f, 1.3f, -11, -30, -1, -32.5f, 10.5f, -33.5f);
                break;
        }
    }

    // The hand is at (0, 0); what it holds points up.
    void DrawWeapon(Sketch s, GoblinPose p)
    {
        var glow = Glow ?? Effects.Flame;
        float g = p.Glow;
        switch (Hand)
        {
            case Hand.Club:
                s.Strand(Wood, 1.4f, 4.6f, 0, 3, 0.5f, -8, 0, -17).Stamp(Steel, -4, -19, "4\n2").Stamp(Steel, 3, -17, "4\n2").Stamp(Steel, -3, -12, "4\n2");
                break;
            case Hand.Axe: // two crescents, bright along the edge
                s.Limb(Wood, 0, 13, 1.5f, 0, -27, 1.5f).Layer().Blade(Gold, 0, -27, 0, -35, 2);
                foreach (int side in new[] { -1, 1 })
                    s.Layer().Facet(iron, side < 0 ? 3 : 2, 0, -25, side * 6, -27, side * 13, -35, side * 15.5f, -28, side * 16, -20, side * 14, -12,
                        side * 11, -7, side * 6, -16, 0, -18)
                        .Inside().Facet(Steel, side < 0 ? 4 : 3, side * 13, -36, side * 18, -28, side * 18, -16, side * 10, -6, side * 13, -15, side * 13, -27)
                        .Stroke(1, side * 3, -24, side * 9, -27);
                s.Layer().Ball(Gold, 0, -21.5f, 2.6f, 3.6f);
                break;
            case Hand.Brazier: // an iron bowl, its fire grows with the spell
                s.Limb(iron, 0, 8, 1.3f, 0, -20, 1.3f).Layer();
                s.Strand(glow, 4.6f + g * 2, 0.5f, 0, -26, 1.5f, -32 - g * 4, -1, -38 - g * 9)
                    .Strand(glow, 2.4f + g, 0.4f, -3.5f, -26, -5, -31 - g * 3, -4, -34 - g * 5)
                    .Strand(glow, 2.4f + g, 0.4f, 3.5f, -26, 5.5f, -31 - g * 3, 5, -33 - g * 5).Inside().Lighten(2)
                    .Strand(glow, 2.4f + g, 0.4f, 0, -25, 0, -32 - g * 5).Lighten(0).Layer()
                    .Blob(iron, -7, -26, 7, -26, 5, -20, 0, -18, -5, -20);
                break;
            case Hand.Crystal: // three shards of ice
                s.Limb(Wood, 0, 10, 1.3f, 0, -18, 1.3f).Layer().Blade(ice, -1, -17, -8 - g * 3, -27 - g * 3, 2.4f + g).Layer()
                    .Blade(ice, 1, -17, 8 + g * 3, -27 - g * 3, 2.4f + g)
                    .Layer().Blade(ice, 0, -17, 0, -36 - g * 6, 3.6f + g * 1.4f, 4).Layer().Ball(Gold, 0, -17, 3, 2.2f);
                break;
            case Hand.Fan: // a leaf as large as himself
                s.Limb(Wood, 0, 4, 1.2f, 0, -9, 1.2f).Layer()
                    .Blob(glow, 0, -8, 8, -13, 12 + g, -23, 7, -34 - g * 2, 0, -39 - g * 2, -7, -34 - g * 2, -12 - g, -23, -8, -13);
                foreach (int side in new[] { -1, 1 })
                    for (int i = 0; i < 3; i++) s.Stroke(-1, 0, -12 - i * 7, side * 8, -18 - i * 7);
                s.Stroke(2, 0, -10, 0, -36);
                break;
            case Hand.Crook: // a thigh bone with a dark flame
                s.Limb(Linen, 0, 12, 1.4f, 0, -19, 1.4f).Strand(Linen, 1.7f, 1, 0, -19, -2, -28, -9, -29, -11, -22).Layer()
                    .Ball(glow, -6, -20, 3.6f + g * 4, 3.8f + g * 4)
                    .Stamp(glow, -8, -22, ".44\n44.\n4");
                break;
            case Hand.Icicle:
                s.Blade(ice, 0, 4, 0, -26, 3.6f).Layer().Limb(Leather, 0, 2, 2, 0, -3, 2);
                break;
            case Hand.Pickaxe:
                s.Limb(Wood, 0, 7, 1.5f, 0, -24, 1.5f).Layer().Strand(Steel, 3, 0.4f, 0, -23, -9, -22, -17, -14)
                    .Strand(Steel, 3, 0.4f, 0, -23, 9, -22, 16, -15).Stroke(1, -10, -23, 10, -23)
                    .Layer().Limb(iron, 0, -26, 2, 0, -20, 2);
                break;
            case Hand.Daggers:
                s.Blade(Steel, 0, -1, 0, -17, 2.4f, 4).Layer().Limb(Gold, -3, -2, 1.1f, 3, -2, 1.1f);
                break;
            case Hand.Sabres: // long, bent, broad towards the point
                s.Facet(Steel, 3, -1.6f, -2, -2.4f, -12, 0, -22, 5, -30, 9, -35, 8, -26, 5, -18, 2.6f, -10, 1.8f, -2).Inside()
                    .Facet(Steel, 4, 1.6f, -2, 2, -11, 4.5f, -19, 8, -27, 10, -36, 10, -20, 4, -2).Layer()
                    .Limb(Gold, -3.4f, -1.6f, 1.2f, 3.4f, -1.6f, 1.2f).Limb(Leather, 0, 0, 1.3f, 0, 5, 1.3f);
                break;
            case Hand.Cannon: // longer than its gunner; its mouth glows before the shot
                s.Limb(iron, 0, 10, 5.4f, 0, -22, 4.8f).Layer().Limb(Gold, -5.4f, 4, 1.4f, 5.4f, 4, 1.4f).Limb(Gold, -5, -10, 1.3f, 5, -10, 1.3f).Layer()
                    .Limb(iron, -5, -23, 2.6f, 5, -23, 2.6f)
                    .Layer(true).Ball(g > 0 ? glow : Ramp.Of("#2c2a40"), 0, -24.5f, 4 + g, 2 + g * 3);
                if (g > 0) s.Layer().Strand(glow, 1.8f, 0.4f, 5, 8, 9, 5, 9 + g * 2, 0);
                break;
            case Hand.Rocket: // longer than himself; what drives it comes out behind
                if (g > 0)
                    s.Strand(glow, 2.4f + g * 2.4f, 0.5f, 0, 7, 2, 11 + g * 7, -1, 14 + g * 17).Inside()
                        .Lighten(2).Strand(glow, 1.4f + g, 0.4f, 0, 6, 0, 10 + g * 9).Lighten(0).Layer();
                s.Limb(Wood, 3, 17, 1.1f, 3, -6, 1.1f).Layer().Limb(Crimson, 0, 4, 5, 0, -15, 5).Layer(true).Limb(Gold, -5, 2, 1.3f, 5, 2, 1.3f)
                    .Limb(Linen, -5, -7, 1.5f, 5, -7, 1.5f).Layer().Blade(Gold, 0, -16, 0, -30, 6.4f, 3);
                break;
            case Hand.Bomb:
                // A hand on each side of it.
                s.Move(8, -4).Strand(Linen, 0.9f, 0.9f, 0, -9, 3, -13, 6, -12).Layer().Ball(dark, 0, 0, 9.4f, 9.4f).Limb(iron, -2, -9, 1.8f, 2, -9, 1.8f)
                    .Stamp(dark, -6, -6, ".444\n444.\n44..\n4...")
                    .Stamp(Effects.Flame, 5, -16, g > 0 ? "..3..\n.343.\n34443\n.343.\n..3.." : ".3.\n343\n.3.");
                break;
        }
    }
}
