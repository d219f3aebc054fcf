namespace Sounds;

/// <summary>A key such as "E dorian": its tonic, and the seven steps of its scale.</summary>
public sealed class Key
{
    static readonly int[] White = [0, 2, 4, 5, 7, 9, 11];
    static readonly string[] Modes = ["major", "dorian", "phrygian", "lydian", "mixolydian", "minor", "locrian"];

    readonly int tonic;
    readonly int[] scale;

    public Key(string name)
    {
        string[] words = name.Split(' ');
        tonic = Tone.Parse(words[0], -1);
        int first = Array.IndexOf(Modes, words[1]);
        if (first < 0) throw new FormatException($"key '{name}'");
        scale = [.. Enumerable.Range(0, 7).Select(i => (White[(first + i) % 7] - White[first] + 12) % 12)];
    }

    public static Key Of(Score score) => new(score.Facts["key"]);

    public bool Has(int tone) => scale.Contains((tone - tonic + 120) % 12);

    /// <summary>Steps of the scale from the lowest tonic up; a tone between two steps counts as the lower one.</summary>
    public int Step(int tone)
    {
        int over = tone - tonic + 12;
        return over / 12 * 7 + Array.FindLastIndex(scale, s => s <= over % 12);
    }
}
