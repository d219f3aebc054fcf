namespace app;

/// <summary>The roll, and where it may end. In which of its frames nothing hits him is said by <see cref="isDodged"/>.</summary>
public partial class Player
{
    /// <summary>From the beginning of a roll to the next; the roll itself is shorter, see <see cref="PlayerDodgeAction"/>.</summary>
    const float DODGE_TIME = 32;

    const float SafeReach = 8, FeetReach = 0.5f;

    /// <summary>Further than any roll, also on ice or before a storm.</summary>
    const float Carried = 4 * SceneObjectUtil.CellSize;

    float dodgeTimer;
    bool touchedFall;
    Vector3 lastSafePosition, rollStart;

    void dodgeStart()
    {
        touchedFall = false;
        dodgeTimer = DODGE_TIME;
        rollStart = lastSafePosition = oldPosition; // somebody heavy may have pushed him over an edge since
        stopSlide(VectorMath.unit(moveDirection));
    }

    void dodgeUpdate()
    {
        if (TerrainManager.Instance is not { initialized: true } terrain) return;
        if (!terrain.contact(footing, SafeReach, ColliderType.Obstacle)) lastSafePosition = position;
        else touchedFall |= terrain.contact(footing, SafeReach, ColliderType.Fall);
    }

    /// <summary>What walls and pits hold of him. It is as far from their edges whichever way he comes.</summary>
    Vector3 footing => position + new Vector3(0, terrainProbeHeight, 0);

    /// <summary>Walls don't count: one into which somebody heavy has pressed him lets him go in the same frame.</summary>
    public bool isOverPit => TerrainManager.Instance is { initialized: true } terrain
        && terrain.contact(footing, FeetReach, ColliderType.Fall | ColliderType.NoFall);

    /// <summary>Somebody heavy has pushed him over a pit that is wider than he can roll.</summary>
    bool isCarriedOver => touchedFall && isState(PlayerStateId.Dodge) && VectorMath.distance2D(position, rollStart) > Carried;

    /// <summary>
    /// Whoever is put somewhere else in the midst of a roll or a fall wasn't pushed there, and stays: a roll that was pressed before would lead him
    /// away again, beside a pit into the same one.
    /// </summary>
    public override void warp(Vector3 position)
    {
        base.warp(position);
        rollStart = lastSafePosition = position;
        lag = slideVelocity = default;
        forgetPresses();
    }

    /// <summary>Falls if he has come to rest over a pit.</summary>
    public void checkDodgeEnd()
    {
        bool isCarried = isCarriedOver;
        if (isCarried) lastSafePosition = rollStart; // from the other side there may be no way back
        if (isCarried || isOverPit) setState(PlayerStateId.Fall);
        else gotoWait();
    }

    /// <summary>Pits do not hold him in this frame; once he is over one, they never do.</summary>
    public void ignoreFall(bool isLate)
    {
        if (!isLate || touchedFall) pendingTerrainMask = ColliderType.Wall | ColliderType.NoFall;
    }

    void updateDodge()
    {
        if (dodgeTimer > 0) dodgeTimer -= deltaTime;
        if (tileAttribute == TileAttribute.Fall) stopEffect(HeroEffects.Dust); // there is no ground to stir up
    }
}
