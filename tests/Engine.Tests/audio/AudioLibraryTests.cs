public class AudioLibraryTests
{
    [Fact]
    public void A_broken_file_is_silent_and_spoils_nothing_else()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        string sounds = Path.Combine(folder, SoundFile.Folder), piece = Path.Combine(folder, SoundFile.MusicFolder, "march");
        Directory.CreateDirectory(sounds);
        Directory.CreateDirectory(piece);
        new SoundFile([new("hit", 0, 0), new("torn", 0, 1), new("lost", 0, 2)]).Save(sounds);
        WaveFile.Write(Path.Combine(sounds, "hit.wav"), [1, 2, 3, 4]);
        WaveFile.Write(Path.Combine(sounds, "torn.wav"), [1, 2, 3, 4]);
        using (var torn = File.OpenWrite(Path.Combine(sounds, "torn.wav"))) torn.SetLength(46);
        WaveFile.Write(Path.Combine(piece, SoundFile.LoopName), new short[4800]);

        var library = new AudioLibrary(folder);

        Assert.Equal(2, library[new SoundId(0, 0)]!.Length);
        Assert.Null(library[new SoundId(0, 1)]);
        Assert.Null(library[new SoundId(0, 2)]);
        Assert.Null(library[new SoundId(7, 7)]);
        Assert.Equal(0.05, library[new MusicId("march")]!.Seconds);
        Assert.Null(library.Intro(new MusicId("march")));
        Assert.Null(library[new MusicId("silence")]);
        Assert.NotEmpty(LoggedErrors.Take());
    }
}
