namespace app.debug;

/// <summary>
/// What rehearsals of bosses have in common: they only act, with true times and places, and hurt nobody. Runs can wait for an act by name.
/// </summary>
public abstract class Stagehand : Component
{
    public string act { get; protected set; } = "";

    protected static Vector3 hero => GameManager.Instance?.primaryPlayer?.cog ?? default;

    protected override void OnCreate()
    {
        RunState.offer("act", () => act);
        setUp();
        Run(rehearse);
    }

    protected abstract void setUp();
    protected abstract Task rehearse();

    protected void stand(SceneObject thing, Vector3 place)
    {
        thing.SetParent(Object, false);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
        (thing.Position, thing.Active) = (place, true);
    }

    protected void burst(ClipId clip, Vector3 place, float size = 1) => Run(async () =>
    {
        var effect = show(clip, place, size);
        await Frames(Assets.Get(new SheetId(clip.Sheet)).Clips.Find(clip.Name)!.Length);
        effect.Destroy();
    });

    protected SceneObject show(ClipId clip, Vector3 place, float size = 1)
    {
        var effect = StandingThings.stand(clip.Name, null, 0);
        effect.Add(new Animator { Clips = Assets.Get(new SheetId(clip.Sheet)).Clips }).Play(clip.Name);
        stand(effect, place);
        effect.LocalScale = new(size);
        return effect;
    }

    /// <summary>A disc on the floor that fills up until the blow falls there.</summary>
    protected void mark(Vector3 place, int frames, float size) => Run(async () =>
    {
        var disc = show(EffectSprites.marker, place, size);
        disc.SetWorldEuler(default);
        disc.Get<SpriteRenderer>()!.Layer = SortingLayer.Shadow;
        disc.Get<Animator>()!.Speed = Assets.Get(new SheetId(EffectSprites.marker.Sheet)).Clips.Find(EffectSprites.marker.Name)!.Length / (float)frames;
        await Frames(frames);
        disc.Destroy();
    });

    protected async Task glide(SceneObject thing, Vector3 goal, int frames)
    {
        var start = thing.Position;
        for (int i = 1; i <= frames; i++, await NextFrame()) thing.Position = Vector3.Lerp(start, goal, i / (float)frames);
    }

    protected static void shake(float power, int frames, CameraShakeKind kind) => GameManager.Instance?.gameCamera?.RequestCameraShake(power, frames, kind);
}
