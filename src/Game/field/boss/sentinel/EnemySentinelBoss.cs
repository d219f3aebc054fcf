namespace app;

/// <summary>What the tower does. In those that wait it stands still until its part has done what it was told to; from the others it goes on at once.</summary>
public enum SentinelBossState
{
    Wait, Damage, Die, Run,
    AttackHeadBeam, AttackArmLSmash, AttackArmRSmash, AttackArmLSphere, AttackArmRSphere, AttackArmLBeam, AttackArmRBeam,
    AttackArmLSmash_Wait, AttackArmRSmash_Wait, AttackArmLSphere_Wait, AttackArmRSphere_Wait, AttackArmLBeam_Wait, AttackArmRBeam_Wait,
    WaitB, AttackHeadLazer, AttackHeadHomingBomb, AttackHeadMultiShot, AttackHeadLazer_Wait, AttackHeadHomingBomb_Wait, AttackHeadMultiShot_Wait,
    Die2, Setup, Rouse,
}

/// <summary>
/// The winch tower that pulled up the lanterns. It never moves: its two cranes and its lamp fight for it. When it falls, what hung on its rope comes up
/// and goes on alone, until the cranes get up once more. All wounds are counted here, wherever they were struck.
/// </summary>
public sealed partial class EnemySentinelBoss : Boss
{
    const float HurtFrames = 180, FallFrames = 120, FoldFrames = 360, BeamFrames = 150;
    const float Awake = 0.7f;
    const int SecondForm = 3;

    /// <summary>Folded in, it turns into the winch that it has been all along: that one comes to light first, and then the night goes off it.</summary>
    public const float PaintFrames = 60;
    const float FadeFrames = 40;

    protected override int rouseStateId => ConvertUtil.toInt(SentinelBossState.Rouse);
    protected override AchievementId achievement => AchievementId.Jedara;

    /// <summary>From the fall of the tower until what hung on it has got up.</summary>
    public override bool comesBack => isDead && !isState(SentinelBossState.Die2);

    public override bool isAttack => base.isAttack || ArmL.isAttack || ArmR.isAttack;

    protected override void OnCreate()
    {
        base.OnCreate();
        noKnockback = isNoTerrainHit = true;
        createStateList<SentinelBossState>();

        createSetup();
        createState(SentinelBossState.Wait)
            .addUpdateEvent(updateWait)
            .addCall(() => play("Wait"))
            .addEmpty();
        createState(SentinelBossState.WaitB).addUpdateEvent(updateWait).addEmpty();
        createState(SentinelBossState.Rouse)
            .addCall(() => cachedAnimator?.CrossFade(Animator.Hash("Wake"), 4))
            .addAction(createSequence().addWait(24).addCall(beginPhase).addWait(56))
            .addFinishedEvent(gotoWait);
        createDamage(SentinelBossState.Damage)
            .addAction(new SentinelArmAction(SentinelArmState.Damage, false))
            .addAction(new SentinelArmAction(SentinelArmState.Damage, true))
            .addAction(new SentinelHeadAction(SentinelHeadState.Damage))
            .addCall(() => play(isSecondForm ? "Broken" : "Damage"))
            .addWait(HurtFrames)
            .addFinishedEvent(gotoWait);
        createState(SentinelBossState.Die)
            .addCall(beginFirstDeath)
            .addAction(new SentinelArmAction(SentinelArmState.Die, false))
            .addAction(new SentinelArmAction(SentinelArmState.Die, true))
            .addCall(() => play("Die"))
            .addAction(new ModelSEAction(0, Judarl.Machine))
            .addAction(createSequence().addWait(FallFrames).addCall(enterSecondForm))
            .addEmpty();
        createState(SentinelBossState.Die2)
            .addAction(new SentinelArmAction(SentinelArmState.Die2, false))
            .addAction(new SentinelArmAction(SentinelArmState.Die2, true))
            .addAction(new SentinelHeadAction(SentinelHeadState.Die, true))
            .addAction(new AnimationAction(AnimatorHashes.toHash("Die2")) { noFlip = true, isBackground = true })
            .addAction(createSequence().addWait(FoldFrames - PaintFrames - FadeFrames).addCall(() => onEnded?.Invoke()))
            .addEveryFrame(fadeAway)
            .addWait(FoldFrames)
            .addFinishedEvent(finishDeath);

        createAttacks();
        thinkTable = SentinelPatterns.buildThinkTable();
    }

    void createAttacks()
    {
        createAttack(SentinelBossState.AttackHeadBeam)
            .addAction(new AnimationAction(AnimatorHashes.toHash("Beam")) { animatorOverride = HeadAnimator, noFlip = true, isBackground = true })
            .addAction(new CameraShakeAction(2, 12) { interval = 10, isBackground = true })
            .addAction(new SentinelTweenAction(BeamFrames))
            .addAction(new ModelSEAction(0, Judarl.HeadBeam) { stopAtExit = true })
            .addFinishedEvent(gotoWait);

        createOrders(SentinelBossState.AttackArmLSmash, SentinelBossState.AttackArmLSmash_Wait, SentinelArmState.AttackSmash, false);
        createOrders(SentinelBossState.AttackArmRSmash, SentinelBossState.AttackArmRSmash_Wait, SentinelArmState.AttackSmash, true);
        createOrders(SentinelBossState.AttackArmLSphere, SentinelBossState.AttackArmLSphere_Wait, SentinelArmState.AttackSphere, false);
        createOrders(SentinelBossState.AttackArmRSphere, SentinelBossState.AttackArmRSphere_Wait, SentinelArmState.AttackSphere, true);
        createOrders(SentinelBossState.AttackArmLBeam, SentinelBossState.AttackArmLBeam_Wait, SentinelArmState.AttackBeamStart, false);
        createOrders(SentinelBossState.AttackArmRBeam, SentinelBossState.AttackArmRBeam_Wait, SentinelArmState.AttackBeamStart, true);
        createOrders(SentinelBossState.AttackHeadMultiShot, SentinelBossState.AttackHeadMultiShot_Wait, SentinelHeadState.AttackA);
        createOrders(SentinelBossState.AttackHeadLazer, SentinelBossState.AttackHeadLazer_Wait, SentinelHeadState.AttackB);
        createOrders(SentinelBossState.AttackHeadHomingBomb, SentinelBossState.AttackHeadHomingBomb_Wait, SentinelHeadState.AttackC);
    }

    void createOrders(SentinelBossState order, SentinelBossState patient, SentinelArmState act, bool isRight)
    {
        createAttack(order).addAction(new SentinelArmAction(act, isRight)).addFinishedEvent(gotoWait);
        createAttack(patient).addAction(new SentinelArmAction(act, isRight, true)).addFinishedEvent(gotoWait);
    }

    void createOrders(SentinelBossState order, SentinelBossState patient, SentinelHeadState act)
    {
        createAttack(order).addAction(new SentinelHeadAction(act, true)).addFinishedEvent(gotoWait);
        createAttack(patient).addAction(new SentinelHeadAction(act)).addFinishedEvent(gotoWait);
    }

    protected override PhaseLevel getPhaseLevel()
    {
        if (isSecondForm) return hpRate < Awake ? PhaseLevel.Level2 : PhaseLevel.Level1;
        return hpRate < 0.334f ? PhaseLevel.Level3 : hpRate < 0.667f ? PhaseLevel.Level2 : PhaseLevel.Level1;
    }

    /// <summary>All of the second form is one.</summary>
    protected override int duePhase => isSecondForm ? SecondForm : base.duePhase;

    protected override float breath => (isSecondForm, getPhaseLevel()) switch
    {
        (true, PhaseLevel.Level2) => 210,
        (_, PhaseLevel.Level1) => 180,
        (_, PhaseLevel.Level2) => 165,
        _ => 150,
    };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        slowParts(parts);
        HeadAnimator.Speed = cachedAnimator!.Speed;
        addTempStatus(CharacterStatus.NoLockon); // its parts are what one aims at
        updateLight();
        if (isSecondForm && getPhaseLevel() == PhaseLevel.Level1) addTempStatus(CharacterStatus.NoDurabilityCalc);
        if (isDead || isTempStatus(CharacterStatus.NoDamage)) return;
        if (!isSecondForm) HeadObj.requestCollider(HeadBody);
        else if (getPhaseLevel() == PhaseLevel.Level1) return;
        else wakeArms();
        ArmL.offerBody();
        ArmR.offerBody();
    }

    /// <summary>The tower falls, and its lamp with it.</summary>
    void beginFirstDeath()
    {
        isSecondForm = true;
        HeadObj.forceDie();
    }

    /// <summary>Once, whatever has hurt it so much.</summary>
    void wakeArms()
    {
        if (armsWoken) return;
        armsWoken = true;
        ArmL.setState(SentinelArmState.Wakeup);
        ArmR.setState(SentinelArmState.Wakeup);
    }

    /// <summary>It leaves nothing behind but its light. The hush begins.</summary>
    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        GameManager.Instance?.eraseBullets(this);
        if (isSecondForm) GameManager.Instance?.gameCamera?.watch(HeadCore.Object, EndDistance);
        setState(isSecondForm ? SentinelBossState.Die2 : SentinelBossState.Die);
    }
}
