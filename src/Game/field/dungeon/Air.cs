namespace app;

/// <summary>What drifts through the air of the regions. It follows the camera, and stays where it is when the camera moves on.</summary>
public static class Air
{
    /// <summary>From the camera to the middle of the picture, a little above the ground.</summary>
    static readonly Vector3 middle = new(0, 0, 370);

    /// <summary>Beyond the edges of a very wide window, or the wind would leave one of them empty.</summary>
    static readonly Vector3 reach = new(430, 190, 20), level = -GameConstants.facingCamera;

    public static readonly ParticleSettings
        pollen = drift(0.26f, 200, new(0.2f, -0.1f, 0.05f)) with { Size = (0.8f, 1.7f), Colors = fading(0.5f, 0.48f, 0.3f), Shines = true },
        snow = drift(1.56f, 260, new(-0.35f, -0.3f, 0.45f)) with { Scatter = new(0.2f, 0.1f, 0.1f), Size = (1.6f, 3.4f), Colors = fading(1, 1, 1) },
        dust = drift(0.16f, 260, new(0.05f, 0.03f, 0.08f)) with { Size = (0.8f, 1.4f), Colors = fading(0.4f, 0.36f, 0.3f), Shines = true },
        embers = drift(0.4f, 150, new(0.15f, 0.1f, -0.5f)) with
        {
            Scatter = new(0.3f, 0.2f, 0.2f),
            Size = (1, 2),
            Colors = fading(1, 0.5f, 0.15f),
            Shines = true,
        },
        sand = drift(1.8f, 120, default) with { Scatter = new(0.3f, 0.2f, 0.1f), Size = (1.4f, 2.6f), Colors = fading(1, 0.9f, 0.66f) },
        fireflies = drift(0.16f, 300, default) with
        {
            Scatter = new(0.25f, 0.2f, 0.1f),
            Size = (1.4f, 2.4f),
            Colors = blinking(0.5f, 0.9f, 0.6f),
            Shines = true,
        },
        leaves = drift(0.08f, 320, new(0.5f, -0.25f, 0.25f)) with
        {
            Sprites = EffectSprites.leaves,
            Size = (0.5f, 0.8f),
            Spin = (-3, 3),
            Colors = fading(1, 1, 1),
        },
        ash = drift(0.46f, 260, new(0.25f, -0.15f, 0.15f)) with { Scatter = new(0.2f, 0.1f, 0.1f), Size = (1, 2), Colors = fading(0.55f, 0.52f, 0.55f) },
        glitter = drift(0.33f, 70, default) with { Sprites = EffectSprites.twinkles, Size = (0.3f, 0.7f), Colors = fading(0.6f, 0.9f, 1), Shines = true };

    /// <summary>Whoever is pushed sees by what.</summary>
    static readonly ParticleSettings gusts = new()
    {
        Loops = true, Rate = 0.52f, Life = (40, 60), Most = 42, Reach = reach, Velocity = new(9, 0, 0), Scatter = new(2, 0.3f, 0),
        Sprites = KiteSprites.gusts[..2], Colors = [new(1, 1, 1, 0), Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    /// <summary>What hangs in the air while the hero holds the time of all others.</summary>
    static readonly ParticleSettings held = drift(0.8f, 90, default) with { Sprites = EffectSprites.twinkles, Size = (0.3f, 0.6f), Colors = fading(0.5f, 0.75f, 1), Shines = true };

    /// <param name="isWindy">Each gust takes it along.</param>
    public static SceneObject of(ParticleSettings settings, bool isWindy)
    {
        var air = new SceneObject("Air") { LocalPosition = middle, LocalEuler = level };
        var field = isWindy ? air.Add<ForceField>() : null;
        if (field != null)
        {
            var gust = new SceneObject("Gust", air).Add(new ParticleSystem { Settings = gusts, Layer = SortingLayer.Effect, StartsByItself = false });
            air.Add(new WindController { Field = field, Gust = gust });
        }
        air.Add(new ParticleSystem { Settings = settings, Layer = SortingLayer.Effect, Field = field });
        return air;
    }

    /// <summary>A storm that lights up the ground. It goes all the way along with the camera, so it never comes nearer.</summary>
    public static SceneObject lightning()
    {
        const float before = -43, high = -544;
        var sky = new SceneObject("Lightning") { LocalPosition = new(0, 0, high), LocalEuler = GameConstants.facingCamera };
        sky.Add(new DelayTrace { Rate = 1, OffsetY = before, NoLoop = true });
        sky.Add(new LightningController { Lightnings = [flash(), flash()] });
        return sky;

        SpriteRenderer flash() => new SceneObject("Flash", sky)
            .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Size = new(900, 420), Shines = true, Brightness = 0.2f, Layer = SortingLayer.Effect });
    }

    public static ParticleSystem heldTime(SceneObject camera) => new SceneObject("HeldTime", camera) { LocalEuler = level }
        .Add(new ParticleSystem { Settings = held, Layer = SortingLayer.Effect, StartsByItself = false });

    static ParticleSettings drift(float rate, float life, Vector3 velocity) =>
        new() { Loops = true, Passed = life, Rate = rate, Life = (life * 0.7f, life), Most = 360, Reach = reach, Velocity = velocity };

    static Vector4[] fading(float r, float g, float b) => [new(r, g, b, 0), new(r, g, b, 1), new(r, g, b, 1), new(r, g, b, 0)];
    static Vector4[] blinking(float r, float g, float b) => [.. Enumerable.Range(0, 9).Select(i => new Vector4(r, g, b, i % 2))];
}
