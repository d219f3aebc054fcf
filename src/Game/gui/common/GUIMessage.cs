namespace app.gui;

/// <summary>
/// What somebody says, page after page, typed out letter by letter; or, as a mini window, one text at once. Play goes on behind it, but nobody
/// fights while he talks.
/// </summary>
[Runs(Phase.Windows)]
public sealed class GUIMessage : Component
{
    const int Order = 5;
    const string PageSeparator = "\n\n";
    const float ScaleFrames = 10, LetterFrames = 6;

    Tween? tween;
    bool isOpen, clicked;
    string[] pages = [];
    int pageIndex, charCount;
    float typeTimer;
    Action<bool>? onClosed;
    Func<bool>? closeCondition;

    public required Label Text { get; init; }
    public Label? Title { get; init; }
    public required SceneObject Window { get; init; }

    /// <summary>Shown when there is more, or nothing but the end.</summary>
    public SceneObject? More { get; init; }
    public bool MiniMode { get; init; }

    /// <summary>Shows a text. It tells whether the player closed it or the condition did.</summary>
    public void setup(string text, string title, Action<bool>? onClosed = null, Func<bool>? closeCondition = null)
    {
        Object.Active = true;
        (pageIndex, charCount, clicked, isOpen) = (0, 0, false, true);
        pages = text.Split(PageSeparator);
        if (MiniMode) showPage(text, int.MaxValue);
        else showPage(pages[0], 0);
        if (Title != null) Title.Text = title;
        (this.onClosed, this.closeCondition) = (onClosed, closeCondition);
        Window.LocalScale = MiniMode ? new(0, 1, 1) : new(1, 0, 1);
        scale(1);
        SEManager.Instance?.RequestSE(SE.boxOpens);
        if (InteractableManager.Instance is { } near) near.isTalking = true;
    }

    public void finish(bool byPlayer)
    {
        AppInput.select(null, true);
        isOpen = false;
        scale(0).OnComplete(() => Object.Active = false);
        onClosed?.Invoke(byPlayer);
    }

    public void forceClose()
    {
        AppInput.select(null, true);
        tween?.Kill();
        isOpen = false;
        Object.Active = false;
        onClosed?.Invoke(false);
    }

    protected override void OnCreate()
    {
        if (Window.Get<Button>() is { } panel) panel.Clicked += () => clicked = true;
    }

    protected override void OnHide() => AppInput.Instance?.awaitRelease(); // whoever turned the last page does not strike

    protected override void OnUpdate()
    {
        AppInput.Instance?.addMask(InputButton.All);
        if (InteractableManager.Instance is { } near) near.isTalking = true;
        if (!isOpen) return;
        if (closeCondition?.Invoke() == true)
        {
            finish(false);
            return;
        }
        if (!MiniMode) type();
        if (!clicked && AppInput.Instance is not { isSubmit: true }) return;
        if (MiniMode && tween is { IsPlaying: true }) return;
        clicked = false;
        turn();
    }

    void type()
    {
        if (charCount >= pages[pageIndex].Length) return;
        typeTimer += DeltaTimeController.global;
        if (typeTimer < LetterFrames) return;
        typeTimer -= LetterFrames;
        showPage(pages[pageIndex], charCount + 1);
    }

    /// <summary>Completes the page, or goes to the next one.</summary>
    void turn()
    {
        if (MiniMode) finish(true);
        else if (charCount < pages[pageIndex].Length) showPage(pages[pageIndex], pages[pageIndex].Length);
        else if (++pageIndex < pages.Length) showPage(pages[pageIndex], 0);
        else finish(true);
    }

    void showPage(string page, int letters)
    {
        charCount = letters;
        (Text.Text, Text.Reached) = (page, letters);
        if (More != null) More.Active = letters >= page.Length;
    }

    Tween scale(float to)
    {
        tween?.Kill();
        return tween = (MiniMode ? Window.TweenScaleX(to, ScaleFrames) : Window.TweenScaleY(to, ScaleFrames)).SetCurve(Curve.InSine);
    }

    /// <summary>At the foot of the screen, with the face and the name of who speaks.</summary>
    public static GUIMessage add(SceneObject parent)
    {
        var (canvas, window) = open(parent, "Message", Grid.bottom(0, 14, 500, 92));
        Widgets.picture(window, InterfaceSprites.lamplight, Grid.top(0, 4, 480, 60)).CatchesPointer = false;
        var title = Widgets.sign(window, "", -104);
        var text = Widgets.label(window, "", Grid.topLeft(24, 18, 456, 64), 11);
        text.Rise = 1;
        var more = Widgets.key(window, "AttackA", Grid.bottomRight(12, 6, 18, 19));
        return canvas.Add(new GUIMessage { Text = text, Title = title, Window = window, More = more.Object });
    }

    public static GUIMessage addMini(SceneObject parent)
    {
        var (canvas, window) = open(parent, "MessageMini", Grid.bottom(0, 14, 320, 44));
        var text = Widgets.label(window, "", Grid.middle(0, 0, 296, 34), 11, TextAlign.Center);
        return canvas.Add(new GUIMessage { Text = text, Window = window, MiniMode = true });
    }

    static (SceneObject Canvas, SceneObject Window) open(SceneObject parent, string name, Rect place)
    {
        var canvas = new SceneObject(name, parent) { Active = false };
        canvas.Add(new Canvas { Order = Order });
        var window = Widgets.panel(canvas, place);
        window.Add(new Button { Colors = Widgets.plain, CanBeSelected = false });
        return (canvas, window);
    }
}
