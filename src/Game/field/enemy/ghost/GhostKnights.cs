/*
 * Builds two kinds of knight by one recipe: wandering gives make a successor and no sword, dark a
 * sword and no successor. make puts the numbers and colliders into an EnemyMysticKnight, has
 * Enemy.build turn it into a scene object, and then hangs a second collider on that for the grip.
 * Body, grip and scraps are static and shared, so a change to them reaches both kinds.
 */
namespace app;

/// <summary>Armours that went on when those inside had gone home. In the wandering ones somebody has moved in since.</summary>
public static class GhostKnights
{
    /// <summary>
    /// The order matters: lord copies wanderer, which must exist by then. What lord doesn't name,
    /// such as PressRadius 14 or ChaseRange 4.5, follows wanderer.
    /// </summary>
    static readonly CharacterParameterResource
        wanderer = new() { PressRadius = 14, PressOffset = new(0, 14, 0), DefaultWeight = 150, MoveSpeed = 0.8f, Durability = 150, ChaseRange = 4.5f },
        lord = wanderer with { DefaultWeight = 180, MoveSpeed = 0.9f, Durability = 200, KnockBackRate = 0.5f };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 17, true)] },
        grip = new() { Name = "hand", Shapes = [new(default, default, 18, true)], NoHitTimer = 60, Knockback = 0.8f },
        sword = new() { Name = "sword", Shapes = [new(new(42, 0), default, 32, true)], Duration = 4, NoHitTimer = 60, Knockback = 1 };

    static readonly ParticleSettings scraps = new()
    {
        Bursts = [(0, 16)], Duration = 1, Life = (30, 60), Outward = (0.6f, 2), Velocity = new(0, 0.86f, -1.5f), Gravity = 0.12f, Bounce = 0.3f, Reach = new(10, 16, 0),
        Spin = (-8, 8), Sprites = EffectSprites.pebbles, Size = (0.8f, 1.4f), Colors = [new(0.7f, 0.7f, 0.85f, 1)],
    };

    public static SceneObject wandering() => make(EnemyId.Knight_Wandering, wanderer, null, Slimes.slime);
    public static SceneObject dark() => make(EnemyId.Knight_Dark, lord, sword, null);

    static SceneObject make(EnemyId id, CharacterParameterResource numbers, CollisionData? sword, Template? successor)
    {
        var knight = new EnemyMysticKnight { EnemyID = id, Parameter = numbers, Body = body, Grip = grip, Sword = sword, Successor = successor };
        var made = Enemy.build(knight, EnemySprites.ghostKnight, scraps);
        // The child needs the finished knight as its parent, so Hand is assigned only after build
        // has returned; code that runs during build can't count on it.
        var reach = new SceneObject("Reach", made);
        reach.Add<CollisionContoller>();
        knight.Hand = reach.Add(new ColliderRequester { COGOffset = 16 });
        return made;
    }
}
