using System.Text.Json.Nodes;
using app.gui;

namespace app.debug;

/// <summary>The values and commands of written runs that concern the game as a whole.</summary>
public static class GameRun
{
    const int LargestWindow = 8192;

    /// <summary>A run without a window has nothing to resize.</summary>
    public static Action<int, int> resizeWindow { get; set; } = static (_, _) => { };

    public static void register(World world)
    {
        RunState.offer("frame", () => world.Steps);
        RunState.offer("scene", () => world.Scene?.Name);
        RunState.offer("place", () => (int)GameData.current.currentNodeId);
        RunState.offer("screen", () => GUIScreen.top?.Object.Name);
        RunState.offer("selected", () => world.Interface.Selected?.Name);
        RunState.offer("gems", () => GameData.current.money);
        offerHero("level", hero => hero.level);
        offerHero("hp", hero => hero.hp);
        offerHero("maxHp", hero => hero.maxHP);
        offerHero("x", hero => hero.position.X);
        offerHero("y", hero => hero.position.Y);
        RunState.offer("paused", () => GameManager.Instance is { isPause: true });
        RunState.offer("enemies", () => EnemyManager.Instance?.enemyWorks.Count(EnemyManager.isAlive) ?? 0);
        RunState.offerList("enemies", () => new JsonArray([.. EnemyManager.Instance?.enemyWorks.Select(describe) ?? []]));
        StageRun.register();
        TourRun.register();
        FightRun.register();
        ThingRun.register();
        HeroRun.register();
        ScreenRun.register();
        AnswerRun.register();
        RunCommands.add("language", line =>
        {
            int language = line.whole(1);
            return _ => { TextTable.language = language; TextTable.setFonts(TextTable.language); return RunCommands.waitSteps(1); };
        });
        RunCommands.add("restart", _ => run =>
        {
            string folder = SystemManager.Instance?.saves?.path ?? UserFolder.Current;
            run.world.Close();
            GameStart.begin(run.world, folder);
            return RunCommands.waitSteps(1);
        });
        RunCommands.add("window", line =>
        {
            var (width, height) = (line.whole(1), line.whole(2));
            if (width is < 1 or > LargestWindow || height is < 1 or > LargestWindow) throw line.fault($"a window has 1 to {LargestWindow} pixels each way");
            return _ => { resizeWindow(width, height); return RunCommands.waitSteps(2); };
        });
        RunCommands.add("scene", line =>
        {
            string name = line.word(1);
            var template = TrialScenes.find(name) ?? throw line.fault($"no scene is named '{name}', only {string.Join(", ", TrialScenes.names)}");
            var prepare = line.count > 1 ? StageRun.enter(line, line.whole(2), line.whole(3, 1)) : name == "Tutorial" ? SystemManager.current.setGameData4Tutorial : StageRun.leave;
            return run =>
            {
                prepare();
                run.world.Load(template);
                return RunCommands.waitSteps(2); // it is made in the first step and begins in the second
            };
        });
    }

    static JsonNode describe(Character one) =>
        new JsonObject { ["kind"] = one.Object.Name, ["state"] = one.currentState?.name, ["x"] = one.position.X, ["y"] = one.position.Y, ["hp"] = one.hp };

    static void offerHero(string name, Func<Player, object> value) =>
        RunState.offer(name, () => GameManager.Instance?.primaryPlayer is { } hero ? value(hero) : null);
}
