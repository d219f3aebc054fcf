using System.Diagnostics;
using app;

/// <summary>What a step of a full scene costs without any rules of the game: figures of 14 parts that run, quads that fly, and sparks.</summary>
public static class StepBench
{
    const int Figures = 100, Quads = 300, Emitters = 40, Idle = 10000, Steps = 600;

    public static void Run()
    {
        var world = new World();
        Fill(world);
        Report(world, $"step: {Figures} figures of 14 parts, {Quads} moving quads and {Emitters} emitters take");
        for (int i = 0; i < Idle; i++) new SceneObject("idle") { Active = true }.Add<Still>();
        Report(world, $"step: with {Idle} idle objects beside them");
        world.Close();
    }

    static void Report(World world, string what)
    {
        for (int i = 0; i < 3; i++) Walk(world); // until all of it is compiled well
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        double time = Enumerable.Range(0, 5).Min(_ => Walk(world)) / Steps;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Console.WriteLine($"{what} {time:0.00} ms ({time * 6:0.0} % of a frame), {bytes / (5 * Steps)} bytes allocated");
    }

    static double Walk(World world)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Steps; i++) world.Step();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static void Fill(World world)
    {
        var hero = Assets.Get(HeroSprites.sheet);
        var clips = hero.Clips.All.Where(clip => clip.Loops).ToArray();
        for (int i = 0; i < Figures; i++)
        {
            var figure = new SceneObject("figure") { LocalPosition = new(i % 10 * 40, i / 10 * 40, 0), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            figure.Build(hero, HeroSprites.rig.Name);
            var animator = figure.Add(new Animator { Clips = hero.Clips });
            figure.Active = true;
            animator.Play(clips[i % clips.Length].Name);
        }
        for (int i = 0; i < Quads; i++)
        {
            var quad = new SceneObject("quad") { Active = true };
            quad.Add(new SpriteRenderer { Sprite = Sprite.Missing });
            quad.Add(new Flight { Direction = new(MathF.Sin(i), MathF.Cos(i), 0) });
        }
        var sparks = new ParticleSettings { Loops = true, Rate = 1, Velocity = new(0, 1, 0), Scatter = new(1), Gravity = 0.1f };
        for (int i = 0; i < Emitters; i++) new SceneObject("sparks") { Active = true }.Add(new ParticleSystem { Settings = sparks });
    }

    sealed class Still : Component;

    sealed class Flight : Component
    {
        public Vector3 Direction { get; init; }

        protected override void OnUpdate()
        {
            Object.Position += Direction;
            Object.LocalEuler += Vector3.UnitZ;
        }
    }
}
