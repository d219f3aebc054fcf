using app.gui;

namespace app;

/// <summary>What every scene needs in which nobody walks, and the town that some of them look at.</summary>
public static class MenuScenes
{
    /// <summary>The scene with a screen that opens at once, behind the black.</summary>
    public static (SceneObject Scene, T Screen) make<T>(string name, MusicId music, float musicRises = 0) where T : GUIScreen, IFades, new()
    {
        var scene = new SceneObject(name);
        scene.Add<DeltaTimeController>();
        scene.Add<AppInput>();
        scene.Add<SEManager>();
        scene.Add(new SceneMusic { Piece = music, RiseFrames = musicRises });
        var screen = GUIScreen.add<T>(scene);
        screen.Fade = GUIFade.add(scene);
        screen.Object.Active = true;
        return (scene, screen);
    }

    /// <summary>The town of lanterns over the water; some drift in the evening air.</summary>
    public static SceneObject addTown(SceneObject scene)
    {
        var canvas = Widgets.canvas("Town");
        canvas.SetParent(scene, false);
        canvas.Active = true;
        var night = new SceneObject("Night", canvas); // goes on where a high window ends the painted sky
        night.Add(Rect.Fill());
        night.Add(new Image { Color = Inks.of(0x12123a) });
        Widgets.picture(canvas, TitleSprites.town, Grid.bottom(0, 0, 1280, 480));
        (float X, float Y, int Far)[] sky = [(52, 116, 2), (128, 100, 1), (222, 134, 2), (286, 108, 0), (352, 122, 2), (462, 62, 1), (494, 122, 2),
            (612, 128, 0), (438, 24, 2), (608, 24, 2), (-52, 74, 1), (-116, 138, 2), (684, 70, 2), (742, 112, 1),
            (-206, 96, 1), (-272, 132, 2), (838, 66, 1), (906, 126, 2)];
        foreach (var (x, y, far) in sky)
        {
            var glow = Widgets.picture(canvas, ThingSprites.glow, Grid.top(x - 320, y - 24 + far * 7, 48 - far * 14, 48 - far * 14));
            glow.Color = new(1, 0.55f, 0.2f, 0.4f);
            Widgets.picture(glow.Object, TitleSprites.lanterns[far], Grid.middle(0, 0, 0, 0)).SetNativeSize();
            glow.Object.Add(new Drifting { Height = 5 - far, Pace = 150 + x % 60 });
        }
        return canvas;
    }

    /// <summary>Rises and sinks on the evening air.</summary>
    sealed class Drifting : Component
    {
        public required float Height { get; init; }
        public required float Pace { get; init; }
        Rect place = null!;
        float rest;

        protected override void OnStart()
        {
            place = Object.Get<Rect>()!;
            rest = place.AnchoredPosition.Y; // from the upper edge, wherever a changed window has it
        }

        protected override void OnUpdate()
        {
            float rise = MathF.Round(MathF.Sin(World.Steps / Pace * MathF.Tau + rest) * Height) * Grid.Pixel;
            place.AnchoredPosition = place.AnchoredPosition with { Y = rest + rise };
        }
    }
}
