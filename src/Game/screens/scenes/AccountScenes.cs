using app.gui;

namespace app;

/// <summary>Where the accounts of the backend are tried, and the games that it keeps. They lead to each other, and nothing else leads here.</summary>
public static class AccountScenes
{
    public static SceneObject buildLogin()
    {
        var (scene, panel) = begin("Loginsignin");
        var login = scene.Add(new Loginsignin
        {
            UserName = Widgets.textField(panel, Grid.top(0, 40, 240, 26), "", 20), PassWord = Widgets.textField(panel, Grid.top(0, 76, 240, 26), "", 20),
            Debug_Text = Widgets.label(panel, "", Grid.bottom(0, 16, 300, 30), Inks.Small, TextAlign.Center),
        });
        login.Debug_Text.IsPlain = login.PassWord.IsPassword = true;
        Widgets.button(panel, "Log in", Grid.top(-62, 114, 114, 26)).onClicked = login.Login;
        Widgets.button(panel, "Sign up", Grid.top(62, 114, 114, 26)).onClicked = login.Signin;
        return scene;
    }

    public static SceneObject buildLogOut()
    {
        var (scene, panel) = begin("LogOut");
        var transfer = scene.Add(new GUISaveTransfer
        {
            GUID_Input = Widgets.textField(panel, Grid.top(0, 40, 300, 26), "", 36), Result = Widgets.label(panel, "", Grid.top(0, 104, 300, 16), Inks.Small, TextAlign.Center),
            CloudSaveMB = GUIScreen.add<GUIMessageBox>(scene),
        });
        Widgets.button(panel, TextTable.getSystem(SystemText.StoreGame), Grid.top(-77, 74, 146, 26)).onClicked = transfer.upload;
        Widgets.button(panel, TextTable.getSystem(SystemText.RestoreGame), Grid.top(77, 74, 146, 26)).onClicked = transfer.download;
        Widgets.button(panel, "Log out", Grid.bottom(0, 16, 114, 26)).onClicked = scene.Add<Logout>().Logout_user;
        return scene;
    }

    static (SceneObject Scene, SceneObject Panel) begin(string name)
    {
        var scene = new SceneObject(name); // its questions have canvases of their own
        scene.Add<AppInput>();
        var canvas = Widgets.canvas("Panel");
        canvas.SetParent(scene, false);
        canvas.Active = true;
        var panel = Widgets.panel(canvas, Grid.middle(0, 0, 340, 200));
        var user = Widgets.label(panel, "", Grid.top(0, 14, 300, 16), Inks.Small, TextAlign.Center);
        user.IsPlain = true;
        scene.Add(new GetCurrentUser { CurrentUser_Text = user });
        Widgets.cursor(canvas);
        return (scene, panel);
    }
}
