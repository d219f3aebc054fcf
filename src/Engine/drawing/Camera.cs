namespace Engine;

/// <summary>
/// Looks along its object's z axis. Over the play field it is turned by -30 degrees about x, as the upright sprites are, so they face it
/// squarely. A scene's first camera draws the picture, also while it is switched off.
/// </summary>
public sealed class Camera : Component
{
    public const float FieldTilt = -30;

    /// <summary>The one that draws the picture.</summary>
    public static Camera? Main => World.Current.Camera;

    /// <summary>From the lower to the upper edge, in degrees.</summary>
    public float FieldOfView { get; set; } = 45;

    /// <summary>Shows where nothing is drawn.</summary>
    public Vector4 Background { get; set; } = new(0.04f, 0.07f, 0.14f, 1);

    /// <summary>Which way things rise from the ground: towards the viewer over the play field, up over a map that lies in x and z.</summary>
    public Vector3 Rise { get; set; } = -Vector3.UnitZ;

    Vector2 Size => new(World.Screen.Width, World.Screen.Height);

    public View View
    {
        get
        {
            var place = Object.ToWorld;
            var forward = Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitZ, place));
            var up = Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitY, place));
            var lens = Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, World.Screen.Aspect, 1, 4000);
            return new View(Matrix4x4.CreateLookToLeftHanded(place.Translation, forward, up) * lens, place.Translation, forward, up, Rise);
        }
    }

    /// <summary>Window pixels from the lower left corner, as touches count them.</summary>
    public Vector2 ToScreen(Vector3 point)
    {
        var at = Vector4.Transform(point, View.Matrix);
        return (new Vector2(at.X, at.Y) / at.W + Vector2.One) / 2 * Size;
    }

    /// <summary>The line of sight through a pixel, counted from the lower left corner.</summary>
    public (Vector3 Origin, Vector3 Direction) Ray(Vector2 pixel) => View.Ray(pixel / Size * 2 - Vector2.One);

    protected override void OnCreate()
    {
        if (!World.Camera.Exists()) World.Camera = this;
    }

    protected override void OnDestroy()
    {
        if (World.Camera == this) World.Camera = null;
    }
}
