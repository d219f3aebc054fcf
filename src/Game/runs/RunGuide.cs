namespace app.debug;

/// <summary>Leads the hero: from room to room through the doors, and inside each by the stage's path search.</summary>
sealed class RunGuide(Player hero)
{
    const int Beat = 40, MostStranded = 1800, Patience = 60, Draw = 45; // a bow has to be drawn
    const float Step = 8;

    readonly List<(Vector3 position, PathCellKind kind)> path = [];
    readonly Vector3 feet = new(0, hero.terrainProbeHeight, 0);

    int stranded, stuck;
    Vector3 refuge, place;

    /// <summary>Goes a step there; false where no way leads. A roll may have carried him to where only another one leads away from.</summary>
    public bool walk(Vector3 goal)
    {
        if (directionTo(goal) is { } way)
        {
            hero.World.Devices.PlayMove(clearWay(way), 1);
            stranded = 0;
            return true;
        }
        if (GameManager.Instance!.Dungeon?.areaOf(hero.position) is not { } room) return false;
        if (stranded == 0) refuge = StageRun.findMiddle(room);
        hero.World.Devices.PlayMove(towards(hero.position, refuge), 1);
        if (stranded % Beat == 0) hero.World.Devices.Play("Dodge", 2);
        return ++stranded < MostStranded;
    }

    /// <summary>Which way to push the stick now; null where no way leads to the goal.</summary>
    public Vector2? directionTo(Vector3 goal)
    {
        var (from, to) = (hero.position + feet, goal + feet);
        if (GameManager.Instance!.Dungeon is { } dungeon)
        {
            if (dungeon.getWaypoint(from, to) is not { } next) return null;
            to = next;
            if (dungeon.areaOf(from) != dungeon.areaOf(to)) return towards(from, to);
        }
        if (cell(from) == cell(to)) return towards(from, to);
        return GameManager.Instance.stage!.search(from, to, path, PathCellKind.Obstacle) ? towards(from, path[0].position) : null;
    }

    /// <summary>Whoever gets no further strikes what is in his way, and then on both sides of it: a barrel may hold him by the shoulder.</summary>
    Vector2 clearWay(Vector2 way)
    {
        if (VectorMath.distance2D(hero.position, place) > Step) (place, stuck) = (hero.position, 0);
        else if (++stuck % Patience == 0) hero.World.Devices.Play("AttackA", Draw);
        return (stuck / (2 * Patience) % 3) switch { 1 => new(-way.Y, way.X), 2 => new(way.Y, -way.X), _ => way };
    }

    static (float, float) cell(Vector3 place) => (MathF.Floor(place.X / SceneObjectUtil.CellSize), MathF.Floor(place.Y / SceneObjectUtil.CellSize));
    static Vector2 towards(Vector3 from, Vector3 to) => Vector2.Normalize((to - from).AsVector2());
}
