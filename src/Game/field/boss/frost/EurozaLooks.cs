namespace app;

/// <summary>How the river looks: six wheels, each an object of its own that is moved and spun.</summary>
public static class EurozaLooks
{
    public const float foot = 34; // so far below its hub a wheel touches the floor
    const float ahead = 3; // the first wheels hide those that trail beside them, not the other way round

    static readonly Vector3[] glow = [default, new(0.01f, 0.03f, 0.04f), new(0.02f, 0.06f, 0.1f)];

    /// <summary>The ice melts off a wheel; one comes down.</summary>
    public static readonly ParticleSettings
        melting = PooledTemplates.once(RiverSprites.thaw), landing = PooledTemplates.once(RiverSprites.splash),
        cracking = PooledTemplates.once(RiverSprites.shatter) with { Size = 1.6f };

    /// <summary>Where a jet of frost leaves the head. White would not be seen on the ice.</summary>
    public static readonly ParticleSettings spray = new()
    {
        Loops = true, Rate = 0.8f, Life = (14, 24), Most = 32, Radius = 6, Outward = (1.2f, 3), Velocity = new(0, 0, -0.8f), Gravity = 0.08f,
        Sprites = EffectSprites.twinkles, Size = (0.7f, 1.3f), Colors = [new(0.3f, 0.7f, 1, 1), new(0.3f, 0.7f, 1, 1), new(0.5f, 0.8f, 1, 0)],
    };

    /// <summary>
    /// Wheel 0 leads and has the face. "order/body/figure/Spray" is to grow from nothing to its full size with the speed of the spin.
    /// </summary>
    public static SceneObject wheel(int index)
    {
        var wheel = new SceneObject("Euroza" + index) { LocalEuler = GameConstants.facingCamera };
        var order = new SceneObject("order", wheel);
        order.Add<SortingGroup>();
        var body = new SceneObject("body", order);
        var figure = new SceneObject("figure", body);
        var sheet = Assets.Get(RiverSprites.river);
        figure.Build(sheet, RiverSprites.figure(index, 0).Name);
        wheel.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Idle");
        wheel.Add(new LevelFigure
        {
            figure = figure, order = order, nearer = foot + (RiverSprites.wheels - index) * ahead,
            spinning = [figure.Find("Wheel")!, figure.Find("Whirl")!, figure.Find("Spray")!],
        });
        wheel.Add(new Lamp { Radius = index == 0 ? 170 : 110 });
        showPhase(wheel, index, 0);
        return wheel;
    }

    public static void addShadow(SceneObject figure, int index)
    {
        StandingThings.addShadow(figure, index == 0 ? 130 : 96);
        figure.Find("shadow")!.LocalPosition = new(0, index == 0 ? -56 : -46, 0);
    }

    /// <summary>Shows a wheel in a phase, 0 to 2: all ice, floes on open water, a river in a hurry.</summary>
    public static void showPhase(SceneObject wheel, int index, int phase)
    {
        wheel.Find("order/body/figure")!.Dress(Assets.Get(RiverSprites.river), RiverSprites.figure(index, phase).Name);
        wheel.Get<Lamp>()!.Color = glow[phase];
    }
}
