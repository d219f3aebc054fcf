namespace app;

/// <summary>
/// Flies out, slows down, turns and comes home to its owner, wherever that one is by then. So many frames after the throw it flies straight
/// home; a wall sends it back at once.
/// </summary>
public class BoomerangReturnAction(float time, float speed) : BulletAction
{
    const float CatchDistance = 16;
    float timer;

    public override void start()
    {
        base.start();
        timer = 0;
    }

    public override void update()
    {
        if (bullet.isBulletStatus(BulletStatus.WallHit))
        {
            bullet.checkWallHit = false;
            timer = Math.Max(timer, time / 2);
        }
        float share = time > 0 ? Math.Min(timer / time, 1) : 1;
        timer += getDeltaTime();

        var home = (bullet.owner ?? bullet).cog;
        var way = Vector3.Lerp(VectorMath.unit(heading), VectorMath.toward(bullet.position, home), share) * speed;
        bullet.moveDelta(way.X, way.Y);
        isFinished = share >= 0.5f && VectorMath.distanceSQ(bullet.position, home) <= CatchDistance * CatchDistance;
    }

    protected virtual float heading => bullet.moveDirection;
}
