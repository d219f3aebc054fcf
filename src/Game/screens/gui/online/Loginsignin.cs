/*
 * Passes the typed name and password to the backend and shows the outcome in the label and the
 * log. The backend answers with a fault, or with null when all went well. A login then loads the
 * scene for logging out, while signing up stays here.
 */
namespace app.gui;

/// <summary>Signs players up with the backend, and lets them in. What they type goes nowhere else.</summary>
public sealed class Loginsignin : Component
{
    public required TextField UserName { get; init; }
    public required TextField PassWord { get; init; }
    public required Label Debug_Text { get; init; }

    static IBackend backend => World.Current.Services.Backend;

    public void Login() => Run(async () =>
    {
        if (await backend.LogIn(UserName.Text, PassWord.Text) is { } fault) showResult($"ログインに失敗: {fault}");
        else
        {
            DebugLog.log("ログインに成功！");
            Debug_Text.Text = "ログインに成功";
            World.Load(AccountScenes.buildLogOut);
        }
    });

    /// <summary>
    /// Success and failure take the same way through showResult, as no scene follows.
    /// </summary>
    public void Signin() => Run(async () =>
        showResult(await backend.SignUp(UserName.Text, PassWord.Text) is { } fault ? $"新規登録に失敗: {fault}" : "新規登録に成功"));

    void showResult(string result)
    {
        DebugLog.log(result);
        Debug_Text.Text = result;
    }
}
