namespace app.gui;

/// <summary>How the player looks around: along the roads by keys, anywhere by the pointer.</summary>
public sealed partial class GUIWorld
{
    /// <summary>Where the camera stands, from the place at which it looks.</summary>
    public const float CameraHeight = 500, CameraDepthOffset = -256;

    const float VisibleUnits = 512, HomeZ = -500;
    const float CameraFrames = 30, MarkerFrames = 4, PickRadius = 32, Margin = 10;

    static readonly Vector3 beside = new(-46, 2, -30);

    Vector3 cameraTarget, cameraVelocity, markerVelocity;
    Vector2 lastTouchPosition;
    float restFrames; // before he walks on
    bool isDragging;

    void aim(Vector3 place) => cameraTarget = new(place.X, CameraHeight, place.Z + CameraDepthOffset);

    /// <summary>Of two roads the same way the first one laid counts. Where none leads down, the way home lies there.</summary>
    bool moveToNeighbor(Vector2 way)
    {
        if (isLeaving) return true; // or the panel would tell of another place than he comes to
        foreach (var node in currentNode.neighbor)
        {
            var off = node.position - currentNode.position;
            if (!node.Object.Active || Vector2.Dot(new(off.X, off.Z), way) < Margin) continue;
            selectNode(node);
            return true;
        }
        return way.Y >= 0 || choose(sanctuaryButton);
    }

    void readTouch()
    {
        var touch = World.Devices.Touches[0];
        if (touch.Began && World.Interface.HitTest(touch.Position) == null) isDragging = !pickNode(touch.Position);
        else if (isDragging && !touch.IsLost) // the last bit of its way, too
        {
            var moved = (touch.Position - lastTouchPosition) * VisibleUnits / World.Screen.Height;
            cameraTarget.X = Math.Clamp(cameraTarget.X - moved.X, -800, 800);
            cameraTarget.Z = Math.Clamp(cameraTarget.Z - moved.Y, -300, 1000);
        }
        isDragging &= touch.IsPressed;
        lastTouchPosition = touch.Position;
    }

    bool pickNode(Vector2 pixel)
    {
        if (Engine.Camera.Main is not { } camera) return false;
        var (origin, direction) = camera.Ray(pixel);
        foreach (var node in visibleNodes)
        {
            var off = node.position - origin;
            float along = MathF.Max(0, Vector3.Dot(off, direction));
            if (Vector3.Distance(off, direction * along) > PickRadius) continue;
            selectNode(node);
            return true;
        }
        return false;
    }

    void glide()
    {
        float frames = DeltaTimeController.global;
        if (restFrames > 0)
        {
            if ((restFrames -= frames) > 0) return;
            SEManager.Instance?.RequestSE(SE.mapMove);
        }
        Camera.Position = SmoothDamp.dampToward(Camera.Position, cameraTarget, ref cameraVelocity, CameraFrames, frames);
        Marker.Position = SmoothDamp.dampToward(Marker.Position, currentNode.position + beside, ref markerVelocity, MarkerFrames, frames);
    }
}
