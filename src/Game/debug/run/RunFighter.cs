namespace app.debug;

/// <summary>
/// Fights as a plain player would, with stick and buttons alone: he walks up to the nearest enemy, strikes when he faces it, and gets out of the way
/// of whoever is about to strike him.
/// </summary>
sealed class RunFighter(Player hero)
{
    const float Reach = 44, Danger = 88;
    const int DodgeRest = 50;
    readonly RunGuide guide = new(hero);
    int dodgeRest;

    public void act()
    {
        if (EnemyManager.Instance?.findNearest(hero.cog, float.MaxValue) is not { } enemy) return;
        dodgeRest--;
        var way = (enemy.position - hero.position).AsVector2();
        if (threat() is { } striker) evade((hero.position - striker.position).AsVector2());
        else if (way.Length() > Reach) walk(guide.direct(enemy.position) ?? way);
        else
        {
            walk(way);
            if (hero.World.Steps % 8 == 0) hero.World.Devices.Play("AttackA", 2);
        }
    }

    /// <summary>Somebody near who has begun an attack on him.</summary>
    Character? threat()
    {
        foreach (var enemy in EnemyManager.Instance!.enemyWorks)
            if (enemy.Exists() && !enemy.isDead && enemy.isAttack && VectorMath.distance2D(enemy.cog, hero.cog) < Danger) return enemy;
        return null;
    }

    /// <summary>Away and to the side, so that a lunge passes him.</summary>
    void evade(Vector2 away)
    {
        if (away == default) away = Vector2.UnitX;
        walk(away + new Vector2(-away.Y, away.X));
        if (dodgeRest > 0) return;
        hero.World.Devices.Play("Dodge", 2);
        dodgeRest = DodgeRest;
    }

    void walk(Vector2 way)
    {
        if (way != default) hero.World.Devices.PlayMove(Vector2.Normalize(way), 1);
    }
}
