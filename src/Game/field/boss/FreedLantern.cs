/*
 * Flies a freed lantern to its hook and leaves it hanging there. release builds the object with
 * its lamp, glitter and perhaps rays, and gives the component its start, goal and clock. From then
 * on OnUpdate works out place, tilt and rays from the time alone. The camera is told to watch in
 * release and let go in OnUpdate.
 */
namespace app;

/// <summary>The light that a Keeper has let go of. It rises, drifts to the hook that it once hung from, and lights the place; one can't but look after it.</summary>
[Runs(Phase.Effects)]
public sealed class FreedLantern : Component
{
    /// <summary>
    /// The last of the seven, counted from 0, and the only one with rays.
    /// </summary>
    const int Greatest = 6;
    /// <summary>
    /// HungFrames must lie beyond flight and stay together, 220, and far enough for the swaying to
    /// die down: at 600 less than a tenth of a degree is left.
    /// </summary>
    const float FlightFrames = 170, StayFrames = 50, HungFrames = 600, Height = 90, Sway = 9, Near = 1.3f;
    const float RaysBelowHook = 14, DawnFrames = 60, RayDegrees = 0.2f;

    static readonly ParticleSettings glitter = new()
    {
        Loops = true, Rate = 0.5f, Life = (30, 50), Most = 32, Radius = 8, Scatter = new(0.2f, 0.2f, 0), Velocity = new(0, -0.3f, 0),
        Sprites = EffectSprites.twinkles, Size = (0.4f, 0.9f), Colors = [new(1, 0.9f, 0.5f, 1), new(1, 0.7f, 0.3f, 0)], Shines = true,
    };

    Vector3 from, to;
    float time;
    SpriteRenderer? rays;

    static readonly Vector4 rayLight = new(1, 0.75f, 0.35f, 0.5f);

    /// <summary>One of the seven, by the order in which they come home. Guesses of the dark have none.</summary>
    public static void release(SceneObject parent, int which, Vector3 from, Vector3 hook, float size = 1)
    {
        if (GameManager.stageData is { isGuess: true }) return;
        // While a won fight is being restored, the lantern starts on its hook with the flight
        // behind it, and the camera is not called.
        bool isHome = EnemyManager.Instance is { isRestoring: true };
        if (isHome) from = hook;
        var lantern = new SceneObject("FreedLantern", parent) { Position = from, LocalScale = new(size) };
        lantern.SetWorldEuler(GameConstants.facingCamera);
        lantern.Add(new SpriteRenderer { Sprite = Assets.Get(ScenerySprites.lanterns[which]), Layer = SortingLayer.Effect });
        lantern.Add(new Lamp { Radius = 260, Color = new(0.4f, 0.28f, 0.1f), Flickers = true });
        lantern.Add(new ParticleSystem { Settings = glitter, Layer = SortingLayer.Effect });
        lantern.Add(new FreedLantern { from = from, to = hook, time = isHome ? HungFrames : 0, rays = which == Greatest ? addRays(lantern) : null });
        lantern.Active = true;
        if (!isHome) GameManager.Instance?.gameCamera?.watch(lantern, Near);
    }

    /// <summary>
    /// The default colour is fully transparent; OnUpdate brings the light up from there. Order -1
    /// keeps the rays behind the lantern.
    /// </summary>
    static SpriteRenderer addRays(SceneObject lantern) => new SceneObject("rays", lantern) { LocalPosition = new(0, -RaysBelowHook, 0) }
        .Add(new SpriteRenderer { Sprite = Assets.Get(InterfaceSprites.rays), Layer = SortingLayer.Effect, Order = -1, Shines = true, Color = default });

    protected override void OnUpdate()
    {
        time += DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        if (rays != null) (rays.Color, rays.Object.LocalEuler) = (rayLight * Math.Min(time / DawnFrames, 1), new(0, 0, time * RayDegrees));
        // share stops at 1 on arrival. settled is 1 during the flight and then fades: 90 frames
        // after arrival it is about 0.37, which leaves 3.3 of the 9 degrees.
        float share = Math.Min(time / FlightFrames, 1), settled = MathF.Exp(-MathF.Max(time - FlightFrames, 0) / 90);
        var place = Vector3.Lerp(from, to, MathUtil.ease(share, EaseMode.EaseInOut));
        // The sine is 0 at both ends and 1 halfway, so the arc is 90 high at frame 85 and still
        // ends on the hook.
        Object.Position = place + GameConstants.upright * (Height * MathF.Sin(MathF.PI * share));
        if (time > FlightFrames + StayFrames) GameManager.Instance?.gameCamera?.release(Object);
        Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, Sway * settled * MathF.Sin(time / 14)));
    }
}
