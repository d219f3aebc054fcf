namespace Engine;

/// <summary>
/// How a particle system sprays, shared by all systems of a kind. Times are frames of 1/60 s, speeds units a frame, angles degrees.
/// Directions are those of the system's object: over a thing that stands, +Y rises, and -Z only comes towards the viewer. What hops off the floor and
/// falls back to where it was goes along (0, 0.5, -0.87).
/// </summary>
public sealed record ParticleSettings
{
    /// <summary>How long it sprays; a looping one begins anew.</summary>
    public float Duration { get; init; } = 60;
    public bool Loops { get; init; }

    /// <summary>For so long it has been going on when it starts by itself, as weather has.</summary>
    public float Passed { get; init; }

    /// <summary>Whatever lives is gone as soon as it is stopped, instead of running out.</summary>
    public bool EndsAtOnce { get; init; }

    /// <summary>Particles a frame, and at once at certain frames.</summary>
    public float Rate { get; init; }
    public (float Frame, int Count)[] Bursts { get; init; } = [];

    /// <summary>Most that live at a time; more are not made.</summary>
    public int Most { get; init; } = 64;

    public Spread Life { get; init; } = 30;

    /// <summary>They begin within a box reaching so far to both sides, or within a disc.</summary>
    public Vector3 Reach { get; init; }
    public float Radius { get; init; }

    /// <summary>The common way, what each may differ by, and the speed away from the middle in the object's plane.</summary>
    public Vector3 Velocity { get; init; }
    public Vector3 Scatter { get; init; }
    public Spread Outward { get; init; }

    /// <summary>Pulls to the floor; what touches it bounces with this share of its speed.</summary>
    public float Gravity { get; init; }
    public float? Bounce { get; init; }

    /// <summary>The share of its speed that a particle loses in a frame.</summary>
    public float Drag { get; init; }

    public Spread Turn { get; init; }
    public Spread Spin { get; init; }

    /// <summary>The factor on the sprite, or the width of the plain dot; then its course over a life, in even steps.</summary>
    public Spread Size { get; init; } = 1;
    public float[] Sizes { get; init; } = [1];

    /// <summary>The course of colour and alpha over a life, in even steps.</summary>
    public Vector4[] Colors { get; init; } = [Vector4.One];

    /// <summary>One of them at random, or all in turn over a life; none means a plain dot.</summary>
    public SpriteId[] Sprites { get; init; } = [];
    public bool Animates { get; init; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Shines { get; init; }

    /// <summary>They lie on the floor, however their object stands.</summary>
    public bool Lies { get; init; }

    /// <summary>Particles stay where they were made when the object moves on. Otherwise they lie or stand as it does.</summary>
    public bool StaysBehind { get; init; } = true;
}
