/*
 * Runs optional callbacks as an action; unless instant or background, it never finishes and holds
 * its state.
 */
namespace app;

public sealed class EventAction : ModelAction
{
    public Action? startEvent, updateEvent, exitEvent;

    public override void start()
    {
        base.start();
        startEvent?.Invoke();
    }

    public override void update() => updateEvent?.Invoke();
    public override void exit() => exitEvent?.Invoke();
}
