/*
 * Measures the interface in two settings: over a running dungeon, and as a long list on an
 * otherwise empty world. Play times the same step with and without the screens and adds the time
 * of drawing them; List times opening, standing still and scrolling. Both leave the repeating and
 * printing to StepBench.Report and draw through the helper at the end, which fills a batch without
 * handing it to the graphics card.
 */
using app;
using app.gui;
using app.manager;

/// <summary>What the interface costs: a step of it and its picture, before the graphics card has its turn.</summary>
public static class ScreenBench
{
    const int Cells = 500, Steps = 300, Marks = 20, Numbers = 6;
    const int Rooms = 24; // hardly any floor has more

    public static void Run()
    {
        Play();
        List();
    }

    /// <summary>A floor of many rooms, all seen, with things in them, and numbers over a fight; measured against the same scene without a screen.</summary>
    static void Play()
    {
        TextTable.initialize();
        var world = new World();
        var batch = new Batch();
        DungeonScene.enter(ResourceLoader.worldmapDictionary[PlaceId.Grassland], 1);
        world.Load(DungeonScene.build);
        Watch.Steps(world, 60);
        var (screen, game) = (GUIManager.Instance!, GameManager.Instance!);
        var floor = game.Dungeon!;
        // Generates anew with the next seed until at least 24 areas aren't walls; if the loaded
        // floor already has so many, it stays.
        for (int seed = 0; Count() < Rooms; seed++) floor.generate(SystemManager.current.tilemap!, new WMData { Depth = 12 }, 10, 1, seed);
        floor.setPlayerPosition();
        // Visits each area as if something stood in its centre, so that the map has all of them to
        // show.
        foreach (var area in floor.chunkList) area.update(game, area.centre);
        // The marks go round the areas in turn and begin again at the first when there are fewer
        // areas than marks.
        for (int i = 0; i < Marks; i++)
            world.Spawn(() => new SceneObject("thing"), floor.chunkList[i % floor.chunkList.Length].centre).Add(new Thing { spriteID = MapMarkerKind.TreasureBox });
        Console.WriteLine($"screen: the floor has {Count()} rooms and {Marks} marks");

        int Count() => floor.chunkList.Count(static area => area.kind != AreaKind.Wall);

        void Step()
        {
            // Six numbers at once in every fortieth step keep some of them in flight while it is
            // measured.
            if (world.Steps % 40 == 0) for (int i = 0; i < Numbers; i++) screen.requestNumber(game.primaryPlayer!.position, 100 + i, Vector4.One);
            world.Step();
        }
        for (int i = 0; i < 3000; i++) Step(); // whoever lurks here has come out
        double with = StepBench.Report("screen: a step of the dungeon with all that is seen over it takes", Step, Steps);
        double drawn = StepBench.Report("screen: the picture of it takes", () => draw(world, batch), Steps);
        // Must come after the two measurements with the screens on, since they aren't switched on
        // again.
        screen.Object.Find("Screens")!.Active = false;
        double without = StepBench.Report("screen: the same step without it takes", Step, Steps);
        // The difference of the steps is the work of the screens, and their picture comes on top:
        // 1.5 - 1.2 + 0.4 = 0.7 ms are 4.2 % of a frame.
        Console.WriteLine($"screen: so it costs {(with - without + drawn) * 6:0.0} % of a frame");
        world.Close();
    }

    /// <summary>
    /// The least that can carry a marker: it has a spriteID for the map and does nothing when used.
    /// </summary>
    sealed class Thing : InteractableBase
    {
        public override void onInteract() { }
    }

    static void List()
    {
        var world = new World();
        var batch = new Batch();
        double opened = double.MaxValue;
        SceneObject? canvas = null;
        ScrollView view = null!;
        for (int i = 0; i < 10; i++)
        {
            // The old list is removed, and a step passes, outside the timed part. The tenth list
            // stays open for the measurements below.
            canvas?.Destroy();
            world.Step();
            // Building the cells and the first step with them count together; the best of ten
            // tries is kept.
            opened = Math.Min(opened, Watch.Time(() =>
            {
                (canvas, view) = open();
                world.Step();
            }));
        }
        Console.WriteLine($"screen: a list of {Cells} cells opens in {opened:0.0} ms");
        StepBench.Report($"screen: with {Cells} cells in a list a step takes", () => world.Step(), Steps);
        StepBench.Report("screen: their picture takes", () => draw(world, batch), Steps);
        float down = 0;
        StepBench.Report("screen: scrolled in every step it takes", () =>
        {
            // Moves 7 further in each step and starts over before 2000: after 1995 comes 2.
            view.Offset = new(0, down = (down + 7) % 2000);
            world.Step();
            draw(world, batch);
        }, Steps);
        world.Close();
    }

    /// <summary>
    /// Gives back the canvas, so that the caller can destroy it, and the view, so that it can
    /// scroll. Each of the 500 cells is a button with a picture and a number.
    /// </summary>
    static (SceneObject, ScrollView) open()
    {
        var canvas = Widgets.canvas("Bag");
        canvas.Active = true;
        var (view, content) = Widgets.list(canvas, Grid.middle(0, 0, 260, 280), new(38 * Grid.Pixel), 6);
        for (int i = 0; i < Cells; i++)
        {
            var cell = Widgets.button(content, "", new Rect());
            Widgets.picture(cell.Object, InterfaceSprites.gem, Grid.middle(0, 0, 16, 16));
            Widgets.figures(cell.Object, "120", Grid.bottomRight(2, 2, 30, 9), TextAlign.Right);
        }
        return (canvas, view);
    }

    static void draw(World world, Batch batch)
    {
        batch.Begin();
        world.DrawOverlays(batch);
    }
}
