namespace app.gui;

/// <summary>Shows the language in a list of those that can be read here, and changes it for good.</summary>
public sealed class GUILanguageSelect : Component
{
    public required DropDown Target { get; init; }

    /// <summary>The list shows the stored language; whatever was chosen before that doesn't count.</summary>
    bool initialized;
    Language[] languages = [];

    protected override void OnStart()
    {
        fill();
        Watch(() => Target.Index, choose);
    }

    protected override void OnUpdate() => fill();

    void fill()
    {
        if (initialized || SystemManager.Instance is not { isLoadCompleted: true }) return;
        initialized = true;
        languages = [.. Enumerable.Range(0, (int)Language.Maxmum).Select(static language => (Language)language).Where(language => TextTable.hasLetters(language))];
        Target.SetOptions([.. languages.Select(static language => TextTable.getLanguageName((int)language))]);
        Target.SetQuietly(Array.IndexOf(languages, (Language)TextTable.language));
    }

    void choose(int row)
    {
        if (!initialized || (int)languages[row] is var language && language == TextTable.language) return;
        TextTable.language = language;
        SystemManager.Instance?.requestSaveOf(game => game.language = (byte)language);
    }
}
