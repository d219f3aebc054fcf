namespace app;

public enum MoveCheckState { Idle, Waiting }

/// <summary>A model's standing question whether the terrain is in the way from one place to another. It is answered some steps later.</summary>
public sealed class MoveCheckRequest(GameModel owner, ColliderType mask)
{
    public const float Radius = 8;

    public GameModel owner { get; } = owner;
    public ColliderType mask { get; set; } = mask;
    public Vector3 from { get; private set; }
    public Vector3 to { get; private set; }

    /// <summary>The last answer: true when something is in the way.</summary>
    public bool result { get; private set; }
    public MoveCheckState state { get; private set; }

    /// <summary>Asks, unless an answer is still to come.</summary>
    public void request(Vector3 from, Vector3 to)
    {
        if (state == MoveCheckState.Waiting || TerrainManager.Instance is not { } terrain) return;
        (this.from, this.to, state) = (from, to, MoveCheckState.Waiting);
        terrain.enqueue(this);
    }

    internal void answer(bool isHeld) => (result, state) = (isHeld, MoveCheckState.Idle);
}
