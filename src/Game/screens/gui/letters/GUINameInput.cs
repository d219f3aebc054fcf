/*
 * Edits a copy of a field's text with on-screen keys and hands it back at the end. The static open
 * picks the board and loads the copy; build lays out the keys of the current page, and each key
 * sends its result through write, which keeps the text and shows its end. Turning the page
 * rebuilds the board, while text and page live on in fields.
 */
using System.Globalization;

namespace app.gui;

/// <summary>Writes a text without a keyboard: letter by letter from a board.</summary>
public sealed class GUINameInput : GUIScreen
{
    const int Columns = 14;
    const int MostSeen = 64;
    const float Cell = 27;

    Label shown = null!;
    ButtonControl eraser = null!;
    string text = "";
    int page;

    public TextField? Input { get; private set; }

    /// <summary>For a field that was opened by a gamepad.</summary>
    public static void open(TextField field)
    {
        var parent = field.Object.GetAbove<Canvas>()!.Object.Parent;
        // A board found under the same parent is used again, so field, text and page are all set
        // anew before it opens.
        var board = parent?.GetBelow<GUINameInput>(true) ?? add<GUINameInput>(parent);
        (board.Input, board.text, board.page) = (field, field.Text, 0);
        board.open();
    }

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        var pages = Letters.of(TextTable.language);
        Widgets.dusk(layout);
        var window = Widgets.window(Widgets.stage(layout), Grid.middle(0, 0, Columns * Cell + 28, 268));
        var well = Widgets.picture(window, InterfaceSprites.textField[1], Grid.top(0, 14, 240, 30)).Object;
        shown = Widgets.label(well, "", Rect.Fill(3), Inks.Large, TextAlign.Center);
        (shown.IsPlain, shown.Wraps) = (true, false);
        // Needs the label made above, and brings the text back after a page turn has rebuilt the
        // board.
        write(text);
        // The button bears the first letter of the page it leads to.
        if (pages.Length > 1) Widgets.button(window, $"{pages[(page + 1) % pages.Length][0]}", Grid.bottomLeft(14, 12, 60, 26)).onClicked = turn;
        string letters = pages[page] + (Input is { HasLines: true } ? " " : ""); // a letter has words
        for (int i = 0; i < letters.Length; i++)
        {
            // A local of its own for each key: the handler runs later, when i has already passed
            // the end.
            char letter = letters[i];
            // Rows fill from the left: with 14 columns, letter 14 starts the second row at 14
            // across and 81 down.
            var key = Widgets.button(window, $"{letter}", Grid.topLeft(14 + i % Columns * Cell, 54 + i / Columns * Cell, Cell - 2, Cell - 2));
            key.onClicked = () => write(textWith(letter));
            if (i == 0) focus.setDefault(key);
        }
        eraser = Widgets.button(window, "", Grid.bottom(0, 12, 60, 26));
        eraser.onClicked = erase;
        Widgets.picture(eraser.Object, InterfaceSprites.arrows[2], Grid.middle(0, 0, 0, 0)).SetNativeSize();
        var done = Widgets.button(window, TextTable.getSystem(SystemText.OK), Grid.bottomRight(14, 12, 90, 26));
        done.onClicked = finish;
        Widgets.hints(layout, 16, 5, ("AttackB", TextTable.getSystem(SystemText.Erase)), ("Pause", TextTable.getSystem(SystemText.OK)));
    }

    protected override void update()
    {
        if (AppInput.Instance is { isPause: true, isCancel: false }) finish(); // Escape is both, and only takes a letter back
    }

    /// <summary>The last letter goes first. One press too many closes nothing, unless there was no text before.</summary>
    protected override void back()
    {
        if (text == "" && Input is { Text: "" }) finish();
        else eraser.clickEvent();
    }

    string textWith(char letter)
    {
        string longer = letter is >= 'ㄱ' and <= 'ㅣ' ? Hangul.add(text, letter) : text + letter;
        // The limit counts whole characters after the letter is joined on, so one that merges into
        // the last syllable can still fit. A result beyond it leaves the text as it was; a limit
        // of 0 means none.
        return Input is { Limit: > 0 and var most } && longer.EnumerateRunes().Count() > most ? text : longer;
    }

    /// <summary>Of a long text its end is seen, where one writes.</summary>
    void write(string now)
    {
        text = now;
        string line = now[(now.LastIndexOf('\n') + 1)..];
        // Cutting to 64 first bounds how often the loop below has to measure.
        shown.Text = line[Math.Max(line.Length - MostSeen, 0)..];
        while (shown.Layout.Width > shown.Rect.Size.X) shown.Text = shown.Text[StringInfo.GetNextTextElementLength(shown.Text)..];
    }

    void erase() => write(string.Concat(text.EnumerateRunes().SkipLast(1))); // a rare letter takes two places

    void turn()
    {
        page = (page + 1) % Letters.of(TextTable.language).Length;
        rebuild();
    }

    /// <summary>
    /// The field gets the text only here; until then it holds the old one, which back looks at.
    /// </summary>
    void finish()
    {
        close();
        Input?.Write(text);
    }
}
