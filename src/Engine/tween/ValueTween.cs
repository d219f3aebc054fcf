namespace Engine;

/// <summary>Takes one value from where it is at the first step to where it shall be.</summary>
public sealed class ValueTween<T>(TweenClock clock, Func<T> get, Action<T> set, T to, float frames, Func<T, T, float, T> between) : Tween(clock, frames)
{
    T from = default!;

    protected override void Begin() => from = get();

    protected override void Apply(float time, int round)
    {
        float share = Duration > 0 ? Curve.At(time / Duration) : 1;
        int behind = (LoopKind == LoopKind.Incremental ? round : 0) + (Within?.RoundsBehind ?? 0);
        set(between(from, to, share + behind));
    }
}
