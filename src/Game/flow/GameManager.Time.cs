namespace app.manager;

/// <summary>The slow motion of a finishing blow.</summary>
public sealed partial class GameManager
{
    const float FinishMoveFrames = 40, FinishMoveRate = 0.15f;
    float finishMoveTimer;

    public bool isFinishMove => finishMoveTimer > 0;
    public void setFinishMove() => finishMoveTimer = FinishMoveFrames;

    void updateFinishMove()
    {
        if (finishMoveTimer <= 0) return;
        finishMoveTimer -= DeltaTimeController.global;
        DeltaTimeController.setDeltaTime(DeltaChannel.Game, FinishMoveRate, 1);
    }
}
