namespace app;

/// <summary>
/// The stick on the screen. It appears under the finger, or stands in the corner if the player has fixed it there; then the knob is always
/// pushed to its rim. Places are units of the interface, whose width is <see cref="CanvasWidth"/>, from the lower left corner.
/// </summary>
[Runs(Phase.Touch)]
public sealed class Joystick : Component
{
    public const float CanvasWidth = 512;

    static readonly Vector3 Corner = new(60, 60, 0);

    SceneObject stick = null!;

    /// <summary>How far the knob reaches.</summary>
    public float Radius { get; init; } = 100;

    /// <summary>What is to be seen of it.</summary>
    public Component[] Images { get; init; } = [];

    /// <summary>Where the knob is: 1 at the rim.</summary>
    public Vector2 Position { get; private set; }
    public bool isDragging { get; private set; }
    public bool isFixed { get; private set; }

    Vector2 finger
    {
        get
        {
            var pixel = TouchEventHandler.Instance!.tapWorldPoint2D * (CanvasWidth / World.Screen.Width);
            return pixel - new Vector2(Object.LocalPosition.X, Object.LocalPosition.Y);
        }
    }

    protected override void OnCreate()
    {
        stick = Object.Find("Stick") ?? new SceneObject("Stick", Object);
        Object.LocalScale = Vector3.Zero;
        if (AppInput.Instance is { } input) input.joyStick = this;
    }

    protected override void OnStart()
    {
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

    protected override void OnDestroy() => SystemManager.config.onFlagChanged -= applyFlag;

    void applyFlag(ConfigData config, ConfigFlag flag)
    {
        if (flag == ConfigFlag.HidePad) foreach (var image in Images) image.Enabled = !config.isFlag(flag);
        if (flag != ConfigFlag.FixPad) return;
        isFixed = config.isFlag(flag);
        if (isFixed) (Object.LocalPosition, Object.LocalScale) = (Corner, Vector3.One);
    }

    void OnBeginPress()
    {
        if (isFixed && finger.Length() > 5 * Radius) return;
        Object.LocalScale = Vector3.One;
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

    Vector2 rim(Vector2 knob)
    {
        var (sin, cos) = MathF.SinCos(MathUtil.angle(knob.X, knob.Y));
        return new Vector2(cos, sin) * Radius;
    }

    void place(Vector2 knob)
    {
        stick.LocalPosition = new(knob, 0);
        Position = knob / Radius;
    }
}
