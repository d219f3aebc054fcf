using static GoblinMoves;
using static Materials;

/// <summary>Those who cast: each gathers his element in a way of his own.</summary>
public static partial class Goblins
{
    /// <summary>A hothead: never still, and he hurls the fire like a stone.</summary>
    public static void Fire(SheetMaker sheet)
    {
        GoblinPose stand = new(10, -8, 0, -9, 0, -16, 7, 1, Step: -5, Crouch: 1, Glow: 0.1f),
            back = new(-18, 10, -4, -13, -4, -64, 12, -5, Step: -9, Crouch: 2, X: -3, Swing: -4, Glow: 0.6f, Mood: Mood.Angry);
        var hurled = new GoblinPose(30, -16, 7, 19, -2, 76, -6, 2, Step: -15, Crouch: 3, X: 7, Swing: 10, Mood: Mood.Mouth);
        Book(sheet, new(green, Crimson, new(8, 9, 0.85f, 1, Robe: 4), Hat.Flames, Hand.Brazier, Glow: Effects.Flame))
            .Add("Wait", true, (stand, 7), (stand with { Air = 1.5f, Swing = 2, Glow = 0.4f, Near = 1 }, 5),
                (stand with { Crouch = 2, Swing = -1 }, 7), (stand with { Lean = 13, Swing = 2, Glow = 0.3f }, 6),
                (stand with { Air = 1, Swing = 1, Far = 1 }, 5), (stand with { Crouch = 2, Swing = -2, Glow = 0.2f }, 8))
            .Add("Run", true, Walk(stand with { Lean = 20, Head = -14, HandX = -11, HandY = -3, Weapon = -50, Swing = 5 }, 13, 6, 3)).Hurt(stand)
            .Add("AttackMagic", false, [(Half(stand, back), 5), (back with { Glow = 0.3f }, 10), (back with { HandY = -7, Weapon = -70 }, 10),
                (back with { Lean = -22, HandY = -10, Weapon = -82, Glow = 1, Swing = -2 }, 9),
                (back with { Lean = -25, HandY = -11, Weapon = -88, Glow = 1.3f, Swing = -6 }, 6),
                (hurled with { Lean = 4, HandX = 6, HandY = -16, Weapon = 0, Glow = 1.3f, X = 2 }, 2),
                .. Follow(hurled, hurled with { Lean = 36, HandY = 4, Weapon = 100, Swing = -2 }, stand)]);
    }

    /// <summary>Frozen stiff. Lifts the staff straight up, lets the ice grow, and brings it down without a hurry.</summary>
    public static void Ice(SheetMaker sheet)
    {
        GoblinPose stand = new(HandX: -7, HandY: 2, Weapon: -4, FarX: 0, FarY: 6),
            up = stand with { Lean = -5, HandX = 2, HandY = -18, Weapon = 0, Both = -6, Glow = 0.4f, Mood = Mood.Angry };
        var down = new GoblinPose(13, -4, 4, 18, -2, 82, Step: -6, X: 4, Swing: 3, Both: -6, Mood: Mood.Mouth);
        Book(sheet, new(blue, Ramp.Of("#4c80c8"), new(8, 9, 1.05f, 0, Robe: 7), Hat.Crystals, Hand.Crystal))
            .Add("Wait", true, (stand, 26), (stand with { X = 0.6f }, 3), (stand with { X = -0.6f }, 3),
                (stand with { X = 0.6f, Mood = Mood.Blink }, 3), (stand with { X = -0.6f }, 3), (stand with { Head = 5 }, 16))
            .Add("Run", true, Walk(stand with { Lean = 4, Swing = 1 }, 5, 1.5f, 0.6f, 3, 5)).Hurt(stand)
            .Add("AttackMagic", false, [(Half(stand, up), 6), (up, 10), (up with { Glow = 0.8f, HandY = -20 }, 10),
                (up with { Glow = 1.3f, HandY = -21, Lean = -7 }, 14), (Half(up, down) with { Glow = 1.2f, Both = -6 }, 2),
                .. Follow(down, down with { Lean = 16, HandY = 1, Weapon = 92 }, stand)]);
    }

    /// <summary>Light as a leaf, on the tips of his toes. The gust lifts him before he sends it on.</summary>
    public static void Wind(SheetMaker sheet)
    {
        GoblinPose stand = new(-4, 4, 0, -9, -1, -26, 8, -1, Step: 3, Far: 3, Swing: 2),
            up = stand with { Lean = -14, Twist = -3, HandX = -12, HandY = -10, Weapon = -50, FarX = 11, FarY = -9, Air = 5, Near = 0, Far = 4, Swing = 6 };
        var sent = new GoblinPose(20, -10, 6, 18, -4, 84, -9, -2, Step: -15, Near: 3, Crouch: 1, X: 6, Swing: 12, Mood: Mood.Mouth);
        Book(sheet, new(olive, Ramp.Of("#3c9c88"), new(10, 9, 0.75f, 0, 0.96f), Hat.Straw, Hand.Fan, Back.Scarf, Ramp.Of("#8cdcae")))
            .Add("Wait", true, (stand, 10), (stand with { Lean = -1, Air = 0.8f, Swing = 5 }, 9),
                (stand with { Lean = 3, Air = 1.4f, Swing = 7, Weapon = -20 }, 10), (stand with { Lean = 0, Air = 0.8f, Swing = 4, Weapon = -22 }, 9))
            .Add("Run", true, Walk(stand with { Lean = 10, Head = -4, Weapon = -60, Air = 1, Swing = 9 }, 16, 7, 5)).Hurt(stand)
            .Add("AttackMagic", false, [(stand with { Crouch = 3, Far = 0, Swing = -2 }, 6), (Half(stand, up), 5), (up, 9),
                (up with { Air = 8, Swing = 9, Glow = 1, Mood = Mood.Angry }, 10),
                (up with { Air = 9, Lean = -20, Weapon = -64, Swing = 5, Glow = 1.6f, Mood = Mood.Angry }, 10),
                (sent with { Lean = 0, HandX = 4, HandY = -15, Weapon = 10, Air = 5, X = 2 }, 2),
                .. Follow(sent, sent with { Lean = 26, HandY = 3, Weapon = 112, Swing = 4 }, stand)]);
    }

    /// <summary>Bent double, with a light on his hood that you should not follow. Draws everything in, then pushes it out.</summary>
    public static void Dark(SheetMaker sheet)
    {
        GoblinPose stand = new(16, -6, 0, -5, 4, -12, 5, 3, Crouch: 1),
            drawn = new(24, 8, 0, -2, 5, -24, 1, 4, Crouch: 4, X: -3, Swing: -3, Glow: 0.4f, Mood: Mood.Angry);
        var pushed = new GoblinPose(10, -14, 6, 20, -3, 62, 9, -5, Step: -9, X: 6, Swing: 9, Mood: Mood.Mouth);
        Book(sheet, new(grey, Ramp.Of("#58407c"), new(6, 10, 1.1f, 7, Robe: 6), Hat.Lure, Hand.Crook, Glow: Ramp.Of("#c868f8")))
            .Add("Wait", true, (stand, 12), (stand with { Swing = 2, Head = -4 }, 8), (stand with { Swing = 3, Crouch = 2 }, 12),
                (stand with { Swing = -1, Head = -9, Glow = 0.2f }, 8), (stand with { Swing = -2 }, 8))
            .Add("Run", true, Walk(stand with { Lean = 24, Head = -10, Swing = 3, Weapon = -30 }, 6, 2, 0.5f, 4, 3)).Hurt(stand)
            .Add("AttackMagic", false, [(Half(stand, drawn), 6), (drawn, 10), (drawn with { Crouch = 5, Glow = 0.8f }, 8),
                (drawn with { Crouch = 5.5f, Glow = 1.2f, X = -4 }, 8), (drawn with { Crouch = 5, Glow = 1.5f, X = -3 }, 4),
                (drawn with { Crouch = 5.5f, Glow = 1.7f, X = -4 }, 4), (Half(drawn, pushed) with { Glow = 1.5f }, 2),
                .. Follow(pushed, pushed with { Lean = 15, HandX = 22, Swing = -2 }, stand)]);
    }
}
