using static HeroMoves;

/// <summary>
/// How the people stand, and the small thing that each of them does now and then. Everybody breathes a few times in his own stance, does it, and
/// settles again; the clip's name is "Wait" and who he is.
/// </summary>
public static class Habits
{
    const int Breath = 70;

    // Things stand upright in a hand whose forearm is level, and point ahead when it hangs.
    static readonly Pose
        loose = new(ArmF: 12, ElbowF: -8, ArmB: -18, ElbowB: -14, LegF: 4, LegB: -6),
        shows = loose with { ArmB = -20, ElbowB = -66 },
        tool = loose with { ArmF = 14, ElbowF = -42, ArmB = -20, ElbowB = -30 },
        big = new(ArmF: 16, ElbowF: -14, ArmB: -22, ElbowB: -16, LegF: 8, LegB: -10) { Size = 1.14f, Y = -2.8f },
        small = new(ArmF: 10, ElbowF: -10, ArmB: -24, ElbowB: -62, LegF: 3, LegB: -4) { Size = 0.78f, Y = 4.4f };

    public static readonly Clip[] All =
    [
        // Riz ticks a name, looks who comes, ticks the next.
        Habit("Riz", shows with { Head = 4, ArmF = -10, ElbowF = -60 }, 2, (14, p => p with { ArmF = -44, ElbowF = -50, Head = 12 }),
            (6, p => p with { ArmF = -56, ElbowF = -40, Head = 12 }), (10, p => p with { ArmF = -40, ElbowF = -54, Head = 12 }),
            (24, p => p with { Head = -10 }), (40, p => p with { Head = -10 })),
        // Goriath rolls his shoulders and looks behind him.
        Habit("Goriath", big, 3, (20, p => p with { ArmF = 34, ElbowF = -34, ArmB = -40, ElbowB = -40, Lean = -4 }),
            (18, p => p with { Lean = 5, Head = 8, ArmF = 4, ArmB = -10 }), (20, p => p with { Head = -14 }), (50, p => p with { Head = -14 })),
        // Lita reads her map, holds it up, turns it over, and is none the wiser.
        Habit("Lita", shows with { Head = 8, ArmF = -6, ElbowF = -40 }, 1, (14, p => p with { ArmB = -84, ElbowB = -20, Head = -12 }),
            (30, p => p with { ArmB = -88, ElbowB = -20, Head = -14, Lean = -4 }), (12, p => p with { ArmB = -60, ElbowB = 70, Head = 14 }),
            (36, p => p with { ArmB = -60, ElbowB = 70, Head = 18 }), (14, p => p with { ArmF = -130, ElbowF = -60, Head = 4 }),
            (30, p => p with { ArmF = -134, ElbowF = -50, Head = 4 })),
        // Iona stands on one leg, as on a rope.
        Habit("Iona", loose with { Lean = -2, Head = -2 }, 2, (24, p => p with { ArmF = 92, ElbowF = -6, ArmB = -92, ElbowB = 4, LegB = -34, KneeB = 3,
            Head = -8 }), (30, p => p with { Lean = 5, ArmF = 104, ArmB = -80, LegB = -40, KneeB = 3, Head = -8 }),
            (30, p => p with { Lean = -5, ArmF = 82, ArmB = -104, LegB = -34, KneeB = 3, Head = -8 }), (24, p => p with { Head = -16 }),
            (40, p => p with { Head = -16 })),
        // Labos stands to attention, salutes, and remembers that there is nobody.
        Habit("Labos", tool with { Lean = 4, Head = 8, Y = 1 }, 2, (8, Attention), (8, p => Attention(p) with { ArmB = -64, ElbowB = -126 }),
            (40, p => Attention(p) with { ArmB = -64, ElbowB = -126 }), (40, p => p with { Lean = 7, Head = 16, Y = 1.4f })),
        // Relic lifts a finger for a proverb and loses it.
        Habit("Relic", shows, 2, (14, p => p with { ArmF = -100, ElbowF = -70, Head = -10, Lean = -4 }),
            (30, p => p with { ArmF = -104, ElbowF = -70, Head = -12, Lean = -4 }), (20, p => p with { ArmF = -80, ElbowF = -90, Head = 2 }),
            (30, p => p with { ArmF = -30, ElbowF = -60, Head = 12 })),

        // Ittetu strikes three times and looks along the blade.
        Habit("WeaponShop", tool with { ArmB = -40, ElbowB = -40, LegF = 12, LegB = -14 }, 1, Blow(), Down(), Blow(), Down(), Blow(), Down(),
            (16, p => p with { Head = 14, Lean = 10 }), (40, p => p with { Head = 16, Lean = 12 })),
        // Maren holds a ring against the light, then looks down the road.
        Habit("RingShop", shows with { ArmF = -14, ElbowF = -64 }, 2, (20, p => p with { ArmB = -76, ElbowB = -40, Head = -10 }),
            (40, p => p with { ArmB = -78, ElbowB = -40, Head = -12 }), (24, p => p with { Head = -4, Lean = -2 }),
            (50, p => p with { Head = -4, Lean = 3 })),
        // Corvin snips the air and bows.
        Habit("SkinShop", shows with { ArmF = 40, ElbowF = -96, Lean = -4, Head = -6 }, 1, (6, p => p with { ElbowB = -86 }),
            (6, p => p with { ElbowB = -56 }), (6, p => p with { ElbowB = -90 }), (6, p => p with { ElbowB = -60 }),
            (22, p => p with { Lean = 26, Head = 26, ArmF = 50, ElbowF = -80, ArmB = -80, ElbowB = -20 }),
            (24, p => p with { Lean = 28, Head = 28, ArmF = 50, ElbowF = -80, ArmB = -84, ElbowB = -20 })),
        // Hanne knocks on the wood, listens, and wipes her brow.
        Habit("GeneralStore", tool with { ArmB = 46, ElbowB = -100 }, 1, Blow(), Down(), Blow(), Down(), (20, p => p with { Lean = 10, Head = 20 }),
            (30, p => p with { Lean = 10, Head = 22 }), (16, p => p with { ArmB = -90, ElbowB = -110, Head = 4 }),
            (12, p => p with { ArmB = -104, ElbowB = -90, Head = 4 })),
        // Noll looks for the exit: left, right, and up.
        Habit("WeaponShopDungeon", loose with { Lean = 12, Head = 4, ArmF = -20, ElbowF = -80, ArmB = -10, ElbowB = -90 }, 2,
            (10, p => p with { Head = -18 }), (26, p => p with { Head = -18 }), (10, p => p with { Head = 22 }), (26, p => p with { Head = 22 }),
            (20, p => p with { Lean = 18, Head = 20, Y = 1.5f }), (30, p => p with { Lean = 18, Head = 20, Y = 1.5f })),
        // Kobb ducks away from the sky, a finger on his lips.
        Habit("Oreshop", loose with { Lean = 6, Head = 8 }, 2, (12, p => p with { ArmF = -76, ElbowF = -82, Head = 6 }),
            (36, p => p with { ArmF = -76, ElbowF = -82, Head = 6 }), (16, p => p with { Head = -14 }),
            (8, p => p with { Lean = 14, Head = 22, Y = 2.4f, ArmF = -120, ElbowF = -70, ArmB = -130, ElbowB = -60 }),
            (40, p => p with { Lean = 14, Head = 22, Y = 2.4f, ArmF = -120, ElbowF = -70, ArmB = -130, ElbowB = -60 })),
        // Marga waves her ladle about, tastes, and points at whoever is too thin.
        Habit("FoodShop", tool with { ArmB = 50, ElbowB = -110, Tall = 0.97f }, 1, (14, p => p with { ArmF = -14, ElbowF = -50 }),
            (14, p => p with { ArmF = 20, ElbowF = -60 }), (14, p => p with { ArmF = -14, ElbowF = -50 }), (14, p => p with { ArmF = 20, ElbowF = -60 }),
            (20, p => p with { ArmF = -30, ElbowF = -100, Head = 6 }), (30, p => p with { ArmF = -30, ElbowF = -100, Head = 6 }),
            (8, p => p with { ArmF = -50, ElbowF = 30, Lean = 6 }), (34, p => p with { ArmF = -50, ElbowF = 30, Lean = 6 })),

        // Tilda leans on folded arms; Mirko follows a bee; Bruno explains; Hedda turns a page and puts a finger to her lips.
        Habit("CommonNPC_A", new(ArmF: -22, ElbowF: -74, ArmB: 30, ElbowB: 62, LegF: 6, LegB: -8, Lean: -5), 3, (16, p => p with { Head = 14 }),
            (24, p => p with { Head = 14 }), (16, p => p with { Head = -8 })),
        Habit("CommonNPC_B", loose, 1, (24, p => p with { Head = -16 }), (24, p => p with { Head = -4 }), (24, p => p with { Head = 12, Lean = 4 }),
            (14, p => p with { ArmB = -100, ElbowB = -20, Head = 0 }), (30, p => p with { ArmB = -104, ElbowB = -24, Head = -4 })),
        Habit("CommonNPC_C", shows with { Lean = -6, Size = 1.05f, Y = -1 }, 1, (14, p => p with { ArmF = -60, ElbowF = -30, Head = -6 }),
            (14, p => p with { ArmF = -20, ElbowF = -80, Head = 6 }), (10, p => p with { ArmB = -40, ElbowB = -40, Head = -6 }),
            (10, p => p with { ArmB = -10, ElbowB = -80 }), (10, p => p with { ArmB = -40, ElbowB = -40, Head = 6 }),
            (14, p => p with { ArmF = -80, ElbowF = -20, Lean = -10 }), (24, p => p with { ArmF = -80, ElbowF = -20, Lean = -10 })),
        Habit("CommonNPC_D", shows with { ArmF = -10, ElbowF = -60, Head = 10 }, 2, (10, p => p with { ArmF = -50, ElbowF = -50, Head = 14 }),
            (10, p => p with { ArmF = -20, ElbowF = -70, Head = 10 }), (20, p => p with { Head = -6 }),
            (12, p => p with { ArmF = -70, ElbowF = -90, Head = -2 }), (34, p => p with { ArmF = -70, ElbowF = -90, Head = -2 })),
        // Perrin throws a loaf up; Sanna tugs at her string; Ylva bows to a tree; Ruben blows; Ansel rests one foot, then the other.
        Habit("CommonNPC_E", shows, 1, (8, p => p with { ArmB = 4, ElbowB = -70, Y = 1.5f }),
            (8, p => p with { ArmB = -80, ElbowB = -30, Y = -2, Head = -10 }), (16, p => p with { ArmB = -60, ElbowB = -50, Head = -10 }),
            (10, p => p with { ArmB = -6, Y = 1 }), (10, p => p), (14, p => p with { ArmF = -150, ElbowF = -20 }),
            (20, p => p with { ArmF = -170, ElbowF = -20 })),
        Habit("CommonNPC_F", small, 2, (16, p => p with { Head = -16, ArmB = -50, ElbowB = -50 }),
            (10, p => p with { Head = -16, ArmB = -6, ElbowB = -70 }), (10, p => p with { Head = -16, ArmB = -50, ElbowB = -50 }),
            (10, p => p with { Head = -16, ArmB = -6, ElbowB = -70 }), (50, p => p with { Head = -14 })),
        Habit("CommonNPC_G", loose with { ArmB = -30 }, 3, (22, p => p with { Lean = 20, Head = 26, ArmB = 30, ElbowB = 50 }),
            (30, p => p with { Lean = 20, Head = 28, ArmB = 30, ElbowB = 50 })),
        Habit("CommonNPC_H", shows with { Lean = -5, Head = -4 }, 2, (12, p => p with { ArmB = -70, ElbowB = 10, Lean = -10, Head = -10 }),
            (10, p => p with { ArmB = -80, ElbowB = 20, Lean = -14, Head = -12 }), (50, p => p with { ArmB = -80, ElbowB = 20, Lean = -14, Head = -12 })),
        Habit("CommonNPC_I", shows with { Lean = 4 }, 2, (14, p => p with { LegF = -30, KneeF = 4 }), (8, p => p with { LegF = -10, KneeF = 4 }),
            (8, p => p with { LegF = -30, KneeF = 4 }), (14, p => p), (14, p => p with { LegB = -40, KneeB = 4 }),
            (8, p => p with { LegB = -16, KneeB = 4 }), (8, p => p with { LegB = -40, KneeB = 4 }), (16, p => p with { Head = 12 }),
            (30, p => p with { Head = 12 })),
    ];

    static Clip Habit(string who, Pose stance, int breaths, params (int Frames, Func<Pose, Pose> Do)[] deed)
    {
        var beats = new List<Beat>();
        int frame = 0;
        for (int i = 0; i < breaths; i++, frame += Breath) beats.AddRange([new(frame, stance), new(frame + Breath / 2, Breathe(stance, 0.5f))]);
        beats.Add(new(frame, stance));
        foreach (var (frames, act) in deed) beats.Add(new(frame += frames, act(stance)));
        beats.Add(new(frame + 20, stance));
        return HeroRig.Round("Wait" + who, [.. beats]);
    }

    static Pose Attention(Pose p) => p with { Lean = -6, Head = -8, ArmF = 4, ElbowF = -20, ArmB = -4, ElbowB = 0, LegF = 0, LegB = 0, Y = -1 };

    // A tool is lifted, and comes down.
    static (int, Func<Pose, Pose>) Blow() => (18, p => p with { ArmF = -20, ElbowF = -130, Lean = -4 });
    static (int, Func<Pose, Pose>) Down() => (7, p => p with { ArmF = -24, ElbowF = 24, Lean = 10, Head = 6 });
}
