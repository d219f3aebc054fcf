namespace app.gui;

/// <summary>A small animation that is written down as a list of steps, such as a pointing finger.</summary>
public sealed class TweenSequenceController : Component
{
    Sequence? sequence;

    public required TweenWork[] Works { get; init; }

    /// <summary>Of the whole; -1 never ends.</summary>
    public int Loop { get; init; } = 1;
    public LoopKind LoopT { get; init; }
    public TweenSequenceOption Option { get; init; }
    public Action? onComplete { get; set; }

    public void play() => sequence?.Play();
    public void restart() => sequence?.Restart();

    protected override void OnCreate()
    {
        sequence = Object.Sequence();
        foreach (var work in Works) work.appendTo(sequence, Object);
        sequence.SetLoops(Loop, LoopT).OnComplete(() => onComplete?.Invoke());
        if (Option.HasFlag(TweenSequenceOption.Manual)) sequence.Pause();
    }

    protected override void OnShow()
    {
        if (Option.HasFlag(TweenSequenceOption.AutoPause)) play();
    }

    protected override void OnHide()
    {
        if (Option.HasFlag(TweenSequenceOption.AutoPause)) sequence?.Pause();
        else if (sequence is { IsPlaying: true }) sequence.Kill();
    }
}
