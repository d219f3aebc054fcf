using System.Diagnostics;
using app;
using app.gui;

/// <summary>What the interface costs: a step of it and its picture, before the graphics card has its turn.</summary>
public static class ScreenBench
{
    const int Cells = 500, Steps = 300;

    public static void Run()
    {
        var world = new World();
        var batch = new Batch();
        double opened = double.MaxValue;
        SceneObject? canvas = null;
        ScrollView view = null!;
        for (int i = 0; i < 10; i++)
        {
            canvas?.Destroy();
            world.Step();
            long start = Stopwatch.GetTimestamp();
            (canvas, view) = open();
            world.Step();
            opened = Math.Min(opened, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Console.WriteLine($"screen: a list of {Cells} cells opens in {opened:0.0} ms");
        StepBench.Report($"screen: with {Cells} cells in a list a step takes", () => world.Step(), Steps);
        StepBench.Report("screen: their picture takes", () => draw(world, batch), Steps);
        float down = 0;
        StepBench.Report("screen: scrolled in every step it takes", () =>
        {
            view.Offset = new(0, down = (down + 7) % 2000);
            world.Step();
            draw(world, batch);
        }, Steps);
        world.Close();
    }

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
