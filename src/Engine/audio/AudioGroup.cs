namespace Engine;

/// <summary>Voices that share one fader.</summary>
public sealed class AudioGroup
{
    public float Decibels { get; set { field = value; Gain = MathF.Pow(10, value / 20); } }
    internal float Gain { get; private set; } = 1;
}
