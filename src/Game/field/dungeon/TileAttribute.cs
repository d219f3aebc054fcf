namespace app;

/// <summary>What a tile is to those who walk on it. The numbers stand in floor data.</summary>
public enum TileAttribute { None, Ground, Brick, Wall, Grass, Snow, Spike, Fall, Slip, Breakable, Poison, NoFall }
