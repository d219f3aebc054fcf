using app.gui;

namespace app.debug;

/// <summary>What written runs know of the screens over the game.</summary>
public static class ScreenRun
{
    /// <summary>A run without a window has nothing to resize.</summary>
    public static Action<int, int> resizeWindow { get; set; } = static (_, _) => { };

    public static void register()
    {
        RunState.offer("bag", static () => GameData.current.inventory.bag.Count);
        RunState.offer("foods", static () => GameData.current.inventory.foods.Count);
        RunState.offer("orbs", static () => GameData.current.orbs);
        RunState.offer("attackA", static () => HeroFigures.of(GameData.current.inventory.hero).attacks.X);
        RunState.offer("defence", static () => HeroFigures.of(GameData.current.inventory.hero).defence);
        RunCommands.add("window", line =>
        {
            var (width, height) = (line.whole(1), line.whole(2));
            return _ => { resizeWindow(width, height); return RunCommands.last(2); };
        });
        RunCommands.add("open", line =>
        {
            string name = line.word(1);
            return _ =>
            {
                var screens = new List<GUIScreen>();
                GUIManager.Instance?.Object.GetAllBelow(screens, true);
                (screens.Find(screen => screen.Object.Name == name) ?? throw line.fault($"this scene has no screen '{name}'")).open();
                return RunCommands.last(1);
            };
        });
    }
}
