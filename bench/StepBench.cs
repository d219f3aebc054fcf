/*
 * Fills a world with animated figures, moving quads and sparks and measures its step, its picture,
 * and the step again beside 10,000 idle objects. Fill builds the scene once, and the measurements
 * follow in an order that matters, as the idle objects stay once added. Report does the repeating
 * and printing, and ScreenBench uses it too.
 */
using app;

/// <summary>
/// What a step of a full scene costs without any rules of the game, and what its picture costs before the graphics card has its turn: figures of
/// 14 parts that run, quads that fly, and sparks.
/// </summary>
public static class StepBench
{
    const int Figures = 100, Quads = 300, Emitters = 40, Idle = 10000, Steps = 600;

    public static void Run()
    {
        var world = new World();
        var camera = new SceneObject("camera") { LocalPosition = new(200, 0, -350), LocalEuler = new(Camera.FieldTilt, 0, 0), Active = true }.Add<Camera>();
        var batch = new Batch();
        Fill();
        Report($"step: {Figures} figures of 14 parts, {Quads} moving quads and {Emitters} emitters take", () => world.Step());
        Report("step: their picture takes", () =>
        {
            batch.Begin();
            world.Renderers.Draw(batch, camera.View);
        });
        // The difference between the next figure and the first is what objects cost that have a
        // component but no work.
        for (int i = 0; i < Idle; i++) new SceneObject("idle") { Active = true }.Add<Still>();
        Report($"step: with {Idle} idle objects beside them a step takes", () => world.Step());
        world.Close();
    }

    /// <summary>
    /// Runs the work three times unmeasured and five times measured, prints the best time of one
    /// call and returns it in milliseconds, so that callers can compare results. steps is the
    /// number of calls in a round and must be above zero.
    /// </summary>
    public static double Report(string what, Action work, int steps = Steps)
    {
        for (int i = 0; i < 3; i++) Time(work, steps); // until all of it is compiled well
        // Counts only this thread, so what the work allocates on others doesn't appear.
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        double time = double.MaxValue;
        for (int i = 0; i < 5; i++) time = Math.Min(time, Time(work, steps));
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        // The time is the best round's, but the bytes are the average over all five, rounded down;
        // a few bytes per round therefore print as 0.
        Console.WriteLine($"{what} {time:0.00} ms ({time * 6:0.0} % of a frame), {bytes / (5 * steps)} bytes allocated");
        return time;
    }

    static double Time(Action work, int steps) => Watch.Time(() =>
    {
        for (int i = 0; i < steps; i++) work();
    }) / steps;

    static void Fill()
    {
        var hero = Assets.Get(HeroSprites.sheet);
        // Only clips that loop are used; others would end, and their figures would cost less as
        // the measurement goes on.
        var clips = hero.Clips.All.Where(clip => clip.Loops).ToArray();
        for (int i = 0; i < Figures; i++)
        {
            // Rows of ten, 40 apart: figure 37 stands at 280, 120.
            var figure = new SceneObject("figure") { LocalPosition = new(i % 10 * 40, i / 10 * 40, 0), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            figure.Add<SortingGroup>();
            figure.Build(hero, HeroSprites.rig.Name);
            var animator = figure.Add(new Animator { Clips = hero.Clips });
            figure.Active = true;
            animator.Play(clips[i % clips.Length].Name);
        }
        for (int i = 0; i < Quads; i++)
        {
            var quad = new SceneObject("quad") { LocalPosition = new(i % 30 * 13, i / 30 * 13, 0), Active = true };
            quad.Add(new SpriteRenderer { Sprite = Sprite.Missing });
            quad.Add(new Flight { Start = i });
        }
        // One settings object serves all the emitters, so a change to it would reach each of them.
        var sparks = new ParticleSettings { Loops = true, Rate = 1, Velocity = new(0, 1, 0), Scatter = new(1), Gravity = 0.1f };
        for (int i = 0; i < Emitters; i++)
            new SceneObject("sparks") { LocalPosition = new(i * 10, 100, 0), Active = true }.Add(new ParticleSystem { Settings = sparks });
    }

    sealed class Still : Component;

    /// <summary>Flies to and fro, so that it stays in the picture.</summary>
    sealed class Flight : Component
    {
        /// <summary>
        /// Shifts the phase, so that neighbouring quads don't move in step.
        /// </summary>
        public int Start { get; init; }

        protected override void OnUpdate()
        {
            // A sine added up over its period of about 63 steps comes back to nearly zero, so the
            // quad swings over a width of about 20 and doesn't drift away.
            Object.Position += new Vector3(MathF.Sin((World.Steps + Start) * 0.1f), 0, 0);
            Object.LocalEuler += Vector3.UnitZ;
        }
    }
}
