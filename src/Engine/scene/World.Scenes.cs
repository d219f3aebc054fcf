namespace Engine;

/// <summary>How one scene follows another, and how the game rests and ends.</summary>
public sealed partial class World
{
    const int ClearRounds = 8;

    Template? nextScene;
    bool endsHere;

    /// <summary>Requests another scene, which is loaded at the end of this step. Of several requests the last one counts.</summary>
    public void Load(Template scene)
    {
        if (!endsHere) nextScene = scene;
    }

    /// <summary>Requests the scene in which the program ends: no later request replaces it.</summary>
    public void LoadLast(Template scene)
    {
        Load(scene);
        endsHere = true;
    }

    /// <summary>The top of the present scene.</summary>
    public SceneObject? Scene { get; private set; }

    /// <summary>The game stands still from now on, perhaps for good: its window is hidden or another one is used.</summary>
    public event Action? Rested;

    /// <summary>The game goes on after a rest, or after the machine slept: clocks of the world outside have run on.</summary>
    public event Action? Resumed;

    /// <summary>The game is about to end, and everything is still there.</summary>
    public event Action? Ending;

    public void Rest() => Raise(Rested);
    public void Resume() => Raise(Resumed);

    /// <summary>Ends everything, as when the game closes.</summary>
    public void Close()
    {
        Raise(Ending);
        Clear(persistent: true);
        Tasks.Step(); // flows hear that their objects are gone, or whoever waits for them would wait for ever
    }

    /// <summary>An object may make others in its last callback, which then have to go, too.</summary>
    void Clear(bool persistent)
    {
        for (int i = 0; i < ClearRounds; i++)
        {
            foreach (var root in Roots.ToArray()) if (persistent || !root.IsPersistent) root.Destroy();
            RemoveDestroyed();
        }
    }

    void ChangeScene()
    {
        var scene = nextScene!;
        nextScene = null;
        Clear(persistent: false);
        Lighting.Reset();
        Scene = scene();
        Scene.Active = true;
    }

    static void Raise(Action? listeners)
    {
        try { listeners?.Invoke(); }
        catch (Exception fault) { Log.Error("Scene", "Somebody failed to hear what the window does", fault); }
    }
}
