/*
 * Builds the boss Dolu and the ring of light he sends out. guard() takes the finished figure from
 * Keepers, adds a collision controller and then the boss behaviour, which gets its numbers,
 * colliders and effects from here. It also receives ring as a method, so each call makes a new
 * shot.
 */
namespace app;

/// <summary>Dolu, who guards a home that the dark has guessed: his numbers and the light of his ring.</summary>
public static class Dolu
{
    /// <summary>
    /// Has to stay above the colliders, which use it while the static fields are set in written
    /// order.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Dolu);

    static readonly CharacterParameterResource numbers = new()
    {
        IsBoss = true, PressRadius = 24, PressOffset = new(0, 8, 0), DefaultWeight = 3000, MoveSpeed = 1.2f, Durability = 500, DurabilityRecovery = 0.1f, KnockBackRate = 0,
        Flags = CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
    };

    /// <summary>
    /// The sword's blow sits 48 off the middle, while the slam and the ring are centred. Each with
    /// changes only what it names; the rest stays as lightBlow made it.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "guard", Category = CollisionCategory.Damage, Shapes = [new(new(0, 8), default, 28, true)], Attr = CollisionAttr.NoRot },
        sword = kind.lightBlow("sword", new(48, 0), 40, 1) with { Duration = 4 },
        slam = kind.lightBlow("slam", default, 84, 1.1f) with { Duration = 6, Effect = HitEffectKind.Blow },
        light = kind.lightBlow("ring", default, 13, 0.7f) with { Effect = HitEffectKind.Energy };

    public static SceneObject ring()
    {
        var shot = Shots.build(new BulletStraight
        {
            Shape = light, Resource = new() { Distance = 10, Speed = 0.1f, Flags = StraightBulletFlags.FixedRotation | StraightBulletFlags.NoWallHit },
        }, KeeperSprites.ring);
        // The lamp is put on the shot itself, so its light travels with the ring.
        shot.Add(new Lamp { Radius = 60, Color = new(0.2f, 0.12f, 0.04f) });
        return shot;
    }

    public static SceneObject guard()
    {
        var guard = Keepers.dolu();
        var figure = guard.Find("body")!;
        guard.Add(new CollisionContoller());
        // The effects are handed over as a plain array, so their order is part of the setup:
        // welcome, slam, land. Only the body's own picture is linked.
        guard.Add(new EnemyDarkKnightB
        {
            EnemyID = EnemyId.Dolu, Parameter = numbers, Body = body, BodyTransform = figure, LinkedSprites = [figure.Get<SpriteRenderer>()!],
            Sword = sword, Burst = slam, Ring = ring, Themes = [Music.boss, Music.boss2, Music.boss3],
            ParticleObject = [Keepers.effect(guard, KeeperSprites.welcome), Keepers.effect(guard, KeeperSprites.slam, 1.2f), Keepers.effect(guard, KeeperSprites.land, 1.4f)],
        });
        return guard;
    }
}
