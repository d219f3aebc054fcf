namespace app;

/// <summary>Where the large thing of a region stands: where anybody can go, beside the land in the depths, or behind the wall of a room.</summary>
public enum SightPlace { Land, Depths, BehindWall }
