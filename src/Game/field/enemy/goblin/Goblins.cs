/*
 * Puts together each goblin from shared numbers, colliders and particles, one public method for
 * each kind. The methods fill in a behaviour class and pass it to Enemy.build, those of the shield
 * bearers by way of bearer and those of the wizards by way of caster. Goblins who shoot or throw
 * are also given a private method as the template of their missile, which is built by Shots.build
 * and rated by the kind of its owner. The static fields copy from one another with "with", so each
 * must stand below the one that it copies.
 */
using static app.EnemyId;

namespace app;

/// <summary>The goblins. What they have in common is a big mouth; how they fight is each one's own.</summary>
public static class Goblins
{
    /// <summary>
    /// All descend from common, some by two steps: dancer copies wizard, so it keeps PressRadius 10
    /// and Durability 60 and changes only speed and ChaseRange. A new value in common reaches
    /// whoever doesn't override it.
    /// </summary>
    static readonly CharacterParameterResource
        common = new() { PressRadius = 12, PressOffset = new(0, 12, 0), DefaultWeight = 100, MoveSpeed = 1, Durability = 90, ChaseRange = 1.75f },
        stout = common with { DefaultWeight = 120, MoveSpeed = 0.8f },
        heavy = common with { PressRadius = 16, DefaultWeight = 180, Durability = 200, ChaseRange = 2 },
        wizard = common with { PressRadius = 10, DefaultWeight = 80, MoveSpeed = 0.8f, Durability = 60, ChaseRange = 5 },
        dancer = wizard with { MoveSpeed = 1, ChaseRange = 2 },
        gunner = common with { DefaultWeight = 150, MoveSpeed = 0.6f, Durability = 120, ChaseRange = 6 },
        bomber = common with { DefaultWeight = 80, MoveSpeed = 1.1f, Durability = 60, ChaseRange = 2.5f };

    /// <summary>
    /// Blows set Duration 4, and axe, blades and pick take it over from club; tackle, shot and gust
    /// set none. blast copies shot but must strike only briefly, so it sets Duration again. The
    /// first vector moves a shape forward: the club's lies 36 ahead, the pick's only 12.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 14, true)] },
        largeBody = body with { Shapes = [new(default, default, 18, true)] },
        club = new() { Name = "club", Shapes = [new(new(36, 0), default, 24, true)], Duration = 4, NoHitTimer = 60, Knockback = 0.5f },
        axe = club with { Name = "axe", Shapes = [new(new(42, 0), default, 34, true)], Knockback = 1 },
        blades = club with { Name = "blades", Shapes = [new(new(18, 0), default, 30, true)] },
        pick = club with { Name = "pick", Shapes = [new(new(12, 0), default, 28, true)], Knockback = 0.8f },
        tackle = new() { Name = "rocket", Shapes = [new(new(8, 0), default, 16, true)], NoHitTimer = 60, Knockback = 1 },
        shot = new() { Name = "shot", Shapes = [new(default, default, 8, true)], NoHitTimer = 60, Knockback = 0.4f },
        gust = shot with { Name = "gust", Shapes = [new(default, default, 12, true)], Knockback = 1.5f },
        blast = shot with { Name = "blast", Shapes = [new(default, default, 60, true)], Duration = 4, Knockback = 1 };

    /// <summary>Splinters of whatever broke.</summary>
    static readonly ParticleSettings dust = new()
    {
        Bursts = [(0, 14)], Duration = 1, Life = (18, 34), Outward = (0.6f, 2.2f), Drag = 0.08f, Reach = new(8, 6, 0), Velocity = new(0, 0.6f, 0),
        Spin = (-6, 6), Sprites = EffectSprites.splinters, Colors = [Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    /// <summary>
    /// Both keep the burst and the fading colours of dust and change what flies about.
    /// </summary>
    static readonly ParticleSettings
        shards = dust with { Sprites = ShotSprites.crystals, Size = (0.2f, 0.4f), Turn = (0, 360) },
        stones = dust with { Sprites = EffectSprites.pebbles, Size = (0.6f, 1.1f) };

    /// <summary>
    /// Strike and WindUp stay at their defaults here: GoblinState.Attack, with the blow after 34
    /// frames.
    /// </summary>
    public static SceneObject goblin() =>
        bearer(new EnemyGoblinFighter { EnemyID = Goblin, Parameter = common, Body = body, Club = club });

    /// <summary>
    /// AttackShield is both his state and, by its name, his clip, so the enum member and the
    /// animation must be called the same.
    /// </summary>
    public static SceneObject iceShield() =>
        bearer(new EnemyGoblinFighter { EnemyID = Goblin_IceShield, Parameter = stout, Body = body, Club = club, Strike = GoblinState.AttackShield }, shards);

    public static SceneObject captain() =>
        bearer(new EnemyGoblinFighter { EnemyID = Goblin_Captain, Parameter = heavy, Body = largeBody, Club = axe, WindUp = 38, IsHeavy = true });

    /// <summary>
    /// EnemyGoblin looks for a child named Shield in the body and ignores the HasShield flag if
    /// there is none, so whoever is to carry one needs sprites that have it. The scraps come first
    /// in the list because goblins ask for effect 0, also when a guard breaks.
    /// </summary>
    static SceneObject bearer(EnemyGoblin goblin, ParticleSettings? scraps = null) => Enemy.build(goblin, EnemySprites.shieldBearer, scraps ?? dust);

    public static SceneObject dark() =>
        Enemy.build(new EnemyGoblinDark { EnemyID = Goblin_Dark, Parameter = common with { MoveSpeed = 1.2f }, Body = body, Blades = blades }, dust);

    /// <summary>
    /// His attack moves effect 0 to the tip of the pick while the states are created, so he can't
    /// be built without particles.
    /// </summary>
    public static SceneObject miner() =>
        Enemy.build(new EnemyGoblinPickaxe { EnemyID = Goblin_Pickaxe, Parameter = common with { MoveSpeed = 0.9f }, Body = body, Pick = pick }, stones);

    public static SceneObject thrower() =>
        Enemy.build(new EnemyGoblinBomber { EnemyID = Goblin_Bomber, Parameter = bomber, Body = body, Bomb = bomb }, dust);

    /// <summary>No pit is too wide for his firework.</summary>
    public static SceneObject rocketeer() =>
        Enemy.build(new EnemyGoblinF { EnemyID = Goblin_Rocket, Parameter = bomber, Body = body, Lunge = tackle }, dust);

    public static SceneObject cannon() =>
        Enemy.build(new EnemyGoblinShooter { EnemyID = Goblin_Cannon, Parameter = gunner, Body = body, Shot = ball, IsWizard = false }, dust);

    public static SceneObject fireWizard() => caster(Goblin_FireWizard, fire);
    public static SceneObject iceWizard() => caster(Goblin_IceWizard, ice);
    /// <summary>
    /// His wind circles him and has to be carried to the target, hence dancer: he closes in to a
    /// ChaseRange of 2, where the other wizards have 5.
    /// </summary>
    public static SceneObject windWizard() => caster(Goblin_WindWizard, wind, dancer);
    public static SceneObject darkWizard() => caster(Goblin_DarkWizard, darkness);

    /// <summary>
    /// Without numbers of his own a caster gets those of wizard. The shot is handed over as a
    /// method and not called here.
    /// </summary>
    static SceneObject caster(EnemyId id, Template shot, CharacterParameterResource? numbers = null) =>
        Enemy.build(new EnemyGoblinShooter { EnemyID = id, Parameter = numbers ?? wizard, Body = body, Shot = shot }, dust);

    // Each asks something else of the hero: a quick step, patience, the right moment to come near, running.
    static SceneObject fire() => fly(Goblin_FireWizard, shot with { Elem = AttackElement.Fire }, ShotSprites.foeFire, new() { Speed = 0.1f });
    static SceneObject ice() => Shots.build(new BulletDelayStraight
    {
        Shape = EnemyKind.of(Goblin_IceWizard).rate(shot with { Elem = AttackElement.Ice }), Resource = new() { Speed = 0.004f },
    }, ShotSprites.foeIce);
    /// <summary>It dances round him, and he brings it to the hero.</summary>
    static SceneObject wind() => Shots.build(new BulletBarrier { Shape = EnemyKind.of(Goblin_WindWizard).rate(gust) }, ShotSprites.foeWind);
    static SceneObject darkness() => Shots.build(new BulletDelayHoming { Shape = EnemyKind.of(Goblin_DarkWizard).rate(shot) }, ShotSprites.foeDark);

    /// <summary>
    /// Hits three times as hard as a plain shot in Knockback, 1.2 against 0.4.
    /// </summary>
    static SceneObject ball() => fly(Goblin_Cannon, shot with { Knockback = 1.2f }, ShotSprites.foeIron, new() { Speed = 0.13f });
    /// <summary>
    /// The explosion's Size and the shape of blast, 60, are set apart from each other; change one
    /// and the other must follow, or the picture no longer shows where it hurts.
    /// </summary>
    static SceneObject bomb() => Shots.build(new BulletBomb { Blast = EnemyKind.of(Goblin_Bomber).rate(blast) }, ShotSprites.foeBomb,
        PooledTemplates.once(EffectSprites.explosion) with { Size = 1.4f }).strikeFloor(); // as wide as it hits

    /// <summary>
    /// For shots that fly straight. The shooter must be the id of the goblin who fires, since the
    /// shape is rated by that kind.
    /// </summary>
    static SceneObject fly(EnemyId shooter, CollisionData shape, ClipId look, BulletStraightParameterResource flight) =>
        Shots.build(new BulletStraight { Shape = EnemyKind.of(shooter).rate(shape), Resource = flight }, look);
}
