namespace app;

/// <summary>What he does of himself: he stands, runs and dies. Weapons bring the rest.</summary>
public partial class Player
{
    const float Speed = 2.2f, StepFrames = 20;
    float stepTimer;

    public override float moveSpeed => Speed;

    void createStates()
    {
        createStateList<PlayerStateId>();

        createState(PlayerStateId.Wait)
            .addUpdateEvent(waitUpdate)
            .addAction(new AnimationAction(AnimatorHashes.Wait, 20))
            .addEmpty();

        createState(PlayerStateId.Run)
            .addUpdateEvent(runUpdate)
            .addAction(new AnimationAction(AnimatorHashes.Run))
            .addEmpty();

        createState(PlayerStateId.Die)
            .addAnimation(AnimatorHashes.Die)
            .addFinishedEvent(() => setState(PlayerStateId.DieEnd));

        createState(PlayerStateId.DieEnd)
            .addCall(() => addStatus(PersistentStatus.DieEnd))
            .addEmpty();
    }

    public bool isWaitOrRun => isState(PlayerStateId.Wait) || isState(PlayerStateId.Run);

    public override void gotoWait()
    {
        if (isMoveInput) setState(PlayerStateId.Run);
        else base.gotoWait();
    }

    static bool isMoveInput => AppInput.Instance is { isMoveInput: true };
    static bool isRestricted => GameManager.Instance is { restrictInput: true };

    void waitUpdate()
    {
        if (!isRestricted && isMoveInput) setState(PlayerStateId.Run);
    }

    void runUpdate()
    {
        if (isRestricted || !isMoveInput)
        {
            setState(PlayerStateId.Wait);
            return;
        }
        moveDirection = MathUtil.wrapAngle(AppInput.Instance!.inputDirection);
        moveDeltaDirection(moveDirection);
        flipScale(getDirection2() == Direction2.Left);
        stepTimer += deltaTime;
        if (stepTimer < StepFrames) return;
        stepTimer -= StepFrames;
        requestFootStep();
    }

    public override void requestFootStep() => SEManager.Instance?.RequestSE(stage?.getTileAttribute(position) switch
    {
        TileAttribute.Brick => SE.stepBrick,
        TileAttribute.Grass => SE.stepGrass,
        _ => SE.stepGround,
    });
}
