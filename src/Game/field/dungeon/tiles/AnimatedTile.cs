namespace app;

/// <summary>A tile with a moving picture over the baked floor, such as the glints of ice.</summary>
public sealed class AnimatedTile : CustomTile
{
    const float FramesPerSecond = 10;

    /// <summary>In turn; null shows nothing for a while.</summary>
    public Sprite?[] m_AnimatedSprites { get; init; } = [];

    /// <summary>Each cell draws a speed of its own between these, so that not all move in step.</summary>
    public float m_MinSpeed { get; init; } = 1;
    public float m_MaxSpeed { get; init; } = 1;

    /// <summary>In seconds.</summary>
    public float m_AnimationStartTime { get; init; }

    public float drawSpeed() => RandomUtil.range(RandomUtil.looks, m_MinSpeed, m_MaxSpeed);

    public Sprite? spriteAt(double seconds, float speed) =>
        m_AnimatedSprites[(int)((seconds * speed + m_AnimationStartTime) * FramesPerSecond % m_AnimatedSprites.Length)];
}
