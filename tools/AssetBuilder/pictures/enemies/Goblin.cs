using static Materials;

/// <summary>
/// How a goblin stands. Lean and Head are clockwise degrees, Twist is how far the near shoulder is thrown forward. Hands are counted from their
/// shoulders, right and down; Weapon is where the near one's weapon points (0 up), Second the far one's. With Both, the far hand holds the near one's
/// weapon, so far along it. Step is how far the near foot stands before the far one; NearFoot and FarFoot lift them. Crouch lowers the hips; cloth and tails
/// trail behind by Swing; a spell or a fuse burns by Glow.
/// </summary>
public readonly record struct GoblinPose(float Lean = 0, float Head = 0, float Twist = 0, float HandX = -7, float HandY = 5, float Weapon = -30,
    float FarX = 4, float FarY = 5, float Second = 30, float Step = 0, float Near = 0, float Far = 0, float Crouch = 0, float X = 0, float Air = 0,
    float Swing = 0, float Glow = 0, float Both = 0, Mood Mood = Mood.Calm, bool Thrown = false);

/// <summary>
/// How a goblin is built: the length of legs and trunk, the width, how far its neck bends forward, the size of the head; the length of a robe, if it
/// wears one; the size of the whole, and how far back its ears lie.
/// </summary>
public sealed record Build(float Leg = 7, float Trunk = 10, float Wide = 1, float Hunch = 0, float Head = 1, float Robe = 0, float Size = 1, float Ear = 0);

public enum Hat { Cap, Horns, Flames, Crystals, Straw, Lure, Fur, Goggles, Mask, Lamp, Flyer, Topknot }

public enum Hand { Club, Axe, Brazier, Crystal, Fan, Crook, Icicle, Cannon, Daggers, Pickaxe, Bomb, Sabres, Rocket }

public enum Back { None, Cape, Scarf, Rucksack, Bombs, Keg }

/// <summary>One kind of goblin. It looks to the right; its feet stand at (0, 0).</summary>
public sealed partial record Goblin(Ramp Skin, Ramp Cloth, Build Build, Hat Hat, Hand Hand, Back Back = Back.None, Ramp? Glow = null)
{
    public const int Width = 176, Height = 148, FeetX = 84, FeetY = 118;

    static readonly Ramp iron = Ramp.Of("#5c5a78"), dark = Ramp.Of("#4c5078"), straw = Ramp.Of("#dcb860"), ice = Effects.Frost;

    public SKBitmap Draw(GoblinPose p)
    {
        var s = new Sketch(Width, Height, originX: FeetX, originY: FeetY);
        var (hip, neck, near, far, nearHand, farHand) = Joints(p);
        float w = Build.Wide;
        Sketch Whole() => s.ResetTransform().Turn(0, 0, 0, Build.Size, Build.Size).Move(p.X, -p.Air).Layer();
        Sketch Trunk() => Whole().Turn(p.Lean, 0, hip).Move(0, hip);
        Sketch Head() => Whole().Move(neck.X, neck.Y + 17).Turn(p.Head + p.Lean * 0.35f, 0, -17, Build.Head, Build.Head);

        DrawBack(Trunk, () => Whole().Move(neck.X, neck.Y), p, -Build.Trunk, w);
        if (p is { Thrown: true, Mood: Mood.Hurt }) DrawWeapon(Whole().Move(-12, -7).Turn(-98, 0, 0), p); // it lies where he let go of it
        if (Hand is Hand.Daggers or Hand.Sabres) DrawWeapon(Whole().Move(farHand.X, farHand.Y).Turn(p.Second, 0, 0), p);
        Arm(Whole(), far, farHand, 2.5f);
        Leg(Whole(), 3 * w, hip, 3 * w - p.Step / 2, p.Far);
        Leg(Whole(), -3.5f * w, hip, -3.5f * w + p.Step / 2, p.Near);

        float top = -Build.Trunk;
        if (Build.Robe > 0)
        {
            float hem = Build.Robe, swing = p.Swing;
            Trunk().Blob(Cloth, 0, top - 1, 6 * w, top + 2, 8 * w, -3, 10 * w - swing * 0.5f, hem * 0.7f, 9 * w - swing, hem, 0, hem + 1, -9 * w - swing, hem,
                -11 * w - swing * 0.5f, hem * 0.6f, -8 * w, -3, -6 * w, top + 2).Stroke(-1, -3, -3, -5 - swing, hem).Stroke(-1, 4, 0, 4 - swing, hem)
                .Inside().Facet(Leather, 1, -19, -1.5f, 15, -1.5f, 15, 0.6f, -19, 0.6f).Facet(Glow ?? Gold, 3, 0, -2.5f, 3, -2.5f, 3, 1.5f, 0, 1.5f);
        }
        else
            Trunk().Blob(Cloth, 0, top - 1, 6 * w, top + 2, 7.5f * w, -3, 6 * w, 2.5f, 3, 0.5f, 0, 3.5f, -3, 1, -7 * w, 2.5f, -8 * w, -4, -6 * w, top + 1)
                .Inside().Facet(Leather, 1, -19, -4, 15, -4, 15, -2, -19, -2).Facet(Gold, 3, 0, -5, 3, -5, 3, -1, 0, -1).Stroke(-1, -4, -1, -5, 3);
        DrawFront(Trunk, top, w);

        float ear = Build.Ear + (p.Mood == Mood.Hurt ? 24 : p.Mood == Mood.Angry ? -10 : 0) + p.Swing;
        Head().Turn(ear, -10, -26).Strand(Skin, 5, 0.4f, -10, -26, -18, -28, -27, -35).Inside().Lighten(-2)
            .Strand(Skin, 2.2f, 0.3f, -12, -25.5f, -18, -27.5f, -24, -32);
        Head().Turn(-ear, 9, -28).Strand(Skin, 4, 0.4f, 9, -28, 16, -31, 22, -38);
        Head().Flat(0.5f).Blob(Skin, 0, -37, 8, -34, 11.5f, -28, 10, -21, 4, -16, -4, -17, -11, -22, -11, -32);
        Face(s, p.Mood);
        s.Flat(0.3f);
        DrawHat(Head, p);
        Head().Flat(0).Layer(true).Strand(Skin, 2.4f, 1.5f, 9, -23, 12, -23.5f, 15.5f, -21);

        if (!p.Thrown) DrawWeapon(Whole().Move(nearHand.X, nearHand.Y).Turn(p.Weapon, 0, 0), p);
        Arm(Whole(), near, nearHand, 2.8f);
        return s.Finish();
    }

    (float Hip, Vector2 Neck, Vector2 NearFoot, Vector2 FarFoot, Vector2 NearHand, Vector2 FarHand) Joints(GoblinPose p)
    {
        float hip = p.Crouch - Build.Leg, w = Build.Wide;
        Vector2 On(float x, float y) => Vector2.Transform(new(x, y), Matrix3x2.CreateRotation(p.Lean * MathF.PI / 180)) + new Vector2(0, hip);
        // The heavy head goes further than the back that carries it.
        Vector2 neck = On(Build.Hunch, -Build.Trunk + Build.Hunch * 0.35f) + new Vector2(p.Lean * 0.13f, MathF.Abs(p.Lean) * 0.04f);
        Vector2 near = On(-6 * w + p.Twist, 3 - Build.Trunk), far = On(6 * w - p.Twist * 0.7f, 3 - Build.Trunk);
        Vector2 hand = near + new Vector2(p.HandX, p.HandY), other = far + new Vector2(p.FarX, p.FarY);
        var (sin, cos) = MathF.SinCos(p.Weapon * MathF.PI / 180);
        return (hip, neck, near, far, hand, p.Both == 0 ? other : hand + new Vector2(sin, -cos) * p.Both);
    }

    void Arm(Sketch s, Vector2 from, Vector2 to, float r)
    {
        // Short arms bow outwards; long reaches pull them straight.
        var way = to - from;
        float bow = MathF.Max(0, 11 - way.Length()) * 0.45f;
        var elbow = (from + to) / 2 + new Vector2(-way.Y, way.X) / MathF.Max(1, way.Length()) * (way.X < 0 ? -bow : bow);
        var sleeve = Build.Robe > 0 ? Cloth : Skin;
        s.Strand(sleeve, r, Build.Robe > 0 ? r + 1.4f : r * 0.9f, from.X, from.Y, elbow.X, elbow.Y, to.X, to.Y);
        if (Build.Robe > 0) s.Layer();
        s.Ball(Skin, to.X, to.Y, r + 0.2f, r + 0.2f);
    }

    void Leg(Sketch s, float hipX, float hip, float foot, float lift) => s
        .Strand(Build.Robe > 0 ? Cloth : Skin, 2.8f, 2.2f, hipX, hip, (hipX + foot) / 2 + 1 + lift * 0.3f, hip / 2 - lift * 0.5f, foot, -3 - lift)
        .Limb(Skin, foot, -2 - lift, 2.1f, foot + 4, -2 - lift * 0.8f, 1.9f);

    static void Face(Sketch s, Mood mood)
    {
        s.Stamp(Skins, -7, -28, mood switch
        {
            Mood.Hurt => ".##.....##.\n...#...#...\n.##.....##.",
            Mood.Blink => "...........\n####...###.\n.##.....##.",
            Mood.Angry => "##.......##\n####...####\n#wyy#.#wyy#\n.yky...yky.",
            _ => "####...###.\n#wyy#..#wy#\n#yky#...yk#\n.yyy....yy.",
        }, ('y', "#ffd84a"), ('w', "#fff6b8"), ('k', "#3a1028"));
        s.Stamp(Skins, -5, -21, mood is Mood.Calm or Mood.Blink ? "#........#\n.########.\n..w#ww#w..\n..1....1.."
            : ".########.\n#w#ww#ww#.\n#rrrrrrr#.\n.#######..",
            ('w', "#fff6e0"), ('r', "#a83048"));
    }

    // The line colour of faces is the same for all.
    static readonly Ramp Skins = new("#2c1a34", "#3c5c50", "#5f8e4a", "#90bc4e", "#c0de6c", "#f2f8b4");

    /// <summary>Where a shield is: on the far hand. Its edge shows where a blow has turned the body.</summary>
    public Key ShieldPlace(GoblinPose p)
    {
        var at = Joints(p with { Both = 0 }).FarHand;
        return new(0)
        {
            X = MathF.Round(Build.Size * (at.X + 2 + p.X), 1), Y = MathF.Round(Build.Size * (p.Air - at.Y), 1),
            ScaleX = p.Twist > 3 ? 0.55f : 1
        };
    }

    /// <summary>A shield on an object of its own, for whoever carries one: of planks, or a slab of ice.</summary>
    public SKBitmap Shield() => Hand == Hand.Icicle
        ? new Sketch(36, 44).Shape(ice, 8, 8, 17, 3, 28, 7, 31, 20, 27, 35, 19, 41, 10, 36, 5, 22).Inside()
            .Facet(ice, 4, 8, 8, 17, 3, 19, 20, 5, 22).Facet(ice, 1, 31, 20, 27, 35, 19, 41, 19, 20).Stroke(2, 19, 20, 28, 7).Layer()
            .Strand(Leather, 1.3f, 1.3f, 5, 27, 18, 29, 29, 25).Finish()
        : new Sketch(32, 36).Flat(0.15f).Ball(Wood, 16, 18, 10.5f, 13).Stroke(-1, 12, 6, 12, 30).Stroke(-1, 19, 6, 19, 30)
            .Layer(true).Strand(Steel, 1.5f, 1.5f, 16, 5.5f, 24.5f, 10, 26, 18, 24.5f, 26, 16, 30.5f, 7.5f, 26, 6, 18, 7.5f, 10, 16, 5.5f).Layer()
            .Ball(Steel, 16, 18, 3.6f, 4.2f).Finish();
}
