namespace app;

/// <summary>Half blind: runs straight on with the pick over his head, and brings it down wherever he then stands.</summary>
public sealed class EnemyGoblinPickaxe : EnemyGoblin
{
    const float ChargeCells = 2, ChargeFrames = 30;

    /// <summary>Where it goes into the ground.</summary>
    static readonly Vector3 tip = new(42, -8, -1);

    public required CollisionData Pick { get; init; }

    protected override void createAttackState()
    {
        ParticleObject[Dust].Object.LocalPosition = tip;
        createThreat(GoblinState.Attack)
            .addAnimation(AnimatorHashes.Attack)
            .addAction(createSequence()
                .addAction(new MoveAction(SceneObjectUtil.toPixel(ChargeCells), ChargeFrames))
                .addAction(new SEAction(SE.swing))
                .addAction(new ParticleAction(Dust), true)
                .addAction(new ColliderAction(kind.rate(Pick)), true))
            .addFinishedEvent(gotoWait);
    }
}
