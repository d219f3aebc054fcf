using static GoblinMoves;
using static Materials;

/// <summary>The thirteen kinds of goblins, each with a build, gear and a temper of its own.</summary>
public static partial class Goblins
{
    static readonly Ramp
        green = new("#1c2638", "#3c5c50", "#5f8e4a", "#90bc4e", "#c0de6c", "#f2f8b4"), blue = Ramp.Of("#6898a8"), grey = Ramp.Of("#8c7ca4"),
        olive = Ramp.Of("#a8a850"), red = Ramp.Of("#c0605c"), rag = new("#351828", "#65303c", "#8f4a44", "#b86c50", "#d8965f", "#f2c888");

    static FlipBook<GoblinPose> Book(SheetMaker sheet, Goblin goblin, bool shield = false)
    {
        if (!shield) return new(sheet, Goblin.FeetX, Goblin.FeetY, goblin.Draw);
        sheet.Add("shield", goblin.Shield(), goblin.Hand == Hand.Icicle ? 18 : 16, goblin.Hand == Hand.Icicle ? 22 : 18)
            .Add(new Rig("goblin", [new("Shield", "", 0, 0, 1, "shield")]));
        return new(sheet, Goblin.FeetX, Goblin.FeetY, goblin.Draw, ("Shield", goblin.ShieldPlace));
    }

    // Shared by those who may carry a shield: it is held before the body, and dropped aside only by the blow.
    static FlipBook<GoblinPose> Shielded(this FlipBook<GoblinPose> book, GoblinPose guard, (GoblinPose, int)[] blow) => book
        .Add("WaitShield", true, (guard, 20), (guard with { Crouch = guard.Crouch + 0.8f, HandY = guard.HandY + 1, FarY = guard.FarY + 0.6f }, 20))
        .Add("RunShield", true, Walk(guard with { Lean = guard.Lean + 6 }, 8, 3, 1)).Add("AttackShield", false, blow);

    /// <summary>A bully with a club: swaggers, points at whom he means, swings from over the head.</summary>
    public static void Grunt(SheetMaker sheet)
    {
        GoblinPose stand = new(HandY: 4, Weapon: -40),
            gather = stand with { Lean = -10, Twist = -3, HandX = -8, HandY = -7, Weapon = -46, FarX = 10, FarY = -2, Step = -5, Crouch = 1 },
            high = new(-17, 6, -3, -6, -15, -66, 12, -4, Step: -8, Crouch: 1.5f, X: -2, Mood: Mood.Angry),
            between = high with { Lean = 6, Twist = 3, HandX = 6, HandY = -15, Weapon = 20, Step = -11, X = 2, Swing = 5 },
            struck = new(22, -6, 6, 17, 3, 108, -3, 3, 30, -13, Crouch: 2.5f, X: 6, Swing: 8, Mood: Mood.Mouth),
            through = struck with { Lean = 27, HandX = 14, HandY = 7, Weapon = 128, Swing = -3 };
        var guard = stand with { Lean = 4, FarX = 9, FarY = 1, Step = 3, Crouch = 1 };
        Book(sheet, new(green, rag, new(), Hat.Cap, Hand.Club), true)
            .Add("Wait", true, (stand, 14), (stand with { Crouch = 0.6f, HandY = 5, Weapon = -44 }, 8),
                (stand with { Crouch = 1, HandY = 3, Weapon = -30, Head = 4 }, 12),
                (stand with { Crouch = 0.5f, Weapon = -46, Mood = Mood.Blink }, 5), (stand with { Weapon = -42 }, 9))
            .Add("Run", true, Walk(stand with { Lean = 9, Head = -5, HandY = 1, Weapon = -52, Swing = 2 }, 11, 4, 2, sway: 4)).Hurt(stand)
            .Shielded(guard, Blow(34, guard, gather with { FarX = 8, FarY = 1 }, high with { FarX = 9, FarY = 0 }, between, struck, through))
            .Add("Attack", false, Blow(34, stand, gather, high, between, struck, through));
    }

    /// <summary>Head and shoulders above the rest. Hauls his axe up from behind and lets its weight do the work.</summary>
    public static void Captain(SheetMaker sheet)
    {
        GoblinPose stand = new(HandX: -13, HandY: 3, Weapon: -16, FarX: 6, FarY: 7, Step: -4),
            gather = stand with { Lean = 10, Twist = -3, HandX = -12, HandY = 8, Weapon = -112, Step = -8, Crouch = 3, X = -2, Swing = -2 },
            high = new(-14, 8, -3, -9, -21, -44, 12, -3, Step: -9, Crouch: 1, X: -4, Swing: -4, Mood: Mood.Angry),
            between = high with { Lean = 6, Twist = 4, HandX = 14, HandY = -21, Weapon = 30, Step = -12, Air = 3, X = 2, Swing = 6 },
            struck = new(26, -6, 7, 22, 5, 104, Step: -16, Crouch: 4, X: 8, Swing: 12, Both: -8, Mood: Mood.Mouth),
            through = struck with { Lean = 31, HandY = 8, Weapon = 116, Crouch = 5, Swing = 2 };
        GoblinPose guard = stand with { Lean = 3, FarX = 10, FarY = 2, Step = 4, Crouch = 1 },
            kneels = new(20, 18, 0, -3, 11, FarX: 4, FarY: 11, Step: -9, Crouch: 6, Swing: -3, Mood: Mood.Hurt, Thrown: true);
        Book(sheet, new(blue, Blue, new(9, 14, 1.35f, 1, 0.98f, Size: 1.12f), Hat.Horns, Hand.Axe, Back.Cape), true)
            .Add("Wait", true, (stand, 18), (stand with { Crouch = 0.5f, Head = 2, Swing = 1 }, 10),
                (stand with { Crouch = 1, Head = 3, FarY = 8, Swing = 2 }, 18), (stand with { Crouch = 0.5f, Swing = 1, Mood = Mood.Blink }, 6),
                (stand with { HandY = 1, Weapon = -18 }, 4))
            .Add("Run", true, Walk(stand with { Lean = 8, Head = -4, HandY = 0, Weapon = -24, Swing = 5 }, 14, 4, 1.5f, 4, 3))
            // He alone doesn't fly off: he lets go of the axe and sinks down.
            .Hurt(stand, (kneels, 16), (kneels with { Lean = 36, Head = 34, HandY = 9, Crouch = 7.5f, Swing = 3 }, 60))
            .Shielded(guard, Blow(34, guard, gather, high, between, struck, through))
            .Add("Attack", false, [(Half(stand, gather), 4), (gather, 9), (Half(gather, high), 3), (high, 14),
                (high with { Lean = -19, HandY = -23, Weapon = -56, Swing = -6 }, 6), (between, 2), (struck, 4), (through, 12),
                .. Settle(through, stand)]);
    }

    /// <summary>As wide as he is high, and behind a slab of ice. Turns his whole body into the stab.</summary>
    public static void Shield(SheetMaker sheet)
    {
        GoblinPose stand = new(HandX: -6, HandY: 6, Weapon: -20, FarX: 5, FarY: 5, Step: -2),
            back = new(-10, 0, -5, -13, -5, 68, 8, 2, Step: -7, Crouch: 2, X: -2, Mood: Mood.Angry),
            stabbed = new(14, -4, 8, 20, -1, 88, -4, 4, Step: -11, Crouch: 2, X: 8, Swing: 6, Mood: Mood.Mouth);
        var guard = stand with { FarX = 8, FarY = 3, Crouch = 1 };
        (GoblinPose, int)[] Stab(GoblinPose at) => Blow(34, at, Half(at, back), back, Half(back, stabbed), stabbed,
            stabbed with { Lean = 18, HandX = 18, HandY = 2, Weapon = 94 });
        Book(sheet, new(blue, Ramp.Of("#7c6c8c"), new(5, 10, 1.5f, 1, 1.04f), Hat.Fur, Hand.Icicle), true)
            .Add("Wait", true, (stand, 20), (stand with { Crouch = 0.7f }, 12), (stand with { Crouch = 1.3f, Head = 3 }, 20),
                (stand with { Crouch = 0.7f, Mood = Mood.Blink }, 8))
            .Add("Run", true, Walk(stand with { Lean = 4, Head = -3 }, 8, 3, 1, 3, 8)).Hurt(stand).Shielded(guard, Stab(guard))
            .Add("Attack", false, Stab(stand));
    }

    /// <summary>Carries a barrel longer than himself. Levels it, lights it, and is thrown back by it.</summary>
    public static void Cannon(SheetMaker sheet)
    {
        GoblinPose stand = new(-4, 2, 0, -4, 2, -42, 5, 5, Step: -3, Crouch: 1),
            level = new(-6, 2, -2, 3, 5, 84, Step: -9, Crouch: 2.5f, Both: 12, Glow: 0.1f, Mood: Mood.Angry),
            thrown = new(-30, -6, -2, 0, 8, 70, Step: -14, Far: 3, Crouch: 2.5f, X: -9, Air: 4, Swing: -8, Both: 12, Mood: Mood.Hurt);
        Book(sheet, new(olive, Ramp.Of("#8c5c48"), new(6, 10, 1.25f), Hat.Goggles, Hand.Cannon, Back.Keg))
            .Add("Wait", true, (stand, 16), (stand with { Crouch = 1.8f, Weapon = -44 }, 10),
                (stand with { Crouch = 2.4f, Weapon = -46, Lean = -6 }, 14),
                (stand with { Crouch = 0.4f, HandY = 0, Weapon = -38, Mood = Mood.Blink }, 5))
            .Add("Run", true, Walk(stand with { Lean = 5, Head = -3 }, 8, 3, 1, 4, 6)).Hurt(stand)
            .Add("Attack", false, (Half(stand, level), 6), (level, 10), (level with { Glow = 0.4f }, 10), (level with { Glow = 0.8f, Crouch = 3 }, 8),
                (level with { Glow = 1.2f, Crouch = 3.4f, Lean = -2, X = 1 }, 8), (thrown, 4),
                (thrown with { Lean = -36, Weapon = 62, X = -12, Air = 1, Far = 6 }, 7),
                (thrown with { Lean = -12, Weapon = 78, X = -10, Air = 0, Far = 0, Crouch = 4, Mood = Mood.Calm }, 7),
                (Half(level, stand) with { Both = 0 }, 3), (stand, 3));
    }

    /// <summary>Low, quiet, both blades turned back. Blinks away under a blow and is there again behind his own.</summary>
    public static void Shadow(SheetMaker sheet)
    {
        GoblinPose stand = new(22, -20, 0, -8, 4, -118, 6, 4, 118, -10, Crouch: 3, Swing: 1),
            coiled = new(34, -28, 0, -10, 1, -100, -2, 3, -100, -12, Crouch: 5, X: -3, Swing: 1, Mood: Mood.Angry),
            run = new(40, -34, 0, -13, 0, -100, -6, 0, -84, -10, Crouch: 3, Swing: 10),
            dash = new(56, -42, 0, -14, -1, -100, -8, -2, -84, 20, 1, 5, 3, 2, Swing: 12, Mood: Mood.Angry),
            rise = new(-8, 2, -4, -9, -12, -40, 11, -8, 30, -6, Crouch: 2, Swing: -4, Mood: Mood.Angry),
            cut = new(26, -12, 7, 17, 2, 100, 10, 4, 124, -16, Crouch: 3, X: 6, Swing: 10, Mood: Mood.Mouth);
        Book(sheet, new(grey, Ramp.Of("#443c64"), new(8, 9, 0.8f, 1, 0.94f, Ear: -24), Hat.Mask, Hand.Daggers, Back.Scarf, Ramp.Of("#8c3c78")))
            .Add("Wait", true, (stand, 14), (stand with { Swing = 4 }, 12), (stand with { Swing = 6, Crouch = 3.5f }, 14),
                (stand with { Swing = 3, Mood = Mood.Blink }, 4), (stand with { Swing = 2 }, 8))
            .Add("Run", true, Walk(run, 16, 5, 1)).Hurt(stand)
            // The first 8 frames are seen before he dashes; without the dash the cut falls on frame 36.
            .Add("AttackB", false, [(Half(stand, coiled), 3), (coiled, 17), (rise, 14), (Half(rise, cut), 2),
                .. Follow(cut, cut with { Lean = 32, HandY = 6, Weapon = 124, Swing = 0 }, stand, 12)])
            // Two tiles in 24 frames, then the cut on frame 28.
            .Add("Dodge", false, [(dash, 7), (dash with { Step = -18, Near = 5, Far = 0 }, 7), (dash with { Lean = 48, Swing = 14 }, 6), (rise, 6),
                (Half(rise, cut), 2), .. Follow(cut, cut with { Lean = 32, HandY = 6, Weapon = 124, Swing = 0 }, stand)]);
    }

    /// <summary>Old, bearded, under a sack of ore. Sees badly, runs anyway, and the pick comes down where the run ends.</summary>
    public static void Miner(SheetMaker sheet)
    {
        GoblinPose stand = new(8, -4, 0, -8, 5, -30, 4, 7, Crouch: 1),
            run = new(14, -8, -2, -3, -14, -46, Both: -6, Swing: 3, Mood: Mood.Mouth);
        var struck = new GoblinPose(30, -8, 6, 18, 6, 98, Step: -13, Crouch: 4, X: 6, Swing: 10, Both: -6, Mood: Mood.Angry);
        var rush = Walk(run, 16, 6, 3, 3);
        Book(sheet, new(olive, Ramp.Of("#6c7c9c"), new(8, 10, 1, 4), Hat.Lamp, Hand.Pickaxe, Back.Rucksack))
            .Add("Wait", true, (stand, 14), (stand with { Crouch = 2, Swing = 1 }, 10), (stand with { Crouch = 2.6f, Lean = 11, Swing = 2 }, 14),
                (stand with { FarX = 6, FarY = -8, Lean = 2 }, 8), (stand with { FarX = 8, FarY = -9, Lean = 2, Mood = Mood.Blink }, 6))
            .Add("Run", true, Walk(stand with { Lean = 15, Head = -8, Weapon = -44 }, 10, 3, 1, 4, 3)).Hurt(stand)
            // Charges from the first frame on; strikes on frame 30.
            .Add("Attack", false, [(run with { Lean = -10, Step = -6, Crouch = 2 }, 4), .. rush,
                (run with { Lean = -8, HandY = -18, Weapon = -62, Step = -8, Mood = Mood.Angry }, 2),
                .. Follow(struck, struck with { Lean = 34, HandY = 9, Weapon = 108, Swing = -2 }, stand, 12)]);
    }

    /// <summary>Laughs at his own fuse. Balances the bomb over his head before he throws it.</summary>
    public static void Bomber(SheetMaker sheet)
    {
        GoblinPose stand = new(-8, 4, 0, -2, 6, 0, 2, 7, Step: -3),
            up = new(-10, 8, 0, -5, -28, 0, 0, -28, Step: -7, Crouch: 1, Glow: 1, Mood: Mood.Mouth);
        var thrown = new GoblinPose(30, -12, 6, 18, -1, 80, 14, 0, Step: -13, Near: 3, Crouch: 2, X: 6, Swing: 8, Mood: Mood.Mouth, Thrown: true);
        Book(sheet, new(green, Ramp.Of("#d88838"), new(5, 8, 0.95f, 0, 1.08f), Hat.Flyer, Hand.Bomb, Back.Bombs))
            .Add("Wait", true, (stand, 9), (stand with { Lean = -4, Glow = 1, Swing = 1 }, 7), (stand with { Crouch = 1, Mood = Mood.Mouth }, 6),
                (stand with { Air = 1, Glow = 1, Mood = Mood.Mouth, Swing = -2 }, 5), (stand with { Crouch = 1, Mood = Mood.Mouth }, 6),
                (stand with { Glow = 1 }, 9))
            .Add("Run", true, Walk(stand with { Lean = 2, HandX = -5, HandY = -28, FarX = 0, FarY = -28, Mood = Mood.Mouth }, 9, 5, 2, sway: 9)).Hurt(stand)
            .Add("Attack", false, (stand with { Crouch = 2.5f, Mood = Mood.Angry }, 6), (up, 8),
                (up with { Lean = -4, Glow = 0, X = 2, Step = 4 }, 6), (up with { Lean = -15, X = -2 }, 6),
                (up with { Lean = -22, HandX = -10, HandY = -26, FarX = -6, FarY = -26, X = -3, Crouch = 2, Glow = 0 }, 6),
                (thrown with { Lean = 6, HandX = 4, HandY = -26, Weapon = 0, FarX = 8, FarY = -25, Thrown = false, X = 2 }, 2), (thrown, 5),
                (thrown with { Lean = 36, HandY = 4, Near = 1, Swing = -2 }, 11), (Half(thrown, stand) with { Thrown = true }, 8),
                (stand with { Crouch = 2 }, 6));
    }

    /// <summary>In love with what he should let go of. Levels his firework, lights it, and is off with it.</summary>
    public static void Rocketeer(SheetMaker sheet)
    {
        GoblinPose stand = new(-4, 2, 0, -3, 3, -24, 6, 4, Step: -3),
            level = new(10, -6, 2, 7, 4, 82, Step: -10, Crouch: 4, Both: -7, Mood: Mood.Angry),
            ride = new(64, -52, 4, 12, -5, 92, Step: 15, Near: 5, Far: 9, X: 4, Air: 8, Swing: 14, Both: -7, Glow: 1.5f, Mood: Mood.Mouth),
            down = new(34, -12, 4, 12, 8, 112, Step: -12, Near: 2, Crouch: 5, X: 5, Swing: -4, Both: -7, Mood: Mood.Hurt);
        Book(sheet, new(green, Ramp.Of("#5878c0"), new(5, 8, 0.9f, 0, 1.02f), Hat.Goggles, Hand.Rocket, Back.Scarf, Effects.Flame))
            .Add("Wait", true, (stand, 12), (stand with { Lean = -2, HandY = 1, Weapon = -20, Swing = 2 }, 8),
                (stand with { Crouch = 1, Head = 4, Mood = Mood.Mouth, Swing = 3 }, 14), (stand with { Swing = 1, Mood = Mood.Blink }, 5), (stand, 7))
            .Add("Run", true, Walk(stand with { Lean = 8, Head = -5, HandY = 0, Weapon = -36, Swing = 7 }, 12, 5, 2)).Hurt(stand)
            // Lit for 34 frames, in the air for 20.
            .Add("Attack", false, (Half(stand, level), 5), (level, 8), (level with { Glow = 0.25f }, 7), (level with { Glow = 0.5f, Crouch = 4.6f }, 7),
                (level with { Glow = 0.8f, Crouch = 5, Lean = 4, X = -3 }, 7), (ride, 5), (ride with { Glow = 1.1f, Near = 8, Far = 5, Swing = 10 }, 5), (ride, 5),
                (ride with { Glow = 0.7f, Lean = 56, Air = 4, Near = 8, Far = 5, Swing = 10 }, 5), (down, 7), (Half(down, stand) with { Both = 0 }, 3), (stand, 2));
    }

    /// <summary>Tall, vain, two sabres and a knot of hair. One long step, both blades at once.</summary>
    public static void Slasher(SheetMaker sheet)
    {
        GoblinPose stand = new(-4, 2, 0, -9, 2, -152, 8, -4, 18, -11, Crouch: 2),
            cross = new(12, -8, -5, -13, -3, -78, -6, -6, -52, -8, Crouch: 5, X: -3, Swing: -4, Mood: Mood.Angry),
            cut = new(28, -14, 7, 19, 4, 106, 14, -4, 74, -20, Crouch: 6, X: 8, Swing: 14, Mood: Mood.Mouth);
        Book(sheet, new(red, Ramp.Of("#54384c"), new(13, 11, 0.85f, 0, 0.9f, Ear: -10), Hat.Topknot, Hand.Sabres))
            .Add("Wait", true, (stand, 16), (stand with { Crouch = 2.6f, Second = 22, Swing = 1 }, 10),
                (stand with { Crouch = 3.2f, Second = 26, Weapon = -146, Swing = 2 }, 16),
                (stand with { Crouch = 2.6f, Second = 20, Mood = Mood.Blink }, 6))
            .Add("Run", true, Walk(stand with { Lean = 16, Head = -10, HandX = -11, Weapon = -110, FarX = 4, FarY = 2, Second = 60, Swing = 8 }, 20, 6, 2))
            .Hurt(stand)
            // Stands for 10 frames, steps until frame 30 and strikes there.
            .Add("Attack", false, [(Half(stand, cross), 3), (cross, 9), (cross with { Lean = 20, Step = -16, Far = 6, Swing = 6 }, 8),
                (cross with { Lean = 4, Head = 0, HandY = -12, FarY = -12, Weapon = -50, Second = -30, Step = -20, Far = 2, Swing = 8 }, 8),
                (Half(cross, cut), 2), .. Follow(cut, cut with { Lean = 34, HandY = 8, Weapon = 130, FarX = 12, Second = 100, Swing = 2 }, stand)]);
    }
}
