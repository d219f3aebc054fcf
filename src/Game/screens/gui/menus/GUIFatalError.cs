namespace app.gui;

/// <summary>Tells the player what went wrong, what he can do, and where. The game goes no further from here.</summary>
public sealed class GUIFatalError : Component
{
    public required Label Advice { get; init; }
    public required Label FatalError { get; init; }

    protected override void OnStart() => (Advice.Text, FatalError.Text) = (TextTable.getMessage(app.FatalError.advice), app.FatalError.lastError);
}
