namespace app;

/// <summary>The states that don't depend on his weapons, which add their own.</summary>
public partial class Player
{
    const float FallFrames = 20, LandsAt = 20, RestFrames = 20;

    public bool isWaitOrRun => isState(PlayerStateId.Wait) || isState(PlayerStateId.Run);

    void createStates()
    {
        createStateList<PlayerStateId>();

        createState(PlayerStateId.Wait)
            .addUpdateEvent(waitUpdate)
            .addAction(new AnimationAction(AnimatorHashes.Wait, RestFrames))
            .addEmpty();

        createState(PlayerStateId.Run)
            .addUpdateEvent(runUpdate)
            .addAction(new AnimationAction(AnimatorHashes.Run))
            .addEmpty();

        createState(PlayerStateId.Dodge)
            .addEnterEvent(dodgeStart)
            .addFinishedEvent(checkDodgeEnd)
            .addEveryFrame(dodgeUpdate)
            .addAction(new ActionSequence().addWait(LandsAt).addCall(playStepSound).addAction(new ParticleAction(HeroEffects.Dust), true))
            .addAction(new SEAction(SE.dash))
            .addAction(new PlayerComboAction(PlayerDodgeAction.Duration) { moveCancelWindow = 6 })
            .addAction(new AnimationAction(AnimatorHashes.Dodge) { isBackground = true })
            .addAction(new ParticleAction(HeroEffects.Dust, true))
            .addAction(new PlayerDodgeAction());

        createState(PlayerStateId.Fall)
            .addFinishedEvent(fallFinished)
            .addExitEvent(() => shadow?.hide(false))
            .addExitEvent(() => cachedAnimator?.Play(AnimatorHashes.Wait)) // or he would grow out of the ground where the map has brought him
            .addCall(() => shadow?.hide(true))
            .addAction(new TempStatusAction(CharacterStatus.Detention | CharacterStatus.NoDamage)) // or a push would throw him out of the pit
            .addAction(new SEAction(SE.fall))
            .addAction(new AnimationAction(AnimatorHashes.Fall, 0) { isBackground = true })
            .addAction(new ActionSequence().addWait(FallFrames).addEveryFrame(slipIntoPit, true)
                .addCall(() => warp(safePlace)).addAction(new AnimationAction(AnimatorHashes.Wait, 0) { isBackground = true }, true)
                .addCall(() => shadow?.hide(false), true).addCall(() => requestCommonEffect(HeroEffects.Stirred, HeroEffects.Landing, default, 1), true));

        createState(PlayerStateId.GateJump)
            .addAction(new AnimationAction(AnimatorHashes.Wait))
            .addAction(new FadeAction(10, restoreAlpha: true) { isBackground = true })
            .addEmpty();

        createState(PlayerStateId.Die)
            .addAnimation(AnimatorHashes.Die)
            .addFinishedEvent(() => setState(PlayerStateId.DieEnd));

        createState(PlayerStateId.DieEnd)
            .addCall(() => addStatus(PersistentStatus.DieEnd))
            .addEmpty();
    }

    /// <summary>The end of most states: goes on with the next command, else runs or waits.</summary>
    public override void gotoWait()
    {
        if (processCommands()) return;
        if (!isNPC && !isRestricted && isTempStatus(CharacterStatus.Charge)) enter(PlayerStateId.RunBow); // or his hands would be empty for a frame
        else if (isMoveInput) setState(PlayerStateId.Run, true);
        else base.gotoWait();
    }

    void waitUpdate()
    {
        if (isRestricted) return;
        if (isNPC)
        {
            decideStanding();
            return;
        }
        if (processCommands()) return;
        if (chargeTime > 0) setState(PlayerStateId.RunBow);
        else if (isMoveInput) enter(PlayerStateId.Run);
    }

    /// <summary>The update event of running, also for weapons with which he can run on.</summary>
    public void runUpdate()
    {
        if (isRestricted) gotoWait();
        else if (isState(PlayerStateId.Run) != chargeTime <= 0)
        {
            setState(chargeTime > 0 ? PlayerStateId.RunBow : PlayerStateId.Run);
            run(); // or he would stop for a frame
        }
        else if (isNPC) decideRunning();
        else if (processCommands()) return;
        else if (isMoveInput) run();
        else if (chargeTime <= 0) setState(PlayerStateId.Wait); // he draws standing, too
    }

    void run() => updateRunCore(isCharge ? 0.7f : 1);
}
