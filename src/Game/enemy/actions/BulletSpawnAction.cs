namespace app;

/// <summary>Shoots one bullet the way the model faces, and tells it the model's target.</summary>
public sealed class BulletSpawnAction(int bulletIndex, Action<Bullet>? callback = null) : ModelAction
{
    /// <summary>From the model's place; mirrored with the model.</summary>
    public Vector3 spawnOffset { get; init; }

    public override void update()
    {
        isFinished = true;
        if (model.requestBullet(bulletIndex, model.position, model.moveDirection) is not { } bullet) return;
        (bullet.targetModel, bullet.targetPosition) = (model.targetModel, model.targetPosition);
        bullet.warp(bullet.position + (model.isFlip ? spawnOffset with { X = -spawnOffset.X } : spawnOffset));
        callback?.Invoke(bullet);
    }
}
