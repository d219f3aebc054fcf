namespace Sounds;

/// <summary>
/// For those who write sounds: renders them into a folder, draws them there, and says what was measured. A name renders only what has it in its own.
/// </summary>
public static class Listen
{
    public static void To(string folder, string only = "")
    {
        Directory.CreateDirectory(folder);
        var recipes = Recipe.Read("assets/sounds/effects.txt").Where(r => r.Name.Contains(only));
        var effects = recipes.AsParallel().AsOrdered().Select(r => (r.Name, Clip: Effects.Play(r))).ToList();
        foreach (var (name, clip) in effects)
        {
            clip.Save(Path.Combine(folder, name + ".wav"));
            Console.WriteLine($"{name,-15}{Facts(clip, Level.Loudest(clip))}");
        }
        if (effects.Count > 0) Charts.Sheet(effects).Save(Path.Combine(folder, "effects.png"));

        var instruments = Recipe.Read("assets/sounds/instruments.txt");
        var tried = instruments.Where(r => r.Name == only || only == "").AsParallel().AsOrdered().Select(r => (r.Name, Clip: Try(r))).ToList();
        foreach (var (name, clip) in tried)
        {
            clip.Save(Path.Combine(folder, name + ".wav"));
            Console.WriteLine($"{name,-15}{Facts(clip, Level.Loudest(clip))}");
        }
        if (tried.Count > 0) Charts.Sheet(tried).Save(Path.Combine(folder, "instruments.png"));

        var band = new Band(instruments);
        foreach (string file in Directory.GetFiles("assets/music", $"*{only}*.txt").Order()) Piece(Score.Read(file), band, folder);
    }

    /// <summary>One long note in the middle, or a drum as it is.</summary>
    static Clip Try(Recipe instrument)
    {
        var clip = new Clip(0);
        instrument.Play(clip, 0, 0.7, instrument.Name.Length == 1 ? 1 : Tone.Hz(60), 0.8, 1, 1);
        Level.Set(clip, -20 - Level.Loudest(clip));
        return clip;
    }

    static void Piece(Score score, Band band, string folder)
    {
        var (intro, loop) = band.Play(score);
        intro?.Save(Path.Combine(folder, score.Name + "-intro.wav"));
        loop.Save(Path.Combine(folder, score.Name + ".wav"));
        Charts.Roll(score).Save(Path.Combine(folder, score.Name + ".png"));
        Console.WriteLine($"\n{score.Name,-15}{Facts(loop, Level.Whole(loop))}  seam {Level.Seam(intro ?? loop, loop):0.0} {Level.Seam(loop, loop):0.0}");
        int At(int bar) => (int)Math.Round(score.Seconds(bar * score.Beats) * Clip.Rate);
        int first = At(score.IntroBars), late = intro == null ? 0 : intro.Length - first;
        var round = loop.Cut((loop.Length - late, loop.Length), (0, loop.Length - late)); // from the loop's first bar on
        for (int i = 0; i < score.Form.Count; i++)
            if (score.Form[i].Bar >= score.IntroBars)
            {
                var part = round.Cut((At(score.Form[i].Bar) - first, i + 1 < score.Form.Count ? At(score.Form[i + 1].Bar) - first : round.Length));
                Console.WriteLine($"  {score.Form[i].Name,-13}{Facts(part, Level.Whole(part))}");
            }
        foreach (string line in Check.Read(score)) Console.WriteLine(line);
    }

    static string Facts(Clip clip, double loudness) =>
        $"{clip.Length / (double)Clip.Rate,6:0.00} s  peak {clip.Peak,5:0.0} dB  loudness {loudness,5:0.0}  octaves {Level.Octaves(clip)}";
}
