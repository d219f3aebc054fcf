namespace Engine;

/// <summary>What a control's state makes of its picture: colours to multiply with, and how long the change takes in seconds.</summary>
public sealed record ControlColors
{
    public Vector4 Normal { get; init; } = Vector4.One;
    public Vector4 Highlighted { get; init; } = new(1.12f, 1.12f, 1.08f, 1);
    public Vector4 Pressed { get; init; } = new(0.78f, 0.78f, 0.82f, 1);
    public Vector4 Selected { get; init; } = new(1.12f, 1.12f, 1.08f, 1);
    public Vector4 Disabled { get; init; } = new(0.6f, 0.6f, 0.65f, 0.6f);
    public float Multiplier { get; init; } = 1;
    public float FadeSeconds { get; init; } = 0.1f;

    internal Vector4 Of(ControlState state) => Multiplier * state switch
    {
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Selected => Selected,
        ControlState.Disabled => Disabled,
        _ => Normal,
    };
}
