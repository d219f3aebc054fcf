namespace Engine;

/// <summary>
/// All objects of the running game, and the order in which they are updated: <see cref="Step"/> is one sixtieth of a second of the game.
/// Steps can be made by hand, with any delta, which is how tests are written.
/// </summary>
public sealed partial class World
{
    public const int FramesASecond = 60;
    public const float Frame = 1f / FramesASecond;

    readonly RunList[] updates = [.. Enum.GetValues<Phase>().Select(_ => new RunList(Callback.Update))];
    readonly RunList[] lateUpdates = [.. Enum.GetValues<Late>().Select(_ => new RunList(Callback.LateUpdate))];
    readonly List<Component> starts = new(256), starting = new(256);
    readonly List<SceneObject> removed = [];
    readonly List<Component> removedComponents = [];
    readonly List<Action> endings = [];

    public World()
    {
        (Tasks, Interface, Clock) = (new FrameTasks(this), new Interface(this), new FrameClock(this));
        Current = this;
        R3.ObservableSystem.DefaultTimeProvider = Clock;
    }

    /// <summary>The world in which new objects are made: the last one that was created.</summary>
    public static World Current { get; private set; } = new();

    /// <summary>How many steps were made, the game's seconds in all of them, and those of the present step.</summary>
    public long Steps { get; private set; }
    public double Time { get; private set; }
    public float Delta { get; private set; } = Frame;

    /// <summary>The present step in frames, in which the game counts its times.</summary>
    public float DeltaFrames => Delta * FramesASecond;

    /// <summary>The top of the tree.</summary>
    public List<SceneObject> Roots { get; } = [];

    public TweenClock Tweens { get; } = new();
    public FrameTasks Tasks { get; }
    public FrameStreams Streams { get; } = new();
    public FrameClock Clock { get; }

    public Devices Devices { get; } = new();
    public Interface Interface { get; }
    public Mixer Mixer { get; } = new();

    /// <summary>What lies outside of the game, such as the backend. It keeps its files in the player's folder.</summary>
    public Services Services { get; set; } = new(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()));

    /// <summary>
    /// One frame. Input comes first, so that everything else can react to it in the same frame; then all updates, phase by phase; then what
    /// runs by itself: tweens, awaited tasks, streams and animators. In the late updates everything has reached its place. Destroyed objects
    /// are removed at the end, and only then is a requested scene loaded.
    /// </summary>
    public void Step(float seconds = Frame)
    {
        (Steps, Delta, Time) = (Steps + 1, seconds, Time + seconds);

        Devices.Read(inTurn: Interface.IsKept && !Interface.IsTyping);
        Start();
        for (var phase = Phase.Time; phase <= Phase.Input; phase++) updates[(int)phase].Run(Steps);
        Interface.Step();
        for (var phase = Phase.Managers; phase <= Phase.Camera; phase++) updates[(int)phase].Run(Steps);
        Tweens.Step(seconds);
        Tasks.Step();
        Streams.Step();
        Clock.Step();
        updates[(int)Phase.Animators].Run(Steps);

        foreach (var phase in lateUpdates)
        {
            Start();
            phase.Run(Steps);
        }

        for (int i = 0; i < endings.Count; i++) endings[i]();
        endings.Clear();
        RemoveDestroyed();
        if (nextScene != null) ChangeScene();
        Mixer.Step(seconds);
    }

    /// <summary>Runs the action at the end of the present step, so that what it activates begins with a whole step and not with late updates.</summary>
    public void AfterStep(Action action) => endings.Add(action);

    /// <summary>Makes an object, places it and activates it. Its OnStart runs later, so the caller can still set it up.</summary>
    public SceneObject Spawn(Template template, Vector3 position = default, Vector3 euler = default, SceneObject? parent = null)
    {
        var made = template();
        if (parent != null) made.SetParent(parent, false);
        made.SetWorldEuler(euler);
        made.Position = position;
        made.Active = true;
        return made;
    }

    internal void Register(Component component)
    {
        component.ShownAt = Steps;
        if (!component.Started)
        {
            if (!component.Queued) starts.Add(component);
            component.Queued = true;
            return;
        }
        var callbacks = component.Callbacks;
        if (callbacks.Updates && !component.UpdateListed)
        {
            component.UpdateListed = true;
            updates[(int)callbacks.Phase].Add(component);
        }
        if (callbacks.LateUpdates && !component.LateListed)
        {
            component.LateListed = true;
            lateUpdates[(int)callbacks.Late].Add(component);
        }
    }

    internal void Remove(SceneObject thing)
    {
        if (thing.IsDestroyed) return;
        thing.MarkDestroyed();
        removed.Add(thing);
    }

    internal void Remove(Component component)
    {
        if (component.Destroyed) return;
        component.MarkDestroyed();
        removedComponents.Add(component);
    }

    /// <summary>Calls OnStart on all that was shown since the last call, managers before models. What is made meanwhile waits for the next call.</summary>
    void Start()
    {
        if (starts.Count == 0) return;
        starting.AddRange(starts);
        starts.Clear();
        starting.Sort(static (a, b) => a.Callbacks.Phase != b.Callbacks.Phase ? a.Callbacks.Phase.CompareTo(b.Callbacks.Phase) : a.Age.CompareTo(b.Age));
        foreach (var component in starting)
        {
            component.Queued = false;
            if (!component.IsShown || component.Destroyed) continue;
            component.Started = true;
            long shownAt = component.ShownAt;
            if (component.Callbacks.Starts) component.Call(Callback.Start);
            if (!component.IsShown) continue;
            Register(component);
            component.ShownAt = shownAt; // listing it counts as showing it, which would cost it this step's update
        }
        starting.Clear();
    }

    void RemoveDestroyed()
    {
        while (removed.Count + removedComponents.Count > 0) // a last callback may remove more
        {
            for (int i = 0; i < removedComponents.Count; i++)
            {
                removedComponents[i].End();
                removedComponents[i].Object.Drop(removedComponents[i]);
            }
            removedComponents.Clear();
            for (int i = 0; i < removed.Count; i++)
            {
                removed[i].End();
                removed[i].Detach();
            }
            removed.Clear();
        }
    }
}
