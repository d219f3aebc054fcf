namespace Sounds;

/// <summary>All short sounds are one part of the assets, each piece of music is another, so that a changed note makes only its own piece anew.</summary>
public static class SoundAssets
{
    const string Packing = "tools/AssetBuilder/sounds/SoundAssets.cs", Synth = "tools/AssetBuilder/sounds/synth", Recipes = "assets/sounds/effects.txt",
        Instruments = "assets/sounds/instruments.txt", Scores = "assets/music";

    public static IEnumerable<AssetPart> All(string root) => Directory.GetFiles(Path.Combine(root, Scores), "*.txt").Order().Select(Music).Prepend(ShortSounds);

    static AssetPart ShortSounds => new(SoundFile.Folder, [Packing, Synth, Recipes], (root, folder) =>
    {
        var recipes = Recipe.Read(Path.Combine(root, Recipes));
        foreach (var (i, sound) in recipes.Index())
            if (recipes.Take(i).FirstOrDefault(other => other.Name == sound.Name || other.Place with { Name = sound.Name } == sound.Place) is { } twin)
                throw Fault.At(sound.Line, $"{sound.Name} has the name or the number of {twin.Name}.");
        Parallel.ForEach(recipes, r => AudioFile.Write(Path.Combine(folder, r.Name + SoundFile.Ending), Effects.Play(r).Samples(), [], []));
        new SoundFile([.. recipes.Select(r => r.Place)]).Save(folder);
    });

    static AssetPart Music(string score)
    {
        string[] sources = [Packing, Synth, Instruments, .. Score.Files(score)];
        return new($"{SoundFile.MusicFolder}/{Path.GetFileNameWithoutExtension(score)}", sources, (root, folder) =>
        {
            var (intro, loop) = new Band(Recipe.Read(Path.Combine(root, Instruments))).Play(Score.Read(score));
            short[] round = loop.Samples();
            if (intro != null) AudioFile.Write(Path.Combine(folder, SoundFile.IntroName), intro.Samples(), [], round);
            AudioFile.Write(Path.Combine(folder, SoundFile.LoopName), round, round, round);
        });
    }
}
