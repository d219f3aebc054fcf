namespace app;

[Flags]
public enum DebugLogCategory
{
    Default = 1, Tilemap = 2, Graphic = 4, Terrain = 8, Village = 16, Save = 32, Damage = 64, Network = 128, Ads = 256,
}
