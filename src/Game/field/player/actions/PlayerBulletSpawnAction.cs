namespace app;

/// <summary>Throws a bullet that looks like the weapon in his hand and turns about its middle; see <see cref="HeroShots.thrown"/>.</summary>
public sealed class PlayerBulletSpawnAction(Template kind, Action<Bullet>? onSpawned = null) : BulletSpawnAction(kind, onSpawned)
{
    Sprite? sprite;

    /// <summary>He may hold something else when the bullet leaves his hand.</summary>
    public override void start()
    {
        base.start();
        sprite = model.currentWeapon?.getSpriteUArm() ?? sprite;
    }

    protected override void onBulletSpawned(Bullet bullet)
    {
        if (sprite == null) return;
        var picture = bullet.LinkedSprites[0];
        picture.Sprite = sprite;
        picture.Object.LocalPosition = new(-sprite.Left - sprite.Width / 2, sprite.Top + sprite.Height / 2, 0);
    }
}
