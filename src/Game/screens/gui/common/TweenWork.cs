namespace app.gui;

/// <summary>One step of a <see cref="TweenSequenceController"/>. Times are frames.</summary>
public sealed record TweenWork(TweenWorkType Type)
{
    /// <summary>The place or the scale at the end.</summary>
    public Vector3 Position { get; init; }
    public float Duration { get; init; } = 60;
    public int Loop { get; init; } = 1;

    /// <summary>Together with the step before it.</summary>
    public bool Join { get; init; }

    /// <summary>The controller's own object, if none is named.</summary>
    public SceneObject? Target { get; init; }
    public Curve Easing { get; init; } = Curve.InOutSine;

    public void appendTo(Sequence sequence, SceneObject owner)
    {
        if (Type == TweenWorkType.Wait)
        {
            sequence.Wait(Duration);
            return;
        }
        var target = Target ?? owner;
        var tween = Type switch
        {
            TweenWorkType.LocalMove => target.TweenLocalPosition(Position, Duration),
            TweenWorkType.LocalJump => target.TweenLocalJump(Position, 1, Duration),
            TweenWorkType.Scale => target.TweenScale(Position, Duration),
            _ => target.Get<Graphic>()!.TweenAlpha(Type == TweenWorkType.Fadein ? 1 : 0, Duration),
        };
        tween.SetCurve(Easing).SetLoops(Loop);
        if (Join) sequence.Join(tween);
        else sequence.Append(tween);
    }
}
