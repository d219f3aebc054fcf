/*
 * Builds Glutton as an ordinary enemy and as a boss from the same numbers and shapes. Both go
 * through Enemy.build and get eruption as a function, so each call of it makes a new bullet.
 */
namespace app;

/// <summary>Glutton eats first and asks later.</summary>
public static class Ogres
{
    /// <summary>
    /// The boss takes a changed copy through "with", so these stay as they are. Its KnockBackRate
    /// of 0 turns the push in applyKnockback into nothing, where 0.2 leaves a fifth.
    /// </summary>
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 28, PressOffset = new(0, 20, 0), DefaultWeight = 400, MoveSpeed = 0.9f, Durability = 300, KnockBackRate = 0.2f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 30, true)] },
        bone = new()
        {
            Name = "bone", Shapes = [new(new(56, 0), default, 40, true)], Duration = 4, NoHitTimer = 40, Knockback = 1.5f, Effect = HitEffectKind.Blow,
        },
        spike = new() { Name = "eruption", Shapes = [new(default, default, 12, true)], NoHitTimer = 60, Knockback = 0.5f, Effect = HitEffectKind.Blow };

    public static SceneObject glutton() =>
        Enemy.build(new EnemyOgre { EnemyID = EnemyId.Glutton, Parameter = numbers, Body = body, Bone = bone, Eruption = eruption });

    /// <summary>The one at the bottom of the cave, whom nobody has ever filled.</summary>
    public static SceneObject master() => Enemy.build(new EnemyOgre
    {
        EnemyID = EnemyId.Glutton, Parameter = numbers with { IsBoss = true, Durability = 600, KnockBackRate = 0 }, Body = body, Bone = bone,
        Eruption = eruption,
    });

    /// <summary>
    /// The blow is rated by Glutton's kind, so a change there reaches the spikes too.
    /// </summary>
    static SceneObject eruption() =>
        Shots.build(new BulletStay { Shape = EnemyKind.of(EnemyId.Glutton).rate(spike, 0.5f), Duration = 30 }, ShotSprites.rockThorns);
}
