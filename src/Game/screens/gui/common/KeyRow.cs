namespace app.gui;

/// <summary>
/// What the keys do here, side by side along a screen's lower edge, ending at the right. A caption may change at any time. The last one is always that
/// for Cancel: whoever clicks on "Close" wants to leave, and whoever clicks on "Cancel" to step back.
/// </summary>
public sealed class KeyRow : Component
{
    const float Cap = 18, Gap = 16, Between = 4, Reach = 5, Rim = 3; // inside the ring of light
    const int HoldFrames = 30;

    readonly List<KeyButton> keys = [];

    public KeyButton ExitButton => keys[0];

    /// <summary>Where the key that agrees leads to in the end.</summary>
    public Control? mainButton { get; set; }

    /// <summary>The light is on something beside the things of the list and their button, and the key that agrees is meant for that.</summary>
    public bool isElsewhere { get; private set; }

    /// <summary>Lets go what is held. While there is something, the key for Cancel only does that, and its sign says so.</summary>
    public Action? back
    {
        get;
        set
        {
            field = value;
            ExitButton.Caption.Text = TextTable.getSystem(value != null ? SystemText.Cancel : SystemText.Close);
        }
    }

    public static KeyRow add(SceneObject stage, Action close)
    {
        var row = new SceneObject("Keys", stage);
        row.Add(Grid.bottomRight(16, 3, 0, Cap + 1));
        var made = row.Add(new KeyRow());
        made.add("AttackB", SystemText.Close, leave, true).SE_ID = null;
        return made;

        void leave()
        {
            var cancel = made.back ?? close;
            made.back = null;
            cancel();
            row.GetAbove<GUIScreen>()?.soundBack();
        }
    }

    /// <summary>Leaves the one that closes.</summary>
    public void clear()
    {
        mainButton = null;
        foreach (var key in keys[1..]) key.Object.Destroy();
        keys.RemoveRange(1, keys.Count - 1);
    }

    /// <summary>Where there is nothing to choose, the key that agrees closes, too.</summary>
    public Control chooseExit()
    {
        if (keys.Find(static key => key.Action == "AttackA") is { } submit) (submit.clickable, submit.Caption.Text) = (true, TextTable.getSystem(SystemText.OK));
        return ExitButton;
    }

    /// <summary>The last thing has gone: the light comes here as if he had come without any, but not so soon that a press too many would leave.</summary>
    public void lightExit(MenuFocusTracker focus) => Object.Sequence().Wait(HoldFrames).OnComplete(() =>
    {
        if (ExitButton.IsUsable && AppInput.currentSelected?.Get<Control>() is not { IsUsable: true }) focus.select(chooseExit().Object, true);
    });

    /// <summary>From the right to the left. Without an action it is the key that agrees.</summary>
    public KeyButton add(string action, SystemText text, Action? onClicked = null)
    {
        var key = add(action, text, onClicked ?? agree, onClicked == null);
        if (onClicked == null) key.SE_ID = null;
        return key;
    }

    /// <summary>Says what the key that agrees does. A mouse that has come to its sign has left behind what it lit elsewhere, and so has a finger.</summary>
    public void nameSubmit(KeyButton submit, SystemText forThing)
    {
        var devices = World.Devices;
        if (devices.Touches[0].IsPressed) return; // a click on the sign does what was written there
        bool isLightMeant = AppInput.isByKeys || devices.LastUsed == DeviceKind.Mouse && !submit.Object.Get<Rect>()!.Contains(devices.Mouse);
        isElsewhere = isLightMeant && AppInput.currentSelected is { } light && light != mainButton?.Object && light.Get<GuiItem>() == null;
        submit.Caption.Text = TextTable.getSystem(isElsewhere ? SystemText.OK : forThing);
    }

    /// <summary>A click on a thing of a list only holds it for the main button; a click on the sign of the key has to mean more.</summary>
    void agree()
    {
        var chosen = mainButton is { IsUsable: true } && !isElsewhere ? mainButton : AppInput.currentSelected?.Get<Control>();
        if (chosen is { IsUsable: true }) chosen.Submit();
    }

    /// <summary>One that the screen hears by itself can still be clicked.</summary>
    public KeyButton add(string action, SystemText text, Action onClicked, bool isHeardElsewhere)
    {
        var made = new SceneObject(action, Object);
        made.Add(Grid.bottomRight(0, 0, Cap, Cap));
        Widgets.widen(made, Grid.fill(-Reach));
        var sign = Widgets.key(made, action, Rect.At(new(0, 0.5f), Rim * Grid.Pixel, 0, Cap * Grid.Pixel, Cap * Grid.Pixel));
        var caption = Widgets.label(made, TextTable.getSystem(text), Rect.At(new(0, 0.5f), (Rim + Cap + Between) * Grid.Pixel, 0, 200, 14), Inks.Small);
        caption.Wraps = false;
        var key = made.Add(new KeyButton { Action = action, Caption = caption, IsHeardElsewhere = isHeardElsewhere, Target = sign.Cap });
        key.Clicked += onClicked;
        keys.Add(key);
        return key;
    }

    protected override void OnLateUpdate()
    {
        float right = 0;
        foreach (var key in keys)
        {
            var sign = key.Target!.Rect;
            sign.AnchoredPosition = new(MathF.Min(Cap * Grid.Pixel - sign.SizeDelta.X, 0) / 2, 0); // a pad's shoulder is wider than its other buttons
            float words = MathF.Max(key.Caption.Layout.Width, key.CaptionRoom);
            float width = MathF.Ceiling((key.Caption.Rect.AnchoredPosition.X + words) / Grid.Pixel) + Rim;
            var place = key.Object.Get<Rect>()!;
            place.SizeDelta = place.SizeDelta with { X = width * Grid.Pixel };
            place.AnchoredPosition = new((Rim - right) * Grid.Pixel, 0);
            right += width - 2 * Rim + Gap;
        }
    }
}
