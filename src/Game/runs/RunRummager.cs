namespace app.debug;

/// <summary>Breaks boxes for what they hold, and gathers what lies about. Whoever is in a hurry does it only when he is hurt.</summary>
sealed class RunRummager(Player hero, bool isHasty)
{
    const float Near = 220, Arm = 34, Hurt = 0.6f;
    const int Beat = 12, Patience = 240;

    readonly RunGuide guide = new(hero);
    readonly HashSet<Vector3> refused = [];
    int spent;

    /// <summary>False where nothing is worth the way.</summary>
    public bool act()
    {
        if (isHasty && hero.hpRate > Hurt || find() is not { } place) return false;
        bool isThere = VectorMath.distance2D(place, hero.position) < Arm;
        var way = isThere ? (place - hero.position).AsVector2() : guide.directionTo(place) ?? default;
        if (way == default || ++spent > Patience)
        {
            refused.Add(place);
            spent = 0;
            return false;
        }
        hero.World.Devices.PlayMove(Vector2.Normalize(way), 1);
        if (isThere && hero.World.Steps % Beat == 0) hero.World.Devices.Play("AttackA", 2);
        return true;
    }

    /// <summary>What lies free first, then the nearest box of this room.</summary>
    Vector3? find()
    {
        for (var node = GameManager.Instance!.PooledObjects.getPool(PoolKind.DropItem).firstActive; node != null; node = node.next)
            if (node.Object is CommonDropItem { isLying: true, isRefused: false } drop && isWorth(drop.Object.Position)) return drop.Object.Position;
        Vector3? nearest = null;
        foreach (var thing in EnemyManager.Instance!.activateTargets)
            if (thing is SetModel { Type: SetModelType.Woodbox, isBroken: false } box && box.Exists() && isWorth(box.position)
                && (nearest is not { } other || VectorMath.distanceSQ(box.position, hero.position) < VectorMath.distanceSQ(other, hero.position)))
                nearest = box.position;
        return nearest;
    }

    bool isWorth(Vector3 place) => VectorMath.distance2D(place, hero.position) < Near && !refused.Contains(place)
        && GameManager.Instance!.Dungeon is var floor && floor?.areaOf(place) == floor?.areaOf(hero.position);
}
