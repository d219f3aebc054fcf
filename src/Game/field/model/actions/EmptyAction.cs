namespace app;

/// <summary>Never ends: its state runs until another one is set.</summary>
public sealed class EmptyAction : ModelAction;
