/*
 * Takes a new account through sign-in, a refused second sign-in, a wrong and a right password and
 * the logout, on a world whose services keep their data in a fresh folder.
 */
using app.gui;

public class AccountTests
{
    readonly World world = new() { Services = new Services(Directory.CreateTempSubdirectory().FullName) };

    [Fact]
    public void An_account_opens_with_its_own_word_alone()
    {
        world.Load(AccountScenes.buildLogin);
        world.Step(0);
        var login = world.Scene!.Get<Loginsignin>()!;
        (login.UserName.Text, login.PassWord.Text) = ("Wick", "soup");
        login.Signin();
        until(() => login.Debug_Text.Text == "新規登録に成功");
        login.Signin();
        until(() => login.Debug_Text.Text == "新規登録に失敗: The name is taken.");
        login.PassWord.Text = "tea";
        login.Login();
        until(() => login.Debug_Text.Text == "ログインに失敗: The name or the password is wrong.");
        login.PassWord.Text = "soup";
        login.Login();
        until(() => world.Scene!.Name == "LogOut");
        world.Scene!.Get<Logout>()!.Logout_user();
        until(() => world.Scene!.Name == "Loginsignin");
        Assert.Null(world.Services.Backend.CurrentUser);
    }

    /// <summary>
    /// The answers arrive in the background, so the world is stepped without letting game time pass
    /// until the condition holds, for at most five real seconds.
    /// </summary>
    void until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() => { world.Step(0); return condition(); }, 5000));
}
