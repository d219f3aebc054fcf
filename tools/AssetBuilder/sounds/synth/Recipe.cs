using System.Text.RegularExpressions;

namespace Sounds;

/// <summary>A sound or an instrument: a line with its name and facts, then one to four layers, indented.</summary>
public sealed partial record Recipe(string Name, string[] Facts, List<Layer> Layers)
{
    public static List<Recipe> Read(string path)
    {
        var found = new List<Recipe>();
        foreach (string line in Lines(path))
            if (line[0] == ' ') found[^1].Layers.Add(new Layer(line));
            else
            {
                string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                found.Add(new Recipe(words[0], words[1..], []));
            }
        return found;
    }

    /// <summary>The lines of a text without comments; a comment begins with "# ", so that f#5 is none.</summary>
    public static IEnumerable<string> Lines(string path) => File.ReadLines(path).Select(l => Comment().Replace(l, "").TrimEnd()).Where(l => l != "");

    [GeneratedRegex(@"(^|\s)#\s.*")]
    private static partial Regex Comment();

    /// <summary>Where the game's tables have the sound, from a fact such as "0/12".</summary>
    public SoundFacts Place => Facts[0].Split('/') is [var table, var entry]
        ? new SoundFacts(Name, int.Parse(table), int.Parse(entry))
        : throw new FormatException($"{Name} has no table and entry");

    public void Play(Clip to, double start, double gate, double hz, double loud, double from, uint seed)
    {
        for (int i = 0; i < Layers.Count; i++) Layers[i].Play(to, start, gate, hz, loud, from, new Dice(seed * 31 + (uint)i));
    }
}
