namespace app;

/// <summary>Swings from over the head.</summary>
public sealed class EnemyGoblinFighter : EnemyGoblin
{
    public required CollisionData Club { get; init; }

    /// <summary>Frames before the blow.</summary>
    public float WindUp { get; init; } = 34;

    /// <summary>The state of his blow, and its clip: some strike past their shield.</summary>
    public GoblinState Strike { get; init; } = GoblinState.Attack;

    /// <summary>Sinks down when he is beaten, instead of flying off.</summary>
    public bool IsHeavy { get; init; }

    protected override void createDeath()
    {
        if (IsHeavy) createDieState(Dust);
        else base.createDeath();
    }

    protected override void createAttackState() =>
        createThreat(Strike)
            .addAnimation(AnimatorHashes.toHash(Strike.ToString()))
            .addAction(createStrike(Club, WindUp))
            .addFinishedEvent(gotoWait);

    protected override void selectAttack() => setState(Strike);
}
