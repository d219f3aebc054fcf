using app;
using app.gui;
using app.manager;

/// <summary>How long a bag of 500 things takes to open, and what a step costs while the keys run down its list.</summary>
public static class BagBench
{
    const int Things = 500, Openings = 20, Steps = 600;

    public static void Run()
    {
        TextTable.initialize();
        var world = new World();
        world.Load(TrialScenes.find("FullBag")!);
        Watch.Steps(world, 10);
        var bag = GameData.current.inventory.bag;
        for (int seed = 0; bag.Count < Things; seed++) bag.Add(ParameterMaster.makeGear(12, (ItemRarity)(seed % 4), seed, 0));

        var screen = GUIManager.Instance!.Inventory;
        var times = new double[Openings];
        for (int i = 0; i < Openings; i++)
        {
            screen.Object.Active = false;
            world.Step();
            times[i] = Watch.Time(() =>
            {
                screen.open();
                world.Step();
            });
        }
        Console.WriteLine($"bag: of {Things} things opens in {times[0]:0} ms the first time, and later in {times.Min():0.0} ms");

        Watch.Steps(world, 60);
        var list = screen.Object.GetBelow<LongList>()!;
        times = new double[Steps];
        for (int i = 0; i < Steps; i++)
        {
            AppInput.select(list.reveal(i * 4 % list.count), true);
            times[i] = Watch.Time(() => world.Step());
        }
        Console.WriteLine($"bag: a step in which it is scrolled by a line takes {Middle(times):0.00} ms ({Middle(times) * 6:0.0} % of a frame)");
        bag.Clear(); // the next bench goes on with this saved game, and so many things don't fit into its file
        world.Close();
    }

    static double Middle(double[] times) => times.Order().ElementAt(times.Length / 2);
}
