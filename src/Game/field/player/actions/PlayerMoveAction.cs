namespace app;

/// <summary>A step within a blow, the way that the stick is pushed when it starts; without the stick he stays where he is.</summary>
public sealed class PlayerMoveAction(float distance, float duration) : PlayerAction
{
    static readonly Vector4 stepped = new(0.4f, 1, 0.4f, 0.9f);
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
        var from = player.position;
        player.move(direction.X * (now - moved), direction.Y * (now - moved));
        moved = now;
        float width = player.characterParameter.PressRadius;
        IDebugView.Instance?.drawCapsule2D(new(from.AsVector2(), player.position.AsVector2(), width, false), stepped, 0);
        IDebugView.Instance?.drawSphere(player.position, width, 0, stepped);
    }
}
