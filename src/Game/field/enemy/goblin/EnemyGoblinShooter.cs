namespace app;

/// <summary>Wizards and the one with the cannon: they shoot once where they see their target, and look for a place where no wall is between.</summary>
public sealed class EnemyGoblinShooter : EnemyGoblin
{
    const float ShotFrame = 42, Shortest = 60;
    static readonly Vector3 overHead = new(0, 24, 0), muzzle = new(0, 17, 0); // lower, a ball would burst at a corner that he sees past

    public required Template Shot { get; init; }

    /// <summary>Casts over his head; the other one lights his cannon.</summary>
    public bool IsWizard { get; init; } = true;

    protected override void createAttackState()
    {
        targetProbe = new MoveCheckRequest(this, ColliderType.Wall);
        var shot = new BulletSpawnAction(Shot) { offset = IsWizard ? overHead : muzzle, distance = 16 };
        (IsWizard ? createMagicThreat(GoblinState.Attack) : createThreat(GoblinState.Attack))
            .addAnimation(IsWizard ? AnimatorHashes.AttackMagic : AnimatorHashes.Attack)
            .addAction(createSequence().addWait(ShotFrame).addAction(new SEAction(SE.spell)).addAction(shot, true))
            .addWait(Shortest)
            .addFinishedEvent(gotoWait);
    }
}
