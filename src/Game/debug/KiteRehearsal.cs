namespace app.debug;

/// <summary>The kite dashes, sweeps with its tail, comes down from above, blows letters, suffers, and is tied to its string again.</summary>
public sealed class KiteRehearsal : SoloRehearsal
{
    const float DartSpeed = 6;

    static readonly Vector3 peg = new(-112, 72, 0);

    Vector3 drift;
    SceneObject? breeze;
    ParticleSystem? gale;
    bool waits = true, blows;
    float shade;

    protected override SceneObject build() => Winzald.body();

    protected override void show(int phase)
    {
        Winzald.tear(boss, phase);
        burst(KiteSprites.letters, boss.Position + up(0, 60));
    }

    protected override async Task perform()
    {
        waits = true;
        await play("Wait", () => Frames(150));
        waits = false;
        await play("Dash", dash);
        await play("Tail", tail);
        if (phase > 0) await play("Volley", volley);
        await play("Fall", fall);
        await play("Stagger", () => { play("Damage"); return Frames(120); });
    }

    protected override async Task end()
    {
        act = "Die";
        play("Die");
        burst(KiteSprites.letters, boss.Position + up(0, 90));
        await Frames(132);
        burst(KiteSprites.takeOff, boss.Position);
        await Frames(8);
        boss.Active = false;
        act = "Sleep";
        stand(Winzald.tied(), peg);
    }

    /// <summary>Its wind, the air round it, and a shadow that needs ground to lie on.</summary>
    protected override void OnUpdate()
    {
        if (waits) boss.Position = SmoothDamp.step(boss.Position, default, ref drift, 60, 1);
        gale ??= scatter();
        if (blows != gale.IsEmitting)
            if (blows) gale.Play();
            else gale.Stop();
        var ground = GameManager.Instance?.CustomStage?.getTileAttribute(boss.Position);
        bool isGround = ground is not (null or TileAttribute.None or TileAttribute.Wall or TileAttribute.Fall or TileAttribute.NoFall);
        shade = Math.Clamp(shade + (isGround ? 0.05f : -0.05f), 0, 1);
        Winzald.shadow(boss).Color = new(1, 1, 1, shade);
        breeze ??= make(KiteSprites.breeze, boss.Position);
        breeze.Active = act.StartsWith("Wait", StringComparison.Ordinal);
        breeze.Position = boss.Position + up(0, 60) + new Vector3(0, -2, 0);
    }

    /// <summary>Nobody is pushed about here; one only sees the wind.</summary>
    ParticleSystem scatter()
    {
        var wind = new SceneObject("Gale", Object) { LocalPosition = new(0, 90, -50) };
        return wind.Add(new ParticleSystem { Settings = Winzald.gale, Layer = SortingLayer.Effect, StartsByItself = false });
    }

    async Task dash()
    {
        for (int turn = 0; turn < (phase == 2 ? 2 : 1); turn++)
        {
            Vector3 start = turn == 0 ? new(-320, Math.Clamp(hero.Y, -96, 96), 0) : new(240, hero.Y, 0);
            face(turn == 0 ? 1 : -1);
            play("AttackAStart");
            await move(start - boss.Position, turn == 0 ? 36 : 10);
            await Frames(turn == 0 ? 10 : 20);
            play("AttackA", 2);
            burst(KiteSprites.rush, boss.Position + up(0, 84) + new Vector3(0, 2, 0), 30, true, side);
            await move(new(640 * side, 0, 0), 30);
        }
        play("Wait", 8);
        await move(-boss.Position, 50);
    }

    async Task tail()
    {
        for (int i = 0; i <= phase; i++)
        {
            var way = Vector3.Normalize(hero - boss.Position);
            face(way.X);
            play("AttackC");
            await Frames(34);
            burst(KiteSprites.sweep, boss.Position + up(0, 24) + new Vector3(0, -1, 0), 0, true, side);
            for (int frame = 1; frame <= 32; frame++, await NextFrame())
                boss.Position += way * 160 * (MathF.Sin(frame / 32f * MathF.PI / 2) - MathF.Sin((frame - 1) / 32f * MathF.PI / 2));
            await Frames(18);
        }
    }

    async Task fall()
    {
        play("AttackB");
        await Frames(64);
        burst(KiteSprites.takeOff, boss.Position);
        shake(4, 12);
        await Frames(16);
        for (int i = 0; i < 40; i++, await NextFrame())
        {
            var way = hero - boss.Position;
            boss.Position += way.Length() > 3 ? Vector3.Normalize(way) * 3 : way;
        }
        await Frames(34);
        burst(KiteSprites.slam, boss.Position + new Vector3(0, -1, 0));
        burst(KiteSprites.letters, boss.Position + new Vector3(0, -2, 0));
        shake(8, 32);
        SEManager.Instance?.RequestSE(SE.impact);
        await Frames(46);
    }

    async Task volley()
    {
        blows = true;
        face(1);
        play("AttackEStart");
        await move(new Vector3(-192, 0, 0) - boss.Position, 60);
        play("AttackE");
        burst(KiteSprites.gale, boss.Position + up(24, 118) + new Vector3(0, -3, 0));
        for (int i = 0; i < 6; i++, await Frames(31))
            foreach (int y in i % 2 == 0 ? new[] { 128, 0, -128 } : [64, -64]) send(new(-192, y, 0));
        blows = false;
        play("AttackEEnd");
        await Frames(30);
    }

    void send(Vector3 from) => Run(async () =>
    {
        var dart = make(KiteSprites.paper, from + up(0, 22));
        for (int i = 0; i < 90; i++, await NextFrame()) dart.Position += new Vector3(DartSpeed, 0, 0);
        burst(KiteSprites.paperHit, dart.Position);
        dart.Destroy();
    });
}
