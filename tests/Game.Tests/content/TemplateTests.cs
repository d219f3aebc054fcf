using System.Reflection;

/// <summary>Whatever the game can make lives here for a moment. New templates and scenes join by themselves.</summary>
public class TemplateTests
{
    const BindingFlags AllStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const int Frames = 60;

    static readonly Dictionary<string, Template> templates = find();

    public static TheoryData<string> things => [.. templates.Keys];
    public static TheoryData<string> shots => [.. templates.Where(entry => entry.Value().Get<Bullet>() != null).Select(entry => entry.Key)];
    public static TheoryData<string> foes => [.. templates.Where(entry => entry.Value().Get<Enemy>() != null).Select(entry => entry.Key)];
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

    /// <summary>Whoever stands outside is safe, and only he: the blow falls into the middle of the mark, or along it, and is as wide.</summary>
    [Theory, MemberData(nameof(foes))]
    public void What_is_marked_on_the_ground_is_what_is_struck(string name)
    {
        const int phase = 1500;
        var scene = new PlayScene();
        scene.add(new EnemyManager());
        var hero = scene.addHero(0, -60);
        hero.initializeHP(int.MaxValue);
        var foe = scene.world.Spawn(templates[name]).Get<Enemy>()!;
        var marks = new List<(int end, Vector2 place, Vector2 area)>();
        var blows = new List<(int frame, Capsule2D shape)>();
        for (int frame = 0; frame < 3 * phase; frame++)
        {
            if (frame % phase == phase - 1) foe.setHP(foe.hp / 2);
            scene.steps();
            for (var node = scene.game.PooledObjects.getPool(PoolKind.Warning).firstActive; node != null; node = node.next)
            {
                var mark = (GUIWarning)node.Object;
                var (place, area) = (mark.Object.Position.AsVector2(), mark.area);
                marks.Remove((frame - 1, place, area));
                marks.Add((frame, place, area));
            }
            foreach (var part in CollisionSystem.Instance!.controllers)
                foreach (var blow in part.requestedAttacks) blows.Add((frame, part.getAttackCapsule(blow)));
        }
        foreach (var (end, place, area) in marks)
        {
            if (end > 3 * phase - 5) continue; // its blow is still to come
            float width = MathF.Min(area.X, area.Y);
            var (way, feet) = ((area - new Vector2(width)) / 2, new Vector2(0, hero.COGOffset));
            Assert.True(blows.Exists(blow => MathF.Abs(blow.frame - end) < 4 && MathF.Abs(2 * (blow.shape.radius + HeroShapes.Body.Shapes[0].radius) - width) < 1
                && GeometryUtil.pointSegmentDistanceSQ(blow.shape.p0 - feet, place - way, place + way) < 1), $"Nothing strikes the mark at {place}, {area} wide.");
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
