namespace app;

/// <summary>What a tile of the floor does to those who step on it.</summary>
public enum TileAttribute { None, Ground, Brick, Wall, Grass, Snow, Spike, Fall, Slip, Breakable, Poison, NoFall }
