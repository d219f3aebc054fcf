namespace app.vfx;

/// <summary>Sprites that are shown one after another, each for so many frames.</summary>
public record SpriteWork(Sprite[] Sprites, float Duration = 4)
{
    public float Length => Sprites.Length * Duration;

    /// <summary>The pictures of a clip, in even steps.</summary>
    public static SpriteWork of(ClipId id)
    {
        var sheet = Assets.Get(new SheetId(id.Sheet));
        if (sheet.Clips.Find(id.Name) is not { Tracks: [var track, ..] } clip)
        {
            Log.Error("Assets", $"There is no {id.Address}.");
            return new([Sprite.Missing]);
        }
        return new([.. track.Keys.Where(key => key.Sprite != null).Select(key => sheet.Find(key.Sprite!))], (float)clip.Length / track.Keys.Length);
    }
}
