namespace app.gui;

/// <summary>Keeps a text over a thing of the field. It is seen as long as the thing is, and goes with it.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUITraceTransform : PooledObject
{
    public SceneObject? target { get; set; }

    /// <summary>From the thing's place, upright.</summary>
    public Vector3 offset { get; set; } = new(0, 64, 0);

    public required Label Text { get; init; }

    public static SceneObject make()
    {
        var made = new SceneObject("label");
        made.Add(new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = new(0.5f, 0), SizeDelta = new(200, 13) });
        var text = made.Add(new Label { Size = Inks.Small, Align = TextAlign.Center, Wraps = false, IsPlain = true });
        made.Add(new GUITraceTransform { Text = text });
        return made;
    }

    protected override void OnLateUpdate()
    {
        if (!target.Exists())
        {
            if (!dispose()) Object.Destroy();
            return;
        }
        Text.Enabled = target.IsActiveInScene && Camera.Main != null;
        if (Text.Enabled) Object.Position = new(Camera.Main!.ToScreen(target.Position + new Vector3(offset.X, 0, -offset.Y)), 0);
    }
}
