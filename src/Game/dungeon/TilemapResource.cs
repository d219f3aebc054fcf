namespace app;

/// <summary>The look and sound of a region.</summary>
public sealed partial class TilemapResource
{
    public TilemapAttribute Attribute { get; init; }
}
