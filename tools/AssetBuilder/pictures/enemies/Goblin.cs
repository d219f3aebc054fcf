using static Materials;

/// <summary>One kind of goblin. It looks to the right; its feet stand at (0, 0).</summary>
public sealed record Goblin(Ramp Skin, Ramp Cloth, Hat Hat, Hand Hand, Ramp? Glow = null, float Size = 1)
{
    /// <summary>Weapons are drawn pointing up and a little back.</summary>
    public const float AtRest = -25;
    public const int Width = 128, Height = 122, FeetX = 62, FeetY = 98;

    public SKBitmap Draw(GoblinPose p)
    {
        var s = new Sketch(Width, Height, originX: FeetX, originY: FeetY);
        // Everything above the hips leans with the body.
        Sketch Whole() => s.Still().Turn(0, 0, 0, Size, Size).Move(p.X, p.Y).Layer();
        Sketch Upper() => Whole().Turn(p.Lean, 0, -7);

        Upper().Turn(p.Far, 6, -14).Limb(Skin, 6, -14, 2.5f, 10, -10.5f, 2.3f).Ball(Skin, 11.5f, -9.5f, 2.8f, 2.8f);
        Leg(Whole().Turn(-p.Step, 3, -7), 3);
        Leg(Whole().Turn(p.Step, -4, -7), -4);

        Upper().Blob(Cloth, 0, -18, 6, -15, 7.5f, -10, 6, -4.5f, 3, -6.5f, 0, -3.5f, -3, -6, -7, -4.5f, -8, -11, -6, -16)
            .Inside().Facet(Leather, 1, -19, -11, 15, -11, 15, -9, -19, -9).Facet(Gold, 3, 0, -12, 3, -12, 3, -8, 0, -8).Stroke(-1, -4, -8, -5, -4);

        Sketch Head() => Upper().Turn(p.Head, 0, -17);
        float ear = p.Hurt ? 24 : p.Open ? -8 : 0;
        Head().Turn(ear, -10, -26).Lock(Skin, 5, 0.4f, -10, -26, -18, -28, -27, -35).Inside().Lift(-2)
            .Lock(Skin, 2.2f, 0.3f, -12, -25.5f, -18, -27.5f, -24, -32);
        Head().Turn(-ear, 9, -28).Lock(Skin, 4, 0.4f, 9, -28, 16, -31, 22, -38);
        Head().Flat(0.5f).Blob(Skin, 0, -37, 8, -34, 11.5f, -28, 10, -21, 4, -16, -4, -17, -11, -22, -11, -32);
        s.Stamp(Skin, -7, -28, p.Hurt ? """
            .##.....##.
            ...#...#...
            .##.....##.
            """ : """
            ####...###.
            #wyy#..#wy#
            #yky#...yk#
            .yyy....yy.
            """, ('y', "#ffd84a"), ('w', "#fff6b8"), ('k', "#3a1028"));
        s.Stamp(Skin, -5, -21, p.Open || p.Hurt ? """
            .########.
            #w#ww#ww#.
            #rrrrrrr#.
            .#######..
            """ : """
            #........#
            .########.
            ..w#ww#w..
            ..1....1..
            """, ('w', "#fff6e0"), ('r', "#a83048"));
        s.Flat(0.3f);
        Wear(Head);
        Head().Flat(0).Layer(true).Lock(Skin, 2.4f, 1.5f, 9, -23, 12, -23.5f, 15.5f, -21);

        Sketch Near() => Upper().Turn(p.Arm, -6, -14);
        if (!p.Thrown) Hold(Near().Turn(p.Weapon - AtRest - p.Arm - p.Lean, -13, -9));
        Near().Limb(Skin, -6, -14, 2.8f, -12, -10, 2.5f).Ball(Skin, -13, -9, 3, 3);
        return s.Finish();
    }

    void Leg(Sketch s, float hip) => s.Limb(Skin, hip, -7, 2.8f, hip - 0.5f, -4, 2.4f).Limb(Skin, hip, -2, 2.1f, hip + 4, -2, 1.9f);

    /// <summary>Where a shield is: before the body, and swung to the other side by a blow, where its edge shows.</summary>
    public Key ShieldPlace(GoblinPose p) => new(0)
    {
        X = MathF.Round(Size * (12 + p.X + p.Lean * 0.12f - MathF.Max(p.Far, 0) * 0.68f), 1), Y = MathF.Round(Size * (11 - p.Y + p.Far * 0.06f), 1),
        ScaleX = p.Far > 0 ? 0.55f : 1,
    };

    void Wear(Func<Sketch> head)
    {
        switch (Hat)
        {
            case Hat.Cap:
                head().Blob(Cloth, -1, -43, 6, -41, 11, -33, 6, -32, -1, -30.5f, -11, -28, -12, -34, -8, -40).Inside()
                    .Facet(Leather, 3, -19, -30, -1, -32.5f, 15, -35.5f, 15, -26, -19, -26).Stroke(-1, -2, -42, -5, -33);
                break;
            case Hat.Hood:
                head().Blob(Cloth, -17, -53, -7, -49, 4, -44, 12, -33, 6, -32, -1, -31, -9, -28, -12, -21, -15, -28, -13, -40, -16, -46)
                    .Stroke(-1, -13, -49, -6, -42, -1, -33).Stroke(1, -10, -48, -1, -44).Inside()
                    .Facet(Gold, 2, -10, -28, -1, -32, 15, -34.5f, 15, -30, -7, -24);
                break;
            case Hat.Horns:
                head().Lock(Linen, 3.2f, 0.4f, -8, -39, -15, -43, -15, -52).Lock(Linen, 3.2f, 0.4f, 7, -41, 13, -45, 12, -54).Stroke(-1, -13, -43, -15, -48);
                head().Blob(Steel, -1, -44, 7, -42, 11, -33, 6, -32, -1, -30.5f, -11, -28, -12, -34, -8, -41).Inside()
                    .Facet(Gold, 2, -19, -30, -1, -33, 15, -36, 15, -26, -19, -26).Stroke(1, -1, -43, 0, -34);
                break;
            case Hat.Fur:
                head().Blob(Cloth, -1, -43, 6, -41, 11, -33, 6, -32, -1, -30.5f, -11, -28, -12, -34, -8, -40).Stroke(-1, -2, -42, -3, -33);
                for (int i = 0; i < 7; i++) head().Layer(true).Ball(Linen, -11 + i * 3.8f, -29.5f - i * 0.9f, 2.8f, 2.6f);
                break;
            case Hat.Lamp:
                head().Blob(Gold, -1, -44, 7, -41, 11, -34, 5, -32.5f, -1, -31.5f, -11, -29, -12, -35, -8, -41).Stroke(-1, -1, -43, 0, -32).Layer()
                    .Limb(Gold, -13, -28.5f, 1.3f, 14, -34.5f, 1.3f);
                head().Ball(Steel, 6, -37, 3.2f, 3.2f).Ball(Effects.Thunder, 6.5f, -37, 2, 2);
                break;
            case Hat.Mask:
                head().Blob(Cloth, -2, -44, 7, -41, 12, -33, 6, -31, -1, -30, -9, -27, -11, -19, -15, -26, -13, -38)
                    .Lock(Cloth, 2.4f, 0.5f, -12, -28, -19, -27, -25, -22)
                    .Stroke(-1, -3, -43, -9, -32).Stroke(1, -1, -42, 5, -39);
                head().Blob(Cloth, -9, -22, 0, -22.5f, 10, -24, 9, -19, 3, -15.5f, -5, -16.5f);
                break;
            case Hat.Goggles:
                head().Blob(Leather, -1, -42, 6, -40, 11, -33, 6, -32, -1, -31, -11, -28, -12, -34, -8, -39).Stroke(-1, -1, -41, -2, -33);
                head().Ball(Steel, 0, -34.5f, 3.8f, 3.6f).Ball(Steel, 8, -35.5f, 3.2f, 3.4f).Layer(true).Ball(Effects.Frost, 0, -34.5f, 2.4f, 2.2f)
                    .Ball(Effects.Frost, 8, -35.5f, 1.9f, 2);
                break;
        }
    }

    // The hand is at (-13, -9); what it holds points up and to the left.
    void Hold(Sketch s)
    {
        switch (Hand)
        {
            case Hand.Club:
                s.Lock(Wood, 1.3f, 4f, -12, -7, -18, -15, -22, -21).Stamp(Steel, -24, -22, "4\n2").Stamp(Steel, -20, -23, "4\n2")
                    .Stamp(Steel, -20, -18, "4\n2");
                break;
            case Hand.Staff:
                s.Limb(Wood, -11, -3, 1.3f, -19, -25, 1.3f).Layer().Lock(Gold, 1.4f, 0.8f, -17, -24, -24, -26, -25, -33)
                    .Lock(Gold, 1.4f, 0.8f, -18, -24, -14, -28, -16, -34).Layer()
                    .Ball(Glow ?? Effects.Flame, -20, -30, 4.4f, 4.4f).Stamp(Glow ?? Effects.Flame, -22, -33, ".44\n44.\n4");
                break;
            case Hand.Axe:
                s.Limb(Wood, -11, -4, 1.4f, -20, -26, 1.4f).Layer().Facet(Steel, 2, -19, -25, -27, -31, -31, -25, -31, -18, -27, -12, -17, -18)
                    .Facet(Steel, 4, -27, -31, -31, -25, -31, -18, -27, -12, -28, -18, -28, -25);
                break;
            case Hand.Bomb:
                s.Lock(Linen, 0.8f, 0.8f, -17, -19, -19, -22, -17, -25).Ball(Ramp.Of("#4c5078"), -15, -13, 6.2f, 6.2f)
                    .Stamp(Ramp.Of("#4c5078"), -19, -17, ".44\n44.\n4").Stamp(Effects.Flame, -18, -28, ".3.\n343\n.3.");
                break;
            case Hand.Pickaxe:
                s.Limb(Wood, -10, -3, 1.4f, -21, -26, 1.4f).Layer().Lock(Steel, 2.4f, 0.4f, -21, -26, -28, -24, -33, -16)
                    .Lock(Steel, 2.4f, 0.4f, -21, -26, -14, -31, -6, -31).Stroke(1, -23, -26, -30, -21);
                break;
            case Hand.Dagger:
                s.Blade(Steel, -14, -11, -22, -28, 2.4f).Layer().Limb(Gold, -17.5f, -12, 1.2f, -11.5f, -14.5f, 1.2f);
                break;
            case Hand.Cannon:
                s.Limb(Ramp.Of("#5c5a78"), -14, -6, 3.4f, -19, -22, 4.4f).Layer().Limb(Gold, -23, -20.5f, 1.4f, -15, -23, 1.4f).Layer()
                    .Ball(Ramp.Of("#3c3a50"), -20, -25, 3.2f, 2.4f, -15)
                    .Layer().Limb(Gold, -17, -9, 1.2f, -11, -11, 1.2f);
                break;
        }
    }

    /// <summary>A round shield on an object of its own, for whoever carries one.</summary>
    public static SKBitmap Shield() => new Sketch(32, 36).Flat(0.15f).Ball(Wood, 16, 18, 10.5f, 13).Stroke(-1, 12, 6, 12, 30).Stroke(-1, 19, 6, 19, 30)
        .Layer(true).Lock(Steel, 1.5f, 1.5f, 16, 5.5f, 24.5f, 10, 26, 18, 24.5f, 26, 16, 30.5f, 7.5f, 26, 6, 18, 7.5f, 10, 16, 5.5f).Layer()
        .Ball(Steel, 16, 18, 3.6f, 4.2f).Finish();
}
