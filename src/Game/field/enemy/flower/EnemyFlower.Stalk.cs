namespace app;

/// <summary>The stalk, piece by piece, with the head at its end.</summary>
public sealed partial class EnemyFlower
{
    const float PieceHeight = 8, FollowFrames = 6, ScrapsReach = 8;

    Vector3[] bodyVelocities = [];
    float swayPhase, gape;

    /// <summary>From the ground up; the last one is the head.</summary>
    public required SceneObject[] Bodies { get; init; }

    /// <summary>Its pictures look to the left, from a shut mouth to one that is wide open.</summary>
    public required SpriteRenderer HeadPicture { get; init; }
    public required Sprite[] Mouths { get; init; }

    /// <summary>Keeps its head before a tree behind it. It is off while the head reaches toward the viewer: each piece is drawn in its own row then.</summary>
    public required SortingGroup Figure { get; init; }

    SceneObject head => Bodies[^1];

    /// <summary>Before it snaps, its jaws part slowly; then they are wide open at once, and shut again on whatever was there. At rest it breathes.</summary>
    void showHead(bool looksRight)
    {
        bool isBiting = isState(FlowerState.Attack) && headAttackTimer <= BiteFrames;
        float wanted = isBiting ? Mouths.Length - 1 : isAttack ? Mouths.Length - 2 : 0.5f + 0.7f * MathF.Sin(swayPhase * 0.5f);
        float step = (wanted == Mouths.Length - 1 ? 1 : 0.1f) * deltaTime;
        gape = Math.Clamp(wanted, gape - 2 * step, gape + step);
        (HeadPicture.Sprite, HeadPicture.FlipX) = (Mouths[Math.Clamp((int)MathF.Round(gape), 0, Mouths.Length - 1)], looksRight);
    }

    Vector3 restOf(int piece, float phase, float amplitude) =>
        position + new Vector3(MathF.Sin(phase + piece) * amplitude, (piece + 1) * PieceHeight, 0);

    void placeBodies()
    {
        bodyVelocities = new Vector3[Bodies.Length];
        for (int i = 0; i < Bodies.Length; i++) Bodies[i].Position = restOf(i, 0, 2);
    }

    void swayBodies(float speed, float amplitude)
    {
        swayPhase += deltaTime * speed;
        for (int i = 0; i < Bodies.Length; i++) follow(i, restOf(i, swayPhase, amplitude));
    }

    /// <summary>All but the head spread out on the way to it.</summary>
    void followHead()
    {
        var step = (head.Position - position) / Bodies.Length;
        for (int i = 0; i < Bodies.Length - 1; i++) follow(i, position + step * (i + 1));
    }

    void follow(int piece, Vector3 goal) =>
        Bodies[piece].Position = SmoothDamp.dampToward(Bodies[piece].Position, goal, ref bodyVelocities[piece], FollowFrames, deltaTime);

    void detachBody(SceneObject piece)
    {
        piece.Active = false;
        if (GameManager.Instance is not { } game) return;
        game.take<PooledEffect>(Scraps).Object.Position = piece.Position
            + new Vector3(RandomUtil.range(RandomUtil.shared, -ScrapsReach, ScrapsReach), RandomUtil.range(RandomUtil.shared, -ScrapsReach, ScrapsReach), 0);
    }
}
