namespace app;

/// <summary>Flies the way it faces until it is so far from where it began, in units and units a frame.</summary>
public class BulletDistanceMoveAction(float distance, float speed) : BulletAction
{
    Vector3 startPosition;

    public override void start()
    {
        base.start();
        startPosition = bullet.position;
    }

    public override void update()
    {
        float rest = distance - VectorMath.distance2D(startPosition, bullet.position), step = getSpeed() * getDeltaTime();
        isFinished = step >= rest;
        bullet.position += VectorMath.unit(bullet.moveDirection) * (isFinished ? rest : step);
    }

    protected virtual float getSpeed() => speed;
}
