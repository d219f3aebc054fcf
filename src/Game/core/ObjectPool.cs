namespace app;

/// <summary>Makes objects from one template and hands them out again and again; the last returned is the first taken.</summary>
public sealed class ObjectPool(Template? template, SceneObject? parent)
{
    PoolNode? freeHead, activeTail;

    /// <summary>The newest live object; its <see cref="PoolNode.next"/> leads to the older ones.</summary>
    public PoolNode? firstActive { get; private set; }

    /// <summary>How many objects live.</summary>
    public int count { get; private set; }

    /// <summary>Null only without a template.</summary>
    public PooledObject? take(bool resetTransform = false)
    {
        if (template == null) return null;
        var node = takeFree() ?? make(template);
        link(node);

        var made = node.Object;
        made.life++;
        if (parent != null) made.Object.SetParent(parent);
        made.Object.Active = true;
        made.initialize();
        node.isDisposed = false;
        count++;
        if (resetTransform) (made.Object.LocalPosition, made.Object.LocalScale) = (Vector3.Zero, Vector3.One);
        return made;
    }

    public T? get<T>(bool resetTransform = false) where T : PooledObject => (T?)take(resetTransform);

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
        node.Object.life++;
        if (node.Object.Exists()) node.Object.Object.Active = false;
        unlink(node);
        (node.next, freeHead) = (freeHead, node);
        count--;
    }

    /// <summary>Takes every live object back; only through their dispose do their listeners hear of it.</summary>
    public void releaseAll(bool viaDispose)
    {
        while (firstActive is { } node)
        {
            if (viaDispose && node.Object.Exists()) node.Object.dispose();
            node.returnToPool();
        }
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

    PoolNode make(Template template)
    {
        var made = template().Get<PooledObject>() ?? throw new InvalidOperationException("The template of a pool makes something that can't be pooled.");
        var node = new PoolNode(this, made);
        made.work = node;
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
