namespace app;

/// <summary>Moves the model the same way wherever it faces.</summary>
public sealed class EasedMoveAction(float angle, float distance, float duration) : MoveAction(distance, duration)
{
    protected override float findAngle() => angle;
}
