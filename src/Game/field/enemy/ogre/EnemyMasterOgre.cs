namespace app;

/// <summary>
/// The ogre at the bottom of the cave, whom nobody has ever filled. He needs nobody's leave to strike. The hungrier he is, the more he does at a time, and
/// one hears and sees it coming: first his stomach growls.
/// </summary>
public sealed class EnemyMasterOgre : EnemyOgre
{
    const float SlamRest = 240, EndDistance = 1.2f, FallFrame = 34, BurstFrame = 84, FadeFrames = 60, EndFrames = 200;
    const int Feast = 0;

    /// <summary>He gets redder with each part of the fight, and its music harder.</summary>
    static readonly (PhaseLevel hunger, Vector4 color, MusicId music, MusicId? next)[] moods =
    [
        (PhaseLevel.Level1, Vector4.One, Music.boss, Music.boss2), (PhaseLevel.Level2, new(1, 0.84f, 0.78f, 1), Music.boss2, Music.boss3),
        (PhaseLevel.Level3, new(1, 0.66f, 0.6f, 1), Music.boss3, null),
    ];

    PhaseLevel hunger;

    protected override void OnCreate()
    {
        base.OnCreate();
        getState(waitStateId)!.addUpdateEvent(lookAtTarget).addUpdateEvent(faceTarget); // he also slams without a dash before it
        createState(OgreState.Rouse)
            .addEnterEvent(faceTarget)
            .addAnimation(AnimatorHashes.toHash("Growl"))
            .addAction(new CameraShakeAction(2, 12) { isBackground = true, interval = 12 })
            .addCall(growl)
            .addFinishedEvent(pauseBeforeAttack);
        createState(OgreState.Die)
            .addEnterEvent(setNoTerrainHit)
            .addCall(fall)
            .addAnimation(AnimatorHashes.Die)
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(createCrackle())
            .addAction(createSequence()
                .addWait(FallFrame)
                .addAction(new SEAction(SE.impact))
                .addAction(new CameraShakeAction(5, 20, CameraShakeKind.Vertical), true)
                .addWait(BurstFrame - FallFrame)
                .addAction(new ParticleAction(Feast))
                .addAction(new SEAction(SE.boxBreaks), true)
                .addAction(new FadeAction(FadeFrames), true))
            .addWait(EndFrames)
            .addFinishedEvent(finishDeath);
        thinkTable = createThinkTable();
    }

    static ThinkTable createThinkTable()
    {
        const PhaseLevel full = PhaseLevel.Level1, peckish = PhaseLevel.Level2, starving = PhaseLevel.Level3;
        var table = new ThinkTable();
        table.addEntry(full | peckish, ThinkGroup.Group0, 60).addState(OgreState.Run).addState(OgreState.Dash);
        table.addEntry(full, ThinkGroup.Group1, SlamRest).addState(OgreState.Run).addState(OgreState.AttackC);
        table.addEntry(peckish, ThinkGroup.Group1, SlamRest).addState(OgreState.AttackC).addState(OgreState.Run).addState(OgreState.Dash);
        table.addEntry(starving, ThinkGroup.Group0, 60).addState(OgreState.Run).addState(OgreState.Dash).addState(OgreState.Run).addState(OgreState.Dash);
        table.addEntry(starving, ThinkGroup.Group1, SlamRest).addState(OgreState.AttackC).addState(OgreState.AttackC);
        return table;
    }

    /// <summary>He slams twice in a row, and somebody may have gone round him meanwhile. Who staggers or dies doesn't turn any more.</summary>
    public override void gotoWait()
    {
        faceTarget();
        base.gotoWait();
    }

    public override void initialize()
    {
        base.initialize();
        (hunger, holdsFight, originalColor) = (0, true, Vector4.One);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isDead && getCurrentStateID() == waitStateId && getPhaseLevel() != hunger) setState(OgreState.Rouse);
    }

    void growl()
    {
        hunger = getPhaseLevel();
        var mood = Array.Find(moods, mood => mood.hunger == hunger);
        originalColor = mood.color;
        restoreColor();
        SEManager.Instance?.RequestSE(SE.roar);
        BgmManager.Instance?.turnTo(mood.music, mood.next);
    }

    /// <summary>The end of a whole place is seen, and hurts nobody any more.</summary>
    void fall()
    {
        slowDownGame();
        calmGround();
        GameManager.Instance?.eraseBullets(this);
        GameManager.Instance?.gameCamera?.watch(Object, EndDistance);
    }

    protected override void finishDeath()
    {
        holdsFight = false;
        GameManager.Instance?.gameCamera?.release(Object);
        kill();
    }
}
