namespace app;

/// <summary>Whom an attack is meant for: the one nearest to where he points, or simply the nearest, within reach and not behind a wall.</summary>
public sealed class PlayerAimAssist
{
    const float Foresight = 5, LongestLead = 32, ShotRadius = 0.1f, Ahead = MathF.PI / 4;
    static readonly Vector3 eyes = new(0, 8, 0);

    /// <summary>What is known of the search so far.</summary>
    struct Search
    {
        public bool ignoreWalls, keepsTarget, preferAngle;
        public float direction, range, bestAngle, leastDistance;
        public Vector3 position, origin, anglePoint, nearPoint;
        public GameModel? byAngle, nearest;
    }

    /// <summary>Whom the last attack went for. He stays the target while the stick is at rest, until the hero turns to somebody else.</summary>
    public GameModel? target { get; private set; }

    float aimed; // where the last attack has left him

    /// <summary>
    /// The angle at which to attack; the given direction where nobody is in reach. The range is in cells, and as long on every side: from the fist or the
    /// feet, where attacks begin, those below him would be farther off than those above, or nearer.
    /// </summary>
    public float selectTarget(bool ignoreWalls, bool hasMoveInput, bool preferAngle, float direction, Vector3 position, Vector3 offset, float range)
    {
        var search = new Search
        {
            ignoreWalls = ignoreWalls, keepsTarget = preferAngle && !hasMoveInput, preferAngle = preferAngle, direction = direction,
            range = SceneObjectUtil.toPixel(range), position = position, origin = position + offset, bestAngle = MathF.PI, leastDistance = float.MaxValue,
        };
        if (EnemyManager.Instance is { } targets)
        {
            foreach (var enemy in targets.enemyWorks)
                if (isOpen(enemy) && rateTarget(ref search, enemy, predictMove(enemy))) break;
            foreach (var thing in targets.targetWorks)
                if (thing.Exists() && thing.category != ModelCategory.Player && rateTarget(ref search, thing, default)) break;
        }
        target = search.byAngle ?? search.nearest;
        if (target == null) return aimed = direction;
        var point = (search.byAngle != null ? search.anglePoint : search.nearPoint) + middle(target);
        return aimed = MathUtil.angle(point - search.origin);
    }

    static bool isOpen(Character enemy) => enemy.Exists() && !enemy.isTrap && !enemy.isDead && enemy.category != ModelCategory.Player
        && !enemy.isTempStatusOld(CharacterStatus.NoLockon | CharacterStatus.NoDamage);

    /// <summary>Where it will be when the blow falls; who is very fast is aimed at where he is.</summary>
    static Vector3 predictMove(Character enemy)
    {
        var way = enemy.moveVec * Foresight;
        return MathUtil.lengthSQ(way) <= LongestLead * LongestLead ? way : default;
    }

    static Vector3 middle(GameModel model) => new(0, Math.Max(model.COGOffset, 0) / 2, 0);

    /// <summary>True when no other enemy can be better. A barrel of powder still can, nearer to where he points.</summary>
    bool rateTarget(ref Search search, GameModel model, Vector3 lead)
    {
        var point = model.position + middle(model) + lead;
        float distance = VectorMath.distance2D(search.position + eyes, point);
        if (distance > search.range || !search.ignoreWalls && isBehindWall(search.position, point)) return false;
        bool isKept = search.keepsTarget && model == target;
        float angle = MathF.Abs(MathUtil.angleDelta(search.direction, MathUtil.angle(point - search.origin)));
        if (isKept && search.direction != aimed) (isKept, angle) = (angle < Ahead, Math.Min(angle, Ahead)); // he has turned, perhaps to somebody else
        if (isKept || search.preferAngle && angle < search.bestAngle)
            (search.byAngle, search.anglePoint, search.bestAngle) = (model, point, Math.Min(angle, search.bestAngle));
        else if (distance < search.leastDistance) (search.nearest, search.nearPoint, search.leastDistance) = (model, point, distance);
        return isKept;
    }

    static bool isBehindWall(Vector3 from, Vector3 to) => TerrainManager.Instance is { initialized: true } terrain
        && terrain.closest(from + eyes, to, ShotRadius, ColliderType.Wall, out _);
}
