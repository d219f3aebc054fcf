namespace app.debug;

/// <summary>What a player sees coming: shots that would hit him, beasts that throw themselves about, and marks on the ground.</summary>
sealed class RunDanger(Player hero)
{
    const float Soon = 30, Now = 9, Margin = 14, MarkMargin = 20, Refuge = 24;

    /// <summary>From these he goes back to where he came in, and a step further.</summary>
    static readonly string[] farReaching = ["AttackTackle", "AttackEarthQuake", "AttackEarthQuake_1"];

    readonly Dictionary<Bullet, Vector3> places = [];
    float side = 1;

    /// <summary>Which way out, and whether only a roll is quick enough: nothing touches him at its beginning.</summary>
    public (Vector2 way, bool roll)? find()
    {
        if (GameManager.Instance is not { } game || EnemyManager.Instance is not { } enemies) return null;
        (Vector2 way, bool roll)? shot = null;
        foreach (var flying in game.shots)
        {
            if (flying.category != ModelCategory.Enemy) continue;
            if (shot is not { roll: true }) shot = approach(flying) ?? shot;
            places[flying] = flying.position;
        }
        bool mustLeave = enemies.enemyWorks.Exists(enemy => enemy.Exists() && enemy.currentState is { } act && farReaching.Contains(act.name));
        if (mustLeave) return ((game.StartPosition - hero.position).AsVector2() - new Vector2(0, Refuge), shot is { roll: true });
        return shot is { roll: true } ? shot : findMark(game) ?? shot;
    }

    (Vector2, bool)? findMark(GameManager game)
    {
        for (var node = game.PooledObjects.getPool(PoolKind.Warning).firstActive; node != null; node = node.next)
        {
            var mark = node.Object.Object;
            var away = from(mark.Position);
            float radius = mark.LocalScale.X * (mark.Get<SpriteRenderer>()?.Sprite?.Width ?? 0) / 2;
            if (away.Length() < radius + MarkMargin) return (away, false);
        }
        return null;
    }

    (Vector2, bool)? approach(Bullet shot)
    {
        var away = from(shot.cog);
        if (shot is BulletStraight && shot.isState(StraightBulletState.Idle)) return (keepMoving(away), false);
        var speed = shot is BulletStay ? default : (shot.position - places.GetValueOrDefault(shot, shot.position)).AsVector2();
        float time = speed == default ? 0 : Math.Clamp(Vector2.Dot(away, speed) / speed.LengthSquared(), 0, Soon);
        if ((away - speed * time).Length() > reach(shot) + Margin) return null;
        if (speed == default) return (away, true);
        var aside = new Vector2(-speed.Y, speed.X);
        return (Vector2.Dot(away, aside) < 0 ? -aside : aside, time < Now);
    }

    /// <summary>Whoever circles is hard to aim at. He turns round where he can't go on.</summary>
    Vector2 keepMoving(Vector2 away)
    {
        if (hero.terrainHit || hero.isPushed) side = -side;
        return new Vector2(-away.Y, away.X) * side;
    }

    Vector2 from(Vector3 place) => (hero.cog - place).AsVector2() is var away && away != default ? away : Vector2.UnitX;

    static float reach(Bullet shot) => shot is BulletStraight straight ? straight.Shape.Shapes[0].radius : shot is BulletStay stay ? stay.Shape.Shapes[0].radius : 16;
}
