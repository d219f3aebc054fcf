/// <summary>
/// What the hill's hands do. They hover above their shadow and come down only to strike. The height is a movement of the whole figure, so that the
/// arm and a rock in the hand follow it.
/// </summary>
public sealed class HillHandMoves
{
    static readonly HandPose
        rest = new(48, 26, 25, 18, 41, 17, 38, 20),
        fist = new(40, 29, 15, 18, 21, 17, 6, 28),
        heavy = fist with { Palm = 31, High = 24, Gap = 20, Fan = 19, Joint = 12, Tip = 17, ThumbY = 22 },
        raised = new(46, 27, -39, 20, -60, 28, 54, -20, true),
        rising = raised with { Joint = -24, Tip = -36, Gap = 18, Fan = 20 },
        flat = new(20, 16, 12, 23, 20, 30, 50, 10),
        claw = new(58, 26, 24, 23, 50, 30, 52, 18),
        dig = new(44, 24, 24, 20, 42, 13, 36, 26),
        under = new(-22, 20, -20, 26, -42, 33, 50, -26, true), // a palm below what it carries
        scooping = under with { Palm = -8, Joint = -16, Tip = -26, Fan = 25 },
        flung = new(48, 25, 24, 24, 52, 38, 54, 6),
        limp = new(18, 17, -15, 22, -24, 21, 50, -6, true),
        heap = new(12, 14, 8, 32, 12, 48, 62, 10);

    /// <summary>What is raised is nearer to the eye.</summary>
    const float Nearer = 0.0013f;

    readonly SheetMaker sheet;
    readonly HillHand hand;
    readonly Dictionary<HandPose, string> drawn = [];

    HillHandMoves(SheetMaker sheet, bool isRight, int phase) => (this.sheet, hand) = (sheet, new(isRight, phase));

    public static void AddTo(SheetMaker sheet, bool isRight, int phase)
    {
        var moves = new HillHandMoves(sheet, isRight, phase);
        moves.Wait(isRight);
        moves.Strike();
        moves.Punch("AttackPunch", 21);
        moves.Punch("AttackPunch_1", 11);
        moves.Whirl();
        moves.Rock();
        moves.End();
        sheet.Add("arm0", HillHand.Arm(false, phase), 35, 35).Add("arm1", HillHand.Arm(true, phase), 35, 35);
    }

    /// <summary>The right one drums its fingers, the left one opens and closes.</summary>
    void Wait(bool isRight)
    {
        HandPose ajar = rest.Toward(claw, 0.4f), open = rest.Toward(claw, 0.7f);
        if (isRight)
            Add("Wait", true, (0, rest, 22), (40, rest, 27), (48, rest with { Raised = 3 }, 27), (54, rest with { Raised = 2 }, 27),
                (60, rest with { Raised = 1 }, 26), (66, rest with { Raised = 0 }, 26), (72, rest, 25), (96, rest, 22));
        else
            Add("Wait", true, (0, rest, 25), (24, ajar, 22), (34, open, 22), (62, ajar, 25), (72, rest, 27), (96, rest, 25));
    }

    /// <summary>Both go up with open palms, hang there, and come down on frame 40.</summary>
    void Strike()
    {
        var lit = raised with { Lit = true };
        Add("Attack", false, (0, rest, 24), (5, rising, 46), (10, raised, 78), (18, lit, 94), (26, lit, 96), (34, lit, 98), (37, claw, 60),
            (40, flat with { High = 13, Palm = 14 }, 0), (44, flat, 0), (66, flat.Toward(rest, 0.5f), 6), (84, rest, 24));
    }

    /// <summary>
    /// One blow after the other: there in so many frames, clenched and drawn up for 21, down in 11, and as long on the ground as on the way.
    /// The game itself carries the hand from place to place.
    /// </summary>
    void Punch(string name, int way)
    {
        var lit = fist with { Lit = true };
        Add(name, true, (0, fist, 4), (way, lit, 34), (way + 8, lit, 58), (way + 17, lit, 60), (way + 21, lit, 62), (way + 32, heavy, 0),
            (2 * way + 26, heavy, 0), (2 * way + 32, fist, 4));
    }

    /// <summary>Clenched, and as high as ever: the game carries it round the hill.</summary>
    void Whirl() => Add("Whirl", false, (0, fist, 24), (8, fist with { Lit = true }, 24));

    /// <summary>Reaches into the ground on frame 28, lifts what it has found, and lets go of it on frame 78.</summary>
    void Rock() => Add("AttackRock", false, (0, rest, 24), (6, rest.Toward(claw, 0.6f), 40), (12, claw, 56), (22, claw, 60), (28, dig, 0), (33, scooping, 0),
        (38, under, 22), (54, under, 74), (70, under, 82), (78, under, 62), (79, flung, 30), (84, flung, 12), (100, rest, 24));

    /// <summary>Hurt they lie open on the ground until frame 108. In the end they are stones again.</summary>
    void End()
    {
        var twitch = limp with { Tip = -33 };
        Add("Damage", false, (0, flung, 34), (8, flung, 30), (16, limp, 0), (20, limp, 7), (25, limp, 0), (58, twitch, 0), (66, limp, 0), (88, twitch, 0),
            (96, limp, 0), (108, rising, 6), (120, rest, 24));
        Add("Die", false, (0, flung, 40), (10, flung, 44), (24, limp, 0), (28, limp, 6), (36, heap with { Gap = 26, Fan = 34 }, 0), (42, heap, 0), (60, heap, 0));
    }

    /// <summary>Each pose is held until the next one; the height changes on the way to it, falling ever faster and rising ever slower.</summary>
    void Add(string clip, bool loops, params (int Frame, HandPose Pose, float Up)[] beats)
    {
        var keys = beats.Select((beat, i) => new Key(beat.Frame)
        {
            Sprite = Sprite(beat.Pose, $"{clip}{i}"),
            Y = beat.Up,
            ScaleX = 1 + beat.Up * Nearer, ScaleY = 1 + beat.Up * Nearer,
            Ease = (i + 1 < beats.Length ? beats[i + 1].Up - beat.Up : 0) switch { < -9 => Ease.In, > 9 => Ease.Out, _ => Ease.Smooth },
        });
        sheet.Add(new Clip(clip, beats[^1].Frame, loops, [new("", [.. keys])]));
    }

    string Sprite(HandPose pose, string name)
    {
        if (drawn.TryGetValue(pose, out string? known)) return known;
        sheet.Add(name, hand.Draw(pose), HillHand.MiddleX, HillHand.GroundY);
        return drawn[pose] = name;
    }
}
