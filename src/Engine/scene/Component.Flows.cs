using R3;

namespace Engine;

/// <summary>Waiting and watching, bound to the component: all of it ends when the component is destroyed, but not while it is hidden.</summary>
public abstract partial class Component
{
    CancellationTokenSource? lifetime;
    List<IDisposable>? disposables;

    /// <summary>Is cancelled in the call of Destroy. Give it to every wait, so that no later line of a flow runs.</summary>
    public CancellationToken Lifetime
    {
        get
        {
            lifetime ??= new CancellationTokenSource();
            if (Destroyed) lifetime.Cancel();
            return lifetime.Token;
        }
    }

    /// <summary>Starts an async method that nobody awaits.</summary>
    public void Run(Func<Task> flow) => World.Tasks.Run(flow);

    public Task NextFrame() => Frames(1);
    public Task Frames(int count) => World.Tasks.Frames(count, Lifetime);

    /// <summary>Seconds of the world's own time.</summary>
    public Task Seconds(double count)
    {
        double end = World.Time + count;
        return Until(() => World.Time >= end);
    }

    public Task Until(Func<bool> condition) => World.Tasks.Until(condition, Lifetime);

    /// <summary>Calls at once with the present value, then once a step when it has changed.</summary>
    public IDisposable Watch<T>(Func<T> value, Action<T> changed) =>
        KeepUntilDisposed(Observable.EveryValueChanged(value, static read => read(), World.Streams).Subscribe(changed));

    /// <summary>Calls once a step from now on, until the answer is disposed of.</summary>
    public IDisposable EachFrame(Action action) => KeepUntilDisposed(Observable.EveryUpdate(World.Streams).Subscribe(_ => action()));

    /// <summary>Disposes of this with the component.</summary>
    public T Keep<T>(T thing) where T : IDisposable
    {
        if (Destroyed) thing.Dispose();
        else (disposables ??= []).Add(thing);
        return thing;
    }

    internal void MarkDestroyed()
    {
        if (Destroyed) return;
        Destroyed = true;
        lifetime?.Cancel();
        var last = disposables;
        disposables = null;
        foreach (var thing in last ?? []) thing.Dispose();
    }

    /// <summary>Lets go of a stream that ends early; they would pile up in a component that keeps starting new ones.</summary>
    IDisposable KeepUntilDisposed(IDisposable stream) => Keep(new Watcher(this, stream));

    sealed class Watcher(Component owner, IDisposable stream) : IDisposable
    {
        public void Dispose()
        {
            stream.Dispose();
            owner.disposables?.Remove(this);
        }
    }
}
