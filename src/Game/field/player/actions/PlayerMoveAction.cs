namespace app;

/// <summary>A step within a blow, the way that the stick is pushed when it starts; without the stick he stays where he is.</summary>
public sealed class PlayerMoveAction(float distance, float duration) : PlayerAction
{
    float timer, moved;
    Vector3 direction;

    public override void start()
    {
        base.start();
        (timer, moved) = (0, 0);
        direction = player.isMoveInput ? VectorMath.unit(player.inputDirection) : default;
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= duration;
        float now = distance * Math.Min(timer / duration, 1);
        player.move(direction.X * (now - moved), direction.Y * (now - moved));
        moved = now;
    }
}
