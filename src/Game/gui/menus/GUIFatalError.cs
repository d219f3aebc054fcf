namespace app.gui;

/// <summary>Tells the player what went wrong with the saves. The game goes no further from here.</summary>
public sealed class GUIFatalError : Component
{
    public required Label FatalError { get; init; }

    protected override void OnStart() => FatalError.Text = SaveFileStore.lastError;
}
