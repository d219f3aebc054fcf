using app.gui;

namespace app.debug;

/// <summary>What written runs know of the screens over the game.</summary>
public static class ScreenRun
{
    public static void register()
    {
        RunState.offer("bag", static () => GameData.current.inventory.bag.Count);
        RunState.offer("foods", static () => GameData.current.inventory.foods.Count);
        RunState.offer("orbs", static () => GameData.current.orbs);
        RunState.offer("attackA", static () => HeroFigures.of(GameData.current.inventory.hero).attacks.X);
        RunState.offer("defence", static () => HeroFigures.of(GameData.current.inventory.hero).defence);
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
