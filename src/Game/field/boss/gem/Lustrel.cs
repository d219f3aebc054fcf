namespace app;

/// <summary>Lustrel, the chandelier that looks for its ceiling: its numbers, what it throws, and what it is made of.</summary>
public static class Lustrel
{
    const float Aside = 108;

    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Lustrel);

    static readonly CharacterParameterResource numbers = new()
    {
        IsBoss = true, PressRadius = 0, Durability = 90, DurabilityRecovery = 0,
        Flags = CharacterFlags.Fixed | CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
    };

    static readonly CollisionData
        // As far up as one sees her, or shots would fly through her face.
        body = new() { Name = "chandelier", Category = CollisionCategory.Damage, Shapes = [new(new(0, 60), default, 78, true)] },
        heat = kind.heavyBlow("flame", 9, 0.6f) with { Elem = AttackElement.Fire },
        splinters = kind.heavyBlow("glass", 38, 0.7f) with { Duration = 30 };

    /// <summary>Hangs in the air until it has turned to its target.</summary>
    public static SceneObject flame() => Shots.build(new BulletStraight
    {
        Shape = heat, Resource = new() { Distance = 24, Speed = 0.14f, Flags = StraightBulletFlags.Idle | StraightBulletFlags.NoWallHit },
    }, ChandelierSprites.flames[0]).glow(AttackElement.Fire, 60);

    /// <summary>Glass comes down where somebody stood, and then on the four ways out. Between them is room.</summary>
    public static SceneObject glass()
    {
        var rain = new SceneObject("glass");
        rain.Add(new BulletDelayGenerator
        {
            Child = drop,
            Works =
            [
                new(default, 0), new(new(Aside, 0, 0), 24, SE.spell), new(new(-Aside, 0, 0), 24), new(new(0, Aside, 0), 48, SE.spell), new(new(0, -Aside, 0), 48),
            ],
        });
        return rain;
    }

    /// <summary>A circle closes in on the floor, then the glass is there, and its splinters for a while.</summary>
    static SceneObject drop() => Shots.build(new BulletInstallation
    {
        Shape = splinters, WaitFrame = 48, Duration = 42, WarningSize = WarningMarkerAction.widthOf(splinters) / SceneObjectUtil.CellSize,
    }, ChandelierSprites.lustre).strikeFloor();

    public static SceneObject lamp()
    {
        var lamp = LustrelLooks.body();
        var figure = lamp.Find("Figure")!;
        var (body, ring) = (figure.Find("Body")!, figure.Find("Ring")!);
        var pictures = new List<SpriteRenderer>();
        body.GetAllBelow(pictures);
        ring.GetAllBelow(pictures);
        lamp.Add(new CollisionContoller());
        lamp.Add(new EnemyGemBoss
        {
            EnemyID = EnemyId.Lustrel, Parameter = numbers, Body = Lustrel.body, BodyTransform = figure, Chandelier = body, Ring = ring,
            LinkedSprites = pictures,
            Themes = [Music.boss, Music.boss2, Music.boss3],
            ParticleObject = [Enemy.effect(body, LustrelLooks.tinkle, layer: SortingLayer.Effect)],
        });
        return lamp;
    }
}
