/*
 * Runs a powder barrel as a machine of three states. Loop offers it as a target and lays out its
 * Body; a hit, or detonation set beforehand, leads to Charge, which shows the reach of the Blast
 * while the sprite reddens; Explode then lays the Blast, frees the path cell and kills the barrel
 * after a last wait. From its start until it explodes its cell counts as a wall for path searches.
 */
namespace app;

/// <summary>A barrel of powder: whatever hits it, it glows for a second, with a mark around it, and bursts, and with it the walls that break.</summary>
public sealed class Gimmick : Character
{
    enum GimmickState { Loop, Charge, Explode }

    const int Flash = 0;
    const float ChargeFrames = 60, GlowFrames = 30, EndFrames = 60, Strength = 1.5f;

    static readonly CharacterParameterResource parameter = new() { PressRadius = 12, DefaultWeight = 1000, KnockBackRate = 0, Flags = CharacterFlags.NoShadow };

    float chargeTimer;
    Vector3 marked;

    public required CollisionData Body { get; init; }
    public required CollisionData Blast { get; init; }

    /// <summary>Begins to glow at once.</summary>
    public bool detonation { get; set; }

    public override CharacterParameterResource characterParameter => parameter;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<GimmickState>();

        // Leaving this state takes the barrel off the target list. OnDestroy does so once more,
        // for a barrel that is removed while it still waits.
        createState(GimmickState.Loop)
            .addCall(() => EnemyManager.Instance?.registerTarget(this))
            .addAction(new ColliderAction(Body) { isBackground = true })
            .addEmpty()
            .addExitEvent(unregister);

        createState(GimmickState.Charge)
            .addAction(new WarningMarkerAction(Blast) { frames = ChargeFrames, image = 1 })
            .addWait(ChargeFrames)
            .addEveryFrame(glow)
            .addFinishedEvent(() => setState(GimmickState.Explode));

        // The sprite goes at once, but the object has to live on for EndFrames, since the flash
        // and the blast hang on it.
        createState(GimmickState.Explode)
            .addAction(new SEAction(SE.impact))
            .addHide()
            .addCall(() => Object.Find("shadow")?.Active = false)
            .addCall(() => markWay(PathCellKind.None))
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new ColliderAction(Blast))
            .addAction(new CameraShakeAction(4, 12))
            .addAction(new ParticleAction(Flash))
            .addWait(EndFrames)
            .addFinishedEvent(kill);

        initializeHP(1);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Remembered because the barrel may have been moved by the time it bursts: Explode must
        // free the very cell that was closed here.
        marked = position;
        markWay(PathCellKind.Wall);
        // The flag is read only at this point, so it must be set before the barrel starts.
        setState(detonation ? GimmickState.Charge : GimmickState.Loop);
    }

    protected override void OnDestroy()
    {
        unregister();
        base.OnDestroy();
    }

    /// <summary>Others go round it: their way would lead right through it, and they would shove it along step by step.</summary>
    void markWay(PathCellKind kind) => GameManager.Instance?.stage?.setAstarStatus(marked, kind);

    void unregister() => EnemyManager.Instance?.unregisterTarget(this);

    public override AttackWork getAttack() => attackWork.set(ParameterMaster.getAttackForLevel(level) * Strength);

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        base.receiveHit(hit, attacker, parts);
        setState(GimmickState.Charge);
    }

    /// <summary>From white to red.</summary>
    void glow()
    {
        chargeTimer += deltaTime;
        // Green and blue sink from 1 to 0 in GlowFrames: after 15 frames the colour is (1, 0.5,
        // 0.5). The minimum keeps it at full red for the remaining 30 of the 60 frames of
        // charging.
        float left = 1 - Math.Min(chargeTimer / GlowFrames, 1);
        cachedSprite!.Color = new(1, left, left, 1);
    }
}
