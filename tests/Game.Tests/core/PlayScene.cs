/// <summary>A world with the managers of a play scene, stepped by hand.</summary>
sealed class PlayScene
{
    public readonly World world = new();
    public readonly GameManager game;

    public PlayScene()
    {
        var field = new SceneObject("field") { Active = true };
        add(new DeltaTimeController());
        add(new CollisionSystem());
        add(new TerrainManager());
        game = add(new GameManager { ObjectParent = field });
    }

    /// <summary>An object of its own for a component.</summary>
    public T add<T>(T component, Vector3 position = default) where T : Component
    {
        world.Spawn(() => { var made = new SceneObject(typeof(T).Name); made.Add(component); return made; }, position);
        return component;
    }

    /// <summary>A model with its other components.</summary>
    public T place<T>(T model, float x, float y, params Component[] others) where T : GameModel
    {
        world.Spawn(() =>
        {
            var made = new SceneObject(typeof(T).Name);
            foreach (var other in others) made.Add(other);
            made.Add(model);
            return made;
        }, new(x, y, 0));
        return model;
    }

    public void steps(int count = 1, float seconds = World.Frame)
    {
        for (int i = 0; i < count; i++) world.Step(seconds);
    }
}
