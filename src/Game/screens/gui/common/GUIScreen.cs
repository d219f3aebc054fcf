namespace app.gui;

/// <summary>
/// A screen over the game. Write its layout in <see cref="build"/>, which runs at each opening, so that it always shows what is true, in the
/// language of the moment. All the rest is the same for everybody:
/// <list type="bullet">
/// <item>While it is open, it alone has the keys and the pointer; the game stands still until the last screen that wants it so has closed.</item>
/// <item>One control is always chosen. The one that was chosen before comes back when it closes.</item>
/// <item>Cancel steps back.</item>
/// </list>
/// </summary>
[Runs(Phase.Windows)]
public abstract class GUIScreen : Component
{
    const int Order = 10;
    const float LeaveFrames = 5;

    static readonly List<GUIScreen> screens = []; // the open ones, the topmost last
    static bool hasPaused; // the pause is theirs; one that somebody else has begun is for him to end

    SceneObject? layout;
    Tween? leaving;

    /// <summary>Closed, below a parent that lives as long as it may be opened.</summary>
    public static T add<T>(SceneObject? parent) where T : GUIScreen, new()
    {
        var canvas = new SceneObject(typeof(T).Name, parent) { Active = false };
        canvas.Add(new Canvas { Order = Order });
        return canvas.Add(new T());
    }

    /// <summary>The one that has the keys.</summary>
    public static GUIScreen? top => screens.Count > 0 && screens[^1].World == World.Current ? screens[^1] : null;

    /// <summary>The game ends: each saves what it saves when the player closes it.</summary>
    public static void closeAll()
    {
        while (top is { } open)
        {
            open.close();
            screens.Remove(open); // there are some that can't be closed
        }
    }

    /// <summary>One of the open ones is so large that what stands on the play screen would only disturb.</summary>
    public static bool isGameCovered => screens.Exists(static screen => screen.isLarge && screen.World == World.Current);

    public bool isOpen { get; private set; }

    /// <summary>A large one lies over it, through which it would shimmer.</summary>
    bool isCovered
    {
        get
        {
            for (int i = screens.Count - 1; i >= 0 && screens[i] != this; i--) if (screens[i].isLarge) return true;
            return false;
        }
    }

    /// <summary>Its windows stand there already.</summary>
    public bool isRebuilding { get; private set; }

    protected MenuFocusTracker focus { get; } = new();
    protected CanvasGroup MainCanvas { get; private set; } = null!;

    /// <summary>The box in which it asks the player something or tells him.</summary>
    protected GUIMessageBox question => field ??= add<GUIMessageBox>(Object.Parent!);

    /// <summary>Whether the game stands still behind it.</summary>
    protected virtual bool pausesGame => true;

    protected virtual bool isLarge => false;

    /// <summary>Choose one of its controls with <see cref="MenuFocusTracker.setDefault"/>: the most likely wish.</summary>
    protected abstract void build(SceneObject layout);

    /// <summary>Every frame while no other screen lies over it.</summary>
    protected virtual void update() { }

    /// <summary>Cancel, where no <see cref="KeyRow"/> tells what it does.</summary>
    protected virtual void back() => close();

    /// <summary>Is heard when the player closes it.</summary>
    protected virtual SoundId leavingSound => SE.clickBack;

    /// <summary>A key or a click on its sign has closed it, or let go what was held.</summary>
    public void soundBack() => SEManager.Instance?.RequestSE(isOpen ? SE.clickBack : leavingSound);

    public void open()
    {
        if (isOpen) return;
        Object.Active = false; // it may still be fading
        Object.Active = true;
    }

    /// <summary>The game goes on at once; the picture takes a few frames to fade.</summary>
    public virtual void close()
    {
        if (!isOpen) return;
        removeFromScreens();
        leaving = Object.Tween(() => MainCanvas.Alpha, alpha => MainCanvas.Alpha = alpha, 0, LeaveFrames, float.Lerp).OnComplete(() => Object.Active = false);
    }

    /// <summary>Lays it out once, unseen, so that its first opening in play isn't slow.</summary>
    public async Task prepare()
    {
        var trial = new SceneObject("Trial", Object.Parent);
        trial.Add(new Canvas());
        trial.Add(new CanvasGroup { Alpha = 0, Interactable = false, CatchesPointer = false });
        build(trial);
        await Frames(2);
        trial.Destroy();
    }

    /// <summary>Writes everything anew and chooses what stands at the same place.</summary>
    protected void rebuild()
    {
        var chosen = controls().Find(static control => control.IsSelected)?.Object.Position;
        isRebuilding = true;
        makeLayout();
        isRebuilding = false;
        if (chosen is { } place && controls().MinBy(control => Vector3.Distance(control.Object.Position, place)) is { } there) focus.select(there.Object, true);
    }

    protected void makeLayout()
    {
        layout?.Destroy();
        layout = new SceneObject("Layout", Object);
        layout.Add(Rect.Fill());
        focus.clear();
        build(layout);
        focus.begin(controls(), layout.GetBelow<KeyRow>());
    }

    protected override void OnCreate()
    {
        MainCanvas = Object.Add<CanvasGroup>();
        Widgets.cursor(Object);
    }

    protected override void OnShow()
    {
        leaving?.Kill();
        screens.RemoveAll(screen => screen.World != World);
        if (screens.Count == 0) hasPaused = false;
        screens.Add(this);
        MainCanvas.Alpha = 1;
        foreach (var screen in screens) if (screen.isCovered) screen.MainCanvas.Alpha = 0; // at once, or both would darken the game for a picture
        setOpen(true);
        focus.saveSelection();
        makeLayout();
        AppInput.Instance?.awaitNewDirection();
        if (!pausesGame || GameManager.Instance is not { isPause: false } game) return;
        game.requestPause();
        hasPaused = true;
    }

    protected override void OnUpdate()
    {
        if (isOpen) MainCanvas.Alpha = isCovered ? 0 : 1;
        if (top != this) return;
        focus.update();
        bool isCancel = AppInput.Instance is { isCancel: true }, isLeaving = isCancel || AppInput.Instance is { isPause: true };
        var sign = isCancel ? Object.GetBelow<KeyRow>()?.ExitButton : null;
        if (sign is { IsUsable: true }) sign.Submit(); // the key does what a click there does, and is heard like it
        else if (isCancel && sign == null) back();
        if (isOpen) update();
        if (isLeaving && !isOpen && sign == null) soundBack();
    }

    protected override void OnHide() => removeFromScreens();

    void removeFromScreens()
    {
        if (!isOpen) return;
        setOpen(false);
        if (top == this) focus.restoreSelection(true); // one that lies over it keeps its own
        screens.Remove(this);
        AppInput.Instance?.setRestrictInput();
        if (!hasPaused || screens.Exists(static screen => screen.pausesGame)) return;
        hasPaused = false;
        GameManager.Instance?.resume();
    }

    void setOpen(bool open)
    {
        isOpen = MainCanvas.Interactable = MainCanvas.CatchesPointer = open;
        if (Object.Get<Canvas>() is { } canvas) canvas.KeepsInput = open;
    }

    List<Control> controls()
    {
        var found = new List<Control>();
        Object.GetAllBelow(found);
        return found;
    }
}
