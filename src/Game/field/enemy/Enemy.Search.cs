namespace app;

/// <summary>Whom it is after, and whether it has noticed him.</summary>
public abstract partial class Enemy
{
    const float Cell = SceneObjectUtil.CellSize, SightRange = 5 * Cell, LoseRange = 7 * Cell, AlertRange = 3 * Cell;
    const float LostFrames = 300, NearBonus = 25, DecoyBonus = 50, aggroMax = 100;

    readonly float[] aggro = new float[3];
    SearchState searchState;
    float lostTimer;

    /// <summary>Asks the terrain for walls between the enemy and its target. Kinds whose attack would end there create one, and go round them.</summary>
    public MoveCheckRequest? targetProbe { get; protected set; }
    public virtual bool isTargetWall => targetProbe is { result: true };

    public override bool isFind => searchState != SearchState.Search;
    public void forceFind() => searchState = SearchState.Find;

    public void addAggro(int playerIndex, float amount) => aggro[playerIndex] = Math.Min(aggro[playerIndex] + amount, aggroMax);

    /// <summary>Decoys before heroes. Of these the nearest, unless another one has hurt it more.</summary>
    public virtual void searchTarget()
    {
        targetModel = null;
        float best = -1;
        if (EnemyManager.Instance is { } manager)
            foreach (var decoy in manager.decoys) targetIfBetter(decoy, DecoyBonus, DecoyBonus / 2, ref best);
        if (targetModel != null || GameManager.Instance is not { } game) return;
        foreach (var player in game.players)
            if (player.Exists()) targetIfBetter(player, NearBonus, aggro[player.playerIndex], ref best);
    }

    void targetIfBetter(Character other, float nearBonus, float bonus, ref float best)
    {
        if (!other.Exists() || other.isDead) return;
        float score = (1 - Math.Min(VectorMath.distance2D(cog, other.cog) / SightRange, 1)) * nearBonus + bonus;
        if (score > best) (targetModel, best) = (other, score);
    }

    void updateSearch()
    {
        if (targetModel is not Character { isDead: false }) searchTarget();
        if (targetModel == null)
        {
            searchState = SearchState.Search;
            return;
        }
        float risk = ParameterMaster.getRiskFactor(), fromFeet = VectorMath.distance2D(targetCOG, position) / risk;
        switch (searchState)
        {
            case SearchState.Search when targetDistance / risk <= SightRange && stage?.isSameArea(targetCOG, position) != false:
                alertNearby();
                break;
            case SearchState.Find:
                lostTimer = 0;
                if (fromFeet >= LoseRange && chunk is not { isLocked: true }) searchState = SearchState.Lost; // in a closed room nobody gets away
                break;
            case SearchState.Lost when fromFeet > LoseRange && (lostTimer += deltaTime) >= LostFrames:
                (searchState, lostTimer) = (SearchState.Search, 0);
                break;
        }
    }

    /// <summary>It has noticed him, and those nearby do with it.</summary>
    void alertNearby()
    {
        searchState = SearchState.Find;
        if (EnemyManager.Instance is not { } manager) return;
        foreach (var other in manager.enemyWorks)
            if (other is Enemy enemy && VectorMath.distanceSQ(enemy.position, position) <= AlertRange * AlertRange) enemy.searchState = SearchState.Find;
    }

    void requestWayCheck()
    {
        if (targetModel != null) targetProbe?.request(position + new Vector3(0, 13, 0), targetModel.position + new Vector3(0, 9, 0));
    }
}
