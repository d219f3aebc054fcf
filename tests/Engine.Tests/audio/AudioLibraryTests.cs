/// <summary>
/// Writes sounds and music to temporary files and reads them back, partly through an AudioLibrary
/// and partly through AudioFile alone. The first test damages some files on purpose and expects
/// null for those while their neighbours still load. The second compares a decoded tone with what
/// was written.
/// </summary>
public class AudioLibraryTests
{
    [Fact]
    public void A_broken_file_is_silent_and_spoils_nothing_else()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        string sounds = Path.Combine(folder, SoundFile.Folder), piece = Path.Combine(folder, SoundFile.MusicFolder, "march");
        Directory.CreateDirectory(sounds);
        Directory.CreateDirectory(piece);
        // Four sounds are listed, but no file is written for lost, so it stands for a listed sound
        // without a file.
        new SoundFile([new("hit", 0, 0), new("torn", 0, 1), new("lost", 0, 2), new("garbled", 0, 3)]).Save(sounds);
        AudioFile.Write(Path.Combine(sounds, "hit.audio"), [1, 2, 3, 4], [], []);
        AudioFile.Write(Path.Combine(sounds, "torn.audio"), [1, 2, 3, 4], [], []);
        // 15 bytes end before the first packet, whose sound begins at 18.
        using (var torn = File.OpenWrite(Path.Combine(sounds, "torn.audio"))) torn.SetLength(15);
        AudioFile.Write(Path.Combine(sounds, "garbled.audio"), [1, 2, 3, 4], [], []);
        using (var garbled = File.OpenWrite(Path.Combine(sounds, "garbled.audio")))
        {
            garbled.Position = 18; // behind the head and the length of the first packet, which now promises no sound at all
            garbled.Write([3, 0]);
        }
        AudioFile.Write(Path.Combine(piece, SoundFile.LoopName), new short[4800], [], []);

        var library = new AudioLibrary(folder);

        Assert.Equal(2, library[new SoundId(0, 0)]!.Length);
        Assert.Null(library[new SoundId(0, 1)]);
        Assert.Null(library[new SoundId(0, 2)]);
        Assert.Null(library[new SoundId(0, 3)]);
        Assert.Null(library[new SoundId(7, 7)]);
        // 4800 values are 2400 moments of two sides, which last 0.05 s at 48000 a second.
        Assert.Equal(0.05, library[new MusicId("march")]!.Seconds);
        Assert.Null(library.Intro(new MusicId("march")));
        Assert.Null(library[new MusicId("silence")]);
        Assert.NotEmpty(LoggedErrors.Take());
    }

    /// <summary>A tone that goes round without a seam, cut in the middle of its swing, comes back as it was: also at the edges.</summary>
    [Fact]
    public void Music_comes_back_in_time_and_without_a_seam()
    {
        // 500 swings in 60,000 moments are 120 moments each, a whole number, so the end runs into
        // the beginning without a jump.
        const int moments = 60_000;
        short[] tone = new short[moments * 2];
        for (int i = 0; i < tone.Length; i++) tone[i] = (short)(12_000 * Math.Cos(2 * Math.PI * 500 * (i / 2) / moments));
        string path = Path.GetTempFileName();
        AudioFile.Write(path, tone, tone, tone);

        var heard = AudioFile.Read(path);

        Assert.Equal(moments, heard.Length);
        // Samples fill up after Read has returned. The tone's last value is close to its peak of
        // 12,000, so anything but 0 there shows that the end has been decoded.
        Assert.True(SpinWait.SpinUntil(() => heard.Samples[^1] != 0, 5000));
        foreach (var (from, to) in new[] { (0, 2000), (moments, moments + 2000), (2 * moments - 2000, 2 * moments) })
            for (int i = from; i < to; i++) Assert.InRange(heard.Samples[i] - tone[i], -900, 900);
    }
}
