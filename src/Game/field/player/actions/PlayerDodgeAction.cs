namespace app;

/// <summary>
/// The roll: gentle, fast, and cut off when he may act again, after 22 of its 34 frames and 2.3 of its 3.2 cells. Its first half carries him over pits.
/// </summary>
public sealed class PlayerDodgeAction : PlayerAction
{
    public const float Duration = 34;
    const float Distance = 3.2f * SceneObjectUtil.CellSize, LongestStep = 2, OverPits = 16f / 34, Enough = 24f / 34;

    float timer, moved;
    Vector3 direction;

    public override void start()
    {
        base.start();
        (timer, moved) = (0, 0);
        direction = VectorMath.unit(player.moveDirection);
    }

    public override void update()
    {
        if (timer < Player.Together && player.isMoveInput) turn();
        timer += Math.Min(getDeltaTime(), LongestStep);
        isFinished = timer >= Duration;
        float share = isFinished ? 1 : MathUtil.ease(timer / Duration, EaseMode.EaseInOut);
        if (!isFinished)
        {
            if (share >= Enough) player.checkDodgeEnd();
            player.ignoreFall(share >= OverPits);
        }
        float now = Distance * share;
        player.move(direction.X * (now - moved), direction.Y * (now - moved));
        moved = now;
    }

    /// <summary>The direction that was pressed with the roll comes a moment after it.</summary>
    void turn()
    {
        player.moveDirection = player.meantDirection;
        player.flipScale(player.getDirection2() == Direction2.Left);
        direction = VectorMath.unit(player.moveDirection);
        player.stopSlide(direction);
    }
}
