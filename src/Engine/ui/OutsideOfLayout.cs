namespace Engine;

/// <summary>Stands on a child that a list leaves where it is, such as a cursor.</summary>
public sealed class OutsideOfLayout : Component;
