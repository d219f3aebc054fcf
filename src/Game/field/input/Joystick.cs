namespace app;

/// <summary>
/// The stick on the screen. It appears under the finger, or stands in the corner if the player has fixed it there; then the knob is always
/// pushed to its rim.
/// </summary>
[Runs(Phase.Touch)]
public sealed class Joystick : Component
{
    static readonly Vector2 corner = new(60);

    Rect rect = null!;
    SceneObject? stick;

    /// <summary>How far the knob reaches, in units of the interface.</summary>
    public float Radius { get; init; } = 100;

    /// <summary>What is to be seen of it, unless the player hides it.</summary>
    public Image? StickImg0 { get; init; }
    public Image? StickImg1 { get; init; }

    /// <summary>Where the knob is: 1 at the rim.</summary>
    public Vector2 Position { get; private set; }
    public bool isDragging { get; private set; }
    public bool isFixed { get; private set; }

    Vector2 finger => rect.ToLocal(TouchEventHandler.Instance!.tapWorldPoint2D);

    protected override void OnCreate()
    {
        rect = Object.Get<Rect>() ?? Object.Add<Rect>();
        InitIfNeeded();
        Object.LocalScale = Vector3.Zero;
    }

    public bool IsInitialized => stick != null;

    /// <summary>Takes the child of that name as its knob, or makes one.</summary>
    public void InitIfNeeded()
    {
        if (IsInitialized) return;
        stick = Object.Find("Stick");
        if (stick == null)
        {
            stick = new SceneObject("Stick", Object);
            stick.Add(Rect.At(new(0.5f), 0, 0, Radius, Radius));
            stick.Add<Image>();
        }
        if (stick.Get<Image>() is { } knob) knob.CatchesPointer = false;
    }

    protected override void OnStart()
    {
        if (AppInput.Instance is { } input) input.joyStick = this;
        if (TouchEventHandler.Instance is { } touch)
        {
            touch.onBeginDrag += OnBeginPress;
            touch.onDrag += OnDrag;
            touch.onEndDrag += OnEndDrag;
        }
        SystemManager.config.onFlagChanged += applyFlag;
        applyFlag(SystemManager.config, ConfigFlag.HidePad);
        applyFlag(SystemManager.config, ConfigFlag.FixPad);
    }

    protected override void OnDestroy()
    {
        SystemManager.config.onFlagChanged -= applyFlag;
        isDragging = false;
        if (TouchEventHandler.Instance is not { } touch) return;
        touch.onBeginDrag -= OnBeginPress;
        touch.onDrag -= OnDrag;
        touch.onEndDrag -= OnEndDrag;
    }

    void applyFlag(ConfigData config, ConfigFlag flag)
    {
        if (flag == ConfigFlag.HidePad)
            foreach (var image in (ReadOnlySpan<Image?>)[StickImg0, StickImg1]) if (image != null) image.Enabled = !config.isFlag(flag);
        if (flag != ConfigFlag.FixPad) return;
        isFixed = config.isFlag(flag);
        rect.AnchorMin = rect.AnchorMax = new(isFixed ? 0 : 0.5f);
        if (isFixed) (rect.AnchoredPosition, Object.LocalScale) = (corner, Vector3.One);
        else if (!isDragging) Object.LocalScale = default;
    }

    void OnBeginPress()
    {
        Object.LocalScale = Vector3.One;
        if (isFixed && finger.Length() > 5 * Radius) return;
        if (!isFixed) Object.LocalPosition += new Vector3(finger, 0);
        place(default);
        isDragging = true;
    }

    void OnDrag()
    {
        if (!isDragging) return;
        var knob = finger;
        place(isFixed || knob.Length() > Radius ? rim(knob) : knob);
    }

    void OnEndDrag()
    {
        place(default);
        isDragging = false;
        if (!isFixed) Object.LocalScale = Vector3.Zero;
    }

    Vector2 rim(Vector2 knob) => VectorMath.unit(MathUtil.angle(knob.X, knob.Y)).AsVector2() * Radius;

    void place(Vector2 knob)
    {
        stick!.LocalPosition = new(knob, 0);
        Position = knob / Radius;
    }
}
