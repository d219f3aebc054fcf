/// <summary>
/// How the kite lies in the air, in pixels right and down and in clockwise degrees. Its middle is where the spars cross, above the spot on the ground
/// that it belongs to; wings, nose and end are counted from there.
/// </summary>
public readonly record struct KitePose(float X = 0, float Y = -152, float Turn = 0, float Wing = 118, float Left = -6, float Right = -6, float Top = 84,
    float Low = 124, float Nose = 0, bool Shut = false, bool Roars = false, bool Lit = false)
{
    public Vector2 Middle => new(X, Y);
    public Vector2 Tip => At(Nose, -Top);
    public Vector2 End => At(-Nose * 0.5f, Low);
    public Vector2 LeftWing => At(-Wing, Left);
    public Vector2 RightWing => At(Wing, Right);

    Vector2 At(float x, float y) => Middle + Vector2.Transform(new(x, y), Matrix3x2.CreateRotation(Turn * MathF.PI / 180));
}
