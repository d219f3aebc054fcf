namespace app;

/// <summary>Holds until the condition is true.</summary>
public sealed class ConditionLoopAction(Func<bool> condition) : ModelAction
{
    public override void update() => isFinished = condition();
}
