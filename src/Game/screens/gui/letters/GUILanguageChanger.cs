namespace app.gui;

/// <summary>Shows the variant of a piece of interface that belongs to the language, such as a picture with writing in it.</summary>
public sealed class GUILanguageChanger : Component
{
    /// <summary>By <see cref="Language"/>. A language without a variant sees the English one.</summary>
    public required SceneObject[] Data { get; init; }

    protected override void OnStart() => Watch(() => TextTable.language, show);

    void show(int language)
    {
        int shown = language < Data.Length ? language : (int)Language.English;
        for (int i = 0; i < Data.Length; i++) Data[i].Active = i == shown;
    }
}
