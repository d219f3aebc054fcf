/*
 * Shows one message under a title, in a window that can be rolled. The caller names both through
 * open, which keeps them in fields before the screen opens, because build reads them from there.
 */
namespace app.gui;

/// <summary>A text of many lines in a window, rolled by the keys, the wheel or the finger.</summary>
public sealed class GUILongText : GUIScreen
{
    const float Width = 440, High = 290, RollUnits = 3;

    ScrollView view = null!;
    SystemText name;
    ScenarioMessageId text;

    protected override bool pausesGame => false;

    public void open(SystemText name, ScenarioMessageId text)
    {
        (this.name, this.text) = (name, text);
        open();
    }

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var window = Widgets.window(Widgets.stage(layout), Grid.middle(0, 6, Width, High), TextTable.getSystem(name));
        var room = new SceneObject("View", window);
        room.Add(Grid.top(0, 20, Width - 36, High - 66));
        room.Add(new Image { Alpha = 0 });
        var content = Widgets.label(room, TextTable.getMessage(text), Grid.topLeft(0, 0, Width - 50, 0), Inks.Body);
        // The label is made with no height, so it gets that of its wrapped text and a little room
        // below the last line.
        content.Rect.SizeDelta = content.Rect.SizeDelta with { Y = content.Layout.Height + Inks.Body };
        view = room.Add(new ScrollView { Content = content.Rect, Bar = Widgets.scrollBar(room, new(5, 0)) });
        var exit = Widgets.button(window, TextTable.getSystem(SystemText.Close), Grid.bottom(0, 12, 130, 26));
        exit.onClicked = close;
        focus.setDefault(exit);
    }

    /// <summary>
    /// Pushing up makes the offset smaller: a full push takes 3 from it in each update.
    /// </summary>
    protected override void update() => view.Offset += new Vector2(0, -World.Devices.Move.Y * RollUnits);
}
