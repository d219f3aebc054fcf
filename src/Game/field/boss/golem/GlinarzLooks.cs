namespace app;

/// <summary>How the hill and its hands look, and what changes as it wakes further.</summary>
public static class GlinarzLooks
{
    static readonly float[] glow = [0.06f, 0.16f, 0.34f];

    /// <summary>A hand comes down; the hill roars or falls; dust and clods fly while it whirls.</summary>
    public static readonly ParticleSettings
        impact = PooledTemplates.once(BossSprites.fistImpact),
        burst = PooledTemplates.once(BossSprites.fistImpact) with { Size = 2 },
        whirl = new()
        {
            Loops = true, Rate = 1.6f, Life = (24, 40), Most = 72, Radius = 96, Outward = (0.6f, 1.8f), Velocity = new(0, 0.25f, -0.43f),
            Sprites = [EffectSprites.smoke], Size = (1.2f, 2.2f), Sizes = [0.5f, 1, 0.8f], Colors = [new(0.93f, 0.86f, 0.74f, 0.9f), new(0.93f, 0.86f, 0.74f,
                0)],
        },
        clods = new()
        {
            Loops = true, Rate = 0.5f, Life = (26, 40), Most = 24, Radius = 90, Outward = (0.6f, 1.6f), Velocity = new(0, 1.7f, -2.9f), Gravity = 0.22f,
            Sprites = EffectSprites.pebbles, Spin = (-9, 9), Size = (1, 2),
        };

    /// <summary>Where the two stones of an arm hang, seen from the hand and from each other. Up the picture is (0, 0.87, -0.5).</summary>
    public static Vector3[] armOffsets(bool isRight) => [up(isRight ? -6 : 6, 86), up(isRight ? -14 : 14, 34)];

    static Vector3 up(float x, float high) => new(x, 0.87f * high + 4, -0.5f * high);

    public static SceneObject body()
    {
        var hill = new SceneObject("Glinarz") { LocalEuler = GameConstants.facingCamera };
        StandingThings.addShadow(hill, 250);
        var figure = new SceneObject("body", hill);
        figure.Add<SortingGroup>();
        var sheet = Assets.Get(BossSprites.hill);
        figure.Build(sheet, BossSprites.hillFigures[0].Name);
        hill.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Wait");
        new SceneObject("Lantern", hill) { LocalPosition = new(0, 54, -6) }.Add(new Lamp { Radius = 230, Flickers = true });
        showPhase(hill, 0);
        return hill;
    }

    public static SceneObject hand(bool isRight)
    {
        var hand = new SceneObject(isRight ? "HandR" : "HandL") { LocalEuler = GameConstants.facingCamera };
        var fist = new SceneObject("fist", hand);
        fist.Add<SortingGroup>(); // it stands where its shadow lies, however high it is raised
        StandingThings.addShadow(fist, 84);
        var figure = new SceneObject("body", fist);
        figure.Add<SpriteRenderer>();
        hand.Add(new Animator { Clips = Assets.Get((isRight ? BossSprites.rightHands : BossSprites.leftHands)[0]).Clips, Figure = figure }).Play("Wait");
        return hand;
    }

    /// <summary>It hangs behind the hand, and is placed by it.</summary>
    public static SpriteRenderer stone(SceneObject hand, SpriteId look) =>
        new SceneObject(look.Name, hand).Add(new SpriteRenderer { Sprite = Assets.Get(look) });

    /// <summary>Shows the body in a phase, 0 to 2.</summary>
    public static void showPhase(SceneObject hill, int phase)
    {
        hill.Find("body")!.Dress(Assets.Get(BossSprites.hill), BossSprites.hillFigures[phase].Name);
        hill.Find("Lantern")!.Active = true;
        setGlow(hill, phase);
    }

    /// <summary>How bright its light is in a phase, and how much more of it breaks out of the earth.</summary>
    public static void setGlow(SceneObject hill, int phase, float more = 0) =>
        hill.Find("Lantern")!.Get<Lamp>()!.Color = new Vector3(1, 0.66f, 0.3f) * (glow[Math.Max(phase, 0)] + more);

    /// <summary>Shows it as the hill that it was.</summary>
    public static void putToSleep(SceneObject hill)
    {
        hill.Find("body")!.Dress(Assets.Get(BossSprites.hill), BossSprites.hillAsleep.Name);
        hill.Find("Lantern")!.Active = false;
    }

    /// <summary>It lies where it always lay, and snores.</summary>
    public static SceneObject asleep()
    {
        var hill = body();
        putToSleep(hill);
        hill.Get<Animator>()!.Play("Sleep");
        return hill;
    }

    /// <summary>Shows a hand and its arm in a phase. What the hand is doing it ends as it was; a hand that waits never ends.</summary>
    public static void showPhase(EnemyGolemBossHand hand, int phase)
    {
        var sheet = Assets.Get((hand.IsRight ? BossSprites.rightHands : BossSprites.leftHands)[phase]);
        var animator = hand.Object.Get<Animator>()!;
        animator.Clips = sheet.Clips;
        if (hand.isState(GolemHandState.Wait)) animator.Play("Wait");
        foreach (var part in hand.LinkedSprites) if (sheet.Has(part.Object.Name)) part.Sprite = sheet.Find(part.Object.Name);
    }
}
