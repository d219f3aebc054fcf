using System.Text.RegularExpressions;

namespace Sounds;

/// <summary>Reads one player's bars; remembers the octave, and the notes that a "-" lengthens.</summary>
public sealed partial class PartReader(Score score, Player player, int up)
{
    int octave = -1;

    public void Bar(string text, double start)
    {
        if (text[0] == '@') { Double(text[1..].Split(' '), start); return; }
        string[] signs = player.IsKit ? [.. text.Where(c => c != ' ').Select(c => c.ToString())] : [.. Signs().Matches(text).Select(m => m.Value)];
        if (string.Concat(signs) != text.Replace(" ", "")) throw new FormatException("unknown sign");
        Fill(signs, start, score.Beats, true);
    }

    [GeneratedRegex(@"\(|\)|-|\.|~?(?:[a-g][#b]?\d?|\d+)(?:\+(?:[a-g][#b]?\d?|\d+))*['!?]*")]
    private static partial Regex Signs();

    // "@lead -12": what the lead plays in this bar, an octave lower.
    void Double(string[] said, double start)
    {
        int shift = said.Length > 1 ? int.Parse(said[1]) : 0;
        var model = score.Players.Find(p => p.Name == said[0]) ?? throw new FormatException("unknown player");
        foreach (var n in model.Notes.Where(n => n.Start >= start - 0.001 && n.Start < start + score.Beats - 0.001))
            player.Notes.Add(n with { Tone = n.Tone + shift, From = n.From + shift, Instrument = player.Instrument, Slot = -1 });
    }

    // Every sign takes one step; a group in brackets takes one step, and one more for each "-" behind it.
    void Fill(string[] signs, double start, double length, bool isBar)
    {
        int steps = 0, depth = 0;
        foreach (string s in signs) { if (s == ")") depth--; else if (depth == 0) steps++; if (s == "(") depth++; }
        if (isBar && !Score.Fits(steps, score.Beats)) throw new FormatException($"{steps} steps");
        double step = length / steps, at = start;
        for (int i = 0; i < signs.Length; i++)
            if (signs[i] == "(")
            {
                int end = Array.IndexOf(signs, ")", i), wide = 1;
                while (end + wide < signs.Length && signs[end + wide] == "-") wide++;
                Fill(signs[(i + 1)..end], at, step * wide, false);
                at += step * wide;
                i = end + wide - 1;
            }
            else
            {
                if (signs[i] == "-") Lengthen(at, step);
                else if (signs[i] != ".") Strike(signs[i], at, step);
                at += step;
            }
    }

    void Lengthen(double at, double step)
    {
        var notes = player.Notes;
        for (int i = notes.Count - 1; i >= 0 && Math.Abs(notes[i].Start + notes[i].Length - at) < 0.001; i--)
            notes[i] = notes[i] with { Length = notes[i].Length + step };
    }

    void Strike(string sign, double at, double step)
    {
        // The beat is felt: first beat, other beats, what lies between.
        double loud = score.Loud(at) * (at % score.Beats == 0 ? 1 : at % score.Pulse == 0 ? 0.95 : 0.88);
        if (player.IsKit)
        {
            player.Notes.Add(new Note(at, step, 0, loud * (char.IsUpper(sign[0]) ? 1.15 : 0.75), 0, sign.ToLowerInvariant(), false, 0));
            return;
        }
        loud *= sign.Contains('!') ? 1.2 : sign.Contains('?') ? 0.75 : 1;
        int from = sign[0] == '~' && player.Notes.Count > 0 ? player.Notes[^1].Tone : 0;
        foreach (string name in sign.Trim('~', '!', '?', '\'').Split('+'))
        {
            int slot = char.IsDigit(name[0]) ? int.Parse(name) : 0, tone;
            if (slot > 0) tone = score.Slot(player, slot, at);
            else
            {
                if (char.IsDigit(name[^1])) octave = name[^1] - '0';
                else if (octave < 0) throw new FormatException("the first note of a section needs its octave");
                tone = Tone.Parse(name, octave) + up;
            }
            player.Notes.Add(new Note(at, step, tone, loud, from == 0 ? tone : from, player.Instrument, sign.Contains('\''), slot));
        }
    }
}
