namespace app.debug;

/// <summary>Machir alone before her gate, or Dolu, who is joined by her: first both, then each as the one who is left.</summary>
public sealed class GuardRehearsal : KeeperRehearsal
{
    static readonly Vector3 post = new(0, 100, 0), left = new(-130, 70, 0), right = new(130, 70, 0), up = new(0, 24, 0);

    static readonly Vector4 hearth = new(1, 0.84f, 0.5f, 1), frost = new(0.7f, 0.92f, 1, 1);

    public bool isPair { get; init; }

    protected override Task rehearse() => isPair ? both() : alone();

    async Task alone()
    {
        var machir = Keepers.machir();
        stand(machir, post);
        for (int phase = 0; phase < 3; phase++)
        {
            if (phase > 0) await breakOpen(machir, KeeperSprites.machir, phase);
            await showMachir(machir, phase, post);
        }
        await end(machir, KeeperSprites.machir, KeeperSprites.oath, post);
        act = "AtEase";
    }

    async Task both()
    {
        SceneObject dolu = Keepers.dolu(), machir = Keepers.machir(false);
        stand(dolu, left);
        look(dolu, 1);
        await showDolu(dolu, 0);
        act = "Joined";
        stand(machir, right);
        look(machir, -1);
        burst(KeeperSprites.oath, right);
        Run(() => fade(machir, 0, 1));
        Keepers.wake(dolu, KeeperSprites.dolu, 1);
        await perform(machir, "Die");
        await Task.WhenAll(showDolu(dolu, 1), showMachir(machir, 1, right));
        // Whoever is left takes up what the other one fought with.
        act = "HisDoor";
        dolu.Active = false;
        await breakOpen(machir, KeeperSprites.machir, 3);
        await showMachir(machir, 3, right);
        act = "HerSword";
        (dolu.Active, machir.Active) = (true, false);
        await breakOpen(dolu, KeeperSprites.dolu, 2);
        await showDolu(dolu, 2);
        machir.Active = true;
        await Task.WhenAll(end(machir, KeeperSprites.machir, KeeperSprites.oath, right / 2), end(dolu, KeeperSprites.dolu, KeeperSprites.welcome, left / 2));
        act = "AtEase";
    }

    async Task showMachir(SceneObject who, int phase, Vector3 home)
    {
        await rest(who, "Wait", phase, 120);
        act = "Dive" + phase;
        await perform(who, "AttackAStart");
        move(who, face(who) * 96, 10);
        await perform(who, "AttackA", (34, () => { shake(); burst(KeeperSprites.land, who.Position + new Vector3(side(who) * 46, 0, 0), 1.2f); }));

        act = "Slash" + phase;
        await perform(who, "AttackBStart");
        for (int i = 0; i < (phase == 0 ? 1 : 3); i++)
            if (phase >= 2 && i == 2) await perform(who, "AttackR", (18, () => face(who)), (22, () => cut(who, 32)));
            else
            {
                face(who);
                await perform(who, "AttackB", (4, () => cut(who, 32)));
            }
        await perform(who, "AttackBEnd");

        act = "Dash" + phase;
        await perform(who, "AttackD", (24, () => move(who, -face(who) * 128, 20)));
        act = "Lunge" + phase;
        face(who);
        await perform(who, "AttackCStart");
        move(who, face(who) * 192, 12);
        shake();
        await perform(who, "AttackC", (11, () => burst(EffectSprites.slashes[3], who.Position + up * 1.8f + new Vector3(side(who) * 84, 0, 0), 1.6f,
            side(who))));
        move(who, -face(who) * 64, 30);
        await perform(who, "AttackCEnd");

        act = "Quake" + phase;
        await perform(who, "AttackE", (50, () =>
        {
            shake();
            burst(KeeperSprites.quake, who.Position + new Vector3(side(who) * 12, 4, 0), 1.2f);
            foreach (var place in new Vector3[] { new(0, 48, 0), new(48, 0, 0), new(-48, 0, 0) })
                shoot(KeeperSprites.blade, who.Position + place + up * 2, 60, 60, 6, toHero);
        }
        ));
        act = "Run" + phase;
        await chase(who, "Run", 1.6f, 120);
        await rest(who, "Damage", phase, 120);
        await back(who, home);
    }

    async Task showDolu(SceneObject who, int phase)
    {
        await rest(who, "Wait", phase, 120);
        act = "Dash" + phase;
        await chase(who, "Dash", 4, 60);
        act = "Combo" + phase;
        foreach (var (clip, frame) in new[] { ("AttackA", 36), ("AttackB", 20), ("AttackE", 16) })
        {
            face(who);
            await perform(who, clip, (frame, () => cut(who, 96)));
        }
        await perform(who, "AttackBEnd");
        act = "Rings" + phase;
        await perform(who, "AttackC", (48, () => rings(who, 0)), (116, () => rings(who, MathF.PI / 6)));
        act = "Slam" + phase;
        await perform(who, "AttackD", (48, () => { shake(); burst(KeeperSprites.slam, who.Position, 1.2f); }));
        act = "Run" + phase;
        await chase(who, "Run", 1.2f, 60);
        await rest(who, "Damage", phase, 120);
        await back(who, left);
    }

    void rings(SceneObject who, float first)
    {
        for (int i = 0; i < 6; i++)
        {
            float angle = first + i * MathF.PI / 3;
            shoot(KeeperSprites.ring, who.Position + up, i, 80, 3.4f, _ => angle, false);
        }
    }

    void cut(SceneObject who, float far)
    {
        var way = face(who);
        shake();
        move(who, way * far, 10);
        burst(EffectSprites.slashes[4], who.Position + up * 2 + way * (far * 0.7f + 36), 1.3f, 1, MathF.Atan2(way.Y, way.X), who.Name == "Dolu" ? hearth
            : frost);
    }

    async Task rest(SceneObject who, string clip, int phase, int frames)
    {
        act = clip + phase;
        who.Get<Animator>()!.Play(clip);
        await Frames(frames);
    }

    async Task back(SceneObject who, Vector3 home)
    {
        look(who, home.X - who.Position.X);
        who.Get<Animator>()!.Play("Run");
        await glide(who, home - who.Position, 50);
        face(who);
    }

    /// <summary>What they hide comes to light under a burst of dust.</summary>
    async Task breakOpen(SceneObject who, SheetId[] phases, int phase)
    {
        burst(KeeperSprites.land, who.Position - new Vector3(0, 6, 0), 1.4f);
        shake();
        Keepers.wake(who, phases, phase);
        await Frames(10);
    }

    async Task end(SceneObject who, SheetId[] phases, ClipId farewell, Vector3 place)
    {
        act = "Die";
        burst(farewell, who.Position);
        Run(() => fade(who, 1, 0));
        await perform(who, "Die");
        // The fight is over. Somebody has stood here for twelve years.
        Keepers.wake(who, phases, 0, "AtEase");
        who.Position = place;
        look(who, -place.X);
        await fade(who, 0, 1);
    }

    async Task fade(SceneObject who, float from, float until)
    {
        var picture = who.Find("body")!.Get<SpriteRenderer>()!;
        for (int i = 0; i <= 120; i++, await NextFrame()) picture.Alpha = float.Lerp(from, until, i / 120f);
    }
}
