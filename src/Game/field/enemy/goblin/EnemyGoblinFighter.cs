namespace app;

/// <summary>Swings from over the head.</summary>
public sealed class EnemyGoblinFighter : EnemyGoblin
{
    public required CollisionData Club { get; init; }

    /// <summary>Frames before the blow.</summary>
    public float WindUp { get; init; } = 34;

    /// <summary>Strikes past his shield.</summary>
    public string Animation { get; init; } = "Attack";

    /// <summary>Sinks down when he is beaten, instead of flying off.</summary>
    public bool IsHeavy { get; init; }

    protected override void createDeath()
    {
        if (IsHeavy) createDieState(Dust);
        else base.createDeath();
    }

    protected override void createAttackState() =>
        createThreat(GoblinState.Attack)
            .addAnimation(AnimatorHashes.toHash(Animation))
            .addAction(createStrike(Club, WindUp))
            .addFinishedEvent(gotoWait);
}
