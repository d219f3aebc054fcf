namespace Engine;

/// <summary>
/// A change over time that runs by itself from the moment it is made, on the world's <see cref="TweenClock"/>: in frames, through pauses
/// and on hidden objects. It can be run again until it is killed or the object that it is linked to is destroyed.
/// </summary>
public abstract class Tween
{
    float elapsed;
    bool begun, completed;
    Component? companion;
    SceneObject? linkedObject;
    Action? done;
    TaskCompletionSource? waiting;

    readonly TweenClock clock;
    internal Sequence? Within;
    internal bool Listed;

    protected Tween(TweenClock clock, float duration)
    {
        (this.clock, Duration) = (clock, duration);
        clock.Add(this);
    }

    /// <summary>In frames, as all times here.</summary>
    public float Delay { get; set; }
    public float Duration { get; protected set; }
    public Curve Curve { get; set; }

    /// <summary>How often it runs; -1 without end.</summary>
    public int Loops { get; set; } = 1;
    public LoopKind LoopKind { get; set; }

    public bool IsKilled { get; private set; }

    /// <summary>Neither over nor killed; a paused tween is active.</summary>
    public bool IsActive => !IsKilled && !completed;
    public bool IsPaused { get; private set; }
    public bool IsPlaying => IsActive && !IsPaused;

    public Tween SetDelay(float frames) { Delay = frames; return this; }
    public Tween SetCurve(Curve curve) { Curve = curve; return this; }
    public Tween SetLoops(int loops, LoopKind kind = LoopKind.Restart) { (Loops, LoopKind) = (loops, kind); return this; }

    /// <summary>One action at the end; another one takes its place.</summary>
    public Tween OnComplete(Action? action) { done = action; return this; }

    /// <summary>The tween is killed when this is destroyed.</summary>
    public Tween Link(SceneObject owner) { linkedObject = owner; return this; }

    /// <summary>The tween stands still while this is disabled.</summary>
    public Tween PauseWith(Component other) { companion = other; return this; }

    public void Pause() => IsPaused = true;

    public void Play()
    {
        IsPaused = false;
        if (IsActive) clock.Add(this);
    }

    /// <summary>Runs it from the beginning, with its delay; the target returns to the value from which it first started.</summary>
    public void Restart()
    {
        if (HasLostOwner) Kill();
        if (IsKilled) return;
        Seek(0);
        Play();
    }

    /// <summary>Ends it where it stands, without its action.</summary>
    public void Kill()
    {
        if (IsKilled) return;
        IsKilled = true;
        waiting?.TrySetCanceled();
    }

    /// <summary>Ends with the tween. Killing the tween cancels the wait; cancelling the wait kills the tween.</summary>
    public Task Wait(CancellationToken cancel = default)
    {
        if (completed) return Task.CompletedTask;
        if (IsKilled) return Task.FromCanceled(new CancellationToken(true));
        waiting ??= new TaskCompletionSource();
        var stop = cancel.Register(Kill);
        waiting.Task.ContinueWith(_ => stop.Dispose(), default, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        return waiting.Task;
    }

    bool HasLostOwner => linkedObject is { IsDestroyed: true };

    internal void Advance(float frames)
    {
        if (HasLostOwner) Kill();
        if (IsPlaying && companion is null or { Enabled: true }) Seek(elapsed + frames);
    }

    /// <summary>Brings the target to where it is at this time, whether that lies ahead or behind.</summary>
    internal void Seek(float time)
    {
        float sought = elapsed = time;
        completed = false;
        time -= Delay;
        if (time < 0 && !begun) return;
        if (!begun)
        {
            begun = true;
            Begin();
        }

        time = MathF.Max(0, time);
        bool over = Loops >= 0 && time >= Duration * Loops;
        int round = over ? Math.Max(0, Loops - 1) : (int)(time / Duration);
        float inRound = over ? Duration : time - round * Duration;
        Apply(LoopKind == LoopKind.Yoyo && round % 2 == 1 ? Duration - inRound : inRound, round);
        if (!over || IsKilled || elapsed != sought) return; // a step of it may have ended or restarted it
        completed = true;
        done?.Invoke();
        waiting?.TrySetResult();
        waiting = null;
    }

    /// <summary>Takes the start value; once in a lifetime.</summary>
    protected virtual void Begin() { }

    /// <summary>Sets the target to its value at a time between 0 and the duration.</summary>
    protected abstract void Apply(float time, int round);
}
