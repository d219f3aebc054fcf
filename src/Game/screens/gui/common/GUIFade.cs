namespace app.gui;

/// <summary>The black before and behind every scene. It begins black.</summary>
public sealed class GUIFade : Component
{
    const int Order = 100; // over everything
    const float AutoFrames = 30;

    Tween? tween;

    public required Image Panel { get; init; }

    /// <summary>For a scene with nobody who would ask for it.</summary>
    public AutoFadeMode AutoFade { get; init; }

    public static GUIFade add(SceneObject parent, AutoFadeMode autoFade = AutoFadeMode.None)
    {
        var canvas = new SceneObject("Fade", parent);
        canvas.Add(new Canvas { Order = Order });
        var black = new SceneObject("Panel", canvas);
        black.Add(Rect.Fill());
        return canvas.Add(new GUIFade { AutoFade = autoFade, Panel = black.Add(new Image { Color = new(0, 0, 0, 1), CatchesPointer = false }) });
    }

    protected override void OnStart()
    {
        if (AutoFade != AutoFadeMode.None) reqFade(AutoFade == AutoFadeMode.FadeIn, AutoFrames);
    }

    /// <summary>Takes the place of a running fade: its action never comes, and whoever waits for it does nothing more.</summary>
    public void reqFade(bool isFadeIn, float frames, Action? onComplete = null)
    {
        tween?.Kill();
        tween = start(isFadeIn, frames).OnComplete(onComplete);
    }

    public Task reqFadeAsync(bool isFadeIn, float frames, CancellationToken cancel) => (tween = start(isFadeIn, frames)).Wait(cancel);

    Tween start(bool isFadeIn, float frames)
    {
        Panel.Alpha = isFadeIn ? 1 : 0;
        return Panel.TweenAlpha(isFadeIn ? 0 : 1, frames).SetCurve(isFadeIn ? Curve.OutSine : Curve.InSine);
    }
}
