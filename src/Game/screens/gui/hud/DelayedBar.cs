/*
 * Lays two fills over each other in one frame: a loss cuts the upper at once, while OnUpdate lets
 * the lower follow. One timer counts down through both the wait and the drain, and a gain or a
 * jump ends it.
 */
namespace app.gui;

/// <summary>A bar of life. What was just lost stays pale under it for a moment, then drains.</summary>
public sealed class DelayedBar : Component
{
    const float WaitFrames = 20, DrainFrames = 20;

    float drainFrom, drainTo, drainTimer;

    public required Image Upper { get; init; }
    public required Image Under { get; init; }

    public static DelayedBar add(SceneObject parent, Rect rect, SpriteId fill)
    {
        var frame = Widgets.picture(parent, InterfaceSprites.largeBar, rect).Object;
        return frame.Add(new DelayedBar { Under = part(InterfaceSprites.whiteFill), Upper = part(fill) });

        Image part(SpriteId look)
        {
            var made = Widgets.picture(frame, look, Grid.fill(2));
            made.Fill = FillKind.FromLeft;
            return made;
        }
    }

    /// <summary>Both parts at once, whatever drains.</summary>
    public void jump(float rate) => (Upper.FillAmount, Under.FillAmount, drainTimer) = (rate, rate, 0);

    public void set(float rate)
    {
        // An equal rate comes here too, and so ends a drain that is still running.
        if (rate >= Upper.FillAmount)
        {
            jump(rate);
            return;
        }
        // A further loss during a drain starts from where the lower fill stands now, and waits
        // anew.
        Upper.FillAmount = rate;
        (drainFrom, drainTo, drainTimer) = (Under.FillAmount, rate, WaitFrames + DrainFrames);
    }

    protected override void OnUpdate()
    {
        if (drainTimer <= 0) return;
        drainTimer = Math.Max(drainTimer - DeltaTimeController.global, 0);
        // After a fall from 1 to 0.5 the timer starts at 40; at 10 the lower fill is 0.5 + 10 / 20
        // * 0.5 = 0.75.
        if (drainTimer <= DrainFrames) Under.FillAmount = drainTo + drainTimer / DrainFrames * (drainFrom - drainTo);
    }
}
