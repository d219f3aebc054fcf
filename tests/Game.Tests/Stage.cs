/// <summary>A small scene with the managers of play, stepped by hand.</summary>
sealed class Stage
{
    public readonly World world = new();

    public Stage() => world.Spawn(() =>
    {
        var managers = new SceneObject("managers");
        managers.Add<DeltaTimeController>();
        managers.Add<CollisionSystem>();
        managers.Add<TerrainManager>();
        return managers;
    });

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

    public void step(int count = 1)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
