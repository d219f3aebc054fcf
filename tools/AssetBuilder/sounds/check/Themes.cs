namespace Sounds;

/// <summary>Lays the themes of all pieces side by side: what each is made of, where the common motif hides, and which two could be taken for one.</summary>
public static class Themes
{
    const int Length = 16; // notes by which a tune is known

    static readonly (string Name, int[] Moves)[] Motif =
    [
        ("plain", [2, 1, -1, -3, 1]), ("upside down", [-2, -1, 1, 3, -1]), ("backwards", [-1, 3, 1, -1, -2]), ("backwards, upside down", [1, -3, -1, 1, 2]),
    ];

    /// <summary>Tells it in words, and draws it into a picture.</summary>
    public static void Compare(string folder, string picture)
    {
        var pieces = Directory.GetFiles(folder, "*.txt").Order().Select(Score.Read).ToList();
        Charts.Beginnings(pieces).Save(picture);
        var themes = pieces.ConvertAll(Theme);
        foreach (var (score, theme) in pieces.Zip(themes)) Tell(score, theme);

        Console.WriteLine("\nHow much two themes have in common, of 100 (steps and rhythm of the tune | players, metre and tempo)");
        var pairs = from i in Enumerable.Range(0, pieces.Count)
                    from j in Enumerable.Range(i + 1, pieces.Count - i - 1)
                    let tune = Alike(Moves(pieces[i], themes[i]), Moves(pieces[j], themes[j]))
                    let band = Alike(pieces[i], pieces[j])
                    orderby tune + band descending
                    select $"  {pieces[i].Name,-12} {pieces[j].Name,-12} {100 * tune,3:0} | {100 * band,3:0}";
        foreach (string line in pairs.Take(24)) Console.WriteLine(line);
    }

    /// <summary>Who sings first once the loop has begun.</summary>
    public static Player Singer(Score score)
    {
        double start = score.IntroBars * score.Beats, end = start + 8 * score.Beats;
        int Written(Player p) => p.Notes.Count(n => n.Slot == 0 && n.Start >= start && n.Start < end);
        var voices = score.Players.Where(p => !p.IsKit && !p.Rooted);
        return voices.FirstOrDefault(p => Written(p) > 5) ?? voices.MaxBy(Written)!;
    }

    static List<Note> Theme(Score score) => [.. Singer(score).Notes.Where(n => n.Start >= score.IntroBars * score.Beats).Take(Length)];

    static void Tell(Score score, List<Note> theme)
    {
        var key = Key.Of(score);
        double round = score.Seconds(score.Bars * score.Beats) - score.Seconds(score.IntroBars * score.Beats);
        Console.WriteLine($"\n{score.Name}: {score.Facts["key"]}, {score.Beats} beats at {score.Facts["tempo"]}, {round:0.0} s, {score.Facts["form"]}");
        Console.WriteLine($"  steps     {string.Join(' ', theme.Select(n => key.Step(n.Tone) % 7 + 1))}");
        Console.WriteLine($"  intervals {string.Join(' ', theme.Zip(theme.Skip(1), (a, b) => (b.Tone - a.Tone).ToString("+0;-0;0")))}");
        Console.WriteLine($"  rhythm    {string.Join(' ', theme.Select(n => $"{n.Length:0.##}"))}");
        Console.WriteLine($"  harmony   {string.Join(' ', score.Chords.Where(c => c.Beat >= score.IntroBars * score.Beats).Take(12).Select(c => c.Name))}");
        var (breath, peak) = Phrases(score);
        Console.WriteLine($"  phrases   longest breath {breath:0.0} s, highest note in bar {peak} of {score.Bars}");
        foreach (var player in score.Players.Where(p => !p.IsKit && p.Notes.Count > 0))
        {
            var notes = player.Notes;
            string hidden = string.Join(", ", Hidden(score, key, notes).Select(h => $"{h.Name} in bar {h.Bar}"));
            string range = $"{Tone.Name(notes.Min(n => n.Tone))} to {Tone.Name(notes.Max(n => n.Tone))}";
            Console.WriteLine($"  {player.Name,-9} {player.Instrument,-9} {range,-10} {hidden}");
        }
        Console.WriteLine("  notes a bar, players: " + string.Join("  ", score.Form.Select((part, i) =>
        {
            int from = part.Bar, to = i + 1 < score.Form.Count ? score.Form[i + 1].Bar : score.Bars;
            var heard = score.Players.Select(p => p.Notes.Count(n => n.Start >= from * score.Beats && n.Start < to * score.Beats)).ToList();
            return $"{part.Name} {heard.Sum() / (double)(to - from):0}, {heard.Count(n => n > 0)}";
        })));
    }

    /// <summary>How long the singer goes on without a rest, in seconds, and the bar of its highest note.</summary>
    static (double Breath, int Peak) Phrases(Score score)
    {
        var notes = Singer(score).Notes;
        double longest = 0, start = notes[0].Start, end = start;
        foreach (var n in notes)
        {
            if (n.Start > end + 0.2) start = n.Start;
            end = n.Start + n.Length * (n.Short ? 0.45 : 1);
            longest = Math.Max(longest, score.Seconds(end) - score.Seconds(start));
        }
        return (longest, (int)(notes.MaxBy(n => n.Tone)!.Start / score.Beats) + 1);
    }

    /// <summary>Where a line has the motif, in any rhythm and octave; a tone struck again counts once.</summary>
    static IEnumerable<(string Name, int Bar)> Hidden(Score score, Key key, List<Note> notes)
    {
        var line = new List<(int Step, double Start)>();
        foreach (var n in notes.Where(n => n.Slot <= 0))
        {
            int step = key.Step(n.Tone - score.Form.FindLast(f => f.Bar * score.Beats <= n.Start + 0.001).Up);
            if (line.Count == 0 || line[^1].Step != step) line.Add((step, n.Start));
        }
        for (int i = 0; i + 5 < line.Count; i++)
            foreach (var (name, moves) in Motif)
                if (Enumerable.Range(0, 5).All(m => (line[i + m + 1].Step - line[i + m].Step - moves[m]) % 7 == 0))
                    yield return (name, (int)(line[i].Start / score.Beats) + 1);
    }

    static List<(int Step, double Length)> Moves(Score score, List<Note> theme)
    {
        var key = Key.Of(score);
        return [.. theme.Zip(theme.Skip(1), (a, b) => (key.Step(b.Tone) - key.Step(a.Tone), (b.Start - a.Start) / score.Pulse))];
    }

    /// <summary>The share of two tunes that can be laid over one another, notes left out on either side.</summary>
    static double Alike(List<(int Step, double Length)> a, List<(int Step, double Length)> b)
    {
        var best = new double[a.Count + 1, b.Count + 1];
        for (int i = 1; i <= a.Count; i++)
            for (int j = 1; j <= b.Count; j++)
            {
                double same = (a[i - 1].Step == b[j - 1].Step ? 0.6 : 0) + (Math.Abs(a[i - 1].Length - b[j - 1].Length) < 0.01 ? 0.4 : 0);
                best[i, j] = Math.Max(best[i - 1, j - 1] + (same > 0.5 ? same : 0), Math.Max(best[i - 1, j], best[i, j - 1]));
            }
        return best[a.Count, b.Count] / Math.Max(a.Count, b.Count);
    }

    static double Alike(Score a, Score b)
    {
        string[] ours = [.. a.Players.Where(p => !p.IsKit).Select(p => p.Instrument).Distinct()],
            theirs = [.. b.Players.Where(p => !p.IsKit).Select(p => p.Instrument).Distinct()];
        double players = ours.Intersect(theirs).Count() / (double)ours.Union(theirs).Count();
        double pace = a.Fact("tempo", 120) / a.Pulse / (b.Fact("tempo", 120) / b.Pulse);
        return 0.6 * players + (a.Beats == b.Beats ? 0.2 : 0) + 0.2 * Math.Max(0, 1 - 3 * Math.Abs(Math.Log(pace)));
    }
}
