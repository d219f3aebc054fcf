/*
 * Builds the pictures, particles and lamps of the stoker and switches them by phase. body makes
 * all phases at once as named children, and showPhase finds them by name and turns on those that
 * fit; the names in both must therefore agree. The boss calls showPhase again when his looks
 * change, while asleep builds a separate object for after the fight.
 */
namespace app;

/// <summary>How Flaymer looks, the stoker in his own boiler, and what changes as he gets hotter.</summary>
public static class FlaymerLooks
{
    /// <summary>
    /// One lamp colour for each phase. The length also sets how many phases showPhase runs through.
    /// </summary>
    static readonly Vector3[] glow = [new(0.1f, 0.055f, 0.02f), new(0.15f, 0.08f, 0.03f), new(0.28f, 0.22f, 0.12f)];

    static readonly ParticleSettings smoke = new()
    {
        Loops = true, Rate = 0.16f, Life = (50, 80), Most = 24, Reach = new(5, 0, 0), Velocity = new(-0.2f, 0.9f, 0), Scatter = new(0.2f, 0.15f, 0),
        Size = (4, 7),
        Sizes = [0.6f, 1, 1.4f, 1], Colors = [new(0.36f, 0.32f, 0.4f, 0.9f), new(0.55f, 0.5f, 0.56f, 0.6f), new(0.7f, 0.66f, 0.7f, 0)],
    };

    /// <summary>From the second phase on his hat has no lid any more.</summary>
    static readonly ParticleSettings sparks = smoke with
    {
        Rate = 0.8f,
        Life = (24, 46),
        Most = 64,
        Velocity = new(-0.15f, 1.7f, 0),
        Scatter = new(0.4f, 0.4f, 0),
        Size = (3, 8),
        Sizes = [1, 0.8f, 0.4f, 0.2f],
        Colors = [new(1, 0.95f, 0.7f, 1), new(1, 0.62f, 0.2f, 1), new(0.8f, 0.2f, 0.16f, 0.9f)],
    };

    public static SceneObject body()
    {
        var stoker = new SceneObject("Flaymer") { LocalEuler = GameConstants.facingCamera };
        StandingThings.addShadow(stoker, 150);
        var figure = new SceneObject("body", stoker);
        figure.Add<SortingGroup>();
        var sheet = Assets.Get(StokerSprites.stoker);
        figure.Build(sheet, StokerSprites.figure.Name);
        stoker.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Wait");
        var pipe = figure.Find("Pipe")!;
        // Both hang on the pipe from the start; showPhase lets one of them be active at a time.
        foreach (var (name, settings) in new[] { ("Smoke", smoke), ("Sparks", sparks) }) new SceneObject(name, pipe)
            .Add(new ParticleSystem { Settings = settings });
        // One crown of flame for each phase after the first, on the pipe under its own name.
        foreach (var crown in StokerSprites.crowns)
        {
            var flame = new SceneObject(crown.Name, pipe);
            flame.Add(new SpriteRenderer { Order = -1 });
            flame.Add(new Animator { Clips = Assets.Get(new SheetId(crown.Sheet)).Clips }).Play(crown.Name);
        }
        // It gets no colour here, as showPhase gives it one.
        new SceneObject("Fire", stoker) { LocalPosition = new(14, 74, -6) }.Add(new Lamp { Radius = 210, Flickers = true });
        // Has to be last, since showPhase looks up the children made above and fails if one is
        // missing.
        showPhase(stoker, 0);
        return stoker;
    }

    /// <summary>What stands there after the fight: a stove, and a man asleep beside it.</summary>
    public static SceneObject asleep()
    {
        var stove = StandingThings.stand("Stove", null, 190);
        stove.Add(new Animator { Clips = Assets.Get(StokerSprites.stoker).Clips }).Play(StokerSprites.asleep.Name);
        // Across and Behind give the area in which SpriteTransparency applies.
        stove.Add(new SpriteTransparency { Across = (-84, 66), Behind = (0, 150) });
        new SceneObject("Embers", stove) { LocalPosition = new(0, 60, -4) }.Add(new Lamp { Radius = 110, Color = new(0.12f, 0.06f, 0.02f), Flickers = true });
        return stove;
    }

    /// <summary>Shows him in a phase, 0 to 2.</summary>
    public static void showPhase(SceneObject stoker, int phase)
    {
        // In phase 1, for example, Phase1, the sparks and crowns[0] are on, the smoke and
        // crowns[1] are off, and the fire takes glow[1].
        var figure = stoker.Find("body")!;
        for (int i = 0; i < glow.Length; i++) figure.Find($"Phase{i}")!.Active = i == phase;
        var pipe = figure.Find("Pipe")!;
        pipe.Find("Smoke")!.Active = phase == 0;
        pipe.Find("Sparks")!.Active = phase > 0;
        // Starts at 1 because phase 0 has no crown, so phase i uses crowns[i - 1].
        for (int i = 1; i < glow.Length; i++) pipe.Find(StokerSprites.crowns[i - 1].Name)!.Active = i == phase;
        stoker.Find("Fire")!.Get<Lamp>()!.Color = glow[phase];
    }
}
