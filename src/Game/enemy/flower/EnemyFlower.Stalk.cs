namespace app;

/// <summary>The stalk, piece by piece, with the head at its end.</summary>
public sealed partial class EnemyFlower
{
    const float PieceHeight = 8, FollowFrames = 6, ScrapsReach = 8;

    Vector3[] bodyVelocities = [];
    float swayPhase;

    /// <summary>From the ground up; the last one is the head.</summary>
    public required SceneObject[] Bodies { get; init; }

    /// <summary>Its picture looks to the left, with a shut mouth and an open one.</summary>
    public required SpriteRenderer HeadPicture { get; init; }
    public required Sprite ShutMouth { get; init; }
    public required Sprite OpenMouth { get; init; }

    SceneObject head => Bodies[^1];

    void showHead(bool isOpen, bool looksRight) => (HeadPicture.Sprite, HeadPicture.FlipX) = (isOpen ? OpenMouth : ShutMouth, looksRight);

    Vector3 restOf(int piece, float phase, float amplitude) =>
        position + new Vector3(MathF.Sin(phase + piece) * amplitude, (piece + 1) * PieceHeight, 0);

    void placeBodies()
    {
        bodyVelocities = new Vector3[Bodies.Length];
        for (int i = 0; i < Bodies.Length; i++) Bodies[i].Position = restOf(i, 0, 2);
    }

    void sway(float speed, float amplitude)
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
        Bodies[piece].Position = SmoothDamp.step(Bodies[piece].Position, goal, ref bodyVelocities[piece], FollowFrames, deltaTime);

    void pop(SceneObject piece)
    {
        piece.Active = false;
        if (GameManager.Instance is not { } game) return;
        game.take<PooledEffect>(Scraps).Object.Position = piece.Position
            + new Vector3(RandomUtil.range(RandomUtil.shared, -ScrapsReach, ScrapsReach), RandomUtil.range(RandomUtil.shared, -ScrapsReach, ScrapsReach), 0);
    }
}
