namespace app;

/// <summary>The circle that keeps characters from standing inside one another.</summary>
public sealed class PressBody(float radius, SceneObject transform, Vector3 offset, float weight)
{
    public float radius { get; set; } = radius;
    public SceneObject transform { get; } = transform;
    public Vector3 offset { get; set; } = offset;

    /// <summary>The heavier one moves less. Below 0 the body takes no part.</summary>
    public float weight { get; set; } = weight;

    /// <summary>Decides between equal weights, from 1 on.</summary>
    public int priority { get; set; }

    /// <summary>Is never moved.</summary>
    public bool isFixed { get; set; }
    public bool isRemoved { get; set; }

    /// <summary>Somebody has pushed; the model clears it in its next frame.</summary>
    public bool isPushed { get; set; }

    public int group { get; set; }

    /// <summary>Passes through the others of its group.</summary>
    public bool isGroupActive { get; set; }

    public Vector3 position => transform.Position + offset;
}
