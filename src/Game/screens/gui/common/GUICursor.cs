namespace app.gui;

/// <summary>
/// The ring of light around the chosen control of its canvas: it glides there within a few frames and breathes slowly. A control needs no
/// picture of its own for being chosen.
/// </summary>
[Runs(Phase.Animators)]
public sealed class GUICursor : Component
{
    const float Reach = 9 * Canvas.UnitsAPixel, Pull = 0.55f;

    Vector2 middle, currentSize;
    SceneObject? around;
    (int, int) window;

    public required Image Ring { get; init; }

    protected override void OnLateUpdate()
    {
        var canvas = Object.GetAbove<Canvas>()!;
        var chosen = World.Interface.Selected is { } one && one.IsInside(canvas.Object) && one.Get<Control>() is not { Interactable: false } ? one : null;
        Ring.Enabled = chosen != null;
        chosen = chosen?.GetAbove<LitArea>()?.Object ?? chosen;
        if (chosen?.Get<Rect>() is not { } rect) return;
        if (Object.Parent!.Children[^1] != Object) Object.SetParent(Object.Parent); // a list has opened over everything
        Span<Vector2> corners = stackalloc Vector2[4];
        rect.GetCorners(corners);
        Vector2 low = corners[0], high = corners[2];
        if (chosen.GetAbove<ScrollView>()?.Object.Get<Rect>() is { } list)
        {
            Ring.Enabled = list.Contains((low + high) / 2); // the wheel may have turned it out of sight
            list.GetCorners(corners);
            (low, high) = (Vector2.Max(low, corners[0]), Vector2.Min(high, corners[2])); // ... or half of it
        }
        Vector2 toMiddle = (low + high) / 2, toSize = (high - low) / canvas.Scale + new Vector2(2 * Reach);
        // From nothing, and in a window of another size, it is there at once; from a neighbour it glides.
        var size = (World.Screen.Width, World.Screen.Height);
        float pull = around.Exists() && window == size ? Pull : 1;
        (around, window) = (chosen, size);
        (middle, currentSize) = (Vector2.Lerp(middle, toMiddle, pull), Vector2.Lerp(currentSize, toSize, pull));
        if (Vector2.Distance(middle, toMiddle) < 1) (middle, currentSize) = (toMiddle, toSize);
        Object.Position = new(middle, 0);
        Ring.Rect.SizeDelta = currentSize;
        Ring.Alpha = 0.94f + 0.06f * MathF.Sin(World.Steps * 0.09f);
    }
}
