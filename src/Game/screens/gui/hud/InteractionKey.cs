namespace app.gui;

/// <summary>The key that would use what he stands before, over the sign of that thing, or over the thing itself if it shows none.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class InteractionKey : Component
{
    const float OverThing = -9; // right above what grows in a bed, or it would hang before the bed behind
    const float OverMark = 42, OverBalloon = 56;

    public required SceneObject Key { get; init; }
    public required GUIPad Pad { get; init; }

    public static void add(SceneObject hud, GUIPad pad)
    {
        var key = Widgets.key(hud, "AttackA", new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, SizeDelta = new Vector2(18, 19) * Grid.Pixel });
        hud.Add(new InteractionKey { Key = key.Object, Pad = pad });
    }

    protected override void OnLateUpdate()
    {
        bool hasKeys = World.Devices.LastUsed is DeviceKind.Keyboard or DeviceKind.Gamepad;
        var target = hasKeys && Pad.isInteractMode ? InteractableManager.Instance?.targetInteractable : null;
        Key.Active = target.Exists() && Camera.Main != null;
        if (!Key.Active) return;
        float high = target!.hideIcon ? OverThing : target.shownIcon == IconKind.Interact ? OverMark : OverBalloon;
        var at = Camera.Main!.ToScreen(target.position + GameConstants.above(target.iconOffset + new Vector3(0, high, 0)));
        Span<Vector2> corners = stackalloc Vector2[4];
        Key.Get<Rect>()!.GetCorners(corners);
        float highest = World.Screen.Height - (corners[1].Y - corners[0].Y) / 2; // the picture ends over the things along a field's far side
        Key.Position = new(MathF.Round(at.X), MathF.Round(MathF.Min(at.Y, highest)), 0);
    }
}
