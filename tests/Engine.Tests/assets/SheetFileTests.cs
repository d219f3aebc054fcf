/// <summary>
/// Checks sheets on disk from two sides: a saved one must come back with its values, and a damaged
/// one must neither throw nor go unnoticed. The second test points Assets at a temporary folder,
/// asks for sprites by the sheet's name and then looks into the error log.
/// </summary>
public class SheetFileTests
{
    [Fact]
    public void A_saved_sheet_reads_back_with_its_clips()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var raised = new Key(10) { Turn = 45, ScaleX = 0, Sprite = "hand", Hidden = true, Ease = Ease.Out };
        var wave = new Clip("Wave", 20, true, [new("arm", [new(0), raised])], [new(8, "Blow")]);
        new SheetFile("hero", 1, [new("hand", 0, 1, 2, 3, 4, -1.5f, -2)], [wave], [new("figure", [new("arm", "", 1, 2, -1)])]).Save(folder);

        using var file = File.OpenRead(Path.Combine(folder, "hero.json"));
        var sheet = SheetFile.Read(file);

        Assert.Equal(new SpriteFacts("hand", 0, 1, 2, 3, 4, -1.5f, -2), sheet.Sprites[0]);
        Assert.Equal(raised, sheet.Clips[0].Tracks[0].Keys[1]);
        Assert.Equal(1, sheet.Clips[0].Tracks[0].Keys[0].ScaleX);
        Assert.Equal(-1, sheet.Rigs[0].Parts[0].Order);
    }

    /// <summary>
    /// In order: a folder without the file, JSON that breaks off inside a name, valid JSON without
    /// a single field, and a sheet that promises a page with no picture beside it.
    /// </summary>
    [Theory]
    [InlineData("missing", null)]
    [InlineData("torn", """{"Name":"torn","Pages":1,"Sprites":[{"Na""")]
    [InlineData("empty", "{}")]
    [InlineData("pageless", """{"Name":"pageless","Pages":1,"Sprites":[{"Name":"hand","Width":4,"Height":4}],"Clips":[],"Rigs":[]}""")]
    public void A_damaged_sheet_is_one_line_in_the_log_and_a_visible_stand_in(string name, string? facts)
    {
        // Root is static, so it is put back in the finally block; otherwise later tests would look
        // for their assets in the temporary folder.
        string root = Assets.Root;
        Assets.Root = Directory.CreateTempSubdirectory().FullName;
        try
        {
            string folder = Directory.CreateDirectory(Path.Combine(Assets.Root, SheetFile.Folder, name)).FullName;
            if (facts != null) File.WriteAllText(Path.Combine(folder, name + ".json"), facts);
            Assert.Same(Sprite.Missing, Assets.Get(new SheetId(name).Sprite("hand")));
            Assert.Same(Sprite.Missing, Assets.Get(new SheetId(name).Sprite("foot")));
            // Two sprites were asked for, yet one error is expected: the failure is reported for
            // the sheet, not for the sprite.
            Assert.Single(LoggedErrors.Take());
        }
        finally { Assets.Root = root; }
    }
}
