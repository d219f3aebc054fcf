/// <summary>A world with the managers of a play scene, stepped by hand.</summary>
sealed class PlayScene
{
    public readonly World world = new();
    public readonly GameManager game;

    public PlayScene()
    {
        var field = new SceneObject("field") { Active = true };
        add(new DeltaTimeController());
        game = add(new GameManager { ObjectParent = field });
    }

    /// <summary>An object of its own for a component.</summary>
    public T add<T>(T component, Vector3 position = default) where T : Component
    {
        world.Spawn(() => { var made = new SceneObject(typeof(T).Name); made.Add(component); return made; }, position);
        return component;
    }

    public void steps(int count = 1, float seconds = World.Frame)
    {
        for (int i = 0; i < count; i++) world.Step(seconds);
    }
}
