namespace app.debug;

/// <summary>The values and commands of written runs that concern the game as a whole.</summary>
public static class GameRun
{
    static string scene = "none";

    public static void register(World world)
    {
        RunState.offer("frame", () => world.Steps);
        RunState.offer("scene", () => scene);
        RunCommands.add("scene", line =>
        {
            string name = line.word(1);
            var template = Scenes.find(name) ?? throw line.fault($"no scene is named '{name}'");
            return run =>
            {
                run.world.Load(template);
                scene = name;
                return RunCommands.last(1);
            };
        });
    }
}
