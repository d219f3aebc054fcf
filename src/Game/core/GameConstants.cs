namespace app;

public static class GameConstants
{
    /// <summary>The side of a tile, in units.</summary>
    public const float cell = 32;

    /// <summary>Upright pictures lean back by this, in degrees about the x axis, to face the camera.</summary>
    public const float viewTiltDegrees = -30;

    public static readonly Quaternion viewTilt = SceneObject.FromEuler(new(viewTiltDegrees, 0, 0));

    public const SortingLayer characterSortingLayer = SortingLayer.Character, uiSortingLayer = SortingLayer.UI;
}
