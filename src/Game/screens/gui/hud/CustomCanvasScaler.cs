namespace app.gui;

/// <summary>
/// The part of the screen in which the controls of play stand: 512 units wide, as high as the window makes it, and in the middle of windows that
/// are wider than 2 to 1, so that they stay in sight of whoever looks at the fight.
/// </summary>
[Runs(Phase.Managers)]
public sealed class CustomCanvasScaler : Component
{
    (int Width, int Height) shown;

    public int ScreenWidth { get; init; } = 512;
    public int ScreenHeight { get; init; } = 256;

    /// <summary>The safe area is what nothing covers of the screen, from its lower left corner, in pixels.</summary>
    public void UpdateRect(Vector2 safeMin, Vector2 safeSize, int width, int height)
    {
        float scale = MathF.Min(safeSize.X / width, safeSize.Y / height);
        if (!float.IsFinite(scale)) return;
        float aspect = safeSize.Y / safeSize.X;
        int high = aspect < 0.5f ? ScreenHeight : (int)(aspect / ((float)ScreenHeight / ScreenWidth) * ScreenHeight);
        var rect = Object.Get<Rect>()!;
        rect.SizeDelta = new(ScreenWidth, high);
        rect.AnchoredPosition = safeMin / rect.SizeDelta;
        Object.LocalScale = new(scale, scale, 1);
    }

    protected override void OnShow() => follow();

    protected override void OnUpdate() => follow();

    void follow()
    {
        var now = (World.Screen.Width, World.Screen.Height);
        if (now == shown) return;
        shown = now;
        UpdateRect(default, new(now.Width, now.Height), now.Width, now.Height);
    }
}
