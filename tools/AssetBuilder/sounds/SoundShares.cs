namespace Sounds;

/// <summary>All short sounds are one share of the assets, each piece of music is another, so that a changed note makes only its own piece anew.</summary>
public static class SoundShares
{
    const string Synth = "tools/AssetBuilder/sounds/synth", Recipes = "assets/sounds/effects.txt",
        Instruments = "assets/sounds/instruments.txt", Scores = "assets/music";

    public static IEnumerable<Share> All(string root) => Directory.GetFiles(Path.Combine(root, Scores), "*.txt").Order().Select(Music).Prepend(ShortSounds);

    static Share ShortSounds => new(SoundFile.Folder, [Synth, Recipes], (root, folder) =>
    {
        var recipes = Recipe.Read(Path.Combine(root, Recipes));
        Parallel.ForEach(recipes, r => Effects.Play(r).Save(Path.Combine(folder, r.Name + ".wav")));
        new SoundFile([.. recipes.Select(r => r.Place)]).Save(folder);
    });

    static Share Music(string score)
    {
        string[] sources = [Synth, Instruments, .. Score.Files(score)];
        return new($"{SoundFile.MusicFolder}/{Path.GetFileNameWithoutExtension(score)}", sources, (root, folder) =>
        {
            var (intro, loop) = new Band(Recipe.Read(Path.Combine(root, Instruments))).Play(new Score(score));
            intro?.Save(Path.Combine(folder, SoundFile.IntroName));
            loop.Save(Path.Combine(folder, SoundFile.LoopName));
        });
    }
}
