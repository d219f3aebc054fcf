namespace app;

/// <summary>
/// Where he is seen. In a corner two walls push him to and fro by a unit; his picture hangs on a slack leash there, and so does his shadow.
/// </summary>
public partial class Player
{
    const float Slack = 1.5f, CatchUp = 0.6f, Farthest = 8, SlipRate = 0.15f;
    Vector3 lag;
    bool wasHeld;

    /// <summary>Holds his body and moves with the picture.</summary>
    public SceneObject? Stand { get; init; }

    public override Vector3 groundPosition => base.groundPosition + lag;

    /// <summary>Small animations that stay where they began.</summary>
    public SpriteAnimationResource SpriteAnimationData { get; init; } = HeroEffects.left();

    /// <summary>Plays one of them beside him, mirrored when he looks to the left.</summary>
    public void requestCommonEffect(int set, int index, Vector3 offset, float scale)
    {
        if (SpriteAnimationData.getWork(set, index) is not { } work || GameManager.Instance?.requestCommonSprite() is not { } effect) return;
        (effect.Object.Position, effect.Object.LocalScale) = (position + offset, new(scale));
        effect.Object.SetWorldEuler(GameConstants.facingCamera);
        effect.flipX(isFlip);
        effect.playOnce(work);
    }

    void steadyPicture()
    {
        if (!isState(PlayerStateId.Fall)) limitLag();
        if (Stand != null) Stand.Position = position + lag;
    }

    void limitLag()
    {
        bool isFree = !terrainHit && !wasHeld; // some walls hold him only in every second frame
        wasHeld = terrainHit;
        if (isFree)
        {
            lag *= CatchUp;
            return;
        }
        lag -= moveVec;
        float length = lag.Length();
        if (length > Farthest) lag = default;
        else if (length > Slack) lag *= Slack / length;
    }

    /// <summary>He is seen to vanish over the middle of a cell: at its edge he would do so on the ground beside the pit.</summary>
    void slipIntoPit()
    {
        const float cell = SceneObjectUtil.CellSize;
        float x = position.X, y = position.Y + terrainProbeHeight;
        var middle = new Vector3((MathF.Floor(x / cell) + 0.5f) * cell - x, (MathF.Floor(y / cell) + 0.5f) * cell - y, 0);
        lag += (middle - lag) * Math.Min(SlipRate * deltaTime, 1);
    }
}
