namespace app.gui;

/// <summary>Lets a window swell into its place when its screen opens. It can be used from its first frame on.</summary>
public sealed class Opening : Component
{
    const float Smallest = 0.9f, SwellFrames = 10, FadeFrames = 5;

    protected override void OnShow()
    {
        if (Object.GetAbove<GUIScreen>() is { isRebuilding: true }) return;
        var group = Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();
        (Object.LocalScale, group.Alpha) = (new(Smallest, Smallest, 1), 0);
        Object.TweenScale(Vector3.One, SwellFrames).SetCurve(Curve.OutBack);
        Object.Tween(() => group.Alpha, alpha => group.Alpha = alpha, 1, FadeFrames, float.Lerp);
    }
}
