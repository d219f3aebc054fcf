namespace app.gui;

/// <summary>Builds the controls of all screens in the game's own look. Each hangs below a parent and can be placed by its rectangle.</summary>
public static partial class Widgets
{
    /// <summary>For controls whose pictures show their state.</summary>
    public static readonly ControlColors plain = new() { Highlighted = Vector4.One, Pressed = Vector4.One, Selected = Vector4.One, Disabled = Vector4.One };

    static Sprite[] plates => [.. InterfaceSprites.plate.Select(Assets.Get)];

    public static SceneObject canvas(string name, int order = 0)
    {
        var made = new SceneObject(name);
        made.Add(new Canvas { Order = order });
        return made;
    }

    public static Image picture(SceneObject parent, SpriteId sprite, Rect rect)
    {
        var made = new SceneObject(sprite.Name, parent);
        made.Add(rect);
        return made.Add(new Image { Sprite = Assets.Get(sprite) });
    }

    /// <summary>A sign among others, of which some are high and some are wide: as large as fits.</summary>
    public static Image fitted(SceneObject parent, SpriteId sprite, Rect place)
    {
        var made = picture(parent, sprite, place);
        made.KeepsShape = true;
        return made;
    }

    /// <summary>A finger is wide: what lies here is hit as well as the control itself.</summary>
    public static void widen(SceneObject control, Rect rect)
    {
        var made = new SceneObject("Reach", control);
        made.Add(rect);
        made.Add(new Image { Alpha = 0 });
    }

    public static SceneObject panel(SceneObject parent, Rect rect) => picture(parent, InterfaceSprites.panel, rect).Object;

    public static Label label(SceneObject parent, string text, Rect rect, float size = 11, TextAlign align = TextAlign.Left)
    {
        var made = new SceneObject("Label", parent);
        made.Add(rect);
        return made.Add(new Label { Text = text, Size = size, Align = align });
    }

    /// <summary>With a picture at its left, the text stands behind it; without one it stands in the middle.</summary>
    public static ButtonControl button(SceneObject parent, string text, Rect rect, SpriteId? icon = null, float size = Inks.Body, float signSize = 0)
    {
        var made = picture(parent, InterfaceSprites.plate[0], rect).Object;
        made.Name = "Button";
        float taken = 2;
        if (icon is { } sign)
        {
            var shown = fitted(made, sign, Rect.At(new(0, 0.5f), 6 * Grid.Pixel, 0, 0, 0));
            if (signSize > 0) shown.Rect.SizeDelta = new(signSize * Grid.Pixel);
            else shown.SetNativeSize();
            taken = shown.Rect.SizeDelta.X + 12 * Grid.Pixel;
        }
        var room = new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Pivot = new(1, 0.5f), SizeDelta = new(-taken - 2, 0) };
        var written = label(made, text, room, size, icon == null ? TextAlign.Center : TextAlign.Left);
        written.Rect.AnchoredPosition = new(-2, 0);
        written.Wraps = false;
        return made.Add(new ButtonControl { Colors = plain, Sprites = plates, Labels = [written] });
    }

    public static Toggle toggle(SceneObject parent, string text, Rect rect, bool isOn = false)
    {
        var made = picture(parent, InterfaceSprites.checkBox[0], Rect.At(new(0, 0.5f), 0, 0, 16, 16)).Object;
        var row = new SceneObject("Toggle", parent);
        row.Add(rect);
        made.SetParent(row, false);
        var mark = picture(made, InterfaceSprites.checkBox[1], Rect.Fill()).Object;
        var beside = new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeDelta = new(-20, 0), Pivot = new(1, 0.5f) };
        label(row, text, beside).CatchesPointer = true;
        return row.Add(new Toggle { Mark = mark, IsOn = isOn, Target = made.Get<Image>() });
    }

    public static Slider slider(SceneObject parent, Rect rect, float least, float most, float value)
    {
        var made = picture(parent, InterfaceSprites.track, rect).Object;
        made.Name = "Slider";
        var bar = picture(made, InterfaceSprites.goldFill, Rect.Fill(1.5f));
        bar.Fill = FillKind.FromLeft;
        var knob = picture(made, InterfaceSprites.handle[0], Rect.At(new(0.5f), 0, 0, 9, 14));
        Sprite usual = Assets.Get(InterfaceSprites.handle[0]), pulled = Assets.Get(InterfaceSprites.handle[1]);
        return made.Add(new Slider
        {
            Bar = bar, Knob = knob.Rect, Target = knob, Sprites = [usual, null, pulled], Least = least, Most = most, Value = value,
        });
    }

    public static DropDown dropDown(SceneObject parent, Rect rect, IReadOnlyList<string> options)
    {
        var made = picture(parent, InterfaceSprites.dropDown, rect).Object;
        made.Name = "DropDown";
        var caption = label(made, "", Rect.Fill(4));
        picture(made, InterfaceSprites.arrows[1], Rect.At(new(1, 0.5f), -5, 0, 8, 6));
        float width = rect.SizeDelta.X, height = rect.SizeDelta.Y;
        var (view, rows) = list(made, new Rect { SizeDelta = new(width, 0) }, new(width - 9, height));
        var window = view.Object.Parent!;
        var choice = made.Add(new DropDown { Caption = caption, List = window, Rows = rows, Row = row, Border = 3 });
        choice.SetOptions(options);
        return choice;

        static SceneObject row(string text)
        {
            var made = new SceneObject(text);
            made.Add(new Rect());
            made.Add(new Image());
            return made.Add(new Plate { Colors = plain, Sprites = plates, Labels = [label(made, text, Rect.Fill(3))] }).Object;
        }
    }

    public static TextField textField(SceneObject parent, Rect rect, string text = "", int limit = 0)
    {
        World.Current.Interface.Board = GUINameInput.open;
        var made = picture(parent, InterfaceSprites.textField[0], rect).Object;
        made.Name = "TextField";
        var marked = mark(made, 0, new(0.27f, 0.5f, 0.86f, 0.8f));
        var written = label(made, text, Rect.Fill(5));
        var caret = mark(made, 1, Vector4.One);
        Sprite usual = Assets.Get(InterfaceSprites.textField[0]), active = Assets.Get(InterfaceSprites.textField[1]);
        return made.Add(new TextField
        {
            Label = written, Caret = caret, Marked = marked, Limit = limit, Text = text, Colors = plain, Sprites = [usual, null, active, active],
        });

        // They lie on the text, whose rectangle has the same middle.
        static Image mark(SceneObject field, float width, Vector4 color)
        {
            var made = new SceneObject("Mark", field);
            made.Add(new Rect { SizeDelta = new(width, 13), Pivot = new(0, 0.2f) });
            return made.Add(new Image { Color = color, CatchesPointer = false });
        }
    }

    /// <summary>A window on a list of rows; put them below the content.</summary>
    public static (ScrollView View, SceneObject Content) list(SceneObject parent, Rect rect, Vector2 cell, int columns = 1)
    {
        var made = picture(parent, InterfaceSprites.well, rect).Object;
        made.Name = "List";
        var view = new SceneObject("View", made);
        view.Add(Rect.Fill(1.5f));
        var content = new SceneObject("Content", view);
        var all = content.Add(Rect.At(new(0, 1), 0, 0, 0, 0));
        content.Add(new ListLayout { Cell = cell, Columns = columns, Spacing = new(2), Margin = 3 });
        return (view.Add(new ScrollView { Content = all, Bar = scrollBar(view, new(5, -4)) }), content);
    }

    /// <summary>Along the right edge, as wide as the size says; its height is added to that of the view.</summary>
    public static Rect scrollBar(SceneObject view, Vector2 size)
    {
        var track = new SceneObject("Bar", view);
        track.Add(new Rect { AnchorMin = new(1, 0), AnchorMax = Vector2.One, Pivot = new(1, 0.5f), SizeDelta = size });
        return picture(track, InterfaceSprites.scrollHandle, Rect.Fill()).Rect;
    }
}
