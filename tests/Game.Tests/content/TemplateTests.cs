using System.Reflection;

/// <summary>Whatever the game can make lives here for a moment. New templates and scenes join by themselves.</summary>
public class TemplateTests
{
    const BindingFlags AllStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const int Frames = 60;

    static readonly Dictionary<string, Template> templates = find();

    public static TheoryData<string> things => [.. templates.Keys];
    public static TheoryData<string> shots => [.. templates.Where(entry => entry.Value().Get<Bullet>() != null).Select(entry => entry.Key)];
    public static TheoryData<string> places => [.. TrialScenes.names];

    static Dictionary<string, Template> find()
    {
        var scenes = TrialScenes.names.Select(name => TrialScenes.find(name)!.Method);
        var found = app.debug.GameCode.types.SelectMany(type => type.GetMethods(AllStatic))
            .Where(method => method.ReturnType == typeof(SceneObject) && method.GetParameters().Length == 0 && !method.IsSpecialName)
            .Except(scenes).ToDictionary(method => $"{method.DeclaringType!.Name}.{method.Name}", method => method.CreateDelegate<Template>());
        foreach (var (kind, template) in PooledTemplates.all().Index())
            if (template != null) found.Add($"{(PoolKind)kind}", template);
        return found;
    }

    [Theory, MemberData(nameof(things))]
    public void Everything_goes_through_its_states_and_back_to_its_pool(string name)
    {
        var scene = new PlayScene();
        scene.add(new EnemyManager());
        scene.add(new SEManager());
        scene.addHero(40, 0);
        var sample = templates[name]();
        if (sample.Get<PooledObject>() == null)
        {
            scene.world.Spawn(templates[name]);
            scene.steps(Frames);
            return;
        }
        var pool = new ObjectPool(templates[name], scene.game.temp);
        bool isModel = sample.Get<GameModel>() != null;
        var states = live(null);
        for (int id = 0; id < states.Length; id++) if (states[id] != null) live(id);
        scene.world.Close(); // ends what still waits for something

        ModelState?[] live(int? state)
        {
            PooledObject thing = isModel ? pool.get<GameModel>()! : pool.get<PooledObject>()!;
            scene.steps();
            if (state is { } id)
            {
                ((GameModel)thing).setState(id, true);
                if (!thing.isDisposed) Assert.Equal(id, ((GameModel)thing).getCurrentStateID());
            }
            scene.steps(Frames);
            if (!thing.isDisposed) thing.dispose();
            Assert.Equal(0, pool.count);
            return (thing as GameModel)?.states ?? [];
        }
    }

    [Theory, MemberData(nameof(shots))]
    public void Every_life_of_a_shot_is_like_its_first(string name)
    {
        var scene = new PlayScene();
        scene.add(new EnemyManager());
        var hero = scene.addHero(40, 0);
        var pool = new ObjectPool(templates[name], scene.game.temp);
        var first = live();
        Assert.Equal(first, live());

        List<string> live()
        {
            RandomUtil.reseed(1);
            var shot = pool.get<Bullet>()!;
            shot.setupBullet(new(8, 0, 0), 1, 1, hero);
            var seen = new List<string>();
            for (int i = 0; i < Frames * 2 && !shot.isDisposed; i++)
            {
                scene.steps();
                var (at, picture) = (shot.Object, shot.cachedSprite);
                seen.Add($"{i}: {at.Position} {at.LocalEuler} {at.LocalScale} {picture?.Enabled} {picture?.Color} {shot.getCurrentStateID()}");
            }
            if (!shot.isDisposed) shot.dispose();
            return seen;
        }
    }

    [Theory, MemberData(nameof(places))]
    public void Every_scene_runs(string name)
    {
        var world = new World();
        DungeonScene.enter(ResourceLoader.worldmapDictionary[PlaceId.Grassland], 1);
        world.Load(TrialScenes.find(name)!);
        for (int i = 0; i < Frames; i++) world.Step();
        Assert.NotEmpty(world.Roots);
        world.Close();
        app.debug.StageRun.leave();
    }
}
