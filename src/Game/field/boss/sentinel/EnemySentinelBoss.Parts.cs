namespace app;

/// <summary>What it is made of, and how it passes from one form to the other.</summary>
public sealed partial class EnemySentinelBoss
{
    const float HeadTurn = 0.2f, HeadFrames = 30, LightStep = 0.03f;
    const float HeadFrame = 120, HeadFadeFrames = 60, RestFrame = 180, RestFadeFrames = 120;
    const int Shed = 0;

    float headAngle, headAngleVelocity, appearance, lightLevel, folded;
    bool isSecondForm, armsWoken;
    Character[] parts = [];

    public required Vector3 BasePosition { get; init; }

    /// <summary>All that can be seen of the tower but its face, which suffers for it.</summary>
    public required SpriteRenderer[] Frame { get; init; }

    /// <summary>The lamp that is its face. It turns a little after its target, and its beam begins in its mouth.</summary>
    public required SceneObject Head { get; init; }
    public required Animator HeadAnimator { get; init; }
    public required SpriteRenderer Lazer { get; init; }
    public required Lamp Lighting { get; init; }

    /// <summary>Stands where the lamp can be struck, and where it is struck.</summary>
    public required CharacterDummy HeadObj { get; init; }
    public required CollisionData HeadBody { get; init; }

    public required BulletSentinelBossArm ArmL { get; init; }
    public required BulletSentinelBossArm ArmR { get; init; }

    /// <summary>Hangs in the shaft until the tower has fallen.</summary>
    public required EnemySentinelBossHead HeadCore { get; init; }
    public required SlackRope[] Ropes { get; init; }

    public override void initialize()
    {
        warp(BasePosition);
        parts = [ArmL, ArmR, HeadObj, HeadCore];
        foreach (var part in parts) part.owner = this;
        foreach (var part in new Character[] { ArmL, ArmR, HeadObj }) part.cachedCollisionController!.DamageListener = cachedCollisionController;
        HeadCore.Object.Get<CollisionContoller>()!.DamageListener = cachedCollisionController;
        (HeadCore.onReviveFinished, HeadCore.onWentOut) = (onCoreRevived, letGo);
        base.initialize();
        changeLooks();
        appear();
        setState(SentinelBossState.Setup);
    }

    ModelState createSetup() => createState(SentinelBossState.Setup)
        .addAction(new TempStatusAction(CharacterStatus.NoDamage))
        .addEveryFrame(hidePartsFromTargeting)
        .addEveryFrame(appear)
        .addWait(RestFrame + RestFadeFrames)
        .addAction(createSequence().addWait(RestFrame).addAction(new ModelSEAction(0, Judarl.Machine)))
        .addFinishedEvent(onSetupFinished);

    void hidePartsFromTargeting()
    {
        ArmL.addTempStatus(CharacterStatus.NoLockon);
        ArmR.addTempStatus(CharacterStatus.NoLockon);
        HeadObj.addTempStatus(CharacterStatus.NoLockon);
    }

    /// <summary>First there is only a face in the dark.</summary>
    void appear()
    {
        appearance += deltaTime;
        float rest = Math.Clamp((appearance - RestFrame) / RestFadeFrames, 0, 1);
        setAlpha(Math.Clamp((appearance - HeadFrame) / HeadFadeFrames, 0, 1));
        showFrame(rest);
    }

    void showFrame(float opacity)
    {
        foreach (var picture in Frame) picture.Alpha = opacity;
        ArmL.setAlpha(opacity);
        ArmR.setAlpha(opacity);
    }

    void fadeAway()
    {
        folded += deltaTime;
        showFrame(Math.Clamp((FoldFrames - folded) / FadeFrames, 0, 1));
    }

    void onSetupFinished()
    {
        showPhase();
        gotoWait();
    }

    void beginPhase()
    {
        showPhase();
        requestEffect(Shed);
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12, CameraShakeKind.Random);
        SEManager.Instance?.RequestSE(SE.roar);
    }

    protected override void changeLooks()
    {
        if (isSecondForm) return;
        int shown = Math.Max(phase, 0);
        JudarlLooks.showPhase(Object, shown);
        JudarlLooks.showPhase(ArmL, shown);
        JudarlLooks.showPhase(ArmR, shown);
    }

    /// <summary>The tower and its lamp have clips of the same names.</summary>
    void play(string clip)
    {
        cachedAnimator!.CrossFade(Animator.Hash(clip), 4);
        if (Head.Active) HeadAnimator.CrossFade(Animator.Hash(clip), 4);
    }

    void updateLight()
    {
        float goal = isSecondForm || getCurrentStateID() == damageStateId ? 0 : alpha;
        lightLevel += Math.Clamp(goal - lightLevel, -LightStep * deltaTime, LightStep * deltaTime);
        JudarlLooks.setGlow(Lighting, Math.Max(phase, 0), lightLevel);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (isSecondForm)
        {
            if (HeadCore.isUp) hangRopes();
            return;
        }
        if (isState(SentinelBossState.Damage)) turnHead(0);
        else if (targetModel is { } target)
            turnHead(Math.Clamp(MathUtil.wrapAngle(MathUtil.angle(target.position - Head.Position) + MathF.PI / 2), -HeadTurn, HeadTurn));
    }

    void turnHead(float goal)
    {
        headAngle = SmoothDamp.dampToward(headAngle, goal, ref headAngleVelocity, HeadFrames, deltaTime);
        Head.LocalEuler = new(0, 0, MathUtil.toDegrees(headAngle));
    }

    /// <summary>The ropes on which the eye hung still hold it.</summary>
    void hangRopes()
    {
        for (int i = 0; i < Ropes.Length; i++)
            if (Ropes[i].Object.Active) Ropes[i].span(JudarlLooks.ropeEnd(position, i), JudarlLooks.eyeEnd(HeadCore.position, i, HeadCore.risen), HeadCore.risen);
    }

    /// <summary>The lamp has gone out, and something else looks up.</summary>
    void enterSecondForm()
    {
        restoreColor();
        requestEffect(Shed);
        Head.Active = false;
        JudarlLooks.closeShaft(Object);
        HeadCore.Object.Active = true;
        foreach (var rope in Ropes) rope.Object.Active = true;
        (LinkedSprites, BodyTransform) = (HeadCore.LinkedSprites, HeadCore.BodyTransform);
        waitStateId = ConvertUtil.toInt(SentinelBossState.WaitB);
        resetDurability();
        SentinelPatterns.buildSecondFormThinkTable(thinkTable!);
        play("Broken");
    }

    void onCoreRevived()
    {
        initializeHPScaled(1);
        showPhase();
        gotoWait();
    }

    /// <summary>The eye has closed, and is a lantern. The tower takes longer to fold in.</summary>
    void letGo()
    {
        foreach (var rope in Ropes) rope.Object.Active = false;
        if (requestEffect(Shed) is { } spark) spark.Object.Position = HeadCore.cog;
        GameManager.Instance?.gameCamera?.release(HeadCore.Object);
        GameManager.Instance?.gameCamera?.changeColor(new(0.54f, 0.82f, 1, 1), 180);
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        SEManager.Instance?.RequestSE(SE.crackle);
        endFight();
        onLetGo?.Invoke();
    }

    protected override void finishDeath() => kill();
}
