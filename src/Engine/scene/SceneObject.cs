namespace Engine;

/// <summary>
/// Something in the scene: a name, a place, ordered children and components. One made without a parent is inactive, a template under
/// construction; <see cref="World.Spawn(Template, Vector3, Vector3, SceneObject?)"/> places and activates it. Children are active within their parent.
/// </summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    bool active, activeInScene;
    int changes; // counts changes to the children, so that a walk through them notices when a callback has moved some

    public SceneObject(string name, SceneObject? parent = null)
    {
        (Name, World) = (name, parent?.World ?? World.Current);
        active = parent != null;
        if (parent == null) World.Roots.Add(this);
        else
        {
            Parent = parent;
            parent.children.Add(this);
            activeInScene = parent.IsActiveInScene;
            IsDestroyed = parent.IsDestroyed;
        }
    }

    public string Name { get; set; }
    public World World { get; }
    public SceneObject? Parent { get; private set; }
    public Series<SceneObject> Children => new(children);
    public Series<Component> Components => new(components);

    /// <summary>Survives the change to another scene. Only what has no parent can.</summary>
    public bool IsPersistent { get; set; }

    /// <summary>The object's own switch; its parents have theirs.</summary>
    public bool Active
    {
        get => active && !IsDestroyed;
        set
        {
            if (active == value || IsDestroyed) return;
            active = value;
            Refresh();
        }
    }

    /// <summary>Whether the object and all its parents are active.</summary>
    public bool IsActiveInScene => activeInScene && !IsDestroyed;

    internal bool IsDestroyed { get; private set; }

    /// <summary>Set where the pictures below sort as one.</summary>
    internal SortingGroup? Group;

    /// <summary>Adds a component with its settings: <c>slime.Add(new Shadow { Size = 30 })</c>.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Object != null) throw new InvalidOperationException($"{component} already has an object.");
        component.Object = this;
        components.Add(component);
        if (IsDestroyed) component.MarkDestroyed();
        if (IsActiveInScene)
        {
            component.Create();
            component.Refresh();
        }
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>
    /// Moves the object under another parent, or to none, and to the end of its children, also under the same parent. Its place in the world
    /// stays. What is destroyed stays where it is, and what comes below something destroyed goes with it.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        if (parent != null && parent.IsInside(this)) throw new InvalidOperationException($"{Name} can't be moved into itself.");
        if (IsDestroyed) return;
        Detach();
        (parent?.children ?? World.Roots).Add(this);
        if (parent == Parent) return;
        var (position, rotation) = (Position, Rotation);
        Parent = parent;
        MarkMoved();
        if (keepPlace) (Position, Rotation) = (position, rotation);
        Refresh();
        if (parent is { IsDestroyed: true }) Destroy();
    }

    /// <summary>From this call on the object and all below it read as missing and are no longer updated; they are removed when the step ends.</summary>
    public void Destroy() => World.Remove(this);

    public override string ToString() => Name;

    internal void MarkDestroyed()
    {
        IsDestroyed = true;
        for (int i = 0; i < components.Count; i++) components[i].MarkDestroyed(); // ends flows, which may add more
        for (int i = 0; i < children.Count; i++) children[i].MarkDestroyed();
    }

    internal void End()
    {
        for (int i = children.Count - 1; i >= 0; i--) children[i].End();
        foreach (var component in components.ToArray()) component.End();
        activeInScene = false;
    }

    internal void Detach()
    {
        (Parent?.children ?? World.Roots).Remove(this);
        if (Parent != null) Parent.changes++;
    }

    internal void Drop(Component component) => components.Remove(component);

    /// <summary>After a change of activity: first everything new below is created, then everything is shown or hidden.</summary>
    void Refresh()
    {
        Spread();
        if (IsActiveInScene) CreateBelow();
        RefreshBelow();
    }

    void Spread()
    {
        activeInScene = active && (Parent?.IsActiveInScene ?? true);
        foreach (var child in children) child.Spread();
    }

    void CreateBelow()
    {
        for (int i = 0; i < components.Count && IsActiveInScene; i++) components[i].Create();
        EachChild(static child => { if (child.IsActiveInScene) child.CreateBelow(); });
    }

    void RefreshBelow()
    {
        for (int i = 0; i < components.Count; i++) components[i].Refresh();
        EachChild(static child => child.RefreshBelow());
    }

    /// <summary>Callbacks may add, move and remove children. Then the walk begins again, which is harmless: what is done already is not repeated.</summary>
    void EachChild(Action<SceneObject> what)
    {
        int seen = changes;
        for (int i = 0; i < children.Count; i++)
        {
            what(children[i]);
            if (seen != changes) (seen, i) = (changes, -1);
        }
    }
}
