namespace Engine;

/// <summary>
/// Async methods that span several frames. They continue inside the step, after all updates, and end silently with the object that began
/// them: none of their later lines runs.
/// </summary>
public sealed class FrameTasks(World world)
{
    readonly List<Wait> waits = [];
    readonly Context context = new();

    /// <summary>Waits for so many steps, however long they are.</summary>
    public Task Frames(int count, CancellationToken cancel) => Until(() => --count <= 0, cancel);

    /// <summary>Waits for the first step after this one in which the condition holds. It is evaluated once a step.</summary>
    public Task Until(Func<bool> condition, CancellationToken cancel)
    {
        if (cancel.IsCancellationRequested) return Task.FromCanceled(cancel);
        var wait = new Wait(condition, new TaskCompletionSource(), cancel, world.Steps);
        waits.Add(wait);
        return wait.Done.Task;
    }

    /// <summary>Starts an async method that nobody awaits. An exception in it is logged.</summary>
    public void Run(Func<Task> flow)
    {
        var outside = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context); // first, or whoever owns the one outside would wait for the flow's end
        Begin(flow);
        SynchronizationContext.SetSynchronizationContext(outside);
    }

    static async void Begin(Func<Task> flow)
    {
        try { await flow(); }
        catch (OperationCanceledException) { }
        catch (Exception fault) { Log.Error("Task", "A flow failed", fault); }
    }

    internal void Step()
    {
        var outside = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context);
        int count = waits.Count;
        for (int i = 0; i < count; i++)
        {
            var (condition, done, cancel, since) = waits[i];
            if (cancel.IsCancellationRequested) done.TrySetCanceled(cancel);
            else if (since < world.Steps)
                try { if (condition()) done.TrySetResult(); }
                catch (Exception fault) { done.TrySetException(fault); }
        }
        waits.RemoveAll(static w => w.Done.Task.IsCompleted);
        context.Continue();
        SynchronizationContext.SetSynchronizationContext(outside);
    }

    readonly record struct Wait(Func<bool> Condition, TaskCompletionSource Done, CancellationToken Cancel, long Since);

    /// <summary>Brings what ended on another thread, such as a download, back into the step.</summary>
    sealed class Context : SynchronizationContext
    {
        readonly Queue<(SendOrPostCallback Call, object? State)> calls = new();

        public override void Post(SendOrPostCallback call, object? state)
        {
            lock (calls) calls.Enqueue((call, state));
        }

        public override SynchronizationContext CreateCopy() => this;

        public void Continue()
        {
            while (true)
            {
                (SendOrPostCallback Call, object? State) next;
                lock (calls) if (!calls.TryDequeue(out next)) return;
                try { next.Call(next.State); }
                catch (Exception fault) { Log.Error("Task", "A flow failed", fault); }
            }
        }
    }
}
