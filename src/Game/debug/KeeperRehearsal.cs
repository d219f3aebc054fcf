namespace app.debug;

/// <summary>
/// Somebody shows all that they can do, with true times and distances but without hurting anybody. Runs can wait for an act by name, as in
/// until act Dive1 2000.
/// </summary>
public abstract class KeeperRehearsal : Component
{
    const float Near = 64;

    public string act { get; protected set; } = "";

    protected static Vector3 hero => GameManager.Instance?.primaryPlayer?.position ?? default;

    protected override void OnCreate()
    {
        RunState.offer("act", () => act);
        Run(rehearse);
    }

    protected abstract Task rehearse();

    protected void stand(SceneObject thing, Vector3 place)
    {
        thing.SetParent(Object, false);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
        (thing.Position, thing.Active) = (place, true);
    }

    /// <summary>Plays a clip to its end, and does something on some of its frames.</summary>
    protected async Task perform(SceneObject who, string clip, params (int Frame, Action Does)[] beats)
    {
        var animator = who.Get<Animator>()!;
        animator.Play(clip);
        int length = animator.Clips.Find(clip)!.Length;
        for (int i = 0; i < length; i++, await NextFrame())
            foreach (var (frame, does) in beats)
                if (frame == i) does();
    }

    /// <summary>Turns to the hero, and answers the way there.</summary>
    protected static Vector3 face(SceneObject who)
    {
        var way = hero - who.Position;
        look(who, way.X);
        return way.Length() > 1 ? Vector3.Normalize(way) : new(1, 0, 0);
    }

    protected static void look(SceneObject who, float side) => who.LocalScale = new(side < 0 ? -1 : 1, 1, 1);

    protected static float side(SceneObject who) => who.LocalScale.X;

    protected void move(SceneObject thing, Vector3 way, int frames) => Run(() => glide(thing, way, frames));

    protected async Task glide(SceneObject thing, Vector3 way, int frames)
    {
        for (int i = 0; i < frames && thing.Exists(); i++, await NextFrame()) thing.Position += way / frames;
    }

    /// <summary>Comes to the hero, for so many frames at most.</summary>
    protected async Task chase(SceneObject who, string clip, float speed, int frames)
    {
        who.Get<Animator>()!.Play(clip);
        for (int i = 0; i < frames && Vector3.Distance(who.Position, hero) > Near; i++, await NextFrame()) who.Position += face(who) * speed;
    }

    /// <summary>Something that is seen once. White things take a tint.</summary>
    protected void burst(ClipId clip, Vector3 place, float size = 1, float side = 1, float turn = 0, Vector4? tint = null) => Run(async () =>
    {
        var effect = show(clip, place, turn);
        effect.Get<SpriteRenderer>()!.Color = tint ?? Vector4.One;
        effect.LocalScale = new(size * side, size, size);
        await Frames(Assets.Get(new SheetId(clip.Sheet)).Clips.Find(clip.Name)!.Length);
        effect.Destroy();
    });

    /// <summary>Something that flies, after a while, in a direction that is asked for only then.</summary>
    protected void shoot(ClipId clip, Vector3 place, int wait, int frames, float speed, Func<Vector3, float> direction, bool turns = true) => Run(async () =>
    {
        float now = direction(place);
        var shot = show(clip, place, turns ? now : 0);
        for (int i = 0; i < wait; i++, await NextFrame())
            if (turns) turn(shot, direction(place));
        now = direction(place);
        await glide(shot, new Vector3(MathF.Cos(now), MathF.Sin(now), 0) * speed * frames, frames);
        shot.Destroy();
    });

    protected static float toHero(Vector3 from) => MathF.Atan2(hero.Y - from.Y, hero.X - from.X);

    protected static void shake(int power = 4)
    {
        GameManager.Instance?.gameCamera?.RequestCameraShake(power, 12, CameraShakeKind.Random);
        SEManager.Instance?.RequestSE(SE.impact);
    }

    SceneObject show(ClipId clip, Vector3 place, float angle)
    {
        var effect = StandingThings.stand(clip.Name, null, 0);
        effect.Add(new Animator { Clips = Assets.Get(new SheetId(clip.Sheet)).Clips }).Play(clip.Name);
        stand(effect, place);
        turn(effect, angle);
        return effect;
    }

    static void turn(SceneObject thing, float angle) => thing.LocalEuler = thing.LocalEuler with { Z = angle * 180 / MathF.PI };
}
