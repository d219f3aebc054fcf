namespace app;

/// <summary>A chain from the shot on which it hangs to its owner's fist, as long as the shot can be seen.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class BulletChain : Component
{
    const float Width = 7;
    static readonly Vector3 fist = new(0, 32, 0);

    Bullet bullet = null!;
    SpriteRenderer links = null!;

    public static Vector3 fistOf(Bullet bullet) => (bullet.owner ?? bullet).position + fist;

    protected override void OnCreate()
    {
        bullet = Object.Get<Bullet>()!;
        links = new SceneObject("chain", Object).Add(new SpriteRenderer
        {
            Sprite = Assets.Get(ShotSprites.chain), Tiles = true, Size = new(1, Width), Layer = SortingLayer.Effect, Order = -1,
        });
    }

    protected override void OnLateUpdate()
    {
        var way = fistOf(bullet) - bullet.position;
        links.Enabled = bullet.isSeen;
        links.Object.SetWorldEuler(new(0, 0, MathUtil.toDegrees(MathUtil.angle(way))));
        links.Size = new(MathUtil.length(way) / Object.LocalScale.X, Width); // a large ball has no longer chain
    }
}
