namespace app;

[Flags]
public enum TilemapAttribute { None = 0, Wind = 1, NoNoise = 2 }
