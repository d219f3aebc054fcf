namespace app;

/// <summary>
/// Where he is seen. In a corner two walls push him to and fro by a unit; his picture hangs on a slack leash there, and so does his shadow.
/// </summary>
public partial class Player
{
    const float Slack = 1.5f, CatchUp = 0.6f, Farthest = 8;
    Vector3 lag;

    /// <summary>Holds his body and moves with the picture.</summary>
    public SceneObject? Stand { get; init; }

    public override Vector3 groundPosition => base.groundPosition + lag;

    void steadyPicture()
    {
        lag -= moveVec;
        float length = lag.Length();
        if (length > Farthest) lag = default;
        else if (!terrainHit) lag *= CatchUp;
        else if (length > Slack) lag *= Slack / length;
        if (Stand != null) Stand.Position = position + lag;
    }
}
