namespace app.debug;

/// <summary>
/// A boss of one piece shows all it can do, in each of its phases, with its true times and places but without hurting anybody: for those who work on
/// its looks. Runs can wait for an act by name: until act Smash1 2000 waits for the blow of the second phase.
/// </summary>
public abstract class SoloRehearsal : Component
{
    protected const int Phases = 3;

    protected SceneObject boss { get; private set; } = null!;
    protected int phase { get; private set; }
    public string act { get; protected set; } = "";

    /// <summary>1 to the right, -1 to the left.</summary>
    protected int side { get; private set; } = 1;

    protected static Vector3 hero => GameManager.Instance?.primaryPlayer?.position ?? default;

    protected abstract SceneObject build();
    protected abstract void show(int phase);

    /// <summary>What it does in every phase.</summary>
    protected abstract Task perform();
    protected abstract Task end();

    protected override void OnCreate()
    {
        RunState.offer("act", () => act);
        stand(boss = build(), default);
        Run(async () =>
        {
            for (phase = 0; phase < Phases; phase++)
            {
                if (phase > 0) await wake();
                await perform();
            }
            await end();
        });
    }

    async Task wake()
    {
        act = "Wake" + phase;
        play("Wake");
        await Frames(24);
        show(phase);
        shake(4, 24);
        await Frames(46);
    }

    /// <summary>One act, and a rest after it.</summary>
    protected async Task play(string name, Func<Task> acted)
    {
        act = name + phase;
        await acted();
        play("Wait", 10);
        await Frames(20);
    }

    protected void play(string clip, float fade = 4) => boss.Get<Animator>()!.CrossFade(Animator.Hash(clip), fade);

    /// <summary>Turns towards a side, as the sign of a way to the right.</summary>
    protected void face(float right) => boss.LocalScale = new(side = right < 0 ? -1 : 1, 1, 1);

    protected async Task move(Vector3 way, int frames)
    {
        var start = boss.Position;
        for (int i = 1; i <= frames; i++, await NextFrame()) boss.Position = start + way * i / frames;
    }

    /// <summary>Plays an effect once, or for so many frames; it stays where it is, or goes with the boss.</summary>
    protected void burst(ClipId clip, Vector3 place, int frames = 0, bool follows = false, int way = 1) => Run(async () =>
    {
        var effect = make(clip, place, way);
        if (frames == 0) frames = Assets.Get(new SheetId(clip.Sheet)).Clips.Find(clip.Name)!.Length;
        var from = boss.Position;
        for (int i = 0; i < frames; i++, await NextFrame())
            if (follows) effect.Position = place + boss.Position - from;
        effect.Destroy();
    });

    protected SceneObject make(ClipId clip, Vector3 place, int way = 1)
    {
        var effect = StandingThings.stand(clip.Name, null, 0);
        effect.Add(new Animator { Clips = Assets.Get(new SheetId(clip.Sheet)).Clips }).Play(clip.Name);
        stand(effect, place);
        effect.LocalScale = new(way, 1, 1);
        return effect;
    }

    protected void stand(SceneObject thing, Vector3 place)
    {
        thing.SetParent(Object, false);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
        (thing.Position, thing.Active) = (place, true);
    }

    protected static void shake(float power, int frames, CameraShakeKind kind = CameraShakeKind.Vertical) =>
        GameManager.Instance?.gameCamera?.RequestCameraShake(power, frames, kind);

    /// <summary>From what stands on the ground to a point so far to the right of it and above it.</summary>
    protected static Vector3 up(float right, float high) => new(right, 0.87f * high, -0.5f * high);
}
