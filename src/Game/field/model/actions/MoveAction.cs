namespace app;

/// <summary>Moves the model so far in so many frames, the way it faces when the state starts. Walls hold characters.</summary>
public class MoveAction(float distance, float duration) : ModelAction
{
    const float HeadOn = 0.5f;

    float timer, moved;
    bool isHeld;
    Vector3 direction;

    /// <summary>Turns the move away from where the model faces; pi is straight back.</summary>
    public float angleOffset { get; init; }

    /// <summary>Starts or ends gently; evenly without.</summary>
    public EaseMode? easeMode { get; init; }

    /// <summary>Ends at a wall that stands in the way, instead of going on beside it; one that it only grazes lets it pass.</summary>
    public bool stopsAtWalls { get; init; }

    public override void start()
    {
        base.start();
        (timer, moved, isHeld) = (0, 0, false);
        direction = VectorMath.unit(findAngle());
    }

    protected virtual float findAngle() => model.moveDirection + angleOffset;

    public override void update()
    {
        isHeld |= stopsAtWalls && moved > 0 && model.terrainHit && Vector3.Dot(model.terrainHitNormal, direction) < -HeadOn;
        timer += getDeltaTime();
        if (timer >= duration)
        {
            moveTo(distance);
            isFinished = true;
            return;
        }
        float share = timer / duration;
        moveTo(distance * (easeMode is { } mode ? MathUtil.ease(share, mode) : share));
    }

    void moveTo(float length)
    {
        var way = direction * (length - moved);
        if (!isHeld) model.move(way.X, way.Y);
        moved = length;
    }
}
