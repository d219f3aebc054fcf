using app.gui;

namespace app;

/// <summary>How people talk, and how the game asks: a speaker at the screen's foot, questions in its middle.</summary>
static class TalkLook
{
    public static SceneObject build()
    {
        var (scene, canvas) = open("Message");
        var window = Widgets.window(canvas, Grid.bottom(0, 14, 500, 92));
        Widgets.picture(window, InterfaceSprites.lamplight, Grid.top(0, 4, 480, 60));
        Widgets.portrait(window, NPCId.Riz, Grid.bottomLeft(12, 10, 78, 82), 2);
        Widgets.sign(window, TextTable.getNPCName(0), -104);
        string page = TextTable.getMessage(ScenarioMessageId.Earthia_Luna_04).Split("\n\n")[^1];
        Widgets.label(window, page, Grid.topLeft(104, 18, 376, 64), 11).Rise = 1;
        Widgets.picture(window, InterfaceSprites.more, Grid.bottomRight(14, 10, 0, 0)).SetNativeSize();
        Widgets.key(window, "AttackA", Grid.bottomRight(32, 6, 18, 19));
        canvas.Active = true;
        return scene;
    }

    public static SceneObject buildQuestion() =>
        ask(ScenarioMessageId.Cursed_TreasureBox, ThingSprites.chests[2], 1, SystemText.Yes, SystemText.No);

    public static SceneObject buildChoice() => ask(ScenarioMessageId.System_Privacy_Policy, IconSprites.experience[0], 2, SystemText.Agree,
        SystemText.Decline, SystemText.ReadFirst);

    /// <summary>What it is about stands over the question. The answer that changes nothing is chosen at first.</summary>
    static SceneObject ask(ScenarioMessageId question, SpriteId about, int chosen, params SystemText[] answers)
    {
        var (scene, canvas) = open("MessageBox");
        Widgets.dusk(canvas);
        float width = answers.Length * 112 + 44;
        var window = Widgets.window(canvas, Grid.middle(0, 0, width, 120));
        Widgets.picture(window, InterfaceSprites.lamplight, Grid.top(0, 4, width - 10, 76));
        var frame = Widgets.picture(window, InterfaceSprites.portrait, Grid.top(0, -30, 50, 50)).Object;
        Widgets.picture(frame, about, Grid.middle(0, 0, 0, 0)).SetNativeSize();
        var written = Widgets.label(window, TextTable.getMessage(question), Grid.top(0, 30, width - 36, 60), 11, TextAlign.Center);
        Widgets.balance(written);
        float high = MathF.Ceiling(written.Layout.Height / Grid.Pixel / 2) * 2;
        written.Rect.SizeDelta = written.Rect.SizeDelta with { Y = high * Grid.Pixel };
        window.Get<Rect>()!.SizeDelta = new(width * Grid.Pixel, (high + 88) * Grid.Pixel);
        for (int i = 0; i < answers.Length; i++)
        {
            float x = (i - (answers.Length - 1) / 2f) * 112;
            var button = Widgets.button(window, TextTable.getSystem(answers[i]), Grid.bottom(x, 16, 102, 26));
            if (i == chosen) button.Object.Add<ChosenAtFirst>();
        }
        Widgets.selectionLight(canvas);
        canvas.Active = true;
        return scene;
    }

    static (SceneObject Scene, SceneObject Canvas) open(string name)
    {
        var scene = DuelScene.build();
        var canvas = Widgets.canvas(name);
        canvas.SetParent(scene, false);
        return (scene, canvas);
    }
}
