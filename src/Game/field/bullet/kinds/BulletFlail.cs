namespace app.bullet;

public enum FlailState { LoopA, LoopB, Erase }

/// <summary>The ball of a flail, on its chain. Whoever swings it chooses between the swing and the spin.</summary>
public sealed class BulletFlail : Bullet
{
    public required CollisionData Swing { get; init; }
    public required CollisionData Spin { get; init; }

    public bool isSpinning { set => defaultStateID = ConvertUtil.toInt(value ? FlailState.LoopB : FlailState.LoopA); }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<FlailState>();
        createState(FlailState.LoopA)
            .addUpdateEvent(checkOwner)
            .addAction(new FlailSwingAction())
            .addAction(trail(34))
            .addAction(new ColliderAction(Swing) { isBackground = true })
            .addFinishedEvent(erase);
        createState(FlailState.LoopB)
            .addAction(new FlailSpinAction())
            .addAction(trail(162))
            .addAction(new ColliderAction(Spin) { isBackground = true })
            .addFinishedEvent(erase);
        createEraseState(FlailState.Erase);
    }

    /// <summary>The ball swings to its end also when he goes on before it, but no dead man swings it.</summary>
    void checkOwner()
    {
        if (owner is Player { isDead: true }) erase();
    }

    /// <summary>Only while the ball is at the chain's end.</summary>
    ActionSequence trail(float frames) => createSequence().addWait(6).addAction(new ParticleAction(0)).addWait(frames).addAction(new EffectStopAction(0));
}
