namespace app;

/// <summary>Walks out from where it stands onto a circle, and round on it until the state is left. It goes on from where it was the last time.</summary>
public sealed class BossRandomMoveAction(DirectionalHash walk, float radius) : BossAction
{
    const float Turn = 0.02f, Speed = 2; // radians and units a frame

    float angle = RandomUtil.range(RandomUtil.shared, -MathF.PI, MathF.PI);
    Vector3 center;
    Direction4 direction;

    public override void start()
    {
        base.start();
        center = model.position;
        playDirectionAnimation(model.getDirection());
    }

    public override void update()
    {
        if (model.getDirection() is var seen && seen != direction) playDirectionAnimation(seen);
        angle = MathUtil.wrapAngle(angle + Turn * getDeltaTime());
        var goal = center + VectorMath.unit(angle) * radius;
        float step = Speed * getDeltaTime();
        if (VectorMath.distanceSQ(model.position, goal) <= step * step)
        {
            model.position = goal;
            model.moveDirection = MathUtil.wrapAngle(angle + MathF.PI / 2);
            return;
        }
        model.moveDirection = angle;
        model.position += VectorMath.toward(model.position, goal) * step;
    }

    void playDirectionAnimation(Direction4 seen)
    {
        direction = seen;
        animator?.Play(walk.of(seen));
    }
}
