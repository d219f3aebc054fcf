/// <summary>The clips of goblins. Blows gather long enough to be seen coming; their frames are those on which the game strikes.</summary>
public static class GoblinMoves
{
    static readonly GoblinPose
        stand = new(Weapon: -38),
        raised = new(Lean: -8, Head: 4, Arm: 70, Weapon: -30, Far: -30, Step: 14, Y: 1),
        high = new(Lean: -16, Head: 8, Arm: 100, Weapon: -62, Far: -46, Step: 18, X: -2, Y: 2),
        struck = new(Lean: 18, Head: -6, Arm: -130, Weapon: 92, Far: 30, Step: 30, X: 6, Y: 2, Open: true),
        through = new(Lean: 26, Head: -8, Arm: -118, Weapon: 124, Far: 40, Step: 32, X: 7, Y: 3, Open: true),
        guard = new(Lean: 4, Far: -36, Arm: 10, Weapon: -40, Step: 8, Y: 1);

    public static void AddTo(SheetMaker sheet, Goblin goblin, Action<FlipBook<GoblinPose>> attacks, bool shield = false)
    {
        (string, Func<GoblinPose, Key>)[] parts = shield ? [("Shield", goblin.ShieldPlace)] : [];
        var book = new FlipBook<GoblinPose>(sheet, Goblin.FeetX, Goblin.FeetY, goblin.Draw, parts)
            .Add("Wait", true, (stand, 14), (stand with { Y = 0.6f, Arm = 3, Head = 2 }, 10), (stand with { Y = 1, Arm = 6, Head = 4, Far = -4 }, 14),
            (stand with { Y = 0.6f, Arm = 3, Head = 2 }, 10))
            .Add("Run", true, Steps(new(Lean: 12, Head: -6, Arm: 12, Far: -16)))
            .Add("Damage", false, (new(Lean: -16, Head: -8, Arm: 30, Weapon: -60, Far: -60, Step: -14, X: -2, Hurt: true), 6),
            (new(Lean: -24, Head: -14, Arm: 40, Weapon: -84, Far: -80, Step: -20, X: -3, Hurt: true), 14), (stand with { Hurt = true }, 6))
            .Add("Die", false, (new(Lean: -24, Head: -14, Arm: 40, Weapon: -84, Far: -80, Step: -20, X: -3, Hurt: true), 8),
            (new(Lean: -44, Head: -20, Arm: 60, Weapon: -120, Far: -110, Step: -40, X: -4, Y: -2, Hurt: true), 24));
        if (shield)
        {
            sheet.Add("shield", Goblin.Shield(), 16, 18).Add(new Rig("goblin", [new("Shield", "", 0, 0, 1, "shield")]));
            book.Add("WaitShield", true, (guard, 22), (guard with { Y = 1.8f, Arm = 14, Head = 2 }, 22))
                .Add("RunShield", true, Steps(guard with { Lean = 12, Head = -6 })).Add("AttackShield", false, Blow(34, guard));
        }
        attacks(book);
    }

    /// <summary>A swing from over the head that lands on the given frame.</summary>
    public static (GoblinPose, int)[] Blow(int frame) => Blow(frame, stand);

    static (GoblinPose, int)[] Blow(int frame, GoblinPose at) =>
        [(at with { Arm = 30, Lean = -4 }, 5), (raised, 7), (high, frame - 16), (high with { Arm = 106, Weapon = -74, Lean = -20, Open = true }, 4),
            (struck, 4), (through, 14), (through with { Lean = 14, Weapon = 110, Open = false }, 6), (at, 6)];

    /// <summary>The same, but what the hand held flies off.</summary>
    public static (GoblinPose, int)[] Throw(int frame) => [.. Blow(frame).Select((p, i) => (p.Item1 with { Thrown = i is > 3 and < 7 }, p.Item2))];

    /// <summary>A staff lifted in prayer, then thrust forward.</summary>
    public static (GoblinPose, int)[] Spell(int frame) =>
    [
        (new(Arm: 30, Weapon: -10, Lean: -4), 6), (new(Arm: 70, Weapon: 0, Lean: -8, Far: -60, Open: true), 8),
        (new(Arm: 78, Weapon: 4, Lean: -10, Far: -70, Y: -1, Open: true), (frame - 16) / 2),
        (new(Arm: 72, Weapon: -2, Lean: -8, Far: -64, Open: true), frame - 16 - (frame - 16) / 2),
        (new(Lean: 16, Head: -6, Arm: -140, Weapon: 58, Far: 20, Step: 24, X: 5, Y: 1, Open: true), 16), (stand, 8),
    ];

    /// <summary>Runs with the weapon over the head and lets it fall at the end.</summary>
    public static (GoblinPose, int)[] Charge(int frame)
    {
        var run = high with { Lean = 10, Head = -4, Open = true };
        return [(run with { Step = -34 }, frame / 5), (run with { Step = 0, Y = -2 }, frame / 5), (run with { Step = 34 }, frame / 5),
            (run with { Step = 0, Y = -2 }, frame / 5), (run with { Step = -30, Lean = -6 }, frame - frame / 5 * 4), (struck, 4), (through, 18), (stand, 8)];
    }

    /// <summary>Levels a barrel, is thrown back by the shot.</summary>
    public static (GoblinPose, int)[] Shot(int frame) =>
    [
        (new(Arm: -60, Weapon: 30, Lean: 4), 6), (new(Arm: -130, Weapon: 84, Lean: 4, Far: -20, Step: 16, Y: 1), frame - 14),
        (new(Arm: -132, Weapon: 86, Lean: 8, Far: -20, Step: 18, Y: 2, Open: true), 8),
        (new(Arm: -140, Weapon: 56, Lean: -18, Head: -8, Far: -40, Step: 20, X: -5, Y: 1, Open: true), 6),
        (new(Arm: -130, Weapon: 74, Lean: -8, Far: -30, Step: 18, X: -3, Y: 1), 10), (stand, 8),
    ];

    /// <summary>A low dash that ends in a cut.</summary>
    public static (GoblinPose, int)[] Dash(int frame) =>
    [
        (new(Lean: 34, Head: -20, Arm: 40, Weapon: -100, Far: 50, Step: 44, Y: 4), 4),
        (new(Lean: 42, Head: -26, Arm: 50, Weapon: -110, Far: 60, Step: 56, Y: 5), frame - 8), (high with { Y = 4 }, 4),
        (struck, 4), (through, 12), (stand, 6),
    ];

    static (GoblinPose, int)[] Steps(GoblinPose at) => [.. Enumerable.Range(0, 6).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
        return (at with { Step = MathF.Round(34 * sin), Y = MathF.Round(at.Y - 2 * cos * cos, 1), Arm = at.Arm + MathF.Round(10 * sin),
            Far = at.Far + MathF.Round(24 * sin) }, 4);
    })];
}
