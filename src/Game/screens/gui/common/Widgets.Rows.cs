namespace app.gui;

public static partial class Widgets
{
    /// <summary>A row of settings: its name at the left, and at the right what can be changed. All of it lights up when it is chosen.</summary>
    static (SceneObject Row, Image Plate, Label Name) row(SceneObject parent, string name, Rect rect)
    {
        var plate = picture(parent, InterfaceSprites.plate[0], rect);
        plate.Object.Name = name;
        var written = label(plate.Object, name, new Rect
        {
            AnchorMin = Vector2.Zero, AnchorMax = new(0.62f, 1), Pivot = new(0, 0.5f),
            SizeDelta = new(-6, 0)
        }, Inks.Body);
        (written.Wraps, written.Rect.AnchoredPosition) = (false, new(6, 0));
        return (plate.Object, plate, written);
    }

    static T lightWhenSelected<T>(T control, Image plate, Label name) where T : Control
    {
        control.SelectionChanged += selected =>
        {
            plate.Sprite = Assets.Get(InterfaceSprites.plate[selected ? 3 : 0]);
            (name.Color, name.HasRim) = (selected ? Inks.dark : Inks.cream, !selected);
        };
        return control;
    }

    public static Toggle toggleRow(SceneObject parent, string name, Rect rect, bool isOn)
    {
        var (made, plate, written) = row(parent, name, rect);
        var place = Rect.At(new(1, 0.5f), -6 * Grid.Pixel, 0, 30 * Grid.Pixel, 16 * Grid.Pixel);
        picture(made, InterfaceSprites.toggle[0], place).CatchesPointer = false;
        var on = picture(made, InterfaceSprites.toggle[1], Rect.At(new(1, 0.5f), -6 * Grid.Pixel, 0, 30 * Grid.Pixel, 16 * Grid.Pixel));
        on.CatchesPointer = false;
        var toggle = made.Add(new Toggle { Mark = on.Object, IsOn = isOn, Colors = plain });
        toggle.Changed += static _ => SEManager.Instance?.RequestSE(SE.click);
        return lightWhenSelected(toggle, plate, written);
    }

    /// <summary>Left and right change the value; the pointer pulls the knob.</summary>
    public static Slider sliderRow(SceneObject parent, string name, Rect rect, float value)
    {
        var (made, plate, written) = row(parent, name, rect);
        made.Add<LitArea>();
        // As high as the row, so that it is easily hit, and as wide as what it shows.
        var room = new SceneObject("Slider", made);
        room.Add(new Rect { AnchorMin = new(1, 0), AnchorMax = Vector2.One, Pivot = new(1, 0.5f), SizeDelta = new(96 * Grid.Pixel, 0) });
        room.Get<Rect>()!.AnchoredPosition = new(-12 * Grid.Pixel, 0);
        room.Add(new Image { Alpha = 0 });
        var track = picture(room, InterfaceSprites.track, Grid.middle(0, 0, 96, 8));
        var bar = picture(track.Object, InterfaceSprites.goldFill, Grid.fill(2));
        bar.Fill = FillKind.FromLeft;
        var knob = picture(track.Object, InterfaceSprites.handle[0], Grid.middle(0, 0, 13, 18));
        var slider = room.Add(new Slider { Target = knob, Bar = bar, Knob = knob.Rect, Value = value, Colors = plain });
        slider.Changed += static _ => SEManager.Instance?.RequestSE(SE.tap);
        return lightWhenSelected(slider, plate, written);
    }

    /// <summary>A colour that is pulled along all that there are.</summary>
    public static Slider colorRow(SceneObject parent, string name, Rect rect, SpriteId colors, float least, float most, float value)
    {
        var row = picture(parent, InterfaceSprites.well, rect).Object;
        row.Add<LitArea>();
        label(row, name, Rect.At(new(0, 0.5f), 8 * Grid.Pixel, 0, 130 * Grid.Pixel, 14), Inks.Small).Wraps = false;
        var track = picture(row, colors, Rect.At(new(1, 0.5f), -10 * Grid.Pixel, 0, 180 * Grid.Pixel, 12 * Grid.Pixel));
        var knob = picture(track.Object, InterfaceSprites.handle[0], Grid.middle(0, 0, 13, 18));
        widen(track.Object, Grid.fill(-7)); // as high as the row
        return track.Object.Add(new Slider { Knob = knob.Rect, Target = knob, Colors = plain, Least = least, Most = most, Value = value });
    }

    /// <summary>One of a few words between two arrows; left and right change it.</summary>
    public static Choice choiceRow(SceneObject parent, string name, Rect rect, params string[] options)
    {
        var (made, _, written) = row(parent, name, rect);
        picture(made, InterfaceSprites.arrows[2], Rect.At(new(1, 0.5f), -106 * Grid.Pixel, 0, 0, 0)).SetNativeSize();
        var back = new SceneObject("Back", made).Add(Rect.At(new(1, 0.5f), -100 * Grid.Pixel, 0, 20 * Grid.Pixel, 27 * Grid.Pixel)); // for a finger, too
        picture(made, InterfaceSprites.arrows[0], Rect.At(new(1, 0.5f), -6 * Grid.Pixel, 0, 0, 0)).SetNativeSize();
        var chosen = label(made, "", Rect.At(new(1, 0.5f), -20 * Grid.Pixel, 0, 84 * Grid.Pixel, 14), Inks.Small, TextAlign.Center);
        chosen.Wraps = false;
        var choice = made.Add(new Choice { Colors = plain, Sprites = plates, Labels = [written, chosen], Caption = chosen, Back = back, Options = options });
        choice.Changed += static _ => SEManager.Instance?.RequestSE(SE.click);
        return choice;
    }

    /// <summary>A list of options that opens at its right.</summary>
    public static DropDown dropDownRow(SceneObject parent, string name, Rect rect)
    {
        var (made, _, _) = row(parent, name, rect);
        return dropDown(made, Rect.At(new(1, 0.5f), -4 * Grid.Pixel, 0, 110 * Grid.Pixel, 21 * Grid.Pixel), []);
    }
}
