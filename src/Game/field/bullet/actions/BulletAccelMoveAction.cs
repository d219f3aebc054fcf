namespace app;

/// <summary>Flies the way it faces, ever faster from rest, until it is so far from where it began.</summary>
public sealed class BulletAccelMoveAction(float distance, float acceleration) : BulletDistanceMoveAction(distance, 0)
{
    float speed;

    public override void start()
    {
        base.start();
        speed = 0;
    }

    protected override float getSpeed() => speed += acceleration * getDeltaTime();
}
