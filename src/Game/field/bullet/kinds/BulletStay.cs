namespace app.bullet;

public enum StayBulletState { Loop, Erase }

/// <summary>Stays where it was put and hits there, once or for as long as it lasts.</summary>
public sealed class BulletStay : Bullet
{
    /// <summary>None hits with the first of its colliders, or the one that its offset names.</summary>
    public required CollisionData? Shape { get; init; }

    /// <summary>In frames; 0 lasts until it is erased.</summary>
    public float Duration { get; init; } = 60;

    /// <summary>Hits in every frame instead of once.</summary>
    public bool Always { get; init; }

    /// <summary>The frames before it hits and is heard. One that always hits marks the ground as long.</summary>
    public float Delay { get; init; }
    public bool NoSign { get; init; }
    public float WarningSize { get; init; } = 3;

    /// <summary>Is heard once, or every so many frames.</summary>
    public SoundId? Sound { get; init; }
    public float SEDuration { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<StayBulletState>();
        var stay = createState(StayBulletState.Loop).addCall(fireSetupEvents).addFinishedEvent(erase);
        if (Duration > 0) stay.addWait(Duration);
        else stay.addEmpty();
        if (Always) stay.addAction(createBlows());
        else stay.addDelayedCollider(Shape, Delay);
        if (Sound is { } sound) stay.addAction(afterDelay().addAction(new SEAction(sound) { isBackground = SEDuration > 0, interval = SEDuration }));
        createEraseState(StayBulletState.Erase);
    }

    ActionSequence createBlows()
    {
        var blows = afterDelay();
        if (Delay > 0 && !NoSign) blows.addAction(new WarningMarkerAction(WarningSize) { frames = Math.Max(Delay, WarningMarkerAction.Brief) }, true);
        return blows.addAction(new ColliderAction(Shape) { isBackground = true });
    }

    ActionSequence afterDelay() => Delay > 0 ? createSequence().addWait(Delay) : createSequence();
}
