namespace app.gui;

/// <summary>Asks the player something, or tells him. Whoever opens it closes it.</summary>
public sealed class GUIMessageBox : Component
{
    public string text { get; set; } = "";

    public void register(Action onOK) { }
    public void register(Action onYes, Action onNo) { }

    public Task showOK(CancellationToken cancel) => Task.CompletedTask;
    public Task<MessageBoxResult> showYesNo(CancellationToken cancel) => Task.FromResult(MessageBoxResult.No);
    public Task closeAsync(CancellationToken cancel) => Task.CompletedTask;
}
