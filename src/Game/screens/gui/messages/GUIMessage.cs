namespace app.gui;

/// <summary>
/// What somebody says, page after page, typed out letter by letter; or, as a mini window, one text at once. Play goes on behind it, but nobody
/// fights while he talks.
/// </summary>
[Runs(Phase.Windows)]
public sealed partial class GUIMessage : Component
{
    const int Order = 5;
    const string pageSeparator = "\n\n";
    const float ScaleFrames = 10, SyllableFrames = 6, LetterFrames = 2;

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

    /// <summary>Shown when the page is complete, and when another one follows.</summary>
    public SceneObject? Key { get; init; }
    public SceneObject? More { get; init; }
    public bool MiniMode { get; init; }

    /// <summary>Shows a text. It tells whether the player closed it or the condition did.</summary>
    public void setup(string text, string title, Action<bool>? onClosed = null, Func<bool>? closeCondition = null)
    {
        Object.Active = true;
        (pageIndex, charCount, clicked, isOpen) = (0, 0, false, true);
        showSpeaker(title);
        pages = MiniMode ? [text] : splitPages(text);
        showPage(pages[0], MiniMode ? text.Length : 0);
        (this.onClosed, this.closeCondition) = (onClosed, closeCondition);
        Window.LocalScale = MiniMode ? new(0, 1, 1) : new(1, 0, 1);
        scale(1);
        SEManager.Instance?.RequestSE(SE.boxOpens);
        if (InteractableManager.Instance is { } near) near.isTalking = true;
    }

    public void finish(bool byPlayer)
    {
        AppInput.select(null, true);
        scale(0).OnComplete(() => Object.Active = false);
        end(byPlayer);
    }

    public void forceClose()
    {
        AppInput.select(null, true);
        tween?.Kill();
        Object.Active = false;
        end(false);
    }

    void end(bool byPlayer)
    {
        if (!isOpen) return; // whoever opened it has been told
        isOpen = false;
        onClosed?.Invoke(byPlayer);
    }

    protected override void OnCreate()
    {
        if (Window.Get<Button>() is { } panel) panel.Clicked += () => clicked = true;
    }

    /// <summary>Whoever turned the last page does not strike, and what the talk has opened hears all its keys.</summary>
    protected override void OnHide()
    {
        AppInput.Instance?.awaitRelease();
        AppInput.Instance?.subMask(InputButton.All); // a menu holds on to the mask
    }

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
        if (!MiniMode)
        {
            type();
            moveLips();
        }
        if (!clicked && AppInput.Instance is not { isSubmit: true }) return;
        if (MiniMode && tween is { IsPlaying: true }) return;
        clicked = false;
        turn();
    }

    void type()
    {
        if (charCount >= pages[pageIndex].Length) return;
        float frames = TextTable.language == (int)Language.English ? LetterFrames : SyllableFrames; // one letter says less than a syllable
        typeTimer += DeltaTimeController.global;
        if (typeTimer < frames) return;
        typeTimer -= frames;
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
        if (letters == 0) fillLastLine(page);
        (charCount, Text.Text, Text.Reached) = (letters, page, letters);
        if (Key == null || More == null) return;
        Key.Active = letters >= page.Length;
        More.Active = Key.Active && pageIndex + 1 < pages.Length;
    }

    Tween scale(float to)
    {
        tween?.Kill();
        return tween = (MiniMode ? Window.TweenScaleX(to, ScaleFrames) : Window.TweenScaleY(to, ScaleFrames)).SetCurve(Curve.InSine);
    }
}
