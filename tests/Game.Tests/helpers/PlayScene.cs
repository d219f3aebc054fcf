/// <summary>A world with the managers of a play scene, stepped by hand.</summary>
sealed class PlayScene
{
    public readonly RecordingGameService achievements = new();
    public readonly World world;
    public readonly GameManager game;

    public PlayScene()
    {
        world = new() { Services = new Services(Path.GetTempPath()) { Game = achievements } };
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

    /// <summary>The player's character, with a blow of his own.</summary>
    public Hero addHero(float x, float y, CollisionData? blow = null)
    {
        var hero = place(new Hero { Parameter = new() { PressRadius = 0 }, blow = blow }, x, y, new CollisionContoller());
        game.players[0] = hero;
        hero.data = new();
        hero.initializeHP(100);
        return hero;
    }

    public void steps(int count = 1, float seconds = World.Frame)
    {
        for (int i = 0; i < count; i++) world.Step(seconds);
    }
}
