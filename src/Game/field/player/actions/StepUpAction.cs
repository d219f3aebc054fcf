namespace app;

/// <summary>A step up to whoever the blow is meant for, from body to body: bodies that meet aslant push him round the other.</summary>
public sealed class StepUpAction(float distance, float duration) : MoveAction(distance, duration)
{
    protected override float findAngle() =>
        model is { pressBody: { } own, targetModel.pressBody: { } other } ? MathUtil.angle(other.position - own.position) : base.findAngle();
}
