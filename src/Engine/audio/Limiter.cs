namespace Engine;

/// <summary>
/// Holds the sum below full scale. It sees one block ahead: the gain glides between the blocks' borders, where it is low enough for the
/// blocks on both sides, so that no peak gets through and no step is heard. It opens again within a fifth of a second.
/// </summary>
sealed class Limiter
{
    const float Ceiling = 0.97f, Opening = 0.02f;
    float gain = 1, need = 1;

    /// <summary>Limits a block, given the one that follows it.</summary>
    public void Hold(Span<float> block, ReadOnlySpan<float> next)
    {
        float peak = Ceiling;
        foreach (float sample in next) peak = Math.Max(peak, Math.Abs(sample));
        float ahead = Ceiling / peak, end = Math.Min(Math.Min(need, ahead), gain + (1 - gain) * Opening);
        need = ahead;
        if (gain == 1 && end == 1) return;
        float slope = (end - gain) / (block.Length / 2);
        for (int i = 0; i < block.Length; i += 2, gain += slope)
        {
            block[i] *= gain;
            block[i + 1] *= gain;
        }
        gain = end > 0.9999f ? 1 : end;
    }
}
