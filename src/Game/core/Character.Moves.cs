namespace app;

/// <summary>Walking, facing and being shoved.</summary>
public abstract partial class Character
{
    const float PushBackFrames = 6;
    float knockBackTimer, chaseFailedTimer;
    Vector3 knockBackVector;

    public virtual float moveSpeed => calcMoveSpeed(characterParameter.MoveSpeed);

    /// <summary>The way that the hit handlers want it to be thrown.</summary>
    public Vector3 knockBackVec { get; set; }
    public bool isKnockBack => knockBackTimer > 0;

    /// <summary>False for a while after no way to the target was found.</summary>
    public bool canChase => chaseFailedTimer <= 0;
    public void setChaseFailed() => chaseFailedTimer = 60;

    public float calcMoveSpeed(float speed) => speed * (isBadStatus(BadStatus.Ice) ? 0.75f : 1) * (isElite ? 1.25f : 1);

    public void moveDeltaDirection(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        moveDelta(moveSpeed * cos, moveSpeed * sin);
    }

    public void faceTarget() => moveDirection = MathUtil.angle(targetCOG - cog);

    /// <summary>A short shove over the next frames, in cells; walls hold it.</summary>
    public void pushBack(float distance, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        knockBackTimer = PushBackFrames;
        knockBackVector = new Vector3(cos, sin, 0) * distance * SceneObjectUtil.CellSize;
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

    void updateChase()
    {
        if (chaseFailedTimer > 0) chaseFailedTimer -= deltaTime;
    }
}
