namespace Engine;

/// <summary>
/// The place of an object: x right, y up the floor, z depth with negative z up. Angles are degrees and kept as they were set; the turn
/// about z comes first, then x, then y. World values are worked out when they are asked for.
/// </summary>
public sealed partial class SceneObject
{
    Vector3 localPosition, euler, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 toWorld;
    bool moved = true;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set { if (localPosition != value) { localPosition = value; MarkMoved(); } }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { if (localScale != value) { localScale = value; MarkMoved(); } }
    }

    public Vector3 LocalEuler
    {
        get => euler;
        set
        {
            if (euler == value) return;
            euler = value;
            localRotation = FromEuler(value);
            MarkMoved();
        }
    }

    /// <summary>The world's place of the object's own origin.</summary>
    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Vector3.Transform(value, Inverse(Parent.ToWorld));
    }

    /// <summary>How the object is turned in the world, as it is seen: a mirrored parent makes its children turn the other way.</summary>
    public Quaternion Rotation
    {
        get => Parent == null ? localRotation : Parent.Rotation * Mirrored(localRotation, Parent.Sides);
        set
        {
            var local = Parent == null ? value : Mirrored(Quaternion.Inverse(Parent.Rotation) * value, Parent.Sides);
            if (local == localRotation) return;
            localRotation = local;
            euler = ToEuler(local);
            MarkMoved();
        }
    }

    /// <summary>Turns the object in the world, whatever its parents do.</summary>
    public void SetWorldEuler(Vector3 degrees)
    {
        if (Parent == null || (Parent.Rotation.IsIdentity && Parent.Sides == Vector3.One)) LocalEuler = degrees;
        else Rotation = FromEuler(degrees);
    }

    /// <summary>-1 for each axis along which the object and its parents together are mirrored.</summary>
    Vector3 Sides => Vector3.CopySign(Vector3.One, localScale) * (Parent?.Sides ?? Vector3.One);

    static Quaternion Mirrored(Quaternion turn, Vector3 sides)
    {
        var axis = sides * (sides.X * sides.Y * sides.Z);
        return new(turn.X * axis.X, turn.Y * axis.Y, turn.Z * axis.Z, turn.W);
    }

    public Matrix4x4 ToWorld
    {
        get
        {
            if (!moved) return toWorld;
            moved = false;
            toWorld = Matrix4x4.CreateFromQuaternion(localRotation);
            toWorld.M11 *= localScale.X; toWorld.M12 *= localScale.X; toWorld.M13 *= localScale.X;
            toWorld.M21 *= localScale.Y; toWorld.M22 *= localScale.Y; toWorld.M23 *= localScale.Y;
            toWorld.M31 *= localScale.Z; toWorld.M32 *= localScale.Z; toWorld.M33 *= localScale.Z;
            toWorld.Translation = localPosition;
            if (Parent != null) toWorld *= Parent.ToWorld;
            return toWorld;
        }
    }

    public static Quaternion FromEuler(Vector3 degrees)
    {
        if (degrees == default) return Quaternion.Identity;
        const float half = MathF.PI / 360;
        var (sx, cx) = MathF.SinCos(degrees.X * half);
        var (sy, cy) = MathF.SinCos(degrees.Y * half);
        var (sz, cz) = MathF.SinCos(degrees.Z * half);
        return new Quaternion(0, sy, 0, cy) * new Quaternion(sx, 0, 0, cx) * new Quaternion(0, 0, sz, cz);
    }

    static Vector3 ToEuler(Quaternion q)
    {
        const float degrees = 180 / MathF.PI;
        var m = Matrix4x4.CreateFromQuaternion(q);
        float x = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        if (MathF.Abs(m.M32) > 0.99999f) return new Vector3(x, MathF.Atan2(-m.M13, m.M11), 0) * degrees;
        return new Vector3(x, MathF.Atan2(m.M31, m.M33), MathF.Atan2(m.M12, m.M22)) * degrees;
    }

    /// <summary>A flattened parent has no way back: its children then keep what they are given.</summary>
    static Matrix4x4 Inverse(in Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;

    // What has moved has told its children so; they need not hear it again before somebody asks.
    void MarkMoved()
    {
        if (moved) return;
        moved = true;
        foreach (var child in children) child.MarkMoved();
    }
}
