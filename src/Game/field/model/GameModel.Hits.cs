namespace app;

/// <summary>How the model hits and is hit, and how it is kept out of walls and others.</summary>
public abstract partial class GameModel
{
    public CollisionContoller? cachedCollisionController { get; private set; }

    /// <summary>Is added to every collider that the model asks for by number.</summary>
    public int colliderOffset { get; set; }

    /// <summary>The size of its attacks.</summary>
    public float attackRange { get; set; } = 1;

    /// <summary>The volley to which it belongs: only one of them hits.</summary>
    public List<PoolRef<GameModel>>? hitLink { get; set; }

    /// <summary>Its push circle.</summary>
    public PressBody? pressBody { get; protected set; }
    public bool isPushed => pressBody is { isPushed: true };

    public void requestCollider(CollisionData shape) => cachedCollisionController?.requestCollider(shape);
    public void requestCollider(int id) => cachedCollisionController?.requestCollider(id + colliderOffset);

    public void setWeight(float weight)
    {
        if (pressBody != null) pressBody.weight = weight;
    }

    /// <summary>Lets the model pass through the others of its group.</summary>
    public void activatePressGroup(bool flag)
    {
        if (pressBody != null) pressBody.isGroupActive = flag;
    }
}
