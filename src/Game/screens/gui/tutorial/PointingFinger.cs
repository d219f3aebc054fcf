namespace app.gui;

/// <summary>A hand that taps on what is to be pressed next, from above on what stands low on the screen.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class PointingFinger : Component
{
    const float Away = 8, TapFrames = 24, LowPart = 0.4f; // in very wide windows the potion stands a third up

    public required Image fingerImage { get; init; }

    /// <summary>None hides it.</summary>
    public SceneObject? target { get; set; }

    public static PointingFinger add(SceneObject parent)
    {
        var place = new SceneObject("Finger", parent);
        place.Add(new Rect());
        var hand = Widgets.picture(place, InterfaceSprites.finger, Grid.middle(0, Away, 0, 0));
        hand.SetNativeSize();
        hand.Rect.Pivot = new(0.5f, 1);
        hand.CatchesPointer = false;
        hand.Object.Add(new TweenSequenceController
        {
            Works = [new(TweenWorkType.LocalMove) { Position = default, Duration = TapFrames }], Loop = -1, LoopT = LoopKind.Yoyo,
            Option = TweenSequenceOption.AutoPause,
        });
        return place.Add(new PointingFinger { fingerImage = hand });
    }

    protected override void OnLateUpdate()
    {
        fingerImage.Enabled = target.Exists() && target.IsActiveInScene;
        if (!fingerImage.Enabled || target!.Get<Rect>() is not { } rect) return;
        Span<Vector2> corners = stackalloc Vector2[4];
        rect.GetCorners(corners);
        var middle = (corners[0] + corners[2]) / 2;
        bool isLow = middle.Y < World.Screen.Height * LowPart;
        Object.Position = new(middle with { Y = middle.Y + (corners[isLow ? 2 : 0].Y - middle.Y) / 2 }, 0);
        Object.LocalEuler = new(0, 0, isLow ? 180 : 0);
    }
}
