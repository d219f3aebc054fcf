namespace Sounds;

/// <summary>Reads a score as a strict teacher would.</summary>
public sealed class ScoreCheck(Score score)
{
    /// <summary>By semitones above the root: 1, 3, 5 rest; 7, 9 and 6 glow; 4 and b9 want to move on.</summary>
    static readonly string[] degrees = ["1", "b9", "9", "b3", "3", "4", "#4", "5", "b6", "6", "b7", "7"];

    readonly List<Player> melodic = [.. score.Players.Where(p => !p.IsKit && p.Notes.Count > 0)];

    public IEnumerable<string> Read()
    {
        // Voices written note by note; figures on chord tones need no leading.
        Player[] voices = [.. melodic.Where(p => p.Rooted || p.Notes.Any(n => n.Slot == 0))], free = [.. voices.Where(v => !v.Rooted)];
        var pairs = voices.SelectMany((voice, i) => voices[(i + 1)..].SelectMany(other => Parallels(voice, other)));
        return [.. melodic.SelectMany(Range), .. free.SelectMany(Leaps), .. free.SelectMany(Unresolved), .. pairs, .. Degrees(melodic[0])];
    }

    IEnumerable<string> Range(Player player)
    {
        yield return $"  {player.Name}: {player.Notes.Count} notes, {Tone.Name(player.Notes.Min(n => n.Tone))} to {Tone.Name(player.Notes.Max(n => n.Tone))}";
        var key = Key.Of(score);
        foreach (var n in player.Notes)
        {
            int up = score.Form.FindLast(f => f.Bar * score.Beats <= n.Start + 0.001).Up;
            if (!key.Has(n.Tone - up) && !ChordAt(n.Start).Tones.Contains(n.Tone % 12))
                yield return $"    {Place(n.Start)}: {Tone.Name(n.Tone)} is neither in the key nor in the chord";
        }
    }

    IEnumerable<string> Leaps(Player voice)
    {
        foreach (var (a, b) in voice.Notes.Zip(voice.Notes.Skip(1)))
            if (b.Start - a.Start - a.Length < 0.5 && Math.Abs(a.Tone - b.Tone) is 6 or 10 or 11 or > 12)
                yield return $"    {voice.Name} {Place(b.Start)}: leap {Tone.Name(a.Tone)} {Tone.Name(b.Tone)}";
    }

    /// <summary>A foreign note on the beat glows when it moves on by step, and is wrong when it stays or leaps away.</summary>
    IEnumerable<string> Unresolved(Player voice)
    {
        foreach (var (n, next) in voice.Notes.Zip(voice.Notes.Skip(1).Append(null)))
        {
            var (_, tones, bass, name) = ChordAt(n.Start);
            if (n.Start % score.Pulse == 0 && n.Length >= score.Pulse && !tones.Contains(n.Tone % 12) && n.Tone % 12 != bass
                && (next == null || next.Start > n.Start + n.Length + 1 || Math.Abs(next.Tone - n.Tone) is 0 or > 2))
                yield return $"    {voice.Name} {Place(n.Start)}: {Tone.Name(n.Tone)} is foreign to {name} and doesn't resolve";
        }
    }

    /// <summary>Where two voices go side by side in octaves or fifths, and where they rub.</summary>
    IEnumerable<string> Parallels(Player one, Player other)
    {
        (Note High, Note Low)? last = null;
        string pair = $"{one.Name} and {other.Name}";
        foreach (double at in one.Notes.Concat(other.Notes).Select(n => n.Start).Distinct().Order())
        {
            Note? high = Sounding(one, at), low = Sounding(other, at);
            if (high == null || low == null || high.Slot < 0 || low.Slot < 0) { last = null; continue; }
            if (last is var (h, l) && h.Tone != high.Tone && l.Tone != low.Tone && h.Tone > high.Tone == l.Tone > low.Tone)
            {
                int now = Math.Abs(high.Tone - low.Tone) % 12;
                if (now is 0 or 7 && Math.Abs(h.Tone - l.Tone) % 12 == now)
                    yield return $"    {pair} {Place(at)}: parallel {(now == 0 ? "octaves" : "fifths")} to {Tone.Name(high.Tone)}/{Tone.Name(low.Tone)}";
            }
            if (Math.Abs(high.Tone - low.Tone) is 1 or 2 or 13 && at % 1 == 0 && high.Length >= 1 && low.Length >= 1)
                yield return $"    {pair} {Place(at)}: rub {Tone.Name(high.Tone)}/{Tone.Name(low.Tone)}";
            last = (high, low);
        }
    }

    /// <summary>What each note of the lead is to its chord, bar by bar; short ones off the beat stand in brackets.</summary>
    IEnumerable<string> Degrees(Player lead)
    {
        for (int bar = 0; bar < score.Bars; bar++)
        {
            var line = lead.Notes.Where(n => (int)(n.Start / score.Beats) == bar).Select(n =>
            {
                string name = degrees[(n.Tone - ChordAt(n.Start).Tones[0] + 120) % 12];
                return n.Start % 1 == 0 || n.Length >= 1 ? name : $"({name})";
            });
            var chords = score.Chords.Where(c => (int)(c.Beat / score.Beats) == bar).Select(c => c.Name);
            yield return $"  {bar + 1,3} {string.Join(' ', chords),-18} {string.Join(' ', line)}";
        }
    }

    string Place(double beat) => $"bar {(int)(beat / score.Beats) + 1} beat {beat % score.Beats + 1:0.##}";

    (double Beat, int[] Tones, int Bass, string Name) ChordAt(double beat) => score.Chords.FindLast(c => c.Beat <= beat + 0.001);

    static Note? Sounding(Player player, double at) => player.Notes.FindLast(n => n.Start <= at + 0.001) is { } n && n.Start + n.Length > at + 0.001 ? n : null;
}
