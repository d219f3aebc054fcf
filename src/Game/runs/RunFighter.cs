namespace app.debug;

/// <summary>
/// Fights as a plain player would, with stick and buttons alone: he goes as near to the nearest enemy as his weapon must, strikes or shoots when he
/// faces it, and gets out of the way of whoever is about to strike him.
/// </summary>
sealed class RunFighter
{
    const float RollLength = 76, Reach = 42, Danger = 60, BossDanger = 200, Elbow = 150, LargeDanger = 2.5f, ShotShare = 0.5f;
    const float Thirst = 0.35f, Drawn = 0.82f, Loyalty = 0.5f;
    const float ChainReach = 66, Narrow = 4, Step = 14;
    const int DodgeRest = 36;
    /// <summary>From the press to the blast.</summary>
    const int BombFrames = 35;
    static readonly Vector3 eyes = new(0, 8, 0);
    /// <summary>From bosses that are about to throw themselves at him he keeps away.</summary>
    static readonly string[] charges = ["AttackSmash", "AttackDashStart", "AttackDash"];

    readonly Player hero;
    readonly RunGuide guide;
    readonly RunAttention attention;
    readonly RunDanger danger;
    readonly RunMemory memory;
    readonly RunAim aim;
    readonly Vector3 feet;
    int dodgeRest;
    Character? target;

    public RunFighter(Player hero, bool isNewcomer = false)
    {
        (this.hero, feet, guide, aim, attention) = (hero, new(0, hero.terrainProbeHeight, 0), new(hero), new(hero), new(isNewcomer));
        (danger, memory) = (new(hero, attention), new(hero, attention));
    }

    /// <summary>A lesson may leave him only the second weapon.</summary>
    static bool isSecond => AppInput.Instance?.mask.HasFlag(InputButton.AttackA) == true;
    static string attack => isSecond ? "AttackB" : "AttackA";
    ItemData? weapon => isSecond ? hero.weaponB : hero.weaponA;
    bool isFlail => weapon?.isWeaponKind(WeaponKind.Flail) == true;
    bool isBow => weapon?.isWeaponKind(WeaponKind.Bow) == true;
    bool isBomb => weapon?.isWeaponKind(WeaponKind.Bomb) == true;

    bool isShooter => !isFlail && weapon is { getWeaponParam: > 3 };

    /// <summary>Those who shoot stay away, and a flail hits hardest at the end of its chain.</summary>
    float reach => isFlail ? ChainReach
        : isShooter ? SceneObjectUtil.toPixel(weapon!.getWeaponParam) * ShotShare : Reach;

    /// <summary>Gets out of nobody's way.</summary>
    public bool isFearless { get; init; }

    public void act()
    {
        if (findNearest() is not { } enemy) return;
        dodgeRest--;
        if (hero.hpRate < Thirst && hero.potion > 0 && hero.World.Steps % 12 == 0) hero.World.Devices.Play("Potion", 2);
        if (enemy.isBoss) aim.watch(enemy);
        var meeting = enemy.isBoss ? aim.interceptPoint() : enemy.position;
        var lead = enemy.isBoss && isBomb ? aim.placeIn(BombFrames) - enemy.position : default;
        var way = ((isBomb ? enemy.cog : enemy.position) + lead - hero.position).AsVector2();
        var blow = isFearless ? null : memory.findStriker();
        if (blow is { isNow: true })
        {
            if (!hero.isState(PlayerStateId.Dodge) && hero.World.Steps % 3 == 0) dodgeRest = 0; // he tries until he rolls
            getAway(sidestep(blow.Value.enemy), true);
        }
        else if (!isFearless && danger.find() is { } found && (found.roll || blow == null)) getAway(found.way, found.roll);
        else if (blow is { } coming) evade((hero.position - coming.enemy.position).AsVector2(), false);
        else if (!isFearless && threat() is { } striker)
        {
            var away = (hero.position - striker.position).AsVector2();
            if (striker.isBoss) circle(away);
            else evade(away, true);
        }
        else if (!isFearless && enemy.lift > 0 && distanceTo(enemy) < Danger) return; // he strikes when it has landed
        else if ((distanceTo(enemy, lead) > reach || isShooter && isBehindWall(enemy)) && guide.directionTo(meeting) is { } road)
        {
            walk(road);
            if (isBow) shoot(false);
        }
        else // or no way leads there, but his blade may
        {
            walk(way);
            if (isBow) shoot(true);
            else if (hero.World.Steps % 8 == 0) hero.World.Devices.Play(attack, 2);
        }
    }

    /// <summary>By its feet: the middle of a giant is out of reach. He changes only for somebody much nearer.</summary>
    Character? findNearest()
    {
        var nearest = EnemyManager.Instance?.enemyWorks.Where(canBeHit).MinBy(distance);
        return target = target is { } old && old.Exists() && canBeHit(old) && distance(nearest!) > Loyalty * distance(old) ? old : nearest;
    }

    bool canBeHit(Character enemy) => enemy.Exists() && !enemy.isDead && !enemy.isTempStatusOld(CharacterStatus.NoLockon) && !isShutOut(enemy);

    /// <summary>Behind the closed door of the room in which he fights.</summary>
    bool isShutOut(Character enemy)
    {
        if (hero.restricter is not var (corner, size)) return false;
        var place = enemy.position.AsVector2();
        return Vector2.Distance(place, Vector2.Clamp(place, corner, corner + size)) > SceneObjectUtil.CellSize;
    }

    float distance(Character enemy) => VectorMath.distance2D(enemy.position, hero.cog);

    /// <summary>Draws, and lets go as soon as it is worth it and he can hit somebody.</summary>
    void shoot(bool isAimed)
    {
        if (!isAimed || hero.getChargeRate() < Drawn) hero.World.Devices.Play(attack, 1);
    }

    /// <summary>Somebody near who is about to strike him. Magic is seen when it flies, and of whoever leaps the mark tells more.</summary>
    Character? threat()
    {
        foreach (var enemy in EnemyManager.Instance!.enemyWorks)
        {
            if (!enemy.Exists() || enemy.isDead || !enemy.isAttack || enemy.lift > 0 || enemy.noticeType != NoticeType.Attack) continue;
            if (enemy.isBoss && !(charges.Contains(enemy.currentState!.name) && attention.sees(enemy))) continue;
            if (VectorMath.distance2D(enemy.cog, hero.cog) < rangeOf(enemy) && !isHeldBack(enemy)) return enemy;
        }
        return null;
    }

    /// <summary>Too far off to strike from where it stands, and its room, a wall or a pit keeps it there.</summary>
    bool isHeldBack(Character enemy) => !enemy.isBoss && VectorMath.distance2D(enemy.cog, hero.cog) > Danger
        && (enemy.chunk?.contains(hero.position) == false || TerrainManager.Instance is { initialized: true } terrain
            && terrain.closest(enemy.position, hero.position, Narrow, ColliderType.Obstacle, out _));

    /// <summary>Large ones reach farther.</summary>
    static float rangeOf(Character enemy) => enemy.isBoss ? BossDanger : Danger + LargeDanger * (enemy.pressBody?.radius ?? 0);

    /// <summary>To where it can be hit, or could be if it had moved on.</summary>
    float distanceTo(Character enemy, Vector3 lead = default)
    {
        var place = enemy.cog + lead;
        if (enemy is not Enemy { Body.Shapes: [var body, ..] }) return VectorMath.distance2D(place, hero.cog) - (enemy.pressBody?.radius ?? 0);
        return Vector2.Distance(place.AsVector2() + body.p0, hero.cog.AsVector2()) - body.radius;
    }

    /// <summary>Away and to the side, so that a lunge passes him.</summary>
    void evade(Vector2 away, bool roll)
    {
        if (away == default) away = Vector2.UnitX;
        getAway(away + new Vector2(-away.Y, away.X), roll);
    }

    /// <summary>Out of the line of a rush, to where there is more room.</summary>
    Vector2 sidestep(Character striker)
    {
        var line = (hero.position - striker.position).AsVector2();
        var side = new Vector2(-line.Y, line.X);
        return Vector2.Dot(side, hero.position.AsVector2()) > 0 ? -side : side;
    }

    /// <summary>Round a boss and back to the middle, where no wall is in the way. He keeps the roll until the blow comes.</summary>
    void circle(Vector2 away)
    {
        if (away == default) away = Vector2.UnitX;
        away = Vector2.Normalize(away);
        getAway(away + new Vector2(-away.Y, away.X) - hero.position.AsVector2() / Elbow, false);
    }

    /// <summary>By their feet: the middle of whoever stands right below a wall lies in it.</summary>
    bool isBehindWall(Character enemy) => TerrainManager.Instance is { initialized: true } terrain
        && terrain.closest(hero.position + eyes, enemy.position + eyes, Narrow, ColliderType.Wall, out _);

    bool isPit(Vector2 way) => isTile(way, TileAttribute.Fall);

    bool isTile(Vector2 way, TileAttribute kind) => GameManager.Instance!.stage?.getTileAttribute(hero.position + new Vector3(way, 0)) == kind;

    void getAway(Vector2 way, bool roll)
    {
        walk(isBarred(way) ? findWayRound(way) : way);
        if (!roll || dodgeRest > 0 || isPit(Vector2.Normalize(way) * RollLength)) return;
        hero.World.Devices.Play("Dodge", 2);
        dodgeRest = DodgeRest;
    }

    void walk(Vector2 way)
    {
        if (way != default) hero.World.Devices.PlayMove(Vector2.Normalize(way), 1);
    }

    /// <summary>Spikes, a wall, a pit, or a door that stays shut until the fight is over.</summary>
    bool isBarred(Vector2 way)
    {
        if (way == default) return false;
        var step = Vector2.Normalize(way) * Step;
        return isTile(step, TileAttribute.Spike) || isShut(step) || TerrainManager.Instance is { initialized: true } terrain
            && terrain.closest(hero.position + feet, hero.position + feet + new Vector3(step, 0), Narrow, ColliderType.Obstacle, out _);
    }

    bool isShut(Vector2 step) => GameManager.Instance is { isBattle: true, Dungeon: { } floor }
        && floor.areaOf(hero.position)?.contains(hero.position + new Vector3(step, 0)) == false;

    /// <summary>Along the edge, on the side to which he goes anyhow, and out of a corner.</summary>
    Vector2 findWayRound(Vector2 way)
    {
        foreach (var other in new Vector2[] { new(way.X, 0), new(0, way.Y), new(-way.Y, way.X), new(way.Y, -way.X), new(-way.X, 0), new(0, -way.Y) })
            if (other != default && !isBarred(other)) return other;
        return way;
    }
}
