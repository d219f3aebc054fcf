namespace app;

/// <summary>The looks of Euroza: six wheels that a river froze round, each an object of its own that the game moves and spins.</summary>
public static class Euroza
{
    const float ahead = 10; // the first wheels hide those that trail beside them, not the other way round

    static readonly Vector3[] glow = [default, new(0.01f, 0.03f, 0.04f), new(0.02f, 0.06f, 0.1f)];

    /// <summary>Wheel 0 leads and has the face. "order/figure/Spray" is to grow from nothing to its full size with the speed of the spin.</summary>
    public static SceneObject wheel(int index)
    {
        var wheel = new SceneObject("Euroza" + index) { LocalEuler = new(GameConstants.viewTiltDegrees, 0, 0) };
        var order = new SceneObject("order", wheel);
        order.Add<SortingGroup>();
        var figure = new SceneObject("figure", order);
        var sheet = Assets.Get(RiverSprites.river);
        figure.Build(sheet, RiverSprites.figure(index, 0).Name);
        StandingThings.shade(figure, index == 0 ? 130 : 96);
        figure.Find("shadow")!.LocalPosition = new(0, index == 0 ? -56 : -46, 0);
        wheel.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Idle");
        wheel.Add(new LevelFigure
        {
            figure = figure, order = order, nearer = (RiverSprites.wheels - index) * ahead, spinning = [figure.Find("Wheel")!, figure.Find("Spray")!],
        });
        wheel.Add(new Lamp { Radius = index == 0 ? 170 : 110 });
        thaw(wheel, index, 0);
        return wheel;
    }

    /// <summary>Shows a wheel in a phase, 0 to 2: all ice, floes on open water, a river in a hurry.</summary>
    public static void thaw(SceneObject wheel, int index, int phase)
    {
        wheel.Find("order/figure")!.Dress(Assets.Get(RiverSprites.river), RiverSprites.figure(index, phase).Name);
        wheel.Get<Lamp>()!.Color = glow[phase];
    }
}
