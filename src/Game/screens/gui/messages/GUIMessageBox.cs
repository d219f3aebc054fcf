namespace app.gui;

/// <summary>
/// Asks the player something, or tells him. Either <see cref="register"/> what the answers do and open it, or await one of the show operations.
/// The caller that opens it has to close it, unless it closes itself.
/// </summary>
public sealed class GUIMessageBox : GUIScreen
{
    const float ScaleFrames = 6, HoldFrames = 10;

    static readonly SystemText[] usualAnswers = [SystemText.Yes, SystemText.No, SystemText.OK];

    readonly Action?[] actions = new Action?[3];
    Tween? tween;
    Action? onClosed;
    MessageBoxResult answer;
    SpriteId? coin;

    MessageBoxWindow window => field ??= new(Object);

    public string text { get; set; } = "";

    /// <summary>What the question is about; for one question.</summary>
    public Sprite? picture { get; set; }

    /// <summary>Rows below the text, each made in the place that it gets there; for one question.</summary>
    public List<Action<SceneObject, Rect>> details { get; } = [];

    /// <summary>Cancel gives the answer that changes nothing.</summary>
    public bool IsButtonCloseable { get; set; } = true;

    /// <summary>The answer that is chosen at first, and the one that Cancel gives. What changes nothing is the best for both.</summary>
    public MessageBoxResult FirstChoice { get; set; } = MessageBoxResult.No;
    public MessageBoxResult CancelAnswer { get; set; } = MessageBoxResult.No;

    /// <summary>So long after it has opened nobody agrees by accident; for one question.</summary>
    public float deafFrames { get; set; } = HoldFrames;

    /// <summary>An answer closes it.</summary>
    public bool autoClose { get; set; }

    /// <summary>The game stands still while it is open. Not needed over a screen that has the game paused already.</summary>
    public bool AutoPause { get; set; }

    /// <summary>Answers count.</summary>
    public bool interactable { get; set; } = true;

    /// <summary>A text of its own lasts until the box has closed.</summary>
    public ButtonControl buttonYes => window.Answers[0];
    public ButtonControl buttonNo => window.Answers[1];
    public ButtonControl buttonOK => window.Answers[2];

    protected override bool pausesGame => AutoPause;

    /// <summary>To agree costs or brings so many gems or orbs; for one question.</summary>
    public void setPrice(string agree, string price, SpriteId coin) => (buttonYes.text, this.coin) = ($"{agree} {price}", coin);

    /// <summary>It also takes so many of these; for one question.</summary>
    public void addMaterial(MaterialId id, int count) => details.Add((box, rect) => Widgets.material(box, rect).setup(id, count));

    public void register(Action onYes, Action onNo)
    {
        setAnswers(true, true, false);
        (actions[0], actions[1]) = (onYes, onNo);
    }

    public void register(Action onOK, Action onYes, Action onNo)
    {
        setAnswers(true, true, true);
        (actions[0], actions[1], actions[2]) = (onYes, onNo, onOK);
    }

    public void register(Action onOK)
    {
        setAnswers(false, false, true);
        actions[2] = onOK;
    }

    public void activateOK(bool isShown) => buttonOK.Object.Active = isShown;

    public Task showOK(CancellationToken cancel) => ask(false, false, true, cancel);
    public Task<MessageBoxResult> showYesNo(CancellationToken cancel) => ask(true, true, false, cancel);
    public Task<MessageBoxResult> showAll(CancellationToken cancel) => ask(true, true, true, cancel);

    /// <summary>Asks, closes, and says whether the player agreed.</summary>
    public async Task<bool> confirm(string text, Sprite? picture, CancellationToken cancel)
    {
        (this.text, this.picture) = (text, picture);
        bool isAgreed = await showYesNo(cancel) == MessageBoxResult.Yes;
        await closeAsync(cancel);
        return isAgreed;
    }

    /// <summary>Tells the player something and closes when he has read it.</summary>
    public async Task tell(string text, Sprite? picture, CancellationToken cancel)
    {
        (this.text, this.picture) = (text, picture);
        await showOK(cancel);
        await closeAsync(cancel);
    }

    public override void close() => close(null);

    public void close(Action? onClosed)
    {
        if (!isOpen) return;
        this.onClosed = onClosed;
        shrink();
    }

    public Task closeAsync(CancellationToken cancel)
    {
        if (!isOpen) return Task.CompletedTask;
        if (MainCanvas.Interactable) shrink();
        return tween!.Wait(cancel);
    }

    public void closeImmediate()
    {
        var then = onClosed;
        onClosed = null;
        Object.Active = false;
        then?.Invoke();
    }

    async Task<MessageBoxResult> ask(bool yes, bool no, bool ok, CancellationToken cancel)
    {
        setAnswers(yes, no, ok);
        answer = MessageBoxResult.None;
        for (int i = 0; i < actions.Length; i++)
        {
            var given = (MessageBoxResult)i;
            actions[i] = () => answer = given;
        }
        if (isOpen) makeLayout(); // chooses anew among the present answers
        else open();
        await World.Tasks.Until(() => answer != MessageBoxResult.None, cancel);
        return answer;
    }

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        if (!Array.Exists(window.Answers, static answer => answer.Object.Active)) activateOK(true);
        for (int i = 0; i < usualAnswers.Length; i++) if (window.Answers[i].text == "") window.Answers[i].text = TextTable.getSystem(usualAnswers[i]);
        window.arrange(text, picture, coin, details);
        window.MainImage.SetParent(Object); // over the dusk
        focus.setDefault(buttonFor(FirstChoice));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonNo.SE_ID = SE.clickBack;
        for (int i = 0; i < actions.Length; i++)
        {
            int index = i;
            window.Answers[i].onClicked = () => click(index);
        }
    }

    protected override void OnShow()
    {
        tween?.Kill();
        base.OnShow();
        var body = window.MainImage;
        body.LocalScale = new(1, 0, 1);
        tween = Object.Sequence().Append(body.TweenScaleY(1, ScaleFrames)).Wait(deafFrames);
        SEManager.Instance?.RequestSE(SE.boxOpens);
    }

    protected override void OnHide()
    {
        base.OnHide();
        foreach (var button in window.Answers) button.text = "";
        details.Clear();
        (FirstChoice, CancelAnswer, picture, coin, deafFrames) = (MessageBoxResult.No, MessageBoxResult.No, null, null, HoldFrames);
    }

    protected override void back()
    {
        if (!IsButtonCloseable || tween is { IsPlaying: true }) return;
        if (buttonFor(CancelAnswer) is { Object.Active: true } button) button.clickEvent();
    }

    ButtonControl buttonFor(MessageBoxResult wanted) => window.Answers[(int)wanted] is { Object.Active: true, clickable: true } button ? button : buttonOK;

    void click(int index)
    {
        if (tween is { IsPlaying: true } || !interactable) return;
        actions[index]?.Invoke();
        if (autoClose) close();
    }

    void shrink()
    {
        MainCanvas.Interactable = false;
        tween?.Kill();
        tween = window.MainImage.TweenScaleY(0, ScaleFrames).OnComplete(closeImmediate);
    }

    void setAnswers(params ReadOnlySpan<bool> shown)
    {
        for (int i = 0; i < shown.Length; i++) window.Answers[i].Object.Active = shown[i];
    }
}
