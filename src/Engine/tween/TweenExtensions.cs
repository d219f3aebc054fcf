namespace Engine;

/// <summary>The tweens of everything that an object has of its own. They end with it.</summary>
public static class TweenExtensions
{
    public static Tween TweenPosition(this SceneObject o, Vector3 to, float frames) => o.Tween(() => o.Position, v => o.Position = v, to, frames, Vector3.Lerp);
    public static Tween TweenLocalPosition(this SceneObject o, Vector3 to, float frames) =>
        o.Tween(() => o.LocalPosition, v => o.LocalPosition = v, to, frames, Vector3.Lerp);
    public static Tween TweenScale(this SceneObject o, Vector3 to, float frames) =>
        o.Tween(() => o.LocalScale, v => o.LocalScale = v, to, frames, Vector3.Lerp);
    public static Tween TweenScaleX(this SceneObject o, float to, float frames) =>
        o.Tween(() => o.LocalScale.X, v => o.LocalScale = o.LocalScale with { X = v }, to, frames, float.Lerp);
    public static Tween TweenScaleY(this SceneObject o, float to, float frames) =>
        o.Tween(() => o.LocalScale.Y, v => o.LocalScale = o.LocalScale with { Y = v }, to, frames, float.Lerp);

    /// <summary>Swells by so much and comes back to the size that it had, also if it swells once more meanwhile.</summary>
    public static Tween TweenPunchScale(this SceneObject o, Vector3 swell, float frames)
    {
        var swollen = Vector3.Zero;
        return o.Tween(() => 0f, v =>
        {
            var now = swell * (4 * v * (1 - v));
            o.LocalScale += now - swollen;
            swollen = now;
        }, 1, frames, float.Lerp).SetCurve(Curve.Linear);
    }

    /// <summary>One leap to a local place, so high at its middle.</summary>
    public static Tween TweenLocalJump(this SceneObject o, Vector3 to, float height, float frames)
    {
        var start = Vector3.Zero;
        return o.Tween(() => { start = o.LocalPosition; return 0f; }, v =>
            o.LocalPosition = Vector3.Lerp(start, to, v) + Vector3.UnitY * (4 * height * v * (1 - v)), 1, frames, float.Lerp).SetCurve(Curve.Linear);
    }

    public static Tween TweenAlpha(this Renderer picture, float to, float frames) =>
        picture.Object.Tween(() => picture.Alpha, v => picture.Alpha = v, to, frames, float.Lerp);
    public static Tween TweenAlpha(this Graphic picture, float to, float frames) =>
        picture.Object.Tween(() => picture.Alpha, v => picture.Alpha = v, to, frames, float.Lerp);

    /// <summary>Any value of this object.</summary>
    public static Tween Tween<T>(this SceneObject o, Func<T> get, Action<T> set, T to, float frames, Func<T, T, float, T> between) =>
        new ValueTween<T>(o.World.Tweens, get, set, to, frames, between).Link(o);

    public static Sequence Sequence(this SceneObject o)
    {
        var sequence = new Sequence(o.World.Tweens);
        sequence.Link(o);
        return sequence;
    }
}
