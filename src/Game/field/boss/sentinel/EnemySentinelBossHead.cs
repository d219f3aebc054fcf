namespace app;

/// <summary>What the eye does: a star of shots, lasers, and bombs that follow.</summary>
public enum SentinelHeadState { Wait, Damage, Die, Run, Setup, AttackA, AttackB, AttackC }

/// <summary>
/// What hung on the tower's rope: one eye in the burner of the greatest lantern, between six shutters. It comes up when the tower falls, and does what
/// it is told to; its wounds are the tower's.
/// </summary>
public sealed class EnemySentinelBossHead : Enemy
{
    const float HoverWidth = 256, HoverHeight = 51.2f, HoverPace = 0.02f, HoverPause = 30, GlideFrames = 20;
    const float DepthFrames = 120, RiseFrames = 300, RisenY = 280, HurtFrames = 150, DieFrames = 180, WindUp = 60;
    const float PupilHeight = 48, LookWidth = 4.5f, LookHeight = 3, LookFrames = 8, GlowStep = 0.1f, ShutterLength = 100, DeepSize = 0.25f;
    const int Shots = 6;

    /// <summary>There its pupil is when it has glided to its middle.</summary>
    static readonly Vector3 laserPlace = new(0, 240.2368f, -9.42f);

    Vector3 moveVelocity, eyeOffset = new(0, PupilHeight, 0), eyeVelocity;
    float hoverDelay, hoverPhase, lightTarget, lightLevel;

    /// <summary>The height of the path on which it hovers, and where it stays to aim.</summary>
    public float OffsetY { get; init; }
    public Vector3 Center { get; init; }
    public required TentacleController TentacleL { get; init; }
    public required SceneObject Eyeball { get; init; }
    public required Lamp Lighting { get; init; }

    /// <summary>As strong as the tower.</summary>
    public override int level { get => owner is Character tower ? tower.level : base.level; set => base.level = value; }

    /// <summary>It is awake now; it has gone out.</summary>
    public Action? onReviveFinished, onWentOut;

    /// <summary>From 0 deep in the shaft to 1, as its picture grows. Its tail and its ropes come with it.</summary>
    public float risen => Math.Max((Eyeball.Parent!.LocalScale.X - DeepSize) / (1 - DeepSize), 0);

    /// <summary>It has left the shaft, or is about to.</summary>
    public bool isUp => Object.Exists() && Object.Active;

    protected override void OnCreate()
    {
        base.OnCreate();
        isNoTerrainHit = noKnockback = true;
        COGOffset = PupilHeight;
        createStateList<SentinelHeadState>();

        createState(SentinelHeadState.Setup)
            .addAction(play("Setup", 0)) // nothing of its waiting pose is seen
            .addAction(createSequence()
                .addWait(DepthFrames)
                .addAction(new EasedMoveAction(MathF.PI / 2, RisenY - position.Y, RiseFrames) { easeMode = EaseMode.EaseOut }))
            .addFinishedEvent(onRiseFinished);
        createState(SentinelHeadState.Wait)
            .addAction(play("Wait"))
            .addCall(() => (hoverDelay, hoverPhase) = (HoverPause, 0))
            .addEveryFrame(updateHover)
            .addEmpty();
        createState(SentinelHeadState.Damage)
            .addAction(play("Damage"))
            .addCall(() => lightTarget = 0)
            .addWait(HurtFrames)
            .addExitEvent(() => lightTarget = 1)
            .addFinishedEvent(gotoWait);
        createState(SentinelHeadState.Die)
            .addAction(play("Die"))
            .addCall(() => lightTarget = 0)
            .addCall(forceDie)
            .addCall(slowDownGame)
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new ModelSEAction(0, Judarl.Machine))
            .addAction(createSequence().addAction(new SEAction(SE.blast) { interval = 18, isBackground = true }).addWait(DieFrames, true))
            .addFinishedEvent(finishDeath);
        createAttacks();
    }

    void createAttacks()
    {
        createAttack(SentinelHeadState.AttackA)
            .addAction(new SEAction(SE.chant))
            .addAction(play("AttackA"))
            .addCall(() => hoverDelay = 0)
            .addEveryFrame(updateHover)
            .addAction(createVolleys())
            .addFinishedEvent(gotoWait);
        createAttack(SentinelHeadState.AttackB)
            .addAction(new SEAction(SE.chant))
            .addAction(play("AttackB"))
            .addEveryFrame(moveToCenter)
            .addAction(createThree(new BulletSpawnAction(Judarl.eyeBeam, setupLaser), 50))
            .addFinishedEvent(gotoWait);
        createAttack(SentinelHeadState.AttackC)
            .addAction(new SEAction(SE.chant))
            .addAction(play("AttackC"))
            .addEveryFrame(moveToCenter)
            .addAction(createThree(new BulletSpawnAction(Judarl.bomb, static bomb => bomb.rotationZ = 0), 40))
            .addFinishedEvent(gotoWait);
    }

    static AnimationAction play(string clip, float fade = 10) => new(AnimatorHashes.toHash(clip), fade) { noFlip = true, isBackground = true };

    /// <summary>Three stars. Their six shots leave one a frame, always the same ways, each from the tip of a shutter.</summary>
    ActionSequence createVolleys()
    {
        var volleys = createSequence();
        for (int volley = 0; volley < 3; volley++)
        {
            volleys.addWait(WindUp);
            for (int i = 0; i < Shots; i++)
            {
                float angle = i * MathF.PI / 3 + MathF.PI / 6;
                volleys.addAction(new BulletSpawnAction(Judarl.shot, shot => aimShot(shot, angle)));
            }
            volleys.addAction(new ModelSEAction(0, Judarl.Volley), true);
        }
        return volleys;
    }

    ActionSequence createThree(BulletSpawnAction shot, float pause)
    {
        var sequence = createSequence().addWait(WindUp);
        for (int i = 0; i < 3; i++) sequence.addCall(faceTarget).addAction(shot).addAction(new ModelSEAction(0, Judarl.Volley), true).addWait(pause);
        return sequence;
    }

    void aimShot(Bullet shot, float angle)
    {
        shot.moveDirection = shot.rotationZ = angle;
        shot.warp(cog + VectorMath.unit(angle) * ShutterLength);
    }

    void setupLaser(Bullet laser) => laser.warp(laserPlace);

    /// <summary>Deep in the shaft there is nobody yet.</summary>
    public override void initialize()
    {
        base.initialize();
        forceDie();
        TentacleL.initialize(position);
        setState(SentinelHeadState.Setup);
    }

    void onRiseFinished()
    {
        fillHP();
        lightTarget = 1;
        setState(SentinelHeadState.Wait);
        onReviveFinished?.Invoke();
    }

    /// <summary>The tower's wounds are what counts.</summary>
    public override void receiveHit(HitInfo hit, GameModel attacker, int parts) { }

    protected override void finishDeath()
    {
        onWentOut?.Invoke();
        kill();
    }

    void updateHover()
    {
        var goal = new Vector3(MathF.Sin(HoverPace * hoverPhase) * HoverWidth, OffsetY - MathF.Sin(2 * HoverPace * hoverPhase) * HoverHeight, 0);
        if (hoverDelay > 0) hoverDelay -= deltaTime;
        else hoverPhase += deltaTime;
        glide(goal);
    }

    void moveToCenter() => glide(Center);

    void glide(Vector3 goal) => position = SmoothDamp.dampToward(position, goal, ref moveVelocity, GlideFrames, deltaTime);

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        TentacleL.update(deltaTime, position, risen);
        bool isLimp = isState(SentinelHeadState.Die) || isState(SentinelHeadState.Damage);
        float angle = MathUtil.angle((targetModel?.position ?? default) - cog);
        var offset = isLimp ? new Vector3(0, 16, 0) : new(MathF.Cos(angle) * LookWidth, MathF.Sin(angle) * LookHeight + PupilHeight, 0);
        eyeOffset = SmoothDamp.dampToward(eyeOffset, offset, ref eyeVelocity, LookFrames, deltaTime);
        Eyeball.Position = position + eyeOffset;
        lightLevel += Math.Clamp(lightTarget - lightLevel, -GlowStep * deltaTime, GlowStep * deltaTime);
        Lighting.Color = JudarlLooks.eyeGlow * lightLevel;
    }
}
