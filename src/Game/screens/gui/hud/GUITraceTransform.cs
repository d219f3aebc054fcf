namespace app.gui;

/// <summary>Keeps a text on a plate over a thing of the field. It is seen as long as the thing is, and goes with it.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUITraceTransform : PooledObject
{
    const float Height = 18, Margin = 7;

    public SceneObject? target { get; set; }

    /// <summary>From the thing's place, as seen; see <see cref="GameConstants.above"/>.</summary>
    public Vector3 offset { get; set; } = new(0, 64, 0);

    public required Label Text { get; init; }
    public required Image Plate { get; init; }

    public static SceneObject make()
    {
        var made = new SceneObject("label");
        made.Add(new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = new(0.5f, 0), SizeDelta = new Vector2(0, Height) * Grid.Pixel });
        var plate = made.Add(new Image { Sprite = Assets.Get(InterfaceSprites.speech), CatchesPointer = false });
        var text = Widgets.label(made, "", Rect.Fill(), Inks.Small, TextAlign.Center);
        (text.Wraps, text.IsPlain, text.CatchesPointer) = (false, true, false);
        made.Add(new GUITraceTransform { Text = text, Plate = plate });
        return made;
    }

    protected override void OnLateUpdate()
    {
        if (!target.Exists())
        {
            if (!dispose()) Object.Destroy();
            return;
        }
        Text.Enabled = Plate.Enabled = target.IsActiveInScene && Camera.Main != null;
        if (!Text.Enabled) return;
        Plate.Rect.SizeDelta = Plate.Rect.SizeDelta with { X = Text.Layout.Width + 2 * Margin * Grid.Pixel };
        Object.Position = new(Camera.Main!.ToScreen(target.Position + GameConstants.above(offset)), 0);
    }
}
