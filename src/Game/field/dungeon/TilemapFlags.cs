namespace app;

[Flags]
public enum TilemapFlags { None = 0, Wind = 1, NoNoise = 2 }
