namespace app.debug;

/// <summary>The frozen river shows all it can do, in each state of thawing, and how it becomes a river again.</summary>
public sealed class RiverRehearsal : Stagehand
{
    const float down = -MathF.PI / 2, foot = 34; // so far below its hub a wheel touches the floor

    static readonly int[] order = [2, 3, 0, 5, 4, 1];

    readonly SceneObject[] wheels = new SceneObject[RiverSprites.wheels];
    readonly Vector3[] speeds = new Vector3[RiverSprites.wheels];
    readonly float[] spin = new float[RiverSprites.wheels], angle = new float[RiverSprites.wheels], wanted = new float[RiverSprites.wheels];
    float heading, tightness;
    int phase, next;

    protected override void setUp()
    {
        for (int i = 0; i < wheels.Length; i++)
        {
            stand(wheels[i] = Euroza.wheel(i), new(-120 - i * 32, 140, 0));
            wanted[i] = spin[i] = 0.05f;
        }
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < wheels.Length; i++)
        {
            spin[i] += Math.Clamp(wanted[i] - spin[i], -0.01f, 0.01f);
            angle[i] += spin[i];
            wheels[i].LocalEuler = new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(angle[i]));
            if (wheels[i].Find("order/figure/Spray") is { } spray) spray.LocalScale = new(Math.Clamp((spin[i] - 0.05f) / 0.45f, 0, 1));
        }
    }

    protected override async Task rehearse()
    {
        for (phase = 0; phase < 3; phase++)
        {
            if (phase > 0) await thaw();
            await perform("Wait", 0.05f, "Idle", () => patrol(240));
            await perform("Fall", 0.5f, null, fall);
            await perform("Rotate", 0.5f, null, rotate);
            await perform("Shoot", 0.5f, null, shoot);
            if (phase > 0) await perform("Boomerang", 0.5f, null, boomerang);
            await perform("Stagger", 0.01f, "Damage", () => Frames(120));
        }
        await comeHome();
    }

    async Task perform(string name, float speed, string? clip, Func<Task> task)
    {
        if (name != "Wait") await patrol(100);
        act = name + phase;
        for (int i = 0; i < wheels.Length; i++) tell(i, clip, speed);
        await task();
        for (int i = 0; i < wheels.Length; i++) tell(i, "Idle", 0.05f);
    }

    void tell(int wheel, string? clip, float speed)
    {
        wanted[wheel] = speed;
        if (clip != null) wheels[wheel].Get<Animator>()!.CrossFade(Animator.Hash(clip), 6);
    }

    /// <summary>The first wheel tours its points, the others trail behind it.</summary>
    async Task patrol(int frames)
    {
        tightness = 100;
        Array.Clear(speeds);
        for (int i = 0; i < frames; i++, await NextFrame())
        {
            var way = MillwheelLake.tour[next] - wheels[0].Position;
            wheels[0].Position = SmoothDamp.step(wheels[0].Position, MillwheelLake.tour[next], ref speeds[0], 60, 1);
            if (way.LengthSquared() <= 256) next = (next + 1) % MillwheelLake.tour.Length;
            else heading = MathUtil.rotateToward(heading, MathF.Atan2(way.Y, way.X), 0.05f);
            trail(32);
        }
    }

    void trail(float spacing)
    {
        tightness = MathF.Max(4, tightness - 1);
        for (int i = 1; i < wheels.Length; i++)
            wheels[i].Position = SmoothDamp.step(wheels[i].Position, wheels[i - 1].Position - VectorMath.unit(heading) * spacing, ref speeds[i],
            tightness, 1);
    }

    /// <summary>One after the other they hang overhead and come down.</summary>
    async Task fall()
    {
        var falls = new List<Task>();
        for (int i = 0; i < wheels.Length; i++, await Frames(20)) falls.Add(drop(i));
        await Task.WhenAll(falls);

        async Task drop(int i)
        {
            bool climbs = phase == 2;
            var wheel = wheels[i];
            tell(i, climbs ? "FallReverse" : "Fall", 0.5f);
            await glide(wheel, MillwheelLake.hooks[order[i]], 20);
            mark(wheel.Position - new Vector3(0, 320 + foot, 0), 70, 1);
            await Frames(50);
            SEManager.Instance?.RequestSE(SE.heavySwing);
            await glide(wheel, MillwheelLake.hooks[order[i]] - new Vector3(0, 320, 0), 20);
            burst(RiverSprites.splash, wheel.Position - new Vector3(0, foot, 0));
            shake(3, 16, CameraShakeKind.Vertical);
            if (climbs)
            {
                await Frames(50);
                await glide(wheel, MillwheelLake.hooks[order[i]], 34);
            }
            tell(i, "Idle", 0.05f);
        }
    }

    async Task center()
    {
        wheels[0].Position = SmoothDamp.step(wheels[0].Position, default, ref speeds[0], 14, 1);
        heading = MathUtil.rotateToward(heading, down, 0.2f);
        await NextFrame();
    }

    /// <summary>The first wheel sits in the middle, the others are its arm.</summary>
    async Task rotate()
    {
        tightness = 20;
        for (int i = 0; i < 30; i++, await center()) trail(48);
        for (int i = 0; i < wheels.Length; i++) tell(i, "Attack", 0.5f);
        float turning = 0;
        for (int i = 0, frames = 80 + phase * 60; i < frames || turning > 0; i++, await NextFrame())
        {
            turning = i < frames ? MathF.Min(turning + 0.001f, 0.1f) : turning - 0.001f;
            heading += turning;
            trail(48);
        }
    }

    async Task shoot()
    {
        for (int i = 0; i < wheels.Length; i++)
        {
            tell(i, i > 0 ? "Shoot" : phase == 2 ? "Trace" : "Idle", 0.5f);
            if (i > 0) Run(() => aim(wheels[i], MillwheelLake.stands[i], phase == 0 ? 2 : 3));
        }
        await Task.CompletedTask;
        float turn = heading;
        for (int i = 0, frames = phase == 0 ? 180 : 240; i < frames; i++)
            if (phase < 2) await center();
            else
            {
                var way = hero - wheels[0].Position;
                turn = MathUtil.rotateToward(turn, MathF.Atan2(way.Y, way.X), MathF.Min(0.025f, i * 0.0008f));
                wheels[0].Position += VectorMath.unit(turn) * MathF.Min(2.2f, i * 0.1f);
                await NextFrame();
            }
    }

    async Task aim(SceneObject wheel, Vector3 place, int shots)
    {
        await glide(wheel, place, 30);
        for (int i = 0; i < shots; i++)
        {
            await Frames(60);
            Run(() => fly(wheel.Position));
        }
    }

    async Task fly(Vector3 from)
    {
        var way = Vector3.Normalize(hero - from);
        var trout = show(RiverSprites.trout, from);
        trout.LocalEuler = new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(MathF.Atan2(way.Y, way.X)));
        for (int i = 0; i < 90; i++, await NextFrame()) trout.Position += way * 4;
        burst(RiverSprites.shatter, trout.Position);
        trout.Destroy();
    }

    /// <summary>They gather at one point, and each dashes at the hero and comes back.</summary>
    async Task boomerang()
    {
        var dashes = new List<Task>();
        for (int i = 0; i < wheels.Length; i++, await Frames(20)) dashes.Add(dash(i));
        await Task.WhenAll(dashes);

        async Task dash(int i)
        {
            Vector3 home = new(0, 160, 0);
            tell(i, "Boomerang", 0.5f);
            await glide(wheels[i], home, 30);
            await Frames(45);
            await glide(wheels[i], home + Vector3.Normalize(hero - home) * 320, 30);
            await glide(wheels[i], home, 50);
        }
    }

    /// <summary>Between two phases: it shudders, cracks, and water bursts out of every wheel.</summary>
    async Task thaw()
    {
        act = "Thaw" + phase;
        for (int i = 0; i < wheels.Length; i++) tell(i, "Damage", 0.5f);
        await Frames(24);
        for (int i = 0; i < wheels.Length; i++, await Frames(5))
        {
            Euroza.thaw(wheels[i], i, phase);
            burst(RiverSprites.shatter, wheels[i].Position, 1.6f);
            burst(RiverSprites.thaw, wheels[i].Position - new Vector3(0, foot, 0));
        }
        shake(4, 24, CameraShakeKind.Random);
    }

    /// <summary>The ice lets go, the wheels are wheels and turn where they belong, and the river runs.</summary>
    async Task comeHome()
    {
        act = "Die";
        for (int i = 0; i < wheels.Length; i++)
        {
            tell(i, "Die", 0.05f);
            burst(RiverSprites.thaw, wheels[i].Position - new Vector3(0, foot, 0), 1.2f);
        }
        await Frames(60);
        MillwheelLake.run();
        for (int i = 0; i < wheels.Length; i++)
        {
            var wheel = StandingThings.stand("Mill wheel", RiverSprites.millWheel(i), 0);
            stand(wheel, wheels[i].Position);
            wheels[i].Active = false;
            wheels[i] = wheel;
            Run(() => glide(wheel, MillwheelLake.hub(i), 70));
            await Frames(8);
        }
        await Frames(80);
        act = "Home";
    }
}
