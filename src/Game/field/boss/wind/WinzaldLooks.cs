namespace app;

/// <summary>How Winzald looks, the kite of a whole street, and what is left of it in each phase.</summary>
public static class WinzaldLooks
{
    const int Phases = 3;

    static readonly SpriteId[] air = KiteSprites.gusts[..2];

    /// <summary>Blows across the whole picture. It hangs before the camera, and plays while the wind rises.</summary>
    public static readonly ParticleSettings gale = new()
    {
        Loops = true, Rate = 0.9f, Life = (60, 90), Most = 128, Reach = new(560, 250, 30), Velocity = new(11, -0.5f, 0), Scatter = new(3, 0.5f, 0.2f),
        Sprites = [.. air, .. air, .. air, .. KiteSprites.gusts], Colors = [new(1, 1, 1, 0), Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    /// <summary>Round it as long as it is well: scraps of letters, and the last of the lanterns' light.</summary>
    public static readonly ParticleSettings
        scraps = new()
        {
            Loops = true, Rate = 0.05f, Life = (50, 80), Most = 8, Reach = new(60, 40, 0), Velocity = new(0.8f, -0.2f, 0),
            Scatter = new(0.4f, 0.3f, 0), Spin = (-4, 4), Sprites = KiteSprites.gusts[2..], Size = (0.5f, 0.8f), Colors = [new(1, 1, 1, 0), Vector4.One, new(1, 1, 1, 0)],
        },
        sparkle = new()
        {
            Loops = true, Rate = 0.2f, Life = (30, 50), Most = 12, Reach = new(70, 60, 0), Scatter = new(0.2f, 0.2f, 0),
            Sprites = EffectSprites.twinkles, Size = (1.2f, 2), Colors = [new(1, 0.95f, 0.7f, 0), new(1, 0.95f, 0.7f, 1), new(1, 0.8f, 0.4f, 0)],
        };

    /// <summary>One gust for each volley.</summary>
    public static ParticleSettings breath()
    {
        const int volleys = 2 * EnemyWindBoss.VolleyPairs, apart = EnemyWindBoss.VolleyPause + 1;
        var starts = Enumerable.Range(0, volleys).Select(static i => ((float)(i * apart), 1));
        return PooledTemplates.once(KiteSprites.gale) with { Bursts = [.. starts], Duration = volleys * apart, Most = 2, EndsAtOnce = true };
    }

    public static SceneObject body()
    {
        var kite = new SceneObject("Winzald") { LocalEuler = GameConstants.facingCamera };
        new SceneObject("shadow", kite) { LocalEuler = -GameConstants.facingCamera }
            .Add(new SpriteRenderer { Sprite = Assets.Get(KiteSprites.shadow), Layer = SortingLayer.Shadow });
        kite.Add<SortingGroup>(); // it belongs where its shadow lies, however high it flies
        var figure = new SceneObject("body", kite);
        var sheet = Assets.Get(KiteSprites.kite);
        figure.Build(sheet, KiteSprites.figure.Name);
        kite.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Wait");
        foreach (string light in new[] { "LightL", "LightR", "Heart" })
            new SceneObject("Glow", figure.Find(light)!) { LocalPosition = new(0, -18, -4) }
                .Add(new Lamp { Radius = 120, Color = new(0.2f, 0.15f, 0.07f), Flickers = true });
        showPhase(kite, 0);
        return kite;
    }

    /// <summary>What stands there after the fight: a kite on its string.</summary>
    public static SceneObject tied()
    {
        var kite = StandingThings.stand("Kite", null, 40);
        kite.Add(new Animator { Clips = Assets.Get(KiteSprites.kite).Clips }).Play(KiteSprites.tied.Name);
        return kite;
    }

    /// <summary>Shows it in a phase, 0 to 2.</summary>
    public static void showPhase(SceneObject kite, int phase)
    {
        var figure = kite.Find("body")!;
        for (int i = 0; i < Phases; i++) figure.Find($"Phase{i}")!.Active = i == phase;
    }

    /// <summary>The lanterns on its wings, whose alpha follows the kite's own.</summary>
    public static SpriteRenderer[] lights(SceneObject kite) => [.. new[] { "LightL", "LightR" }
        .Select(name => kite.Find("body")!.Find(name)!.Get<SpriteRenderer>()!)];

    public static SpriteRenderer shadow(SceneObject kite) => kite.Find("shadow")!.Get<SpriteRenderer>()!;
}
