/*
 * Shows a title and a text over the dimmed screen until its one button closes it. The caller
 * passes both to setup, which keeps them in fields for build to read and then opens the screen.
 */
namespace app.gui;

/// <summary>Tells all about one effect of a thing.</summary>
public sealed class GUItemDetailWindow : GUIScreen
{
    string title = "", detail = "";

    protected override bool pausesGame => false;

    public void setup(string title, string detail)
    {
        (this.title, this.detail) = (title, detail);
        open();
    }

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var text = Widgets.label(layout, detail, Grid.middle(0, 0, 260, 0), Inks.Body, TextAlign.Center);
        Widgets.balanceLines(text);
        // The window's height depends on the wrapped text, so the text is made and measured first
        // and moved into the window afterwards. Rounding up to an even number turns 31 into 32,
        // and the window is then 124 high.
        float height = MathF.Ceiling(text.Layout.Height / Grid.Pixel / 2) * 2;
        var window = Widgets.window(layout, Grid.middle(0, 0, 300, height + 92), title);
        text.Object.SetParent(window);
        (text.Rect.SizeDelta, text.Rect.AnchoredPosition) = (text.Rect.SizeDelta with { Y = height * Grid.Pixel }, new(0, 10 * Grid.Pixel));
        var exit = Widgets.button(window, TextTable.getSystem(SystemText.Close), Grid.bottom(0, 14, 110, 26));
        exit.onClicked = close;
        focus.setDefault(exit);
    }
}
