/*
 * Logs at the start who is logged in, and on request ends that login and goes back to the login
 * scene.
 */
namespace app.gui;

/// <summary>Lets the player out again.</summary>
public sealed class Logout : Component
{
    static IBackend backend => World.Current.Services.Backend;

    protected override void OnStart() =>
        DebugLog.log(backend.CurrentUser is { } user ? $"ログイン中のユーザー: {user}" : "未ログインまたは取得に失敗");

    public void Logout_user() => Run(async () =>
    {
        // After a fault the scene stays, so the player can try again.
        if (await backend.LogOut() is { } fault)
        {
            DebugLog.log($"ログアウトに失敗: {fault}");
            return;
        }
        DebugLog.log("ログアウトに成功");
        World.Load(AccountScenes.buildLogin);
    });
}
