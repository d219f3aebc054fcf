/*
 * Throws the bullet up with a random sideways drift and ends once it would sink below its starting
 * height.
 */
namespace app;

/// <summary>Knocked away: jumps up, turns over and falls until it is below where it was.</summary>
public sealed class BulletFallAction : BulletAction
{
    const float Gravity = 0.32f, SpinDegrees = 10, SlowestJump = 3.2f, FastestJump = 6.4f, MostDrift = 0.64f;

    Vector3 speed;
    float groundY, spinAngle;

    public override void start()
    {
        base.start();
        // At a delta of 1, a jump of 3.2 loses 0.32 a frame and rises for about ten frames, one of
        // 6.4 for about twenty.
        speed = new(RandomUtil.range(RandomUtil.shared, -MostDrift, MostDrift), RandomUtil.range(RandomUtil.shared, SlowestJump, FastestJump), 0);
        groundY = bullet.position.Y;
        spinAngle = bullet.cachedTransform.LocalEuler.Z;
    }

    public override void update()
    {
        float delta = getDeltaTime();
        var nextPosition = bullet.position + speed * delta;
        speed.Y -= Gravity * delta;
        spinAngle += SpinDegrees * delta;
        // The step that would pass below the start is not taken, so the bullet keeps its last
        // place.
        if (speed.Y < 0 && nextPosition.Y < groundY)
        {
            isFinished = true;
            return;
        }
        bullet.position = nextPosition;
        bullet.cachedTransform.SetWorldEuler(new(0, 0, spinAngle));
    }
}
