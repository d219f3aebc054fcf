namespace app;

/// <summary>Shoots one bullet the way the model faces, and tells it the model's target.</summary>
public class BulletSpawnAction : ModelAction
{
    readonly Template kind;
    readonly Action<Bullet>? onSpawned;

    public BulletSpawnAction(Template kind, Action<Bullet>? onSpawned = null)
    {
        (this.kind, this.onSpawned) = (kind, onSpawned);
        GameManager.Instance?.prepare<Bullet>(kind);
    }

    /// <summary>How far ahead it begins, in units.</summary>
    public float distance { get; init; }

    /// <summary>Turns the shot away from where the model faces.</summary>
    public float angleOffset { get; init; }

    /// <summary>Begins where the model aims instead of where it stands.</summary>
    public bool fromTarget { get; init; }

    /// <summary>From that place; mirrored with the model.</summary>
    public Vector3 offset { get; init; }

    public override void update()
    {
        isFinished = true;
        float angle = model.moveDirection + angleOffset;
        if (model.requestBullet(kind, fromTarget ? model.targetPosition : model.position, angle) is not { } bullet) return;
        (bullet.targetModel, bullet.targetPosition) = (model.targetModel, model.targetPosition);
        bullet.warp(bullet.position + (model.isFlip ? offset with { X = -offset.X } : offset) + VectorMath.unit(angle) * distance);
        onBulletSpawned(bullet);
        onSpawned?.Invoke(bullet);
    }

    protected virtual void onBulletSpawned(Bullet bullet) { }
}
