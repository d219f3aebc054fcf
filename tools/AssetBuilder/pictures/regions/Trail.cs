/// <summary>What a region's paths are made of.</summary>
public enum Trail { Flags, Boards, Sand, Basalt, Clay, Roots, Parade, Logs, Sleepers, Mosaic, Cobbles }
