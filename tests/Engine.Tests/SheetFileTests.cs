/// <summary>
/// Writes a sheet with one sprite, one clip and one rig to a new temporary folder, reads its JSON
/// back and compares chosen values of all three.
/// </summary>
public class SheetFileTests
{
    [Fact]
    public void A_saved_sheet_reads_back_with_its_clips()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var wave = new Clip("Wave", 20, true, [new("arm", [new(0), new(10) { Turn = 45, ScaleX = 0, Sprite = "hand", Hidden = true, Ease = Ease.Out }])], [new(8, "Blow")]);
        new SheetFile("hero", 1, [new("hand", 0, 1, 2, 3, 4, -1.5f, -2)], [wave], [new("figure", [new("arm", "", 1, 2, -1)])]).Save(folder);

        using var file = File.OpenRead(Path.Combine(folder, "hero.json"));
        var sheet = SheetFile.Read(file);

        Assert.Equal(new SpriteFacts("hand", 0, 1, 2, 3, 4, -1.5f, -2), sheet.Sprites[0]);
        Assert.Equal(wave.Tracks[0].Keys[1], sheet.Clips[0].Tracks[0].Keys[1]);
        // Key 0 sets no ScaleX and must come back with 1, though key 1 carries an explicit 0.
        Assert.Equal(1, sheet.Clips[0].Tracks[0].Keys[0].ScaleX);
        Assert.Equal(-1, sheet.Rigs[0].Parts[0].Order);
    }
}
