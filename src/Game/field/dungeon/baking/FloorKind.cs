namespace app;

/// <summary>What the baked floor shows on a cell.</summary>
public enum FloorKind : byte
{
    /// <summary>Open ground: grass, snow, sand.</summary>
    Field,
    /// <summary>Paths and paving.</summary>
    Way,
    Wall,
    /// <summary>Far inside of the walls the land ends, and one looks down on what lies below. The baker finds these cells.</summary>
    Below,
    /// <summary>A hole; where the region fills its holes, water or lava.</summary>
    Pit,
    /// <summary>Always water, or the region's lava.</summary>
    Water,
    Slip,
    Poison,
    Spikes,
    /// <summary>Planks over a pit; they run towards firm ground.</summary>
    Bridge,
}
