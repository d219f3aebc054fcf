namespace Sounds;

/// <summary>Plays scores.</summary>
public sealed class Band(List<Recipe> recipes)
{
    readonly Dictionary<string, Recipe> instruments = recipes.ToDictionary(r => r.Name);

    const int Overlap = 2; // bars into the loop after which nothing of what came before rings on
    const int Ringing = 4 * Clip.Rate;

    static int At(Score score, int bar) => (int)Math.Round(score.Seconds(bar * score.Beats) * Clip.Rate);

    /// <summary>The part that is played once, if there is one, and the part that repeats.</summary>
    public (Clip? Intro, Clip Loop) Play(Score score)
    {
        if (score.Players.SelectMany(p => p.Notes).FirstOrDefault(n => !instruments.ContainsKey(n.Instrument)) is { } unknown)
            throw Fault.At(score.Source, $"There is no instrument {unknown.Instrument}.");
        int intro = At(score, score.IntroBars), end = At(score, score.Bars), late = At(score, score.IntroBars + Overlap) - intro;
        Clip mix = new(end + late), hall = new(end + late), stem = new(At(score, score.Bars + Overlap) + Ringing);
        foreach (var player in score.Players) // one after the other in the same clip: pieces are played side by side, and all stems would fill a small machine
        {
            Play(score, player, stem);
            mix.Add(stem, 1, player.Side);
            mix.Add(stem, player.Echo, -player.Side - 0.3, (int)(score.Seconds(1) * score.Echo * Clip.Rate));
            hall.Add(stem, player.Room, player.Side);
        }
        mix.Add(Reverb.Answer(hall, score.Fact("hall", 1.4)), 1);
        Loudness.Set(mix, score.Fact("level", -16) - Loudness.Whole(mix));
        // The loop's first bars are taken from its second round, with the end still ringing in them.
        return score.IntroBars > 0
            ? (mix.Cut((0, intro + late)), mix.Cut((intro + late, end + late)))
            : (null, mix.Cut((end, end + late), (late, end)));
    }

    /// <summary>A player alone, at its level behind the lead.</summary>
    void Play(Score score, Player player, Clip stem)
    {
        int intro = At(score, score.IntroBars), round = At(score, score.Bars) - intro, length = At(score, score.Bars + Overlap);
        stem.Clear();
        foreach (var note in player.Notes)
        {
            // Nobody plays like a clock, but each round is late in the same way, so that the seam holds.
            var dice = new Dice((uint)(note.Start * 48) * 131 + (uint)note.Tone * 7 + note.Instrument[0]);
            double start = score.Seconds(note.Start), gate = player.IsKit ? 9 : (score.Seconds(note.Start + note.Length) - start) * (note.Short ? 0.45 : 0.96);
            double loud = note.Loud * (1 + 0.06 * dice.Swing()), from = Math.Pow(2, (note.From - note.Tone) / 12.0);
            start += 0.005 + (player.IsKit ? 0.0015 : 0.004) * dice.Swing();
            uint seed = (uint)(dice.Next() * uint.MaxValue);
            for (; start * Clip.Rate < length; start += (double)round / Clip.Rate)
            {
                instruments[note.Instrument].Play(stem, start, gate, player.IsKit ? 1 : Tone.Hz(note.Tone), loud, from, seed);
                if (start * Clip.Rate < intro) break;
            }
        }
        stem.Scale(Math.Pow(10, (-20 + player.Level - Loudness.Whole(stem)) / 20));
    }
}
