namespace app.gui;

/// <summary>Shows the language in a list and changes it for good.</summary>
public sealed class GUILanguageSelect : Component
{
    public required DropDown Target { get; init; }

    /// <summary>The list shows the stored language; whatever was chosen before that doesn't count.</summary>
    bool initialized;

    protected override void OnStart() => Watch(() => Target.Index, choose);

    protected override void OnUpdate()
    {
        if (initialized || SystemManager.Instance is not { isReady: true }) return;
        initialized = true;
        if (Target.Options.Count == 0) Target.SetOptions([.. Enumerable.Range(0, (int)Language.Maxmum).Select(TextTable.getLanguageName)]);
        Target.SetQuietly(TextTable.language);
    }

    void choose(int language)
    {
        if (!initialized || language == TextTable.language) return;
        TextTable.language = language;
        SystemManager.Instance?.requestSave();
    }
}
