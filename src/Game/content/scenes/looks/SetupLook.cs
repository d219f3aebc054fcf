using app.gui;

namespace app;

/// <summary>How a hero is made: he stands large at the left and every choice is a picture, so nothing has to be read.</summary>
static class SetupLook
{
    const float Cell = 39, Step = 41;

    public static SceneObject build()
    {
        var canvas = Widgets.canvas("Setup");
        canvas.Add<AppInput>();
        Widgets.picture(canvas, TitleSprites.town, Grid.bottom(0, 0, 640, 480));
        Widgets.dusk(canvas);
        var hero = new CharacterData { name = "Wick", hair = 2, hairHue = 0.08f, skin = 0, eye = 1, eyeHue = 0.4f };
        var stage = Widgets.stage(canvas);
        addPreview(stage, hero);

        var window = Widgets.window(stage, Grid.topLeft(250, 8, 366, 278));
        choices(window, 4, 14, hero.skin, i => new() { skin = (byte)i, hair = hero.hair, hairHue = hero.hairHue, eye = hero.eye });
        choices(window, 8, 57, hero.eye, i => new() { skin = hero.skin, hair = hero.hair, hairHue = hero.hairHue, eye = (byte)i, eyeHue = hero.eyeHue });
        choices(window, 16, 100, hero.hair, i => new() { skin = hero.skin, hair = (byte)i, hairHue = hero.hairHue, eye = hero.eye });
        SystemText[] colors = [SystemText.HairColor, SystemText.HairBrightness, SystemText.EyeColor];
        for (int i = 0; i < colors.Length; i++)
        {
            Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(18, 186 + i * 29, 330, 26));
            var row = new SceneObject("Color", window);
            row.Add(Grid.topLeft(18, 186 + i * 29, 330, 26));
            var name = Widgets.label(row, TextTable.getSystem(colors[i]), Rect.At(new(0, 0.5f), 8 * Grid.Pixel, 0, 130 * Grid.Pixel, 14), Inks.Small);
            name.Wraps = false;
            var track = Widgets.picture(row, i == 1 ? InterfaceSprites.lightTrack : InterfaceSprites.hueTrack,
                Rect.At(new(1, 0.5f), -10 * Grid.Pixel, 0, 180 * Grid.Pixel, 12 * Grid.Pixel));
            var knob = Widgets.picture(track.Object, InterfaceSprites.handle[0], Grid.middle(0, 0, 13, 18));
            track.Object.Add(new Slider { Knob = knob.Rect, Target = knob, Value = new[] { 0.08f, 0.5f, 0.4f }[i] });
        }
        Widgets.button(stage, TextTable.getSystem(SystemText.OK), Grid.bottomRight(24, 3, 120, 26));
        Widgets.selectionLight(canvas);
        return canvas;
    }

    static void addPreview(SceneObject stage, CharacterData hero)
    {
        var frame = Widgets.picture(stage, InterfaceSprites.portrait, Grid.topLeft(24, 8, 206, 236)).Object;
        var view = new SceneObject("View", frame);
        view.Add(Grid.fill(4));
        view.Add<Clipping>();
        var light = Widgets.picture(view, ThingSprites.glow, Grid.bottom(0, -30, 220, 90));
        light.Color = new(1, 0.6f, 0.3f, 0.5f);
        Widgets.hero(view, hero, Grid.fill(), 4, rise: 16);
        var name = Widgets.button(stage, hero.name, Grid.topLeft(24, 252, 206, 34), IconSprites.experience[0], Inks.Large);
        name.Labels[0].IsPlain = true;
    }

    /// <summary>Faces that differ in one thing. The present one has gold corners, the one that the keys are at the light.</summary>
    static void choices(SceneObject window, int count, float down, int present, Func<int, CharacterData> face)
    {
        for (int i = 0; i < count; i++)
        {
            var cell = Widgets.picture(window, InterfaceSprites.emptySlot, Grid.topLeft(18 + i % 8 * Step, down + i / 8 * Step, Cell, Cell)).Object;
            var view = new SceneObject("View", cell);
            view.Add(Grid.fill(3));
            view.Add<Clipping>();
            Widgets.hero(view, face(i), Grid.middle(-2, 0, 2, 33), 1, onlyFace: true, rise: -14);
            if (i == present) Widgets.marked(cell);
            cell.Add(new Plate { Colors = Widgets.plain });
            if (count == 16 && i == present) cell.Add<ChosenAtFirst>();
        }
    }
}
