using app.debug;
using app.gui;

namespace app;

/// <summary>Every control of the interface, for those who work on it and for the runs that use them.</summary>
public static class ControlsScene
{
    static readonly string[] samples =
    [
        "左！……昨日は、<color=cyan>左</color>だったの。",
        "Left! It was <color=cyan>left</color> yesterday.",
        "左邊！……昨天是<color=cyan>左邊</color>。",
        "왼쪽! ...어제는 <color=cyan>왼쪽</color>이었어.",
    ];

    public static SceneObject build()
    {
        var scene = Widgets.canvas("Controls");
        scene.Add<AppInput>();
        var panel = Widgets.panel(scene, Rect.Fill(10));
        addSettings(panel);
        addList(panel);
        addFills(panel);
        addLetters(panel);
        addLocked(panel);
        foreach (var (sprite, place) in new[] { (InterfaceSprites.star, 0), (InterfaceSprites.gem, 24), (InterfaceSprites.orb, 48) })
            Widgets.picture(panel, sprite, corner(180 + place, -232, 0, 0)).SetNativeSize();
        Widgets.cursor(scene);
        return scene;
    }

    static void addSettings(SceneObject panel)
    {
        var count = Widgets.label(panel, "0", corner(70, -14, 50, 20));
        var button = Widgets.button(panel, "Light it", corner(12, -12, 50, 20));
        button.Clicked += () => count.Text = (int.Parse(count.Text) + 1).ToString();
        Widgets.button(panel, "はい", corner(12, -36, 50, 20));
        Widgets.button(panel, "아니요", corner(66, -36, 50, 20)).Interactable = false;
        Widgets.toggle(panel, "Thirty pictures", corner(12, -62, 110, 18), true);
        var volume = Widgets.slider(panel, corner(12, -90, 104, 7), 0, 10, 4);
        var field = Widgets.textField(panel, corner(12, -108, 104, 20), "Wick", 12);
        var texts = samples.Select(sample => Widgets.label(panel, sample, corner(12, -162, 150, 80), 12)).ToArray();
        foreach (var text in texts) text.Rise = 1;
        panel.Add(new GUILanguageChanger { Data = [.. texts.Select(static text => text.Object)] });
        var language = Widgets.dropDown(panel, corner(12, -134, 104, 18), []);
        language.Object.Add(new GUILanguageSelect { Target = language });
        GUINumberEdit.add(panel, corner(180, -200, 130, 22)).setup(0, 3, "Lamps", null);
        RunState.offer("clicks", () => count.Text);
        RunState.offer("volume", () => MathF.Round(volume.Value));
        RunState.offer("name", () => field.Text);
    }

    static void addList(SceneObject panel)
    {
        var (view, rows) = Widgets.list(panel, corner(180, -12, 120, 150), new(104, 22));
        for (int i = 0; i < 20; i++) Widgets.button(rows, $"Row {i + 1}", new Rect());
        RunState.offer("scrolled", () => view.Offset.Y);
    }

    static void addFills(SceneObject panel)
    {
        FillKind[] ways = [FillKind.FromLeft, FillKind.FromRight, FillKind.FromBottom, FillKind.FromTop];
        for (int i = 0; i < ways.Length; i++)
        {
            var slot = Widgets.picture(panel, InterfaceSprites.slots[i], corner(320 + i * 40, -12, 36, 36));
            var gauge = Widgets.picture(slot.Object, InterfaceSprites.gauge, Rect.Fill(4));
            (gauge.Fill, gauge.FillAmount, gauge.Color) = (FillKind.Clockwise, 0.3f + i * 0.2f, new(1, 1, 1, 0.6f));
            var bar = Widgets.picture(panel, InterfaceSprites.goldFill, corner(320 + i * 40, -54, 36, 10));
            (bar.Fill, bar.FillAmount, bar.Hue) = (ways[i], 0.6f, i * 0.25f);
        }
    }

    static void addLetters(SceneObject panel)
    {
        Widgets.textField(panel, corner(320, -72, 156, 20), "lantern").IsPassword = true;
        var letter = Widgets.textField(panel, corner(320, -98, 156, 60),
            "Dear Mira,\nthe lamp in the old mill burns again. I have seen it from the hill, twice, and nobody believes me.");
        letter.HasLines = true;
        RunState.offer("letter", () => letter.Text.Length);
    }

    /// <summary>A group that takes no input.</summary>
    static void addLocked(SceneObject panel)
    {
        var off = new SceneObject("Off", panel);
        off.Add(corner(180, -176, 300, 70));
        off.Add(new CanvasGroup { Interactable = false, Alpha = 0.8f });
        Widgets.button(off, "Not now", corner(0, 0, 60, 20));
        Widgets.toggle(off, "Locked", corner(70, -1, 70, 18));
        Widgets.slider(off, corner(150, -7, 100, 7), 0, 1, 0.5f);
        Widgets.textField(off, corner(0, -26, 120, 20), "Nobody writes here");
        Widgets.dropDown(off, corner(130, -27, 120, 18), ["Nobody chooses"]);
    }

    static Rect corner(float x, float y, float width, float height) => Rect.At(new(0, 1), x, y, width, height);
}
