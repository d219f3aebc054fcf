namespace app;

public static class GameConstants
{
    /// <summary>Upright pictures lean back by this, in degrees about the x axis, to face the camera.</summary>
    public const float viewTiltDegrees = -30;

    /// <summary>The Euler angles of whatever stands upright and faces the camera. Inside of that, the opposite lies flat on the ground.</summary>
    public static readonly Vector3 facingCamera = new(viewTiltDegrees, 0, 0);

    public static readonly Quaternion viewTilt = SceneObject.FromEuler(facingCamera);

    public const SortingLayer characterSortingLayer = SortingLayer.Character, uiSortingLayer = SortingLayer.UI;

    /// <summary>Up in the picture of whatever stands.</summary>
    public static readonly Vector3 upright = new(0, 0.87f, -0.5f);

    /// <summary>The place on the floor that looks the same as one above it.</summary>
    public static Vector3 onFloor(Vector3 place) => new(place.X, place.Y + place.Z * upright.Z / upright.Y, 0);

    /// <summary>The other way round: what hangs over a thing stays there wherever it is in the picture. On the floor behind it, it would slide aside.</summary>
    public static Vector3 above(Vector3 offset) => new Vector3(offset.X, 0, 0) + upright * Vector3.Dot(offset, upright);
}
