namespace app.gui;

/// <summary>Fills the label beside it from the texts of the game.</summary>
public sealed class AppText : Component
{
    public TextMode TextMode { get; init; }

    /// <summary>The row, where the table is that of the messages.</summary>
    public ScenarioMessageId MessageID { get; init; }

    /// <summary>The row in the other tables.</summary>
    public int ID { get; init; }

    /// <summary>An empty line before the text and one behind it.</summary>
    public bool AddSpacing { get; init; }

    /// <summary>Follows the language while it is on the screen.</summary>
    public bool AutoUpdate { get; init; }

    /// <summary>A label of a screen.</summary>
    public static AppText of(SystemText id) => new() { TextMode = TextMode.System, ID = (int)id, AutoUpdate = true };

    public string getText() => TextMode switch
    {
        TextMode.Message => TextTable.getMessage(MessageID),
        TextMode.System => TextTable.getSystem(ID),
        TextMode.NPC => TextTable.getNPCName(ID),
        _ => "",
    };

    public void refreshText()
    {
        if (Object.Get<Label>() is { } label) label.Text = AddSpacing ? $"\n{getText()}\n" : getText();
    }

    protected override void OnStart()
    {
        if (AutoUpdate) Watch(() => TextTable.language, _ => refreshText());
        else refreshText();
    }
}
