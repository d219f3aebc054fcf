namespace Sounds;

/// <summary>Reads a score as a strict teacher would.</summary>
public static class Check
{
    public static IEnumerable<string> Read(Score score)
    {
        var melodic = score.Players.Where(p => !p.IsKit && p.Notes.Count > 0).ToList();
        var key = Key.Of(score);
        string Where(double beat) => $"bar {(int)(beat / score.Beats) + 1} beat {beat % score.Beats + 1:0.##}";
        int[] Chord(double beat) => score.Chords.FindLast(c => c.Beat <= beat + 0.001).Tones;

        foreach (var player in melodic)
        {
            yield return $"  {player.Name}: {player.Notes.Count} notes, {Tone.Name(player.Notes.Min(n => n.Tone))} to {Tone.Name(player.Notes.Max(n => n.Tone))}";
            foreach (var n in player.Notes)
            {
                int up = score.Form.FindLast(f => f.Bar * score.Beats <= n.Start + 0.001).Up;
                if (!key.Has(n.Tone - up) && !Chord(n.Start).Contains(n.Tone % 12))
                    yield return $"    {Where(n.Start)}: {Tone.Name(n.Tone)} is neither in the key nor in the chord";
            }
        }

        // Voices written note by note; figures on chord tones need no leading.
        var voices = melodic.Where(p => p.Rooted || p.Notes.Any(n => n.Slot == 0)).ToList();
        foreach (var voice in voices.Where(v => !v.Rooted))
            foreach (var (a, b) in voice.Notes.Zip(voice.Notes.Skip(1)))
                if (b.Start - a.Start - a.Length < 0.5 && Math.Abs(a.Tone - b.Tone) is 6 or 10 or 11 or > 12)
                    yield return $"    {voice.Name} {Where(b.Start)}: leap {Tone.Name(a.Tone)} {Tone.Name(b.Tone)}";
        // A foreign note on the beat glows when it moves on by step, and is wrong when it stays or leaps away.
        foreach (var voice in voices.Where(v => !v.Rooted))
            foreach (var (n, next) in voice.Notes.Zip(voice.Notes.Skip(1).Append(null)))
            {
                var (_, tones, bass, name) = score.Chords.FindLast(c => c.Beat <= n.Start + 0.001);
                if (n.Start % score.Pulse == 0 && n.Length >= score.Pulse && !tones.Contains(n.Tone % 12) && n.Tone % 12 != bass
                    && (next == null || next.Start > n.Start + n.Length + 1 || Math.Abs(next.Tone - n.Tone) is 0 or > 2))
                    yield return $"    {voice.Name} {Where(n.Start)}: {Tone.Name(n.Tone)} is foreign to {name} and doesn't resolve";
            }
        for (int i = 0; i < voices.Count; i++)
            for (int j = i + 1; j < voices.Count; j++)
            {
                (Note High, Note Low)? last = null;
                string pair = $"{voices[i].Name} and {voices[j].Name}";
                foreach (double at in voices[i].Notes.Concat(voices[j].Notes).Select(n => n.Start).Distinct().Order())
                {
                    Note? high = Sounding(voices[i], at), low = Sounding(voices[j], at);
                    if (high == null || low == null || high.Slot < 0 || low.Slot < 0) { last = null; continue; }
                    if (last is var (h, l) && h.Tone != high.Tone && l.Tone != low.Tone && h.Tone > high.Tone == l.Tone > low.Tone)
                    {
                        int now = Math.Abs(high.Tone - low.Tone) % 12;
                        if (now is 0 or 7 && Math.Abs(h.Tone - l.Tone) % 12 == now)
                            yield return $"    {pair} {Where(at)}: parallel {(now == 0 ? "octaves" : "fifths")} to {Tone.Name(high.Tone)}/{Tone.Name(low.Tone)}";
                    }
                    if (Math.Abs(high.Tone - low.Tone) is 1 or 2 or 13 && at % 1 == 0 && high.Length >= 1 && low.Length >= 1)
                        yield return $"    {pair} {Where(at)}: rub {Tone.Name(high.Tone)}/{Tone.Name(low.Tone)}";
                    last = (high, low);
                }
            }

        // What each long or accented note of the lead is to its chord: 1, 3, 5 rest; 7, 9 and 6 glow; 4 and b2 want to move on.
        string[] names = ["1", "b9", "9", "b3", "3", "4", "#4", "5", "b6", "6", "b7", "7"];
        for (int bar = 0; bar < score.Bars; bar++)
        {
            var line = melodic[0].Notes.Where(n => (int)(n.Start / score.Beats) == bar).Select(n =>
            {
                string name = names[(n.Tone - Chord(n.Start)[0] + 120) % 12];
                return n.Start % 1 == 0 || n.Length >= 1 ? name : $"({name})";
            });
            var chords = score.Chords.Where(c => (int)(c.Beat / score.Beats) == bar).Select(c => c.Name);
            yield return $"  {bar + 1,3} {string.Join(' ', chords),-18} {string.Join(' ', line)}";
        }
    }

    static Note? Sounding(Player player, double at) => player.Notes.FindLast(n => n.Start <= at + 0.001) is { } n && n.Start + n.Length > at + 0.001 ? n : null;
}
