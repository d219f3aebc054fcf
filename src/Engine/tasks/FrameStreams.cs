using R3;

namespace Engine;

/// <summary>The clock of observable streams: they are asked once a step, after all updates. Give it to the operators that take a frame provider.</summary>
public sealed class FrameStreams : FrameProvider
{
    readonly List<IFrameRunnerWorkItem> items = [];
    long steps;

    static FrameStreams() => ObservableSystem.RegisterUnhandledExceptionHandler(static fault => Log.Error("Stream", "A subscriber failed", fault));

    public override long GetFrameCount() => steps;

    public override void Register(IFrameRunnerWorkItem callback) => items.Add(callback);

    internal void Step()
    {
        steps++;
        int count = items.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            bool goesOn = false;
            try { goesOn = items[i].MoveNext(steps); }
            catch (Exception fault) { Log.Error("Stream", "A stream failed and ends", fault); }
            if (goesOn) items[kept++] = items[i];
        }
        items.RemoveRange(kept, count - kept);
    }
}
