namespace Engine;

/// <summary>A plane in the world to draw on: a point, and the steps of one unit to the right and down.</summary>
public readonly record struct Place(Vector3 Origin, Vector3 Right, Vector3 Down)
{
    /// <summary>The x/y plane of an object.</summary>
    public Place(in Matrix4x4 toWorld)
        : this(toWorld.Translation, new(toWorld.M11, toWorld.M12, toWorld.M13), new(-toWorld.M21, -toWorld.M22, -toWorld.M23)) { }

    /// <summary>A point of the window, in pixels from its upper left corner.</summary>
    public static Place OnWindow(float x, float y) => new(new(x, y, 0), Vector3.UnitX, Vector3.UnitY);

    public Place Move(float right, float down) => this with { Origin = Origin + Right * right + Down * down };

    public Place Scale(float across, float down) => this with { Right = Right * across, Down = Down * down };

    /// <summary>Turns clockwise.</summary>
    public Place Turn(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return this with { Right = Right * cos + Down * sin, Down = Down * cos - Right * sin };
    }
}
