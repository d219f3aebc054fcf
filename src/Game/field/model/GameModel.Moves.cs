namespace app;

/// <summary>How the model gets about. Speeds are units a frame.</summary>
public abstract partial class GameModel
{
    /// <summary>Where the last terrain sweep has left the model.</summary>
    public Vector3 oldPosition { get; protected set; }

    /// <summary>How far the last terrain sweep has let it come.</summary>
    public Vector3 moveVec { get; protected set; }

    bool hasPlace;

    /// <summary>Its way begins where its maker has put it, not where somebody has pushed it before its first update: walls hold it from the start.</summary>
    void takePlace()
    {
        if (!hasPlace) (oldPosition, hasPlace) = (position, true);
    }

    /// <summary>Without regard to the model's time.</summary>
    public void move(float dx, float dy) => Object.Position += new Vector3(dx, dy, 0);

    public void moveDelta(float vx, float vy) => move(vx * deltaTime, vy * deltaTime);

    public virtual void moveCurrentDirection(float speed)
    {
        var way = VectorMath.unit(moveDirection) * speed;
        moveDelta(way.X, way.Y);
    }

    /// <summary>Puts the model somewhere else; no wall on the way holds it.</summary>
    public virtual void warp(Vector3 position)
    {
        this.position = oldPosition = position;
        moveVec = default;
    }
}
