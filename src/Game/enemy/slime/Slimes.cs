/*
 * Builds the slime and the spit as finished objects. slime goes through build, which joins
 * picture, clips, shapes and behaviour, while spit makes a straight flying bullet. The numbers,
 * shapes and sounds are static and shared by what is built from them.
 */
namespace app;

/// <summary>The slimes: round, light, slow, and hard to catch in their lunge.</summary>
public static class Slimes
{
    /// <summary>
    /// HPRate is multiplied by the enemy power of the level: a power of 100 gives 80 hit points. A
    /// Knockback of 0.5 pushes with 0.625 because of KnockBackRate.
    /// </summary>
    static readonly CharacterParameterResource body = new()
    {
        PressRadius = 10, PressOffset = new(0, 8, 0), DefaultWeight = 60,
        MoveSpeed = 0.7f, HPRate = 0.8f, Durability = 60, ChaseRange = 1.75f, AttackTiming = 120, KnockBackRate = 1.25f,
    };

    static readonly CollisionResource shapes = new(
        new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] },
        new() { Name = "lunge", Shapes = [new(new(4, 0), default, 12, true)], NoHitTimer = 60, Knockback = 0.5f, HitStop = 4, Effect = HitEffectKind.Blow });

    static readonly CollisionResource spitShapes = new(
        new CollisionData { Name = "spit", Shapes = [new(default, default, 7, true)], Knockback = 0.3f, HitStop = 4, Effect = HitEffectKind.Blow });

    static readonly BulletStraightParameterResource spitFlight = new() { Distance = 6, Speed = 0.08f };

    static readonly SEDataResource sounds = SEDataResource.of(new SEWork(SE.slimeHop) { RandomPitch = true });

    public static SceneObject slime() => build(EnemyId.Slime);

    public static SceneObject spit() => Shots.build(new BulletStraight { Resource = spitFlight }, ShotSprites.foeSpit, spitShapes);

    static SceneObject build(EnemyId kind)
    {
        var slime = new SceneObject(kind.ToString());
        // The picture sits on a child, which Animator and EnemySlime must both be given, so that
        // they work on the same figure.
        var figure = new SceneObject("body", slime);
        var picture = figure.Add(new SpriteRenderer());
        slime.Add(new Animator { Clips = Assets.Get(EnemySprites.slime).Clips, Figure = figure });
        slime.Add(new CollisionContoller { Resource = shapes });
        // LinkedSprites holds exactly one picture, which showHeroBehind requires before it lets
        // the hero shine through.
        slime.Add(new EnemySlime { EnemyID = kind, Parameter = body, BodyTransform = figure, LinkedSprites = [picture], SEData = sounds });
        return slime;
    }
}
