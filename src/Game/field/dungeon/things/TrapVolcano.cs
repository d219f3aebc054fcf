namespace app;

/// <summary>Spits by turns while the hero is near. Those who watch it have time to pass.</summary>
public sealed class TrapVolcano : Trap
{
    const float WarningFrames = 24, Volume = 0.3f, Rim = 28;
    const int Jet = 0;

    float phaseTimer;
    bool isErupting;

    public required CollisionData Shape { get; init; }

    public float AttackDuration { get; init; } = 120;
    public float WaitDuration { get; init; } = 120;

    /// <summary>It spits, or is about to.</summary>
    public override bool isAttack => isErupting;

    public override void initialize()
    {
        base.initialize();
        (isErupting, phaseTimer) = (false, 0);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        moveDirection = direction2rad(StartDirection);
        var jet = ParticleObject[Jet].Object;
        if (StartDirection == Direction8.Up) jet.LocalPosition = new(0, Rim, 0); // there its mouth is on top
        jet.SetWorldEuler(new(0, 0, MathUtil.toDegrees(moveDirection)));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isPlayerNeighbor()) return;
        phaseTimer += deltaTime;
        if (isErupting) erupt();
        else waitForEruption();
    }

    void erupt()
    {
        if (phaseTimer >= AttackDuration) (phaseTimer, isErupting) = (phaseTimer - AttackDuration, false);
        if (phaseTimer >= WarningFrames) requestCollider(Shape);
        if (!ParticleObject[Jet].IsPlaying) requestEffect(Jet, keepTransform: true);
    }

    void waitForEruption()
    {
        if (phaseTimer >= WaitDuration)
        {
            (phaseTimer, isErupting) = (phaseTimer - WaitDuration, true);
            SEManager.Instance?.RequestSE(SE.vent, calcVolume(position) * Volume);
        }
        if (ParticleObject[Jet].IsPlaying) stopEffect(Jet);
    }
}
