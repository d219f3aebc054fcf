namespace app;

/// <summary>Pieces that trail behind something, each after the one before it and never torn from it. Their upper ends look at that one.</summary>
public sealed class TentacleController
{
    const float FollowFrames = 6, Sag = 16;

    Vector3[] places = [], velocities = []; // in the world: whoever carries the pieces would take them along at once

    /// <summary>From the thick end on.</summary>
    public required SceneObject[] Tentacles { get; init; }

    /// <summary>All of it hangs in one place.</summary>
    public void initialize(Vector3 anchor)
    {
        velocities = new Vector3[Tentacles.Length];
        places = new Vector3[Tentacles.Length];
        Array.Fill(places, anchor);
    }

    public void update(float delta, Vector3 anchor, float size)
    {
        float length = Sag * size;
        for (int i = 0; i < Tentacles.Length; i++)
        {
            var place = SmoothDamp.dampToward(places[i], anchor - new Vector3(0, length, 0), ref velocities[i], FollowFrames, delta);
            if (Vector3.Distance(anchor, place) > length) place = anchor + VectorMath.toward(anchor, place) * length;
            var piece = Tentacles[i];
            (piece.Position, piece.LocalScale) = (place, new(size));
            piece.LocalEuler = new(0, 0, MathUtil.toDegrees(MathUtil.angle(anchor - place)) - 90);
            anchor = places[i] = place;
        }
    }
}
