/*
 * Shows a hand dragging the knob of a stick at the lower left while mouse or touch was used last
 * and the hero isn't being moved. add nests hand in knob and knob in rim, so one tween moves knob
 * and hand together, and the component on the rim fades all three at once.
 */
namespace app.gui;

/// <summary>A finger that pulls the stick of the screen, for those who have neither keys nor a gamepad in their hands.</summary>
[Runs(Phase.Effects)]
public sealed class FingerMove : Component
{
    const float Pull = 22, PullFrames = 50;
    static readonly Vector2 place = new(90, 90);

    public static SceneObject add(SceneObject parent)
    {
        var rim = Widgets.picture(parent, InterfaceSprites.stickBase, new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero });
        rim.SetNativeSize();
        rim.Rect.AnchoredPosition = place * Grid.Pixel;
        rim.CatchesPointer = false;
        rim.Object.Add(new CanvasGroup { Alpha = 0 }); // until the first update tells who needs it
        var knob = Widgets.picture(rim.Object, InterfaceSprites.stickKnob, Grid.middle(0, 0, 0, 0));
        knob.SetNativeSize();
        knob.CatchesPointer = false;
        var hand = Widgets.picture(knob.Object, InterfaceSprites.finger, Grid.middle(0, 10, 0, 0));
        hand.SetNativeSize();
        hand.CatchesPointer = false;
        // The knob goes 22 to the right in 50 frames, rests for 20 and plays the same way back,
        // without end.
        knob.Object.Add(new TweenSequenceController
        {
            Works = [new(TweenWorkType.LocalMove) { Position = new(Pull, 0, 0), Duration = PullFrames }, new(TweenWorkType.Wait) { Duration = 20 }],
            Loop = -1, LoopT = LoopKind.Yoyo, Option = TweenSequenceOption.AutoPause,
        });
        rim.Object.Add<FingerMove>();
        return rim.Object;
    }

    /// <summary>
    /// Alpha is changed rather than Active, so that this check goes on while the finger is hidden.
    /// Without an AppInput it stays hidden.
    /// </summary>
    protected override void OnUpdate() => Object.Get<CanvasGroup>()!.Alpha =
        World.Devices.LastUsed is DeviceKind.Mouse or DeviceKind.Touch && AppInput.Instance is { isMoveInput: false } ? 1 : 0;
}
