namespace app.debug;

/// <summary>
/// The winch tower shows all it can do, in both of its forms, with its true times and places but without hurting anybody: for those who work on its
/// looks. Runs can wait for an act by name: until act Smash1 4000 waits for the smash of the second phase, until act Star 9000 for the first attack
/// of the eye.
/// </summary>
public sealed class WinchRehearsal : Component
{
    static readonly Vector3 stand = new(0, 270, 0), mouth = new(0, 0.866f * 46, -23), hand = new(150, 200, 0), smashed = new(8, -96, 0);

    /// <summary>There the eye's pupil lies where its lasers begin.</summary>
    static readonly Vector3 middle = new(0, 192, 0);

    readonly SceneObject[] arms = new SceneObject[2], tail = new SceneObject[8];
    readonly SlackRope[] ropes = new SlackRope[2];
    readonly Vector3[] tailSpeed = new Vector3[8];
    SceneObject tower = null!, head = null!, glint = null!;
    SceneObject? eye, ball;
    Vector3 eyeOffset, eyeSpeed, coreSpeed;
    float headAngle, headSpeed, hover, hoverDelay;
    bool hangs;

    /// <summary>Where the eye glides; none while it hovers on its path.</summary>
    Vector3? goal;

    public string act { get; private set; } = "";

    static Vector3 hero => GameManager.Instance?.primaryPlayer?.position ?? default;

    protected override void OnCreate()
    {
        RunState.offer("act", () => act);
        glint = place(StandingThings.stand("Glint", null, 0), TheWinch.shaft);
        glint.Get<SpriteRenderer>()!.Layer = SortingLayer.Shadow;
        tower = place(Judarl.tower(), stand);
        head = Judarl.head(tower);
        for (int i = 0; i < 2; i++) arms[i] = place(Judarl.arm(i == 0), hand with { X = i == 0 ? hand.X : -hand.X });
        Run(rehearse);
    }

    SceneObject place(SceneObject thing, Vector3 at)
    {
        thing.SetParent(Object, false);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
        (thing.Position, thing.Active) = (at, true);
        return thing;
    }

    static void play(SceneObject thing, string clip, float fade = 4) => thing.Get<Animator>()!.CrossFade(Animator.Hash(clip), fade);

    async Task rehearse()
    {
        for (int phase = 0; phase < 3; phase++)
        {
            await wake(phase);
            await perform("Wait" + phase, () => Frames(120));
            await perform("Smash" + phase, () => Task.WhenAll(smash(0, 0), smash(1, 60)));
            await perform("Sphere" + phase, () => Task.WhenAll(sphere(0, 0), sphere(1, 50)));
            if (phase > 0) await perform("Beam" + phase, () => Task.WhenAll(beam(0, 0), beam(1, 15)));
            if (phase == 2) await perform("HeadBeam", headBeam);
            await perform("Stagger" + phase, stagger);
        }
        await fall();
        await rise();
        await perform("Hover", () => Frames(400));
        await perform("Star", star);
        await perform("Needle", needle);
        await perform("Wings", wings);
        await perform("Woken", async () =>
        {
            foreach (var arm in arms) play(arm, "Wakeup");
            await Frames(180);
            await Task.WhenAll(star(), sphere(0, 10), sphere(1, 60));
        });
        await perform("Hurt", async () =>
        {
            play(eye!, "Damage");
            foreach (var arm in arms) play(arm, "Damage");
            await Frames(150);
        });
        await foldIn();
    }

    async Task perform(string name, Func<Task> task)
    {
        act = name;
        await task();
        if (eye.Exists()) play(eye!, "Wait", 10);
        (goal, hover, hoverDelay) = (null, 0, 30);
        if (eye == null || name is "Woken" or "Hurt") foreach (var arm in arms) play(arm, "Wait", 10);
        await Frames(30);
    }

    async Task wake(int phase)
    {
        if (phase > 0)
        {
            act = "Wake" + phase;
            play(tower, "Wake");
            await Frames(24);
            burst(JudarlSprites.shed, stand + mouth, 1.5f);
            GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12, CameraShakeKind.Random);
            glint.Get<SpriteRenderer>()!.Sprite = Assets.Get(JudarlSprites.glints[phase - 1]);
        }
        Judarl.wake(tower, phase);
        foreach (var arm in arms) Judarl.tint(arm, phase);
        if (phase > 0) await Frames(56);
        play(tower, "Wait", 10);
    }

    async Task smash(int arm, int later)
    {
        await Frames(later + 1);
        play(arms[arm], "AttackA");
        await Frames(56);
        burst(JudarlSprites.smash, arms[arm].Position + smashed with { X = arm == 0 ? smashed.X : -smashed.X });
        shake(4);
        SEManager.Instance?.RequestSE(SE.impact);
        await Frames(56);
    }

    async Task sphere(int arm, int later)
    {
        await Frames(later + 1);
        play(arms[arm], "AttackB");
        var ball = show(JudarlSprites.sphere, arms[arm].Position + new Vector3(arm == 0 ? 36 : -36, -8, 0));
        for (int i = 1; i <= 45; i++, await NextFrame()) ball.LocalScale = new(MathF.Sin(MathF.Min(1, i / 30f) * MathF.PI / 2));
        shake(4);
        await fly(ball, Vector3.Normalize(hero - ball.Position) * 4, 120);
    }

    async Task beam(int arm, int later)
    {
        await Frames(later + 1);
        play(arms[arm], "AttackCStart");
        await Frames(49);
        play(arms[arm], "AttackC");
        var beam = show(JudarlSprites.armBeam, arms[arm].Position, 90);
        for (int i = 1; i <= 14; i++, await NextFrame()) size(beam, MathF.Min(i * 0.0625f, 1) * 255 + 1, 32);
        shake(2);
        Run(() => fly(beam, new(arm == 0 ? 5 : -5, 0, 0), 80));
        await Frames(30);
        play(arms[arm], "AttackCEnd");
        await Frames(30);
    }

    /// <summary>It grows for 30 frames, burns for 150 where its end follows the hero, and closes.</summary>
    async Task headBeam()
    {
        play(head, "Beam");
        Vector3 aim = hero, speed = default;
        SceneObject beam = show(JudarlSprites.headBeam, stand + mouth), scorch = show(JudarlSprites.scorch, aim);
        scorch.Active = false;
        beam.Get<SpriteRenderer>()!.Layer = SortingLayer.Effect; // out of the mouth, not out of the back of the head
        for (int i = 0; i < 210; i++, await NextFrame())
        {
            aim = SmoothDamp.step(aim, hero, ref speed, 30, 1);
            var way = aim - beam.Position;
            size(beam, new Vector2(way.X, way.Y).Length() * MathF.Min(1, i / 30f), 32);
            beam.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI));
            beam.LocalScale = new(1, MathF.Min(1, (210 - i) / 30f), 1);
            (scorch.Position, scorch.Active) = (aim, i is >= 30 and < 180);
            if (i % 10 == 0) shake(2);
        }
        beam.Destroy();
        scorch.Destroy();
        play(head, "Wait", 10);
    }

    async Task stagger()
    {
        play(tower, "Damage");
        play(head, "Damage");
        foreach (var arm in arms) play(arm, "Damage");
        await Frames(180);
        play(tower, "Wait", 10);
        play(head, "Wait", 10);
    }

    async Task fall()
    {
        act = "Fall";
        play(tower, "Die");
        play(head, "Die");
        foreach (var arm in arms) play(arm, "Die");
        await Frames(120);
        play(tower, "Broken");
        head.Active = false;
    }

    /// <summary>It waits in the shaft for 120 frames and comes up in 300.</summary>
    async Task rise()
    {
        act = "Rise";
        eye = place(Judarl.eye(), TheWinch.shaft);
        ball = eye.Find("body/Hang/Eyeball")!;
        for (int i = 0; i < tail.Length; i++) (tail[i] = eye.Find("Tail" + i)!).Active = false;
        for (int i = 0; i < 420; i++, await NextFrame())
        {
            eye.Position = Vector3.Lerp(TheWinch.shaft, new(0, 280, 0), MathF.Sin(Math.Clamp((i - 120) / 300f, 0, 1) * MathF.PI / 2));
            if (i == 130) glint.Active = false;
        }
        foreach (var piece in tail) (piece.Position, piece.Active) = (eye.Position, true);
        for (int i = 0; i < 2; i++) ropes[i] = Judarl.rope(Object, i == 0);
        hangs = true;
    }

    /// <summary>Six shots in six frames, each from the tip of a shutter; three times.</summary>
    async Task star()
    {
        play(eye!, "AttackA");
        for (int volley = 0; volley < 3; volley++)
        {
            await Frames(60);
            for (int i = 0; i < 6; i++, await NextFrame())
            {
                float angle = i * MathF.PI / 3 + MathF.PI / 6;
                Vector3 way = new(MathF.Cos(angle), MathF.Sin(angle), 0);
                var shot = show(JudarlSprites.shot, eye!.Position + new Vector3(0, 48, 0) + way * 100, angle * 180 / MathF.PI);
                Run(() => fly(shot, way * 4, 130));
            }
        }
        await Frames(18);
    }

    async Task needle()
    {
        goal = middle;
        play(eye!, "AttackB");
        await Frames(60);
        for (int i = 0; i < 3; i++, await Frames(51))
        {
            var way = hero - eye!.Position;
            Run(() => laser(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI));
        }
    }

    /// <summary>A thin line for 20 frames, then it opens, burns for 10, and closes.</summary>
    async Task laser(float degrees)
    {
        var beam = show(JudarlSprites.eyeBeam, new(0, 240, -9), degrees);
        size(beam, 900, 48);
        beam.Get<SpriteRenderer>()!.Layer = SortingLayer.Effect;
        for (int i = 0; i < 46; i++, await NextFrame())
            beam.LocalScale = new(1, i < 20 ? 0.1f : i < 30 ? 0.1f + 0.9f * MathF.Sin((i - 20) / 10f * MathF.PI / 2) : i < 40 ? 1 : (46 - i) / 6f, 1);
        beam.Destroy();
    }

    async Task wings()
    {
        goal = middle;
        play(eye!, "AttackC");
        await Frames(60);
        for (int i = 0; i < 3; i++, await Frames(40)) { int side = i % 2 * 2 - 1; Run(() => chase(side)); }
    }

    async Task chase(int side)
    {
        var bomb = show(JudarlSprites.bomb, eye!.Position);
        Vector3 speed = new(side * 7, 2, 0);
        for (int i = 0; i < 170; i++, await NextFrame())
        {
            speed += Vector3.Normalize(hero - bomb.Position) * 0.12f;
            bomb.Position += speed *= 0.97f;
        }
        burst(BossSprites.rockBurst, bomb.Position);
        bomb.Destroy();
    }

    /// <summary>The eye closes and is a lamp; the tower folds in and is a winch.</summary>
    async Task foldIn()
    {
        act = "Fold";
        play(eye!, "Die");
        play(tower, "Die2");
        foreach (var arm in arms) play(arm, "Die2");
        await Frames(180);
        hangs = false;
        foreach (var part in ropes.Select(rope => rope.Object).Append(eye!)) part.Destroy();
        eye = null;
        burst(JudarlSprites.shed, stand + mouth, 1.8f);
        Judarl.wake(tower, 0);
        foreach (var arm in arms) Judarl.tint(arm, 0);
        await Frames(180);
        act = "Sleep";
        play(tower, "Sleep", 0);
        foreach (float x in new[] { -hand.X, 0, hand.X })
            place(new SceneObject("Light"), new(x, 190, -20)).Add(new Lamp { Radius = 170, Color = new(0.13f, 0.095f, 0.045f), Flickers = true });
    }

    /// <summary>What the fight moves by itself: the head looks at the hero, the eye hovers, and its tail and its ropes follow.</summary>
    protected override void OnLateUpdate()
    {
        var seen = hero - stand;
        float wanted = Math.Clamp(MathF.Atan2(seen.Y, seen.X) + MathF.PI / 2, -0.2f, 0.2f);
        headAngle = SmoothDamp.step(headAngle, act.StartsWith("Stagger", StringComparison.Ordinal) ? 0 : wanted, ref headSpeed, 30, 1);
        head.LocalEuler = new(0, 0, headAngle * 180 / MathF.PI);
        if (!hangs || eye == null) return;

        Vector3 path = new(MathF.Sin(0.02f * hover) * 256, 160 - MathF.Sin(0.04f * hover) * 51, 0);
        if (hoverDelay > 0) hoverDelay--;
        else hover++;
        if (act is not ("Hurt" or "Fold")) eye.Position = SmoothDamp.step(eye.Position, goal ?? path, ref coreSpeed, 20, 1);
        var anchor = eye.Position;
        for (int i = 0; i < tail.Length; i++)
        {
            var at = tail[i].Position = SmoothDamp.step(tail[i].Position, anchor - new Vector3(0, 16, 0), ref tailSpeed[i], 20, 1);
            tail[i].LocalEuler = new(0, 0, MathF.Atan2(anchor.Y - at.Y, anchor.X - at.X) * 180 / MathF.PI - 90);
            anchor = at;
        }
        var look = hero - eye.Position - new Vector3(0, 48, 0);
        float angle = MathF.Atan2(look.Y, look.X);
        eyeOffset = SmoothDamp.step(eyeOffset, act is "Hurt" or "Fold" ? new(0, 16, 0)
            : new(MathF.Cos(angle) * 4.5f, MathF.Sin(angle) * 3 + 48, 0), ref eyeSpeed,
            8, 1);
        ball!.Position = eye.Position + eyeOffset;
        for (int i = 0; i < 2; i++)
        {
            int side = i * 2 - 1;
            ropes[i].span(stand + new Vector3(side * 26, 0.866f * 128, -64), eye.Position + new Vector3(side * 4, 0.866f * 96, -48));
        }
    }

    static void shake(float power) => GameManager.Instance?.gameCamera?.RequestCameraShake(power, 12, CameraShakeKind.Random);

    static void size(SceneObject thing, float length, float wide) => thing.Get<SpriteRenderer>()!.Size = new(length, wide);

    /// <summary>Something that the fight holds, turned in the plane of the picture.</summary>
    SceneObject show(ClipId clip, Vector3 at, float degrees = 0)
    {
        var thing = StandingThings.stand(clip.Name, null, 0);
        thing.Get<SpriteRenderer>()!.Tiles = true;
        thing.Add(new Animator { Clips = Assets.Get(new SheetId(clip.Sheet)).Clips }).Play(clip.Name);
        place(thing, at);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, degrees));
        return thing;
    }

    async Task fly(SceneObject thing, Vector3 step, int frames)
    {
        for (int i = 0; i < frames; i++, await NextFrame()) thing.Position += step;
        thing.Destroy();
    }

    void burst(ClipId clip, Vector3 at, float size = 1) => Run(async () =>
    {
        var effect = show(clip, at);
        effect.LocalScale = new(size);
        await Frames(Assets.Get(new SheetId(clip.Sheet)).Clips.Find(clip.Name)!.Length);
        effect.Destroy();
    });
}
