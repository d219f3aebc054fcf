namespace app.debug;

/// <summary>The chandelier shows all it can do, in each state of wear, and how it finds a hook.</summary>
public sealed class ChandelierRehearsal : Stagehand
{
    const float radius = 320, followFrames = 3;

    static readonly float[] speeds = [0.01f, 0.014f, 0.019f];

    SceneObject lamp = null!, body = null!, ring = null!;
    CandleRing candles = null!;
    Vector3 ringAt, ringSpeed;
    float angle = 2.2f;
    int phase;
    bool circles = true;

    protected override void setUp()
    {
        lamp = Lustrel.body();
        stand(lamp, VectorMath.unit(angle) * radius);
        (body, ring, candles) = (lamp.Find("Body")!, lamp.Find("Ring")!, Lustrel.ringOf(lamp));
        ringAt = body.Position;
    }

    protected override void OnUpdate()
    {
        if (!circles) return;
        angle = MathUtil.wrapAngle(angle + speeds[phase]);
        lamp.Position = VectorMath.unit(angle) * radius;
    }

    /// <summary>It leans outwards at both ends of its orbit, and the ring comes a little later.</summary>
    protected override void OnLateUpdate()
    {
        float lean = !circles ? 0 : MathF.Abs(angle) <= MathF.PI / 2 ? (MathF.PI / 2 - MathF.Abs(angle)) * 0.25f
            : (MathF.PI / 2 - MathF.Abs(MathUtil.wrapAngle(angle - MathF.PI))) * -0.25f;
        body.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(lean)));
        ring.Position = ringAt = SmoothDamp.step(ringAt, body.Position, ref ringSpeed, followFrames, 1);
    }

    void play(string clip, float fade = 8) => lamp.Get<Animator>()!.CrossFade(Animator.Hash(clip), fade);

    protected override async Task rehearse()
    {
        for (phase = 0; phase < 3; phase++)
        {
            if (phase > 0) await change();
            candles.speed = 0.01f + phase * 0.012f;
            act = "Wait" + phase;
            play("Wait");
            await Frames(120);
            await dropGlass();
            await kindle();
            await shoot();
            await stagger();
        }
        phase = 2;
        await findHook();
    }

    async Task dropGlass()
    {
        act = "Lustre" + phase;
        play("AttackB");
        SEManager.Instance?.RequestSE(SE.spell);
        burst(ChandelierSprites.lustre, (GameManager.Instance?.primaryPlayer?.position ?? default));
        await Frames(48);
        shake(3, 12, CameraShakeKind.Vertical);
        await Frames(132);
    }

    /// <summary>One candle after the other, while it waits.</summary>
    async Task kindle()
    {
        act = "Kindle" + phase;
        play("Kindle");
        for (int i = 1; i <= Lustrel.shots; i++)
        {
            await Frames(20);
            candles.lit = i;
        }
        await Frames(20);
    }

    async Task shoot()
    {
        act = "Shoot" + phase;
        play("AttackA", 0);
        for (int i = Lustrel.shots - 1; i >= 0; i--, await Frames(11))
        {
            var from = candles.flameOf(i);
            candles.lit = i;
            Run(() => fly(from));
        }
        play("Wait");
        await Frames(50);
    }

    /// <summary>The flame rises and turns to the hero, then it flies.</summary>
    async Task fly(Vector3 from)
    {
        SEManager.Instance?.RequestSE(SE.magicShot);
        var flame = show(ChandelierSprites.flame, from);
        flame.Add(new Lamp { Radius = 60, Color = EffectSprites.glows[1] });
        var way = Vector3.UnitX;
        for (int i = 1; i <= 32; i++, await NextFrame())
        {
            flame.Position = from + new Vector3(0, 96 * MathF.Sin(i / 32f * MathF.PI / 2), 0);
            way = Vector3.Normalize((hero - flame.Position) with { Z = 0 });
            flame.LocalEuler = new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(VectorMath.angle(way)));
        }
        for (float far = Vector3.Distance(hero, flame.Position); far > 0; far -= 5, await NextFrame()) flame.Position += way * 5;
        burst(EffectSprites.hits[1], flame.Position);
        flame.Destroy();
    }

    async Task stagger()
    {
        act = "Stagger" + phase;
        circles = false;
        play("Damage", 4);
        await Frames(120);
        circles = true;
    }

    async Task change()
    {
        act = "Change" + phase;
        play("Damage", 4);
        await Frames(20);
        Lustrel.wear(lamp, phase);
        for (int i = 0; i < 3; i++, await Frames(5)) burst(ChandelierSprites.tinkle, body.Position + new Vector3(i * 50 - 50, -40, 0), 1.4f);
        shake(4, 20, CameraShakeKind.Random);
        await Frames(40);
    }

    async Task findHook()
    {
        act = "Die";
        circles = false;
        play("Die", 4);
        burst(ChandelierSprites.tinkle, body.Position, 1.8f);
        await Frames(140);
        Lustrel.wear(lamp, 1);
        play("Hang", 20);
        candles.speed = 0.003f;
        await glide(lamp, ChandelierHall.hook, 90);
        for (int i = 1; i <= Lustrel.shots; i++, await Frames(12)) candles.lit = i;
        lamp.Get<Lamp>()!.Color = new(0.3f, 0.2f, 0.1f);
        lamp.Get<Lamp>()!.Radius = 420;
        act = "Home";
    }
}
