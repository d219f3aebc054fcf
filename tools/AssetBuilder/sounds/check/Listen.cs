namespace Sounds;

/// <summary>
/// For those who write sounds: renders them into a folder, draws them there, and says what was measured. A name renders only what has it in its own.
/// </summary>
public static class Listen
{
    public static void To(string folder, string only = "")
    {
        Directory.CreateDirectory(folder);
        Render(Recipe.Read("assets/sounds/effects.txt").Where(r => r.Name.Contains(only)), Effects.Play, folder, "effects.png");
        var instruments = Recipe.Read("assets/sounds/instruments.txt");
        Render(instruments.Where(r => r.Name == only || only == ""), Try, folder, "instruments.png");
        var band = new Band(instruments);
        foreach (string file in Directory.GetFiles("assets/music", $"*{only}*.txt").Order()) Piece(Score.Read(file), band, folder);
    }

    static void Render(IEnumerable<Recipe> recipes, Func<Recipe, Clip> play, string folder, string sheet)
    {
        var sounds = recipes.AsParallel().AsOrdered().Select(r => (r.Name, Clip: play(r))).ToList();
        foreach (var (name, clip) in sounds)
        {
            clip.Save(Path.Combine(folder, name + ".wav"));
            Console.WriteLine($"{name,-15}{Facts(clip, Loudness.Loudest(clip))}");
        }
        if (sounds.Count > 0) Charts.Sheet(sounds).Save(Path.Combine(folder, sheet));
    }

    /// <summary>One long note in the middle, or a drum as it is.</summary>
    static Clip Try(Recipe instrument)
    {
        var clip = new Clip(0);
        instrument.Play(clip, 0, 0.7, instrument.Name.Length == 1 ? 1 : Tone.Hz(60), 0.8, 1, 1);
        Loudness.Set(clip, -20 - Loudness.Loudest(clip));
        return clip;
    }

    static void Piece(Score score, Band band, string folder)
    {
        var (intro, loop) = band.Play(score);
        intro?.Save(Path.Combine(folder, score.Name + "-intro.wav"));
        loop.Save(Path.Combine(folder, score.Name + ".wav"));
        Charts.Roll(score).Save(Path.Combine(folder, score.Name + ".png"));
        Console.WriteLine($"\n{score.Name,-15}{Facts(loop, Loudness.Whole(loop))}  seam {Loudness.Seam(intro ?? loop, loop):0.0} {Loudness.Seam(loop, loop):0.0}");
        int At(int bar) => (int)Math.Round(score.Seconds(bar * score.Beats) * Clip.Rate);
        int first = At(score.IntroBars), late = intro == null ? 0 : intro.Length - first;
        var round = loop.Cut((loop.Length - late, loop.Length), (0, loop.Length - late)); // from the loop's first bar on
        for (int i = 0; i < score.Form.Count; i++)
            if (score.Form[i].Bar >= score.IntroBars)
            {
                var part = round.Cut((At(score.Form[i].Bar) - first, i + 1 < score.Form.Count ? At(score.Form[i + 1].Bar) - first : round.Length));
                Console.WriteLine($"  {score.Form[i].Name,-13}{Facts(part, Loudness.Whole(part))}");
            }
        foreach (string line in new ScoreCheck(score).Read()) Console.WriteLine(line);
    }

    static string Facts(Clip clip, double loudness) =>
        $"{clip.Length / (double)Clip.Rate,6:0.00} s  peak {clip.Peak,5:0.0} dB  loudness {loudness,5:0.0}  octaves {Loudness.Octaves(clip)}";
}
