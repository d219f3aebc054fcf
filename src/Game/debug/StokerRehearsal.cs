namespace app.debug;

/// <summary>The stoker smashes, charges, throws coals and a wheel, suffers, and falls asleep.</summary>
public sealed class StokerRehearsal : SoloRehearsal
{
    const float Speed = 4, WheelSpeed = 3, Wide = 330, High = 150;

    static readonly Vector3 home = new(-40, 96, 0);

    SceneObject? wheel;
    Vector3 flight;

    protected override SceneObject build() => Flaymer.body();
    protected override void show(int phase) => Flaymer.heat(boss, phase);

    protected override async Task perform()
    {
        await play("Wait", () => Frames(130));
        await play("Smash", smash);
        await play("Charge", charge);
        if (phase > 0) await play("Wheel", spin);
        await play("Ring", () => ring(phase < 2 ? 3 : 6));
        await play("Stagger", () => { play("Damage"); return Frames(120); });
    }

    protected override async Task end()
    {
        act = "Die";
        play("Die");
        wheel?.Destroy();
        wheel = null;
        await Frames(118);
        burst(StokerSprites.steam, boss.Position + new Vector3(0, -1, 0));
        await Frames(14);
        boss.Active = false;
        act = "Sleep";
        stand(Flaymer.asleep(), boss.Position);
    }

    protected override void OnUpdate()
    {
        if (wheel == null) return;
        wheel.Position += flight;
        if (MathF.Abs(wheel.Position.X) > Wide) flight.X = -MathF.CopySign(flight.X, wheel.Position.X);
        if (MathF.Abs(wheel.Position.Y) > High) flight.Y = -MathF.CopySign(flight.Y, wheel.Position.Y);
    }

    async Task smash()
    {
        var way = Vector3.Normalize(hero - boss.Position) * 96;
        face(way.X);
        play("AttackD");
        await Frames(12);
        await move(way, 34);
        await Frames(2);
        burst(StokerSprites.smash, boss.Position + new Vector3(64 * side, -1, 0));
        shake(4, 12);
        SEManager.Instance?.RequestSE(SE.impact);
        await Frames(40);
    }

    /// <summary>Two charges: at the hero, then back home.</summary>
    async Task charge()
    {
        foreach (var goal in new[] { hero, home })
        {
            var way = Vector3.Normalize(goal - boss.Position) * 288;
            face(way.X);
            if (goal != home)
            {
                play("AttackCStart");
                await Frames(52);
            }
            play("AttackC");
            burst(StokerSprites.exhaust, boss.Position + up(-20 * side, 84) + new Vector3(0, 2, 0), 60, true, side);
            burst(StokerSprites.plough, boss.Position + new Vector3(132 * side, -4, 0), 60, true, side);
            shake(2, 60, CameraShakeKind.Random);
            await move(way, 60);
        }
    }

    async Task spin()
    {
        face(hero.X - boss.Position.X);
        play("AttackE");
        await Frames(30);
        wheel ??= make(StokerSprites.wheel, up(0, 20));
        flight = new Vector3(1, 1, 0) / MathF.Sqrt(2) * WheelSpeed;
        await Frames(98);
    }

    async Task ring(int coals)
    {
        face(hero.X - boss.Position.X);
        play("AttackE");
        for (int i = 0; i < coals; i++)
        {
            throwCoal(MathF.Tau * i / coals);
            await Frames(32);
        }
        await Frames(Math.Max(0, 128 - coals * 32) + 60);
    }

    void throwCoal(float angle) => Run(async () =>
    {
        var coal = make(StokerSprites.coal, boss.Position + up(MathF.Cos(angle) * 64, MathF.Sin(angle) * 64 + 84));
        var picture = coal.Get<SpriteRenderer>()!;
        picture.Order = 1; // before him, not behind his back
        for (int i = 0; i < 70; i++, await NextFrame()) coal.LocalScale = new(i / 70f, i / 70f, 1);
        picture.Order = 0;
        var way = Vector3.Normalize(hero - coal.Position);
        for (float left = Vector3.Distance(hero, coal.Position); left > 0; left -= Speed, await NextFrame()) coal.Position += way * Speed;
        burst(StokerSprites.coalBurst, coal.Position);
        coal.Destroy();
    });
}
