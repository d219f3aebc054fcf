namespace app;

/// <summary>When it attacks: its own timer first, then the turn that the coordinator gives.</summary>
public abstract partial class Enemy
{
    const float FirstPause = 10, LookSlack = 8, SideFrames = 15;
    float attackTimer = FirstPause, sideTimer;

    /// <summary>Given by the coordinator for one frame.</summary>
    public bool hasAttackPermission { get; set; }

    /// <summary>The pause after an attack, set by the coordinator; 0 uses that of its kind.</summary>
    public float timerSetting { get; set; }

    public bool isAttackReady => attackTimer <= 0;

    /// <summary>To be overridden: enters one of the kind's attacks.</summary>
    protected virtual void selectAttack() { }

    /// <summary>In every frame of waiting with a target in mind.</summary>
    protected virtual void tryAttack()
    {
        if (isTargetFar && canChase) setState(runStateId);
        else if ((canChase || Parameter.hasFlag(CharacterFlags.LongRange)) && acquireAttackSlot()) selectAttack();
    }

    protected bool acquireAttackSlot()
    {
        if (!isAttackReady) return false;
        bool granted = hasAttackPermission;
        hasAttackPermission = false;
        if (!granted) GameManager.Instance?.permission.requestSlot(this);
        return granted;
    }

    protected virtual void resetAttackTimer()
    {
        if (thinkTable != null) attackTimer = breath;
        else if (!isBoss) attackTimer = timerSetting > 0 ? timerSetting : Parameter.AttackTiming;
    }

    /// <summary>Waits for a moment before the next attack.</summary>
    protected void pauseBeforeAttack()
    {
        resetAttackTimer();
        setState(waitStateId);
    }

    protected void tickAttackTimer() => attackTimer -= deltaTime * (isBadStatus(BadStatus.Ice) ? 0.75f : 1);

    /// <summary>Aims at the target, or at a point so far on the way to it; straight ahead when nobody is left.</summary>
    public void aimTargetPosition(float maxLength)
    {
        var way = targetModel is { } target ? target.cog - cog : VectorMath.unit(moveDirection) * maxLength;
        float length = MathUtil.length(way);
        targetPosition = cog + (length > maxLength ? way * (maxLength / length) : way);
    }

    protected void updateWait()
    {
        if (thinkTable != null)
        {
            updateThink(thinkTable);
            return;
        }
        tickAttackTimer();
        searchTarget();
        if (!isFind) return;
        var side = Object.LocalScale;
        lookAtTarget();
        tryAttack();
        sideTimer -= deltaTime;
        if (keepsSide) Object.LocalScale = side;
    }

    /// <summary>Whoever runs off is turned by his way, and keeps that side if he has hardly run: at the edge of his reach he would turn to and fro.</summary>
    bool keepsSide => getCurrentStateID() == runStateId || getCurrentStateID() == waitStateId && hasRun && sideTimer > 0;

    /// <summary>Turns to the target, also while it isn't allowed to attack.</summary>
    protected virtual void lookAtTarget()
    {
        float aside = targetCOG.X - cog.X;
        if (targetModel != null && MathF.Abs(aside) > LookSlack) flipScale(aside < 0);
    }

    /// <summary>A decoy draws also whoever already runs after somebody, who would run on the spot against it, and lets him go as it fades.</summary>
    protected void updateChase()
    {
        sideTimer -= deltaTime;
        if (targetModel is CharactorDecoy || EnemyManager.Instance is { decoys.Count: > 0 }) searchTarget();
        if (isFind && isTargetFar && canChase) tickAttackTimer();
        else gotoWait();
    }

    /// <summary>Was running until the present state began.</summary>
    public bool hasRun { get; private set; }

    protected internal override void onStateFinalized(ModelState state)
    {
        base.onStateFinalized(state);
        hasRun = state.id == runStateId;
        if (state.id == waitStateId) sideTimer = SideFrames;
        if (thinkTable == null && state.hasAttribute(StateAttribute.Attack)) resetAttackTimer();
    }

    public override void onDamageEnd()
    {
        base.onDamageEnd();
        resetAttackTimer();
    }

    bool isTargetFar => targetDistance >= chaseRange || isTargetWall;
}
