/// <summary>
/// How the stoker stands, in pixels from the middle between his feet, right and down, and in clockwise degrees. Grip: where the far hand holds the
/// shovel, whose blade points up at 0. Hand: where the near one is.
/// </summary>
public readonly record struct StokerPose(float X = 0, float Drop = 0, float Lean = 0, float Head = 0, float GripX = 74, float GripY = -84, float Shovel = 4,
    float HandX = -58, float HandY = -64, float NearFoot = 0, float FarFoot = 0, float NearUp = 0, float FarUp = 0, float Door = 0, float Beard = 0,
    bool Shut = false, bool Roars = false, bool Hot = false)
{
    /// <summary>Where a point of the upright trunk is now.</summary>
    public Vector2 At(float x, float y) => Vector2.Transform(new(x, y + Hip), Matrix3x2.CreateRotation(Lean * MathF.PI / 180)) + new Vector2(X, Drop - Hip);

    public const float Hip = 34;

    /// <summary>The near hand takes hold of the shaft as well, so far below the other one.</summary>
    public StokerPose Both(float apart = 34)
    {
        var (sin, cos) = MathF.SinCos(Shovel * MathF.PI / 180);
        return this with { HandX = GripX - sin * apart, HandY = GripY + cos * apart };
    }
}
