namespace app.debug;

/// <summary>What a player sees coming: shots that would hit him, beasts that throw themselves about, and marks on the ground.</summary>
sealed class RunDanger(Player hero, RunAttention attention)
{
    const float Soon = 30, Now = 9, Margin = 14, MarkMargin = 14, Refuge = 24, Sweep = 300, Close = 26, Slow = 2.5f, Wary = 20, Hunting = 8, HandReach = 18;

    /// <summary>From these he goes back to where he came in, and a step further.</summary>
    static readonly string[] farReaching = ["AttackTackle", "AttackEarthQuake", "AttackEarthQuake_1"];

    /// <summary>These sweep round themselves, and he waits out of their reach.</summary>
    static readonly string[] sweeping = ["AttackRotateLV1", "AttackRotateLV2", "AttackRotateLV3"];

    /// <summary>Whoever stands still is hit by what is thrown at him one after another.</summary>
    static readonly string[] throwing = ["AttackBoomerang"];

    /// <summary>What still grows flies at nobody yet.</summary>
    const float Ripe = 0.6f;

    readonly Dictionary<GameModel, Vector3> places = [];
    float side = 1;

    /// <summary>Which way out, and whether only a roll is quick enough: nothing touches him at its beginning.</summary>
    public (Vector2 way, bool roll)? find()
    {
        if (GameManager.Instance is not { } game || EnemyManager.Instance is not { } enemies) return null;
        (Vector2 way, bool roll)? shot = null;
        foreach (var flying in game.shots)
        {
            if (flying.category != ModelCategory.Enemy || !attention.sees(flying)) continue;
            if (shot is not { roll: true }) shot = approach(flying) ?? shot;
            places[flying] = flying.position;
        }
        foreach (var rushing in enemies.enemyWorks)
        {
            if (rushing is EnemyMysticKnight { Hand: var hand } && rushing.Exists() && rushing.isState(MysticKnightState.Attack))
            {
                if (shot is not { roll: true }) shot = approach(hand, from(hand.cog), HandReach) ?? shot;
                places[hand] = hand.position;
            }
            if (!rushing.Exists() || !rushing.isBoss || !attention.sees(rushing)) continue;
            if (shot is not { roll: true } && rushing.cachedCollisionController is { requestedAttacks: [{ Shapes: [var shape, ..] }, ..] })
                shot = approach(rushing, from(rushing.cog), length(shape) + (isHunting(rushing) ? Wary : 0)) ?? shot;
            places[rushing] = rushing.position;
        }
        if (find(sweeping) is { } arm) return (from(arm.position) is var away && away.Length() < Sweep ? away : default, shot is { roll: true });
        if (find(throwing) is { } thrower && shot is not { roll: true }) return (keepMoving(from(thrower.position)), false);
        if (find(farReaching) != null) return ((game.StartPosition - hero.position).AsVector2() - new Vector2(0, Refuge), shot is { roll: true });
        return shot is { roll: true } ? shot : findMark(game) ?? shot;
    }

    /// <summary>It comes slowly enough to be left alone.</summary>
    bool isHunting(Character enemy) => Vector3.Distance(enemy.position, places.GetValueOrDefault(enemy, enemy.position)) is > 0 and < Hunting;

    Character? find(string[] acts) => EnemyManager.Instance!.enemyWorks
        .Find(enemy => enemy.Exists() && enemy.currentState is { } act && acts.Contains(act.name) && attention.sees(enemy));

    /// <summary>Out of the mark in which he stands deepest; out of a long one sideways.</summary>
    (Vector2, bool)? findMark(GameManager game)
    {
        (Vector2, bool)? way = null;
        float depth = 1;
        for (var node = game.PooledObjects.getPool(PoolKind.Warning).firstActive; node != null; node = node.next)
        {
            var mark = (GUIWarning)node.Object;
            var away = from(mark.Object.Position + new Vector3(0, hero.COGOffset / 2, 0)); // some lie under a blow, others under the feet of whom it would hit
            var radii = mark.area / 2 + new Vector2(MarkMargin);
            if (radii.Y > radii.X && MathF.Abs(away.Y) < radii.Y) away.Y = 0;
            if (radii.X > radii.Y && MathF.Abs(away.X) < radii.X) away.X = 0;
            if ((away / radii).Length() is var share && share >= depth) continue;
            (way, depth) = ((away, false), share);
        }
        return way;
    }

    (Vector2, bool)? approach(Bullet shot)
    {
        if (blastOf(shot) is { } blast) return leave(shot, blast);
        if (shot is BulletStraight && shot.isState(StraightBulletState.Idle))
            return shot.Object.LocalScale.X < Ripe ? null : (keepMoving(from(shot.cog)), false);
        var (away, reach) = measure(shot);
        return approach(shot, away, reach);
    }

    /// <summary>What goes off all around itself is left in time. Nobody needs to roll for it.</summary>
    (Vector2, bool)? leave(Bullet shot, CollisionData blast) =>
        approach(shot, from(shot.cog), blast.Shapes[0].radius) is { Item1: var way } ? (way, false) : null;

    static CollisionData? blastOf(Bullet shot) => shot switch
    {
        BulletDarkImpulse impulse => impulse.Shape,
        BulletDelayExplosion bomb => bomb.Blast,
        BulletInstallation trap => trap.Shape,
        _ => null,
    };

    (Vector2, bool)? approach(GameModel shot, Vector2 away, float reach)
    {
        var speed = shot is BulletStay ? default : (shot.position - places.GetValueOrDefault(shot, shot.position)).AsVector2();
        if (shot is BulletStraight && speed.Length() < Slow) speed = VectorMath.unit(shot.moveDirection).AsVector2() * Slow; // it will be faster soon
        float time = speed == default ? 0 : Math.Clamp(Vector2.Dot(away, speed) / speed.LengthSquared(), 0, Soon);
        if ((away - speed * time).Length() > reach + Margin) return null;
        if (speed == default) return (away, true);
        var aside = new Vector2(-speed.Y, speed.X);
        return (Vector2.Dot(away, aside) < 0 ? -aside : aside, time < Now || away.Length() < reach + Close);
    }

    static float length(in Capsule2D shape) => shape.radius + (shape.isSphere ? 0 : shape.p1.Length());

    /// <summary>Whoever circles is hard to aim at. He turns round where he can't go on.</summary>
    Vector2 keepMoving(Vector2 away)
    {
        if (hero.terrainHit || hero.isPushed) side = -side;
        return new Vector2(-away.Y, away.X) * side;
    }

    Vector2 from(Vector3 place) => (hero.cog - place).AsVector2() is var away && away != default ? away : Vector2.UnitX;

    /// <summary>The way from the nearest point of its hit shape, which may be long, and how wide that is.</summary>
    (Vector2 away, float reach) measure(Bullet shot)
    {
        if (shapeOf(shot) is not { } record || shot.cachedCollisionController is not { } body) return (from(shot.cog), 16);
        var shape = body.getAttackCapsule(record);
        Vector2 along = shape.isSphere ? default : shape.p1 - shape.p0, way = hero.cog.AsVector2() - shape.p0;
        float share = along == default ? 0 : Math.Clamp(Vector2.Dot(way, along) / along.LengthSquared(), 0, 1);
        return (from(new(shape.p0 + along * share, 0)), shape.radius);
    }

    static CollisionData? shapeOf(Bullet shot) => shot switch
    {
        BulletStraight straight => straight.Shape,
        BulletStay stay => stay.Shape,
        BulletDelayHoming homing => homing.Shape,
        BulletBarrier barrier => barrier.Shape,
        BulletCircular cloud => cloud.Shape,
        BulletSentinelLaser laser => laser.Shape,
        BulletHomingBomb bomb => bomb.Touch,
        _ => null,
    };
}
