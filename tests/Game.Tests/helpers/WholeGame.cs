/// <summary>A whole game with its scenes and files, without pictures. It can be closed, killed and started again.</summary>
public abstract class WholeGame
{
    protected readonly string folder = Directory.CreateTempSubdirectory().FullName;
    protected World world = new();
    protected SystemManager system;

    protected WholeGame() => system = start();

    protected SystemManager start()
    {
        world = new World { Services = new Services(folder) };
        var made = GameStart.begin(world, folder);
        steps(3);
        return made;
    }

    protected void steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
