/*
 * Brings the chandelier back as scenery, driven by one clock counted in game frames. The release
 * method builds it and sets the clock, OnCreate gathers its pictures and hides them, and OnUpdate
 * derives fade, place, candles and light from the clock. While a restore is under way the clock
 * starts at 600, past the whole show, so the lamp hangs lit at its hook at once.
 */
namespace app;

/// <summary>The chandelier, whole again. It drifts to the middle of the hall, where somebody has found it a hook, and lights its candles for the dance.</summary>
[Runs(Phase.Effects)]
public sealed class HungLamp : Component
{
    const float AppearFrames = 50, WayFrames = 130, Between = 16, StayFrames = 60, HungFrames = 600, Near = 1.5f, Wide = 420;

    static readonly Vector3 glow = new(0.3f, 0.2f, 0.1f);

    readonly List<SpriteRenderer> pictures = [];
    SpriteRenderer shadow = null!;
    CandleRing candles = null!;
    SpriteTransparency? veil;
    Lamp light = null!;
    Vector3 from;
    float time, shade;

    public required Vector3 hook { get; init; }

    public static void release(SceneObject parent, Vector3 from, Vector3 hook)
    {
        bool isHung = EnemyManager.Instance is { isRestoring: true };
        var lamp = LustrelLooks.body();
        lamp.SetParent(parent, false);
        LustrelLooks.showPhase(lamp, 1);
        lamp.Get<Animator>()!.Play("Hang");
        lamp.Add(new HungLamp { hook = hook, time = isHung ? HungFrames : 0 });
        (lamp.Position, lamp.Active) = (isHung ? hook : from, true);
        if (!isHung) GameManager.Instance?.gameCamera?.watch(lamp, Near);
    }

    protected override void OnCreate()
    {
        (candles, light, from) = (LustrelLooks.ringOf(Object), Object.Get<Lamp>()!, Object.Position);
        candles.speed = 0.003f;
        Object.Find("Figure/Body")!.GetAllBelow(pictures);
        Object.Find("Figure/Ring")!.GetAllBelow(pictures, true); // with the flames
        shadow = Object.Find("shadow")!.Get<SpriteRenderer>()!;
        // Read before fade(0) overwrites it; read later it would be 0 and the shadow would never
        // show.
        shade = shadow.Alpha;
        if (time > 0) return;
        fade(0);
        light.Color = default; // it is seen once before its first update
    }

    protected override void OnUpdate()
    {
        time += DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        // The 10 extra frames let an update land past AppearFrames and set the alpha to exactly 1,
        // even if none hits 50 itself.
        if (time < AppearFrames + 10) fade(Math.Min(time / AppearFrames, 1));
        Object.Position = Vector3.Lerp(from, hook, MathUtil.ease(Math.Min(time / WayFrames, 1), EaseMode.EaseInOut));
        if (time >= WayFrames) veil ??= Object.Add(new SpriteTransparency { Pictures = [.. pictures], Across = (-80, 80), Behind = (10, 170) });
        // At time 172 this is 42 / 16 = 2.625: two candles burn, while the light already has 2.625
        // fifths of its glow.
        float lit = Math.Clamp((time - WayFrames) / Between, 0, LustrelLooks.shots);
        candles.lit = (int)lit;
        (light.Color, light.Radius) = (glow * (lit / LustrelLooks.shots), Wide);
        if (time > WayFrames + LustrelLooks.shots * Between + StayFrames) GameManager.Instance?.gameCamera?.release(Object);
    }

    void fade(float alpha)
    {
        foreach (var picture in pictures) picture.Alpha = alpha;
        shadow.Alpha = alpha * shade;
    }
}
