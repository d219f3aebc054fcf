namespace app.bullet;

/// <summary>A straight bullet that hangs in the air for a moment, harmless, and then darts off.</summary>
public sealed class BulletDelayStraight : BulletStraight
{
    const float PauseFrames = 16;

    protected override ModelState createFlight() => createState(StraightBulletState.Loop).addAction(createSequence()
        .addWait(PauseFrames)
        .addAction(new BulletAccelMoveAction(SceneObjectUtil.toPixel(Resource.Distance), SceneObjectUtil.toPixel(Resource.Speed)))
        .addAction(new ColliderAction(Shape) { isBackground = true }, true)
        .addWait(1));
}
