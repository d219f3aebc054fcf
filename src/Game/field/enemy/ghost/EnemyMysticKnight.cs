namespace app;

public enum MysticKnightState { Wait, Damage, Die, Run, Attack, AttackC, Escape }

/// <summary>
/// An armour whose hand fights on its own, up to four paces away. Whoever comes near sees it back away; the dark one strikes him instead. When the
/// armour breaks, whoever has worn it goes on.
/// </summary>
public sealed class EnemyMysticKnight : Enemy
{
    const float Near = 3 * SceneObjectUtil.CellSize, HandFrame = 36, HandFrames = 66, WhirlFrame = 44;
    const float CutFrame = 38, StepFrame = 32, StepFrames = 10, EscapeCells = 2, EscapeFrames = 30;
    const int Scraps = 0;

    static readonly Direction4[] ways = [Direction4.Up, Direction4.Down, Direction4.Left, Direction4.Right];

    public required CollisionData Grip { get; init; }

    /// <summary>Where its hand hits.</summary>
    public ColliderRequester Hand { get; set; } = null!;

    /// <summary>Only the dark one has a sword for those who are near.</summary>
    public CollisionData? Sword { get; init; }

    /// <summary>Who comes out of the armour.</summary>
    public Template? Successor { get; init; }

    SceneObject handPicture = null!;
    Vector3 handWay;

    protected override void OnCreate()
    {
        base.OnCreate();
        handPicture = BodyTransform!.Find("Hand")!;
        createStateList<MysticKnightState>();
        createWaitState();
        createDamageState();
        createDieState(Scraps);
        createChaseState();

        createAttack(MysticKnightState.Attack)
            .addCall(warnMagic)
            .addCall(aimHand)
            .addAction(createSequence()
                .addWait(HandFrame)
                .addAction(new ColliderAction(kind.rate(Grip)) { requester = Hand, isBackground = true })
                .addWait(HandFrames, true)
                .addWait(0))
            .addAction(createSequence().addWait(WhirlFrame).addAction(new SEAction(SE.heavySwing)))
            .addAction(new AnimationAction(AnimatorHashes.Attack) { noFlip = true })
            .addExitEvent(() => moveDirection = isFlip ? MathF.PI : 0) // or the hand that is still out there would leap to his other side
            .addFinishedEvent(gotoWait);

        if (Sword != null)
            createThreat(MysticKnightState.AttackC)
                .addAnimation(AnimatorHashes.AttackC)
                .addAction(createStrike(Sword, CutFrame))
                .addAction(createSequence().addWait(StepFrame).addAction(new MoveAction(SceneObjectUtil.CellSize, StepFrames)))
                .addFinishedEvent(gotoWait);
        else
            createState(MysticKnightState.Escape)
                .addEnterEvent(chooseEscapeDirection)
                .addEveryFrame(tickAttackTimer)
                .addAction(new AnimationAction(AnimatorHashes.Run) { isBackground = true })
                .addAction(new MoveAction(SceneObjectUtil.toPixel(EscapeCells), EscapeFrames))
                .addFinishedEvent(gotoWait);
        Hand.owner = this;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Hand.level = level;
    }

    protected override void selectAttack() => setState(
        targetDistance > Near ? MysticKnightState.Attack : Sword != null ? MysticKnightState.AttackC : MysticKnightState.Escape);

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        sendHand();
    }

    /// <summary>Towards its target, as it stands now. The hand keeps that way when the target moves on.</summary>
    void aimHand() => handWay = VectorMath.unit(targetModel is { } target ? MathUtil.angle(target.cog - cog) : moveDirection);

    /// <summary>The clip throws the hand to the side; here it is turned to where it was aimed.</summary>
    void sendHand()
    {
        if (!isState(MysticKnightState.Attack)) return;
        float ahead = handPicture.Position.X - position.X;
        Hand.position = position + handWay * (ahead * Object.LocalScale.X);
        handPicture.Position += Hand.position - position - new Vector3(ahead, 0, 0);
    }

    /// <summary>Away from the target; where that way is closed, any other one.</summary>
    void chooseEscapeDirection()
    {
        var away = Direction4.Left;
        if (targetModel is { } target)
        {
            away = getDirection(MathUtil.angle(cog - target.cog));
            if (takeWay(away)) return;
        }
        foreach (var way in ways) if (way != away && takeWay(way)) return;
    }

    bool takeWay(Direction4 way)
    {
        float angle = direction2rad(way);
        var end = cog + VectorMath.unit(angle) * SceneObjectUtil.toPixel(EscapeCells);
        if (TerrainManager.Instance is { initialized: true } terrain && terrain.closest(cog, end, 1, ColliderType.Obstacle, out _)) return false;
        moveDirection = angle;
        return true;
    }

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        if (Successor != null) leaveSuccessor(Successor);
        base.onDefeated(killer, weapon);
    }
}
