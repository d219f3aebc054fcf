namespace app;

/// <summary>Every piece of music by the name of its score in assets/music.</summary>
public static class Music
{
    public static readonly MusicId title = new("title");
    public static readonly MusicId grassland = new("grassland");
    public static readonly MusicId battle = new("battle");
    public static readonly MusicId resting = new("resting");
    public static readonly MusicId village = new("village");
    public static readonly MusicId boss = new("boss");
    public static readonly MusicId boss2 = new("boss2");
    public static readonly MusicId boss3 = new("boss3");
    public static readonly MusicId eye = new("eye");
    public static readonly MusicId victory = new("victory");
    public static readonly MusicId defeat = new("defeat");
    /// <summary>When the last keeper has let go.</summary>
    public static readonly MusicId ending = new("ending");
    public static readonly MusicId worldMap = new("worldmap");
    public static readonly MusicId snow = new("snow");
    public static readonly MusicId cave = new("cave");
    public static readonly MusicId volcano = new("volcano");
    public static readonly MusicId wasteland = new("wasteland");
    public static readonly MusicId forest = new("forest");
    public static readonly MusicId fort = new("fort");
    public static readonly MusicId ruin = new("ruin");
    public static readonly MusicId battlefield = new("battlefield");
    public static readonly MusicId mine = new("mine");
}
