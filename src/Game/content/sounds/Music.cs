namespace app;

/// <summary>Every piece of music by the name of its score in assets/music.</summary>
public static class Music
{
    public static readonly MusicId Title = new("title");
    public static readonly MusicId Grassland = new("grassland");
    public static readonly MusicId Battle = new("battle");
    [Planned] public static readonly MusicId Resting = new("resting");
    [Planned] public static readonly MusicId Village = new("village");
    [Planned] public static readonly MusicId Boss = new("boss");
    [Planned] public static readonly MusicId Victory = new("victory");
    [Planned] public static readonly MusicId WorldMap = new("worldmap");
    [Planned] public static readonly MusicId Snow = new("snow");
    [Planned] public static readonly MusicId Cave = new("cave");
    [Planned] public static readonly MusicId Volcano = new("volcano");
    [Planned] public static readonly MusicId Wasteland = new("wasteland");
    [Planned] public static readonly MusicId Forest = new("forest");
    [Planned] public static readonly MusicId Fort = new("fort");
}
