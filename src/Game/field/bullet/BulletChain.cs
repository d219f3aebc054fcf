namespace app;

/// <summary>A chain from the shot on which it hangs to its owner's fist, as long as the shot can be seen. It passes behind him on its far way.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class BulletChain : Component
{
    const float Width = 7;
    static readonly Vector3 fist = new(0, 32, 0);

    Bullet bullet = null!;
    SpriteRenderer links = null!;

    public static Vector3 fistOf(Bullet bullet) => (bullet.owner ?? bullet).position + fist;

    /// <summary>Where on the floor his weapon hand is seen, wherever his arm has it.</summary>
    Vector3 seenFist()
    {
        if (bullet.owner is not PlayerBase { hand: { } hand }) return fistOf(bullet);
        return new(hand.X, hand.Y - hand.Z * MathF.Tan(MathUtil.toRadians(-GameConstants.viewTiltDegrees)), 0);
    }

    protected override void OnCreate()
    {
        bullet = Object.Get<Bullet>()!;
        links = new SceneObject("chain", Object).Add(new SpriteRenderer
        {
            Sprite = Assets.Get(ShotSprites.chain), Tiles = true, Size = new(1, Width), Layer = SortingLayer.Character,
        });
    }

    protected override void OnLateUpdate()
    {
        var way = seenFist() - bullet.position;
        links.Enabled = bullet.isSeen;
        links.Object.SetWorldEuler(new(0, 0, MathUtil.toDegrees(MathUtil.angle(way))));
        links.Size = new(MathUtil.length(way) / Object.LocalScale.X, Width); // a large ball has no longer chain
    }
}
