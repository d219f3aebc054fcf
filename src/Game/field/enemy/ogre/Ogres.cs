/*
 * Builds two ogres from one set of numbers and shapes: the glutton, and the master with his own
 * class, changed numbers and an effect for his death. Each is handed a method as the template of
 * his eruptions, which EnemyOgre passes to its BulletPattern for the rings of the slam. Both
 * templates end in erupt, which makes the spike a bullet.
 */
namespace app;

/// <summary>Glutton eats first and asks later.</summary>
public static class Ogres
{
    /// <summary>
    /// ChaseRange is left out because EnemyOgre.OnCreate sets it from its own reach of 5 cells. The
    /// master changes a copy, so the glutton keeps these values.
    /// </summary>
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 28, PressOffset = new(0, 20, 0), DefaultWeight = 400, MoveSpeed = 0.9f, Durability = 300, KnockBackRate = 0.2f,
    };

    /// <summary>
    /// The bone hits in both swings and in the slam, so a change here is felt in all three.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 30, true)] },
        bone = new() { Name = "bone", Shapes = [new(new(56, 0), default, 40, true)], Duration = 4, NoHitTimer = 40, Knockback = 1.5f },
        spike = new() { Name = "eruption", Shapes = [new(default, default, 12, true)], NoHitTimer = 60, Knockback = 0.5f };

    /// <summary>All that he ever ate.</summary>
    static readonly ParticleSettings feast = new()
    {
        Bursts = [(0, 12), (10, 8), (22, 8)], Duration = 24, Life = (70, 90), Outward = (0.5f, 2.2f), Velocity = new(0, 1.3f, -2.25f), Gravity = 0.12f,
        Bounce = 0.35f, Reach = new(16, 10, 0), Spin = (-5, 5), Sprites = ThingSprites.foods, Colors = [Vector4.One, Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    public static SceneObject glutton() =>
        Enemy.build(new EnemyOgre { EnemyID = EnemyId.Glutton, Parameter = numbers, Body = body, Bone = bone, Eruption = eruption });

    /// <summary>The one at the bottom of the cave, whom nobody has ever filled.</summary>
    public static SceneObject master() => Enemy.build(new EnemyMasterOgre
    {
        EnemyID = EnemyId.Glutton, Parameter = numbers with { IsBoss = true, Durability = 600, KnockBackRate = 0 }, Body = body, Bone = bone,
        Eruption = masterEruption,
    }, feast);

    /// <summary>
    /// Rated for the common kind at 0.75; the master's is rated by ofBoss at 0.7, so each is tuned
    /// apart.
    /// </summary>
    static SceneObject eruption() => erupt(EnemyKind.of(EnemyId.Glutton).rate(spike, 0.75f));
    static SceneObject masterEruption() => erupt(EnemyKind.ofBoss(EnemyId.Glutton).rate(spike, 0.7f));

    /// <summary>The ground is marked, and tips look out of it before they shoot up.</summary>
    static SceneObject erupt(CollisionData spike) => Shots.build(new BulletStay
    {
        Shape = spike, Always = true, Delay = 24, Duration = 45, WarningSize = WarningMarkerAction.widthOf(spike) / SceneObjectUtil.CellSize,
    }, ShotSprites.eruption).stand();
}
