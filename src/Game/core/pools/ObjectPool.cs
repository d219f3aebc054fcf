namespace app;

/// <summary>
/// Makes objects from one template and hands them out again and again; the last returned is the first taken. It hands out the part that is asked
/// for; further pooled parts of the object begin and end each life with it.
/// </summary>
public sealed class ObjectPool(Template? template, SceneObject? parent)
{
    PoolNode? freeHead, activeTail;

    /// <summary>The newest live object; its <see cref="PoolNode.next"/> leads to the older ones.</summary>
    public PoolNode? firstActive { get; private set; }

    /// <summary>How many objects live.</summary>
    public int count { get; private set; }

    /// <summary>Null only without a template.</summary>
    public T? get<T>(bool resetTransform = false) where T : PooledObject
    {
        if (template == null) return null;
        var node = takeFree() ?? make<T>(template);
        link(node);

        var made = node.Object;
        made.countLife();
        if (parent != null) made.Object.SetParent(parent);
        made.Object.Active = true;
        node.isDisposed = false;
        made.initialize();
        count++;
        if (resetTransform) (made.Object.LocalPosition, made.Object.LocalScale) = (Vector3.Zero, Vector3.One);
        return (T)made;
    }

    /// <summary>Makes so many ahead, so that nobody waits for them in a fight.</summary>
    public void prepare<T>(int number) where T : PooledObject
    {
        if (template == null) return;
        while (count < number) get<T>();
        releaseAll(true);
    }

    /// <summary>With so many alive, the oldest is taken from its user.</summary>
    public T? get<T>(int limit, bool resetTransform = false) where T : PooledObject =>
        count >= limit ? recycleOldest<T>(resetTransform) : get<T>(resetTransform);

    public T? recycleOldest<T>(bool resetTransform = false) where T : PooledObject
    {
        activeTail?.returnToPool();
        return get<T>(resetTransform);
    }

    public void release(PoolNode node)
    {
        node.isDisposed = true;
        node.Object.countLife();
        if (node.Object.Exists()) node.Object.Object.Active = false;
        unlink(node);
        (node.next, freeHead) = (freeHead, node);
        count--;
    }

    /// <summary>Takes every live object back; only through their dispose do their listeners hear of it.</summary>
    public void releaseAll(bool viaDispose)
    {
        for (int i = count; i > 0 && activeTail is { } node; i--)
        {
            if (viaDispose && node.Object.Exists()) node.Object.dispose();
            node.returnToPool();
        }
        while (firstActive is { } born) born.returnToPool(); // by the end of another one
    }

    /// <summary>What was destroyed from outside is forgotten.</summary>
    PoolNode? takeFree()
    {
        while (freeHead is { } node)
        {
            freeHead = node.next;
            if (node.Object.Exists()) return node;
        }
        return null;
    }

    PoolNode make<T>(Template template) where T : PooledObject
    {
        var made = template().Get<T>() ?? throw new InvalidOperationException($"The template of a pool makes no {typeof(T).Name}.");
        var node = new PoolNode(this, made);
        made.work = node;
        foreach (var component in made.Object.Components)
        {
            if (component is not PooledObject part || part == made) continue;
            part.work = new PoolCompanion(node);
            made.LinkedObjects.Add(part);
        }
        return node;
    }

    void link(PoolNode node)
    {
        (node.prev, node.next) = (null, firstActive);
        if (firstActive == null) activeTail = node;
        else firstActive.prev = node;
        firstActive = node;
    }

    void unlink(PoolNode node)
    {
        if (node.prev == null) firstActive = node.next;
        else node.prev.next = node.next;
        if (node.next == null) activeTail = node.prev;
        else node.next.prev = node.prev;
    }
}
