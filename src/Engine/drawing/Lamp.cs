namespace Engine;

/// <summary>Throws light around its object.</summary>
public sealed class Lamp : Component
{
    float? own;

    public float Radius { get; set; } = 100;

    /// <summary>A little is much: 0.3 makes a torch at night.</summary>
    public Vector3 Color { get; set; } = new(0.3f, 0.2f, 0.1f);

    /// <summary>1 for all of its light, 0 for none, whatever its colour is by then.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Burns like a flame.</summary>
    public bool Flickers { get; set; }

    internal float PowerAt(double time)
    {
        if (!Flickers) return 1;
        float shift = own ??= Object.Position.X; // where it was first seen: by where it is now, each step of a moving one would be a flash
        return 1 + (float)(0.06 * Math.Sin(time * 11 + shift) + 0.05 * Math.Sin(time * 23 + 2 * shift));
    }

    protected override void OnShow() => World.Lighting.Add(this);
    protected override void OnHide() => World.Lighting.Remove(this);
}
