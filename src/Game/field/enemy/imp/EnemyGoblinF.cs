namespace app;

public enum GoblinFState { Wait, Damage, Die, Run, Attack, Dodge }

/// <summary>Crosses pits, and throws itself at its target: with its whole body, or with a weapon that strikes once.</summary>
public sealed class EnemyGoblinF : Enemy
{
    const float WindUp = 34;

    /// <summary>Its body in the lunge, or what it strikes with.</summary>
    public required CollisionData Lunge { get; init; }
    public float LungeCells { get; init; } = 2.5f;
    public float LungeFrames { get; init; } = 20;

    /// <summary>The size of its weapon's track; without a weapon it hits until it stands again.</summary>
    public float? SlashSize { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        targetProbe = new MoveCheckRequest(this, ColliderType.Wall);
        createStateList<GoblinFState>();
        createWaitState();
        createDamageState();
        createJumpDieState();
        createChaseState();

        if (SlashSize is { } size) createImpAttackState(size);
        else createTackle();
    }

    void createTackle() => createLunge(createSequence()
        .addWait(WindUp)
        .addAction(lunge())
        .addAction(new SEAction(SE.dash), true)
        .addAction(new ColliderAction(kind.rate(Lunge)) { isBackground = true }, true))
        .addAction(new AheadAction(WindUp, LungeFrames));

    void createImpAttackState(float size) => createLunge(createStrike(Lunge, WindUp, size).addAction(lunge(), true));

    MoveAction lunge() => new(SceneObjectUtil.toPixel(LungeCells), LungeFrames);

    ModelState createLunge(ActionSequence way) => createThreat(GoblinFState.Attack)
        .addAnimation(AnimatorHashes.Attack)
        .addAction(way)
        .addFinishedEvent(gotoWait);

    protected override void selectAttack() => setState(GoblinFState.Attack);
}
