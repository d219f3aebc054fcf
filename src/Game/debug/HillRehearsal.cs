namespace app.debug;

/// <summary>
/// The hill that got up shows all it can do, in each of its phases, with its true times and places but without hurting anybody: for those who work
/// on its looks. Runs can wait for an act by name: until act Punch1 2000 waits for the punch of the second phase.
/// </summary>
public sealed class HillRehearsal : Component
{
    const float FollowFrames = 4;

    static readonly Vector3 bodyRest = new(0, 208, 0), bed = new(0, 292, 0);

    readonly List<Hand> hands = [];
    SceneObject hill = null!;
    int phase;

    public string act { get; private set; } = "";

    sealed class Hand
    {
        public required SceneObject whole, fist;
        public required SceneObject[] arm;
        public required float side;
        public required Vector3[] offsets;
        public readonly Vector3[] speed = new Vector3[2];
        public Vector3 rest => new(side * 128, 160, 0);
        public void play(string clip, float fade = 4) => whole.Get<Animator>()!.CrossFade(Animator.Hash(clip), fade);
    }

    protected override void OnCreate()
    {
        RunState.offer("act", () => act);
        hill = Glinarz.body();
        stand(hill, bodyRest);
        foreach (bool isRight in new[] { true, false })
        {
            var whole = Glinarz.hand(isRight);
            var hand = new Hand
            {
                whole = whole, fist = whole.Find("body")!, side = isRight ? 1 : -1, offsets = Glinarz.armOffsets(isRight),
                arm = [.. new[] { BossSprites.lowerArm, BossSprites.upperArm }.Select(stone => StandingThings.stand(stone.Name, stone, 0))],
            };
            stand(whole, hand.rest);
            foreach (var stone in hand.arm) stand(stone, hand.rest);
            hands.Add(hand);
        }
        Run(rehearse);
    }

    void stand(SceneObject thing, Vector3 place)
    {
        thing.SetParent(Object, false);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
        (thing.Position, thing.Active) = (place, true);
    }

    /// <summary>The arms follow their hands, the upper stone later than the lower one.</summary>
    protected override void OnLateUpdate()
    {
        foreach (var hand in hands)
        {
            var joint = hand.fist.Position;
            for (int i = 0; i < 2; i++)
                joint = hand.arm[i].Position = SmoothDamp.step(hand.arm[i].Position, joint + hand.offsets[i], ref hand.speed[i], FollowFrames, 1);
        }
    }

    async Task rehearse()
    {
        Hand right = hands[0], left = hands[1];
        for (phase = 0; phase < 3; phase++)
        {
            await wake();
            await perform("Wait", () => Frames(110));
            await perform("Punch", () => Task.WhenAll(punch(right, 0), punch(left, 30)));
            await perform("Rock", () => Task.WhenAll(toss(left, 0), toss(right, 60)));
            await perform("Quake", quake);
            await perform("Whirl", whirl);
            await perform("Stagger", stagger);
        }
        await lieDown();
    }

    async Task lieDown()
    {
        act = "Die";
        foreach (var hand in hands) hand.play("Die");
        hill.Get<Animator>()!.CrossFade(Animator.Hash("Die"), 4);
        await Frames(140);
        foreach (var hand in hands)
            foreach (var part in hand.arm.Append(hand.whole)) part.Active = false;
        burst(BossSprites.fistImpact, bodyRest, 2);
        act = "Sleep";
        Glinarz.wake(hill, 0);
        for (int x = -8; x < 8; x++)
            for (int y = 8; y < 14; y++) GameManager.Instance?.CustomStage?.picture?.change(x, y, FloorKind.Way);
        hill.Position = bed;
        hill.Get<Animator>()!.Play("Sleep");
    }

    async Task perform(string name, Func<Task> task)
    {
        act = name + phase;
        await task();
        foreach (var hand in hands) hand.play("Wait", 10);
        await Task.WhenAll(hands.Select(hand => glide(hand.whole, hand.rest, 10)));
        await Frames(20);
    }

    async Task wake()
    {
        if (phase > 0)
        {
            act = "Wake" + phase;
            hill.Get<Animator>()!.CrossFade(Animator.Hash("Wake"), 4);
            await Frames(24);
        }
        Glinarz.wake(hill, phase);
        foreach (var hand in hands)
            foreach (var part in new[] { hand.fist, hand.arm[0], hand.arm[1] }) Glinarz.tint(part.Get<SpriteRenderer>()!, phase);
        if (phase == 0) return;
        burst(BossSprites.fistImpact, bodyRest - new Vector3(0, 8, 0), 1.8f);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 24, CameraShakeKind.Vertical);
        await Frames(46);
        hill.Get<Animator>()!.CrossFade(Animator.Hash("Wait"), 10);
    }

    /// <summary>Three blows, from the outside in. In the last phase the way takes half as long.</summary>
    async Task punch(Hand hand, int later)
    {
        int way = phase == 2 ? 11 : 21;
        await Frames(later + 1);
        hand.play(phase == 2 ? "AttackPunch_1" : "AttackPunch");
        foreach (int x in new[] { 192, 128, 64 })
        {
            Vector3 point = new(hand.side * x, 192, 0);
            await glide(hand.whole, point, way);
            await Frames(21);
            await glide(hand.whole, point + new Vector3(hand.side * 64, -192, 0), 11);
            land(hand, CameraShakeKind.Vertical, 24);
            await Frames(way);
        }
    }

    async Task toss(Hand hand, int later)
    {
        await Frames(later + 1);
        hand.play("AttackRock");
        await Frames(28);
        land(hand, CameraShakeKind.Random, 12);
        var rock = StandingThings.stand("Rock", BossSprites.rock, 0);
        stand(rock, hand.fist.Position);
        var picture = rock.Get<SpriteRenderer>()!;
        picture.Order = 1; // before the palm that carries it
        for (int i = 0; i < 50; i++, await NextFrame()) rock.Position = hand.fist.Position;
        picture.Order = 0;
        var goal = GameManager.Instance?.primaryPlayer?.cog ?? default;
        var step = Vector3.Normalize(goal - rock.Position) * 6;
        for (int i = 0; i < Vector3.Distance(goal, hand.rest) / 6; i++, await NextFrame())
        {
            rock.Position += step;
            rock.LocalEuler += new Vector3(0, 0, 11.5f);
        }
        burst(BossSprites.rockBurst, rock.Position);
        rock.Destroy();
    }

    async Task quake()
    {
        await Frames(20);
        foreach (var hand in hands) hand.play("Attack");
        await Frames(40);
        foreach (var hand in hands) land(hand, CameraShakeKind.Vertical, 24);
        for (int row = 0; row < 7; row++, await Frames(20))
            for (int i = -6; i < 6; i++) burst(BossSprites.eruptions[(i + 6 + row) % 3], new(32 * i + 16, 32 * (5 - row) + 16, 0));
    }

    /// <summary>The hands circle the body ever faster, then it lunges.</summary>
    async Task whirl()
    {
        var speeds = new Vector3[2];
        float angle = 0, spin = 0;
        var goal = bodyRest + Vector3.Normalize((GameManager.Instance?.primaryPlayer?.position ?? default) - bodyRest) * 192;
        foreach (var hand in hands) hand.play("AttackPunch");
        hill.Get<Animator>()!.CrossFade(Animator.Hash("AttackTackle"), 10);
        for (int frame = 0; frame < 360; frame++, await NextFrame())
        {
            angle += spin = MathF.Min(spin + 0.001f, 0.2f);
            if (frame is > 120 and <= 150) hill.Position = Vector3.Lerp(bodyRest, goal, 1 - MathF.Cos((frame - 120) / 30f * MathF.PI / 2));
            if (frame > 270) hill.Position = Vector3.Lerp(goal, bodyRest, MathF.Min(1, (frame - 270) / 60f));
            for (int i = 0; i < 2; i++)
            {
                var (sin, cos) = MathF.SinCos(angle + i * MathF.PI);
                hands[i].whole.Position = SmoothDamp.step(hands[i].whole.Position, hill.Position + new Vector3(cos, sin, 0) * 80, ref speeds[i], 2, 1);
            }
        }
        hill.Get<Animator>()!.CrossFade(Animator.Hash("Wait"), 10);
    }

    async Task stagger()
    {
        var body = hill.Get<Animator>()!;
        body.CrossFade(Animator.Hash("Damage"), 4);
        foreach (var hand in hands) hand.play("Damage");
        await Frames(120);
        body.CrossFade(Animator.Hash("Wait"), 10);
    }

    void land(Hand hand, CameraShakeKind kind, int frames)
    {
        burst(BossSprites.fistImpact, hand.whole.Position);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, frames, kind);
        SEManager.Instance?.RequestSE(SE.impact);
    }

    void burst(ClipId clip, Vector3 place, float size = 1) => Run(async () =>
    {
        var clips = Assets.Get(new SheetId(clip.Sheet)).Clips;
        var effect = StandingThings.stand(clip.Name, null, 0);
        effect.Add(new Animator { Clips = clips }).Play(clip.Name);
        stand(effect, place);
        effect.LocalScale = new(size);
        await Frames(clips.Find(clip.Name)!.Length);
        effect.Destroy();
    });

    async Task glide(SceneObject thing, Vector3 goal, int frames)
    {
        var start = thing.Position;
        for (int i = 1; i <= frames; i++, await NextFrame()) thing.Position = Vector3.Lerp(start, goal, i / (float)frames);
    }
}
