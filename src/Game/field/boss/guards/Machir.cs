/*
 * Builds the complete guard, either alone or as a partner, together with the templates for what
 * she spawns. build takes the figure from Keepers, hangs a trail and a glow on its eyes and hands
 * the collision shapes to EnemyDarkKnight. One flag, isPartner, decides on shadow, ExMode, damage
 * and templates, so that they can't disagree. The slash and blade methods are passed on as
 * templates and make a new object at each call.
 */
namespace app;

/// <summary>Machir, who was told to let nobody through: her numbers, her blades, and what lights up in her last phase.</summary>
public static class Machir
{
    /// <summary>
    /// Has to stand above the shapes, because static fields are initialized in the order of the
    /// text and lightBlow is called on it.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Machir);

    /// <summary>
    /// Both versions share this one object. joinPair replaces the partner's Parameter with a
    /// changed copy, so the numbers here stay as they are.
    /// </summary>
    static readonly CharacterParameterResource numbers = new()
    {
        IsBoss = true, PressRadius = 20, PressOffset = new(0, 8, 0), DefaultWeight = 2000, MoveSpeed = 1.6f, Durability = 1000, DurabilityRecovery = 0.1f, KnockBackRate = 0,
        Flags = CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
    };

    /// <summary>
    /// addMark reads the X of a blow's first shape to place its warning, so a blow that is moved
    /// here takes its mark along.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "guard", Category = CollisionCategory.Damage, Shapes = [new(new(0, 8), default, 24, true)], Attr = CollisionAttr.NoRot },
        blade = kind.lightBlow("blade", new(44, 0), 36, 1) with { Duration = 4 },
        quake = kind.lightBlow("quake", default, 76, 1) with { Duration = 6, Effect = HitEffectKind.Blow },
        cut = kind.lightBlow("cut", new(30, 0), 34, 0.8f),
        thrown = kind.lightBlow("thrown blade", default, 11, 0.7f);

    static readonly ParticleSettings crescent = PooledTemplates.once(EffectSprites.slashes[4]) with { StaysBehind = false };

    /// <summary>Before her own gate.</summary>
    public static SceneObject alone() => build(false);

    /// <summary>Who comes when her partner calls.</summary>
    public static SceneObject partner() => build(true);

    public static SceneObject slash() => makeSlash(cut);
    /// <summary>
    /// The partner's damage is scaled by the ratio of the two Blow values: if his were 30 and hers
    /// 40, a blow of 20 would become 15. The shape is copied, so the one she uses alone isn't
    /// touched.
    /// </summary>
    public static SceneObject partnerSlash() => makeSlash(strike(cut, true));
    public static SceneObject heldBlade() => makeBlade(thrown);
    public static SceneObject partnerBlade() => makeBlade(strike(thrown, true));

    /// <summary>She stands in the middle of the crescent, which is drawn from its rim.</summary>
    static SceneObject makeSlash(CollisionData shape)
    {
        // createCut already spawns the shot at AttackDirectionOffset in front of her; taking that
        // off here puts the crescent 56 ahead of her in all.
        const float ahead = 56 - Player.AttackDirectionOffset;
        // The duration hangs on the crescent's longest life, so a longer picture also makes the
        // shot last longer.
        var shot = Shots.build(new BulletStay { Shape = shape, Duration = crescent.Life.High - 1 }, HeroSprites.empty, crescent);
        shot.Children[0].LocalPosition = new(ahead, 0, 0);
        shot.Get<Bullet>()!.Executor.Add(new() { EType = ExecuterEvent.Setup, AType = ExecuterAction.PlayParticle, Target = shot.Children[0] });
        return shot;
    }

    /// <summary>Hangs in the air until she sends it off.</summary>
    static SceneObject makeBlade(CollisionData shape)
    {
        // Idle keeps it hanging until aim calls launch. It has to be a BulletStraight, since
        // addPendingBlade casts to that.
        var shot = Shots.build(new BulletStraight
        {
            Shape = shape, Resource = new() { Distance = 12, Speed = 0.19f, Flags = StraightBulletFlags.Idle | StraightBulletFlags.NoWallHit },
        }, KeeperSprites.blade);
        shot.Add(new Lamp { Radius = 50, Color = new(0.06f, 0.12f, 0.18f) });
        return shot;
    }

    /// <summary>Two strike more often than one: beside Dolu she holds back as he does.</summary>
    static CollisionData strike(CollisionData blow, bool isPartner) =>
        isPartner ? blow with { BaseDamage = blow.BaseDamage * EnemyKind.ofBoss(EnemyId.Dolu).Blow / kind.Blow } : blow;

    static SceneObject build(bool isPartner)
    {
        var guard = Keepers.machir(!isPartner);
        var figure = guard.Find("body")!;
        // The eyes come from the sheet that Keepers.machir builds the body with; trail and glow
        // are their children and move along with them.
        var eyes = figure.Find("Eyes")!;
        var trail = new SceneObject("Trail", eyes).Add(new TrailRenderer { Color = new(0.4f, 0.8f, 1, 0.8f), Shines = true, Life = 16, Width = 5 });
        var glow = new SceneObject("Glow", eyes) { LocalScale = new(0.4f, 0.2f, 1) }
            .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Shines = true, Color = new(0.25f, 0.65f, 1, 0.9f) });
        guard.Add(new CollisionContoller());
        // The four effects stand in the order of Oath, Landing, Farewell and Ground in
        // EnemyDarkKnight, which finds them by number. The first and third show the same clip but
        // are separate objects.
        guard.Add(new EnemyDarkKnight
        {
            EnemyID = EnemyId.Machir, Parameter = numbers, Body = body, BodyTransform = figure, LinkedSprites = [figure.Get<SpriteRenderer>()!],
            ExMode = isPartner, Blade = strike(blade, isPartner), Quake = strike(quake, isPartner),
            Cut = isPartner ? partnerSlash : slash, HeldBlade = isPartner ? partnerBlade : heldBlade,
            EyeTrail = new() { Trail = trail }, EyeLighting = new() { Sprite = glow }, Themes = [Music.boss, Music.boss2, Music.boss3],
            ParticleObject =
            [
                Keepers.effect(guard, KeeperSprites.oath), Keepers.effect(guard, KeeperSprites.land, 1.2f, 46), Keepers.effect(guard, KeeperSprites.oath),
                Keepers.effect(guard, KeeperSprites.quake, 1.2f, 12),
            ],
        });
        return guard;
    }
}
