namespace app;

/// <summary>
/// The base of everything that comes and goes in numbers. Its pool makes it once, activates it for each life, calls <see cref="initialize"/>,
/// and takes it back when it disposes itself. To keep one across frames, keep a <see cref="PoolRef{T}"/>.
/// </summary>
public abstract class PooledObject : Component
{
    /// <summary>Objects that begin each life together with this one.</summary>
    public List<PooledObject> LinkedObjects { get; init; } = [];

    /// <summary>Null for what no pool made.</summary>
    public PoolHandle? work { get; internal set; }

    /// <summary>Told once, by the next <see cref="dispose"/>.</summary>
    public Action? onDisposed;

    /// <summary>Goes up whenever a life begins or ends.</summary>
    public int life { get; private set; }

    internal void countLife()
    {
        life++;
        foreach (var linked in LinkedObjects) linked.countLife();
    }

    public bool isPooled => work != null;
    public bool isDisposed => work is { isDisposed: true };

    /// <summary>Begins a new life: resets what the last one has left.</summary>
    public virtual void initialize()
    {
        foreach (var linked in LinkedObjects) linked.initialize();
    }

    /// <summary>Sends the object back to its pool. False if it has none: its owner then destroys it.</summary>
    public virtual bool dispose()
    {
        var listeners = onDisposed;
        onDisposed = null;
        listeners?.Invoke();
        work?.returnToPool();
        return isPooled;
    }
}
