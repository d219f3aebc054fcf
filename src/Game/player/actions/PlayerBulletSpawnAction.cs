namespace app;

/// <summary>Throws a bullet that looks like the weapon in his hand.</summary>
public sealed class PlayerBulletSpawnAction(Template kind, Action<Bullet>? onSpawned = null) : BulletSpawnAction(kind, onSpawned)
{
    Sprite? sprite;

    /// <summary>Which of the bullet's linked pictures shows the weapon; below 0 its own.</summary>
    public int spriteIndex { get; init; } = -1;

    /// <summary>He may hold something else when the bullet leaves his hand.</summary>
    public override void start()
    {
        base.start();
        sprite = model.currentWeapon?.getSpriteUArm() ?? sprite;
    }

    protected override void onBulletSpawned(Bullet bullet)
    {
        var picture = spriteIndex < 0 ? bullet.cachedSprite : bullet.LinkedSprites[spriteIndex];
        if (picture != null && sprite != null) picture.Sprite = sprite;
    }
}
