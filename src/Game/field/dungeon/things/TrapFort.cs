namespace app;

/// <summary>A turret that nobody has told that the war is over. It fires along its line as long as somebody is near; its eye glows before it does.</summary>
public sealed class TrapFort : Trap
{
    const float Ahead = 4, GlowFrames = 30;
    static readonly Vector4 glow = new(1, 0.55f, 0.2f, 1);

    float fireTimer;

    public required Template Bolt { get; init; }

    /// <summary>Frames between two shots. Those in which nobody is near don't count.</summary>
    public float AttackTiming { get; init; } = 120;

    public override void initialize()
    {
        base.initialize();
        fireTimer = 0;
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        moveDirection = direction2rad(StartDirection);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isPlayerNeighbor()) return;
        float before = fireTimer, warning = AttackTiming - GlowFrames;
        fireTimer += deltaTime;
        if (before < warning && fireTimer >= warning) setColor(glow, GlowFrames);
        if (fireTimer < AttackTiming) return;
        fireTimer -= AttackTiming;
        requestBullet(Bolt, position + muzzle + VectorMath.unit(moveDirection) * Ahead, moveDirection);
        SEManager.Instance?.RequestSE(SE.arrow, calcVolume(position));
    }
}
