namespace app.manager;

/// <summary>The slow motion of a finishing blow, and the time since the last hits.</summary>
public sealed partial class GameManager
{
    const float FinishMoveFrames = 40, FinishMoveRate = 0.15f, SafeFrames = 120;
    float finishMoveTimer;

    public bool isFinishMove => finishMoveTimer > 0;

    /// <summary>The camera looks at the last enemy meanwhile, so nothing hurts the hero.</summary>
    public void setFinishMove()
    {
        finishMoveTimer = FinishMoveFrames;
        primaryPlayer?.setNoDamage(SafeFrames);
    }

    /// <summary>Frames since the hero has hit an enemy, and since he was hit.</summary>
    public float playerAttackHitTimer { get; private set; }
    public float playerNoDamageHitTimer { get; private set; }

    public void resetAttackHitTimer() => playerAttackHitTimer = 0;
    public void resetNoDamageTimer() => playerNoDamageHitTimer = 0;

    void updateHitTimers()
    {
        playerAttackHitTimer += DeltaTimeController.global;
        playerNoDamageHitTimer += DeltaTimeController.global;
    }

    void updateFinishMove()
    {
        if (finishMoveTimer <= 0) return;
        finishMoveTimer -= DeltaTimeController.global;
        DeltaTimeController.setDeltaTime(DeltaChannel.Game, FinishMoveRate, 1);
    }
}
