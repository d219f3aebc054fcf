namespace app;

public static class GameConstants
{
    /// <summary>Upright pictures lean back by this, in degrees about the x axis, to face the camera.</summary>
    public const float viewTiltDegrees = -30;

    public static readonly Quaternion viewTilt = SceneObject.FromEuler(new(viewTiltDegrees, 0, 0));

    public const SortingLayer characterSortingLayer = SortingLayer.Character, uiSortingLayer = SortingLayer.UI;
}
