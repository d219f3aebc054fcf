namespace app.debug;

/// <summary>Mashuri in her bower. She never walks: she falls apart into small moths, and is somewhere else.</summary>
public sealed class MothRehearsal : KeeperRehearsal
{
    static readonly Vector3 home = new(0, 70, 0);

    bool isDark, goesLeft;

    protected override void OnUpdate()
    {
        if (isDark) GameManager.Instance?.setStageDark(new(0, 0, 0, 1), 2);
    }

    protected override async Task rehearse()
    {
        var moth = Keepers.mashuri();
        stand(moth, home);
        for (int phase = 0; phase < 3; phase++)
        {
            if (phase > 0)
            {
                burst(KeeperSprites.vanish, moth.Position, 1.4f);
                Keepers.wake(moth, KeeperSprites.mashuri, phase);
            }
            isDark = phase == 2;
            act = "Wait" + phase;
            await Frames(110);
            await slash(moth, phase);
            await sting(moth, phase);
            await shed(moth, phase);
            await rain(moth, phase);
            act = "Damage" + phase;
            await perform(moth, "Damage");
        }
        isDark = false;
        act = "Die";
        burst(KeeperSprites.dawn, moth.Position, 1.3f);
        await perform(moth, "Die");
        Keepers.wake(moth, KeeperSprites.mashuri, 0, "AtEase");
        act = "AtEase";
    }

    async Task slash(SceneObject who, int phase)
    {
        float side = phase % 2 == 0 ? -1 : 1;
        await warp(who, hero + new Vector3(side * 48, -40, 0), -side, 10, 4);
        act = "Slash" + phase;
        await perform(who, "AttackAStart");
        await perform(who, "AttackA", (4, () =>
        {
            shake();
            move(who, new(-side * 96, 0, 0), 10);
            burst(EffectSprites.slashes[0], who.Position + new Vector3(-side * 40, 40, 0), 1.6f, -side, 0, new(0.9f, 0.72f, 1, 1));
        }
        ));
        await perform(who, "AttackAEnd");
    }

    async Task sting(SceneObject who, int phase)
    {
        goesLeft = !goesLeft;
        float side = goesLeft ? 1 : -1;
        await warp(who, new(side * 120, hero.Y - 40, 0), -side, 30, 30);
        act = "Sting" + phase;
        await perform(who, "AttackCStart");
        shake();
        move(who, new(-side * 128, 0, 0), 20);
        await perform(who, "AttackC");
        await perform(who, "AttackCEnd");
    }

    async Task shed(SceneObject who, int phase)
    {
        await warp(who, default, 1, 10, 4);
        act = "Dust" + phase;
        await perform(who, "AttackBStart");
        await perform(who, "AttackB", (15, () =>
        {
            shake();
            for (int i = 0; i < 6; i++)
            {
                float angle = i * MathF.PI / 3;
                shoot(KeeperSprites.cloud, who.Position + new Vector3(0, 30, 0), 0, 110, 1.5f, _ => angle, false);
            }
        }
        ));
    }

    async Task rain(SceneObject who, int phase)
    {
        act = "Rain" + phase;
        Run(async () =>
        {
            await Frames(30);
            for (int i = 0; i < 8; i++, await Frames(12))
                shoot(KeeperSprites.drop, new((i * 3 % 8 - 3.5f) * 52, 210, 0), 0, 90, 4.4f, _ => -MathF.PI / 2);
        });
        await perform(who, "AttackD");
    }

    async Task warp(SceneObject who, Vector3 place, float side, int away, int back)
    {
        var picture = who.Find("body")!.Get<SpriteRenderer>()!;
        burst(KeeperSprites.vanish, who.Position);
        for (int i = away; i >= 0; i--, await NextFrame()) picture.Alpha = i / (float)away;
        who.Position = place;
        look(who, side);
        who.Get<Animator>()!.Play("Wait");
        for (int i = 0; i <= back; i++, await NextFrame()) picture.Alpha = i / (float)back;
    }
}
