/*
 * Offers what the hero carries, grows and can do in a fight, and adds commands that show messages
 * and open screens. Values are read from the current game data at each question, so registering
 * needs no game under way. say and ask share speak, which finds the message and hands it to the
 * given way of showing it.
 */
using app.gui;

namespace app.debug;

/// <summary>What written runs know of the screens over the game.</summary>
public static class ScreenRun
{
    public static void register()
    {
        RunState.offer("bag", static () => GameData.current.inventory.bag.Count);
        RunState.offer("foods", static () => GameData.current.inventory.foods.Count);
        RunState.offer("planted", static () => string.Join('/', Enumerable.Range(0, 8).Select(GameData.current.getPlanterCrop)));
        // Adds up the materials of each id from 0 up to, but without, End.
        RunState.offer("shards", static () => Enumerable.Range(0, (int)MaterialId.End).Sum(id => GameData.current.inventory.getMaterial((MaterialId)id)));
        RunState.offer("orbs", static () => GameData.current.orbs);
        RunState.offer("attackA", static () => HeroFigures.of(GameData.current.inventory.hero).attacks.X);
        RunState.offer("defence", static () => HeroFigures.of(GameData.current.inventory.hero).defence);
        RunCommands.add("say", line => speak(line, (screen, text) => screen.showMessage(text, TextTable.getNPCName(line.whole(2)))));
        RunCommands.add("ask", line => speak(line, (screen, text) => screen.Run(() => screen.requestCommonMessageBox(null, null, text, ThingSprites.chests[2]))));
        RunCommands.add("open", line =>
        {
            string name = line.word(1);
            return run =>
            {
                var screens = new List<GUIScreen>();
                // Gathers the screens below each root first, since the wanted one may hang under
                // any of them.
                foreach (var root in run.world.Roots) root.GetAllBelow(screens, true);
                (screens.Find(screen => screen.Object.Name == name) ?? throw line.fault($"this scene has no screen '{name}'")).open();
                return RunCommands.waitSteps(1);
            };
        });
    }

    static RunCommands.Flow speak(RunLine line, Action<GUIManager, string> how)
    {
        // An unknown name fails here, before the flow is made; TryParse also takes a number in
        // place of a name.
        if (!Enum.TryParse(line.word(1), out ScenarioMessageId id)) throw line.fault($"there is no message '{line.word(1)}'");
        return _ =>
        {
            how(GUIManager.Instance ?? throw line.fault("nobody can be heard here"), TextTable.getMessage(id));
            return RunCommands.waitSteps(1);
        };
    }
}
