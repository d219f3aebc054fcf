namespace Engine;

/// <summary>
/// What gives a <see cref="SceneObject"/> its behaviour. Override only the callbacks that you need: only those cost anything.
/// <list type="bullet">
/// <item>OnCreate runs once, inside the call that makes the object, or inside its first activation if it was made inactive.</item>
/// <item>OnShow and OnHide run inside every activation and deactivation, of the object or of this component alone, exactly once each.</item>
/// <item>OnStart runs once in a lifetime, just before the first update or late update, so after the object's maker has set it up.</item>
/// <item>OnUpdate and OnLateUpdate run in every step while shown, in the phase that <see cref="RunsAttribute"/> names.</item>
/// <item>OnDestroy runs when the object is removed, at the end of the step in which Destroy was called.</item>
/// </list>
/// An exception ends the callback that threw it and nothing else. Public members must work on an object that was never active.
/// </summary>
public abstract partial class Component
{
    bool enabled = true;

    public SceneObject Object { get; internal set; } = null!;

    public World World => Object.World;

    /// <summary>The component's own switch.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Object != null) Refresh();
        }
    }

    /// <summary>Whether updates run: created, enabled, active with all its parents, and not destroyed.</summary>
    public bool IsShown { get; private set; }

    internal readonly Callbacks Callbacks;
    internal readonly long Age = Interlocked.Increment(ref lastAge);
    internal long ShownAt; // the step; its updates begin with the next one
    internal bool Created, Started, Destroyed, Queued, UpdateListed, LateListed;
    static long lastAge;

    protected Component() => Callbacks = Callbacks.Of(GetType());

    protected virtual void OnCreate() { }
    protected virtual void OnShow() { }
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnHide() { }
    protected virtual void OnDestroy() { }

    /// <summary>Removes this component alone.</summary>
    public void Destroy() => World.Remove(this);

    public override string ToString() => $"{Object?.Name ?? "nothing"}.{GetType().Name}";

    internal void Create()
    {
        if (Created || Destroyed) return;
        Created = true;
        Call(Callback.Create);
    }

    /// <summary>Calls OnShow or OnHide if the component has come into play or out of it. The callback may change that again, and comes here anew.</summary>
    internal void Refresh()
    {
        bool show = Created && enabled && !Destroyed && Object.IsActiveInScene;
        if (show == IsShown) return;
        IsShown = show;
        if (show) World.Register(this);
        Call(show ? Callback.Show : Callback.Hide);
    }

    internal void End()
    {
        MarkDestroyed();
        if (IsShown)
        {
            IsShown = false;
            Call(Callback.Hide);
        }
        if (!Created) return;
        Created = false;
        Call(Callback.Destroy);
    }

    internal void Call(Callback callback)
    {
        try
        {
            switch (callback)
            {
                case Callback.Create: OnCreate(); break;
                case Callback.Show: OnShow(); break;
                case Callback.Start: OnStart(); break;
                case Callback.Update: OnUpdate(); break;
                case Callback.LateUpdate: OnLateUpdate(); break;
                case Callback.Hide: OnHide(); break;
                case Callback.Destroy: OnDestroy(); break;
            }
        }
        catch (Exception fault)
        {
            Log.Error("Scene", $"{this} failed in {callback}", fault);
        }
    }
}
