namespace Engine;

/// <summary>The tints of a control in its five states, strengthened by the multiplier; a change takes some seconds.</summary>
public readonly record struct ColorBlock(
    Vector4 Normal, Vector4 Highlighted, Vector4 Pressed, Vector4 Selected, Vector4 Disabled, float Multiplier = 1, float FadeSeconds = 0);
