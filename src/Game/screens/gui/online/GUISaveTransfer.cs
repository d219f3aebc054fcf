namespace app.gui;

/// <summary>Hands the game over to the backend under a code, and takes one back by its code. One's own stands there at first.</summary>
public sealed class GUISaveTransfer : Component
{
    readonly SaveTransfer transfer = new();

    public required TextField GUID_Input { get; init; }
    public required Label Result { get; init; }
    public required GUIMessageBox CloudSaveMB { get; init; }

    string key => GUID_Input.Text.Trim();

    protected override void OnStart() => GUID_Input.Text = GameData.current.userId;

    public void upload() => Run(async () => Result.Text = await transfer.uploadAsync(Lifetime, key) ? "Stored." : "Not stored.");

    public void download() => Run(async () =>
    {
        var (asks, succeeded, failed) = key == GameData.current.userId
            ? (ScenarioMessageId.RestoreFile, ScenarioMessageId.RestoreSuccess, ScenarioMessageId.RestoreFail)
            : (ScenarioMessageId.FetchFile, ScenarioMessageId.FetchSuccess, ScenarioMessageId.FetchFail);
        if (!await CloudSaveMB.confirm(TextTable.getMessage(asks), null, Lifetime)) return;
        bool isBack = await transfer.downloadAsync(key, Lifetime);
        await CloudSaveMB.tell(TextTable.getMessage(isBack ? succeeded : failed), null, Lifetime);
        if (!isBack) return;
        SystemManager.current.loadConfing(); // the old settings would be written over them with the next change
        SystemManager.current.loadTitle();
    });
}
