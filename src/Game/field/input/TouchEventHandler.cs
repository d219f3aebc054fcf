namespace app.manager;

/// <summary>Follows one finger over the screen: a drag begins in its lower left part and lasts as long as the finger doesn't leap.</summary>
[Runs(Phase.Touch)]
public sealed class TouchEventHandler : Singleton<TouchEventHandler>
{
    public event Action? onBeginDrag, onDrag, onEndDrag;

    public bool IsDragging { get; private set; }

    /// <summary>Where the finger was last, in pixels from the lower left corner.</summary>
    public Vector2 tapWorldPoint2D { get; private set; }

    public void clear() => onEndDrag?.Invoke();

    protected override void OnUpdate()
    {
        if (findFinger())
        {
            if (IsDragging) onDrag?.Invoke();
            else
            {
                IsDragging = true;
                onBeginDrag?.Invoke();
            }
        }
        else if (IsDragging)
        {
            IsDragging = false;
            onEndDrag?.Invoke();
        }
    }

    bool findFinger()
    {
        var fingers = World.Devices.Touches;
        if (GameManager.Instance is { isPause: true } || isPalm(fingers)) return false;
        foreach (var finger in fingers)
        {
            if (!finger.IsPressed || !(IsDragging ? isNearTap(finger.Position) : begins(finger.Position, fingers[0].Position))) continue;
            tapWorldPoint2D = finger.Position;
            return true;
        }
        return false;
    }

    static bool isPalm(ReadOnlySpan<TouchSlot> fingers)
    {
        foreach (var finger in fingers) if (!finger.IsPressed) return false;
        return true;
    }

    /// <summary>Not on a button.</summary>
    bool begins(Vector2 finger, Vector2 first) =>
        finger.X < World.Screen.Width / 2 && first.Y < World.Screen.Height * 6 / 10 && !World.Interface.IsOver(finger);

    bool isNearTap(Vector2 finger) => Vector2.Distance(finger, tapWorldPoint2D) <= World.Screen.Width / 3;
}
