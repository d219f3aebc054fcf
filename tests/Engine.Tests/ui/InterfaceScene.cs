/// <summary>An empty canvas, with keys to press and elements to click.</summary>
public abstract class InterfaceScene
{
    protected readonly World world = new();
    protected readonly SceneObject canvas;

    /// <summary>
    /// Adds the canvas component before the object becomes active, then steps once, so that a test
    /// starts with a canvas that has been through a frame.
    /// </summary>
    protected InterfaceScene()
    {
        Fonts.Language = "en";
        canvas = new SceneObject("canvas");
        canvas.Add(new Canvas());
        canvas.Active = true;
        Steps(1);
    }

    protected void Steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    /// <summary>
    /// Down and up get a frame each, so a call takes two steps.
    /// </summary>
    protected void Press(KeyCode key)
    {
        world.Devices.Press(key, true);
        Steps(1);
        world.Devices.Press(key, false);
        Steps(1);
    }

    /// <summary>
    /// Reads the place once, so the release lands where the press did even if the press moves the
    /// element.
    /// </summary>
    protected void Click(SceneObject element)
    {
        var at = element.Position.AsVector2();
        world.Devices.Touch(0, at, true, DeviceKind.Mouse);
        Steps(1);
        world.Devices.Touch(0, at, false, DeviceKind.Mouse);
        Steps(1);
    }

    /// <summary>
    /// The control comes last, when the rect and the image it works on are already there.
    /// </summary>
    protected SceneObject Element(string name, SceneObject parent, Rect rect, Component? control = null)
    {
        var made = new SceneObject(name, parent);
        made.Add(rect);
        made.Add(new Image());
        if (control != null) made.Add(control);
        return made;
    }

    /// <summary>
    /// Measured in canvas units from the middle of the parent, with y upwards.
    /// </summary>
    protected static Rect Box(float x, float y, float width = 40, float height = 20) => Rect.At(new(0.5f), x, y, width, height);
}
