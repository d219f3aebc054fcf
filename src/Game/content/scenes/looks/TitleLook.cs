using app.gui;

namespace app;

/// <summary>How the title looks: the town of lanterns over the water, the name in the sky, and the menu where the bank is dark.</summary>
static class TitleLook
{
    public static SceneObject build()
    {
        var canvas = Widgets.canvas("Title");
        canvas.Add<AppInput>();
        Widgets.picture(canvas, TitleSprites.town, Grid.bottom(0, 0, 640, 480));
        (float X, float Y, int Far)[] sky = [(52, 116, 2), (128, 100, 1), (222, 134, 2), (286, 108, 0), (352, 122, 2), (462, 62, 1), (494, 122, 2),
            (612, 128, 0), (438, 24, 2), (608, 24, 2)];
        foreach (var (x, y, far) in sky)
        {
            var glow = Widgets.picture(canvas, ThingSprites.glow, Grid.topLeft(x - 24 + far * 7, y - 24 + far * 7, 48 - far * 14, 48 - far * 14));
            glow.Color = new(1, 0.55f, 0.2f, 0.4f);
            Widgets.picture(glow.Object, TitleSprites.lanterns[far], Grid.middle(0, 0, 0, 0)).SetNativeSize();
            glow.Object.Add(new Drifting { Height = 5 - far, Pace = 150 + x % 60 });
        }
        var logo = Widgets.picture(canvas, TitleSprites.logo, Grid.topLeft(24, 18, 0, 0));
        logo.SetNativeSize();

        Widgets.hero(canvas, Samples.hero, Grid.bottomRight(140, 15, 60, 60), 1, faces: -1);
        addMenu(canvas);
        var version = Widgets.label(canvas, "Ver 0.1", Grid.bottomRight(12, 8, 100, 12), Inks.Small, TextAlign.Right);
        version.Color = Inks.quiet;
        Widgets.selectionLight(canvas);
        return canvas;
    }

    static void addMenu(SceneObject canvas)
    {
        var start = Widgets.button(canvas, TextTable.getSystem(SystemText.Start), Grid.bottomLeft(34, 148, 150, 34), size: Inks.Large);
        start.Object.Add<ChosenAtFirst>();
        (SystemText Name, SpriteId Sign)[] others = [(SystemText.Settings, InterfaceSprites.settings), (SystemText.RestoreGame, InterfaceSprites.restore),
            (SystemText.StoreGame, InterfaceSprites.store), (SystemText.News, IconSprites.experience[0])];
        for (int i = 0; i < others.Length; i++)
            Widgets.button(canvas, TextTable.getSystem(others[i].Name), Grid.bottomLeft(34, 118 - i * 27, 150, 24), others[i].Sign, signSize: 18);
        SystemText[] small = [SystemText.PrivacyPolicy, SystemText.Credits];
        for (int i = 0; i < small.Length; i++)
            Widgets.button(canvas, TextTable.getSystem(small[i]), Grid.bottomLeft(34 + i * 76, 12, 74, 20), size: 7.6f);
    }

    /// <summary>Rises and sinks on the evening air.</summary>
    sealed class Drifting : Component
    {
        public required float Height { get; init; }
        public required float Pace { get; init; }
        float rest;

        protected override void OnStart() => rest = Object.LocalPosition.Y;

        protected override void OnUpdate()
        {
            float rise = MathF.Round(MathF.Sin(World.Steps / Pace * MathF.Tau + rest) * Height) * Grid.Pixel;
            Object.LocalPosition = Object.LocalPosition with { Y = rest + rise };
        }
    }
}
