namespace app;

/// <summary>Walking, facing and being shoved.</summary>
public abstract partial class Character
{
    const float PushBackFrames = 6;
    float knockBackTimer, chaseFailedTimer;
    Vector3 knockBackVector;

    public virtual float moveSpeed => calcMoveSpeed(characterParameter.MoveSpeed);

    /// <summary>The direction and distance in which a hit throws it.</summary>
    public Vector3 knockBackVec { get; set; }
    public bool isKnockBack => knockBackTimer > 0;

    /// <summary>False for a while after no way to the target was found.</summary>
    public bool canChase => chaseFailedTimer <= 0;
    public void setChaseFailed() => chaseFailedTimer = 60;

    public float calcMoveSpeed(float speed) => speed * (isBadStatus(BadStatus.Ice) ? 0.75f : 1) * (isElite ? 1.25f : 1);

    public void moveDeltaDirection(float angle)
    {
        var way = VectorMath.unit(angle) * moveSpeed;
        moveDelta(way.X, way.Y);
    }

    /// <summary>Keeps its way when nobody is left.</summary>
    public void faceTarget()
    {
        if (targetModel is { } target) moveDirection = MathUtil.angle(target.cog - cog);
    }

    /// <summary>A short shove over the next frames, in cells; walls hold it.</summary>
    public void pushBack(float distance, float angle)
    {
        knockBackTimer = PushBackFrames;
        knockBackVector = VectorMath.unit(angle) * SceneObjectUtil.toPixel(distance);
    }

    void updatePushBack()
    {
        if (isTempStatus(CharacterStatus.Detention)) position = oldPosition;
        else if (knockBackTimer > 0)
        {
            float left = Math.Max(knockBackTimer - deltaTime, 0);
            position += knockBackVector * ((knockBackTimer - left) / PushBackFrames);
            knockBackTimer = left;
        }
    }

    void updateChaseFailed()
    {
        if (chaseFailedTimer > 0) chaseFailedTimer -= deltaTime;
    }
}
