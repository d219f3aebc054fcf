namespace app;

/// <summary>What a hand of the hill does; it is told to.</summary>
public enum GolemHandState { Wait, Attack, Punch, Rock, Damage, AttackRock, Die, Punch_1, Whirl }

/// <summary>
/// A hand of the hill, larger than the hero. It does what it is told and bears no wounds of its own: whoever hits it hurts the hill. The two stones of
/// its arm trail behind it.
/// </summary>
public sealed class EnemyGolemBossHand : Character
{
    const float StoneFollow = 4, DigFrames = 28, LiftFrames = 50, DamageFrames = 120, FadeFrames = 60;
    const int Impact = 0;

    readonly Vector3[] jointVelocities = new Vector3[2], jointPositions = new Vector3[2];
    PoolRef<BulletStraight> heldRock;

    public required CharacterParameterResource Parameter { get; init; }
    public override CharacterParameterResource characterParameter => Parameter;

    public required CollisionData Body { get; init; }
    public required CollisionData Fist { get; init; }

    /// <summary>Its arm: from the fist to the lower stone, and from that one to the upper one.</summary>
    public required Vector3[] Offsets { get; init; }
    public required SpriteRenderer[] Stones { get; init; }
    public bool IsRight { get; init; }

    /// <summary>As strong as the hill.</summary>
    public override int level { get => owner is Character hill ? hill.level : base.level; set => base.level = value; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Light = AlphaLinker.ofGround(this);
        isNoTerrainHit = true;
        if (IsRight) moveDirection = MathF.PI;
        createStateList<GolemHandState>();

        createState(GolemHandState.Wait)
            .addAction(new AnimationAction(AnimatorHashes.Wait, 10) { noFlip = true })
            .addEmpty();
        createState(GolemHandState.Attack)
            .addAction(play("Attack"))
            .addFinishedEvent(gotoWait);
        createState(GolemHandState.Punch)
            .addAction(play("AttackPunch"))
            .addEmpty();
        createState(GolemHandState.Punch_1)
            .addAction(play("AttackPunch_1"))
            .addEmpty();
        createState(GolemHandState.Whirl)
            .addAction(play("Whirl"))
            .addEmpty();
        createState(GolemHandState.Damage)
            .addAction(play("Damage"))
            .addWait(DamageFrames)
            .addFinishedEvent(gotoWait);
        createState(GolemHandState.AttackRock)
            .addAction(play("AttackRock"))
            .addAction(createSequence()
                .addWait(DigFrames)
                .addCall(createRock)
                .addCall(() => shakeGround(12, CameraShakeKind.Random), true)
                .addWait(LiftFrames)
                .addCall(throwRock))
            .addExitEvent(dropRock)
            .addFinishedEvent(gotoWait);
        createState(GolemHandState.Die)
            .addAction(play("Die"))
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new ParticleAction(Impact))
            .addAction(new FadeAction(FadeFrames))
            .addFinishedEvent(kill);
    }

    static AnimationAction play(string clip) => new(AnimatorHashes.toHash(clip)) { noFlip = true };

    protected override void OnStart()
    {
        base.OnStart();
        pressBody?.isFixed = true;
        Array.Fill(jointPositions, position);
        setState(GolemHandState.Wait);
    }

    /// <summary>The clip of a blow takes as long as the way to it.</summary>
    public GolemHandState punchState(float moveFrames) => moveFrames < 20 ? GolemHandState.Punch_1 : GolemHandState.Punch;

    /// <summary>Makes a fist, unless it has something to throw first.</summary>
    public void clench()
    {
        if (isState(GolemHandState.Wait)) setState(GolemHandState.Whirl);
    }

    /// <summary>Whatever it was to punch, that is over.</summary>
    public void unclench()
    {
        if (isState(GolemHandState.Punch) || isState(GolemHandState.Punch_1) || isState(GolemHandState.Whirl)) gotoWait();
    }

    /// <summary>It has come down.</summary>
    public void shakeGround(float frames, CameraShakeKind kind)
    {
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, frames, kind);
        SEManager.Instance?.RequestSE(SE.impact);
        requestEffect(Impact);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isState(GolemHandState.Die)) requestCollider(Body);
        var joint = BodyTransform!.Position;
        for (int i = 0; i < jointPositions.Length; i++)
        {
            joint += Offsets[i];
            joint = jointPositions[i] = SmoothDamp.dampToward(jointPositions[i], joint, ref jointVelocities[i], StoneFollow, deltaTime);
            Stones[i].Object.Position = joint;
        }
        if (heldRock.value is { } rock) (rock.position, rock.rotation) = (BodyTransform.Position, BodyTransform.Rotation);
    }

    void createRock()
    {
        dropRock();
        heldRock = requestBullet(Glinarz.rock, position, 0) as BulletStraight;
    }

    /// <summary>At where the target is now; straight down without one.</summary>
    void throwRock()
    {
        if (heldRock.value is not { } rock) return;
        rock.warp(GameConstants.onFloor(rock.position));
        rock.launch();
        rock.moveDirection = targetModel is { } target ? MathUtil.angle(target.cog - rock.position) : -MathF.PI / 2;
        heldRock = default;
    }

    void dropRock()
    {
        heldRock.value?.kill();
        heldRock = default;
    }
}
