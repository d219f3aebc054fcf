namespace Sounds;

/// <summary>Names of tones and chords. Tones are counted in semitones, 60 is c4.</summary>
public static class Tone
{
    static readonly int[] Letters = [9, 11, 0, 2, 4, 5, 7];

    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10], ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9], ["sus4"] = [0, 5, 7], ["sus2"] = [0, 2, 7], ["7sus4"] = [0, 5, 7, 10], ["add9"] = [0, 2, 4, 7], ["madd9"] = [0, 2, 3, 7],
        ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9], ["m7b5"] = [0, 3, 6, 10], ["aug"] = [0, 4, 8],
        ["7b9"] = [0, 4, 7, 10, 13], ["9"] = [0, 4, 7, 10, 14], ["5"] = [0, 7], ["m9"] = [0, 3, 7, 10, 14], ["maj9"] = [0, 4, 7, 11, 14],
    };

    public static double Hz(double tone) => 440 * Math.Pow(2, (tone - 69) / 12);

    public static string Name(int tone) => "c c#d d#e f f#g g#a a#b ".Substring(tone % 12 * 2, 2).Trim() + (tone / 12 - 1);

    /// <summary>"f#5" or, with the octave known, "f#".</summary>
    public static int Parse(string name, int octave)
    {
        int tone = Letters[char.ToLowerInvariant(name[0]) - 'a'], at = 1;
        for (; at < name.Length && name[at] is '#' or 'b'; at++) tone += name[at] == '#' ? 1 : -1;
        return tone + 12 * ((at < name.Length ? int.Parse(name[at..]) : octave) + 1);
    }

    /// <summary>The tones of "F#m7/A" within one octave, root first. The bass after the stroke is for the reader: the bass has its own line.</summary>
    public static int[] Chord(string name)
    {
        name = name.Split('/')[0];
        int split = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1, root = Parse(name[..split], -1);
        if (!Kinds.TryGetValue(name[split..], out var steps)) throw new FormatException($"chord '{name}'");
        return Array.ConvertAll(steps, s => (root + s + 12) % 12);
    }
}
