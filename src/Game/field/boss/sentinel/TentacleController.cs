namespace app;

/// <summary>Pieces that trail behind something, each after the one before it. Their upper ends look at that one.</summary>
public sealed class TentacleController
{
    const float FollowFrames = 20, Sag = 16;

    Vector3[] velocities = [];

    /// <summary>From the thick end on.</summary>
    public required SceneObject[] Tentacles { get; init; }

    /// <summary>All of it hangs in one place.</summary>
    public void initialize(Vector3 anchor)
    {
        velocities = new Vector3[Tentacles.Length];
        foreach (var piece in Tentacles) piece.Position = anchor;
    }

    public void update(float delta, Vector3 anchor, float size)
    {
        for (int i = 0; i < Tentacles.Length; i++)
        {
            var piece = Tentacles[i];
            var place = SmoothDamp.dampToward(piece.Position, anchor - new Vector3(0, Sag * size, 0), ref velocities[i], FollowFrames, delta);
            (piece.Position, piece.LocalScale) = (place, new(size));
            piece.LocalEuler = new(0, 0, MathUtil.toDegrees(MathUtil.angle(anchor - place)) - 90);
            anchor = place;
        }
    }
}
