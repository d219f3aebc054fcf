namespace app;

/// <summary>Twelve heroes on a meadow who go on striking, each with a weapon of another kind: for those who work on motion and effects.</summary>
public static class ArmsScene
{
    const int Columns = 4, Left = 5, Top = 12, High = 3;
    const float Wide = 4.3f;
    const float Arm = 24; // how high a blow is seen above the floor

    static readonly Act rest = new("Wait", 50) { Empty = true };

    internal static readonly Act[] swordplay =
    [
        new("Attack", 22, slash(8, 0, 0.5f), new(9, EffectSprites.hits[0], 48, Arm)),
        new("AttackSwordB", 26, slash(8, 0, 0.5f, true), new(9, EffectSprites.hits[0], 48, Arm)),
        new("AttackSwordC", 44, slash(18, 0, 0.6f), new(19, EffectSprites.hits[1], 50, Arm) { Glow = 1 }), rest,
    ];

    static readonly (WeaponKind Kind, Act[] Acts)[] shows =
    [
        (WeaponKind.Sword, swordplay),
        (WeaponKind.Axe, [new("AttackAxe", 32, slash(8, 4, 0.6f)), new("AttackAxeBack", 32, slash(8, 4, 0.6f, true)),
            new("AttackAxeB", 47, slash(24, 4, 0.6f), new(24, EffectSprites.land, 40, 0)), rest]),
        (WeaponKind.Bow, [new("RunBow", 38, new Cue(31, EffectSprites.gleam, 26, Arm)),
            new("AttackBow", 30, new Cue(0, null, 24, Arm, Speed: 7, Life: 26)), rest]),
        (WeaponKind.Fist, [new("AttackFistA", 20, punch(8)), new("AttackFistB", 20, punch(8)),
            new("AttackFistC", 38, new Cue(8, EffectSprites.slashes[2], 16, 16)),
            new("AttackFistF", 12), new("AttackFistF_Counter", 30, new Cue(0, EffectSprites.counter, 8, Arm), punch(3)), rest]),
        cast(WeaponKind.FireRod, "AttackMagic", 1),
        cast(WeaponKind.IceRod, "AttackMagicIce", 2),
        cast(WeaponKind.ThunderRod, "AttackMagicThunder", 3),
        cast(WeaponKind.LightRod, "AttackMagicLight", 4),
        cast(WeaponKind.DarkRod, "AttackMagicDark", 5),
        (WeaponKind.Bomb, [new("WaitBomb", 60), new("AttackBomb", 36, new Cue(16, ShotSprites.bomb, 16, 30, Speed: 2.4f, Rise: 2.2f, Life: 26),
            new(35, EffectSprites.explosion, 62, 14) { Glow = 1 }) { Throws = 16 }, rest]),
        (WeaponKind.Flail, [new("AttackFlail", 48) { Swings = true, Empty = true }, rest]),
        (WeaponKind.Bare, [new("Run", 60), new("Dodge", 22, new Cue(2, EffectSprites.justDodge, 0, Arm)),
            new("Wait", 30, new Cue(0, EffectSprites.guard, 18, Arm)),
            stay(EffectSprites.heal, 0, 48), stay(EffectSprites.full, 0, 36), stay(ShotSprites.barrier, Arm, 80), stay(ShotSprites.poison, 0, 80),
            .. EffectSprites.auras.SelectMany((aura, i) => new[] { stay(EffectSprites.ultimate, 0, 36), stay(aura, 0, 96, i >= (int)PlayerClass.Wizard) })]),
    ];

    public static SceneObject build()
    {
        var scene = new SceneObject("Arms");
        var paintings = new RegionPaintings(Assets.Get(RegionSprites.grassland));
        scene.Add(new Daylight { region = paintings });
        var painter = new AreaPainter(new FloorBaker(paintings, (_, _) => FloorKind.Field));
        new SceneObject("Floor", scene).Add(new BakedFloor { Painter = painter, Areas = (-1, -1, 3, 3) });
        var middle = new Vector3(Left + Wide * (Columns - 1) / 2 + 0.55f, Top - High + 0.3f, 0) * BakedFloor.Cell;
        var eye = middle + new Vector3(0, -200, -350);
        new SceneObject("Camera", scene) { LocalPosition = eye, LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        for (int i = 0; i < shows.Length; i++)
            Fencer.place(scene, new Vector3(Left + i % Columns * Wide, Top - i / Columns * High, 0) * BakedFloor.Cell, shows[i].Kind, shows[i].Acts);
        return scene;
    }

    // Where the hero's own blows will show it: two cells ahead, as large as the swing.
    static Cue slash(int frame, int kind, float size, bool isRising = false) =>
        new(frame, EffectSprites.slashes[kind], 64 * size, Arm, size, isRising);

    static Act stay(ClipId effect, float up, int frames, bool isFlat = false) =>
        new("Wait", frames, new Cue(0, effect, 0, up, Life: frames - 1) { IsFlat = isFlat });

    static Cue punch(int frame) => new(frame, EffectSprites.slashes[1], 40, Arm, 1.25f);

    static (WeaponKind, Act[]) cast(WeaponKind kind, string clip, int element)
    {
        var ball = new Cue(0, ShotSprites.balls[element], 20, Arm, Speed: 2.6f, Life: 22) { Glow = element };
        return (kind, [new(clip, 40, ball, new(22, EffectSprites.blows[element], 84, Arm) { Glow = element }), rest]);
    }
}
