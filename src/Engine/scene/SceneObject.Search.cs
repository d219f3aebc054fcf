namespace Engine;

/// <summary>Finding what hangs on an object, below it and above it. What was destroyed is not found.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first component of this kind, also by a base class or an interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components) if (component is T found && !component.Destroyed) return found;
        return null;
    }

    /// <summary>The first component of this kind here or below, depth first; inactive branches count only if asked for.</summary>
    public T? GetBelow<T>(bool alsoInactive = false) where T : class
    {
        if (Get<T>() is { } found) return found;
        foreach (var child in children)
            if ((alsoInactive || child.Active) && child.GetBelow<T>(alsoInactive) is { } below) return below;
        return null;
    }

    /// <summary>All components of this kind here and below, depth first.</summary>
    public void GetAllBelow<T>(List<T> found, bool alsoInactive = false) where T : class
    {
        foreach (var component in components) if (component is T match && !component.Destroyed) found.Add(match);
        foreach (var child in children) if (alsoInactive || child.Active) child.GetAllBelow(found, alsoInactive);
    }

    /// <summary>The nearest component of this kind, here or on a parent.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent) if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>A child by name, or by a path such as "body/head".</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            SceneObject? next = null;
            foreach (var child in at.children)
                if (!child.IsDestroyed && path.AsSpan()[part].SequenceEqual(child.Name)) { next = child; break; }
            if (next == null) return null;
            at = next;
        }
        return at;
    }

    public bool IsInside(SceneObject other)
    {
        for (var at = this; at != null; at = at.Parent) if (at == other) return true;
        return false;
    }
}
