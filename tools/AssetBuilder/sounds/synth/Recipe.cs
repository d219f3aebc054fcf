using System.Text.RegularExpressions;

namespace Sounds;

/// <summary>A sound or an instrument: a line with its name and facts, then one to four layers, indented. It knows the line, for whoever finds a fault.</summary>
public sealed partial record Recipe(string Name, string[] Facts, List<Layer> Layers, string Line)
{
    public static List<Recipe> Read(string path)
    {
        var found = new List<Recipe>();
        foreach (var (i, line) in File.ReadLines(path).Select(Bare).Index())
        {
            string place = $"{path}({i + 1})";
            if (line == "") continue;
            if (line[0] == ' ') Fault.Locate(place, () => found[^1].Layers.Add(new Layer(line)));
            else
            {
                string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                found.Add(new Recipe(words[0], words[1..], [], place));
            }
        }
        return found;
    }

    /// <summary>A line without its comment; that begins with "# ", so that f#5 is none.</summary>
    public static string Bare(string line) => Comment().Replace(line, "").TrimEnd();

    [GeneratedRegex(@"(^|\s)#\s.*")]
    private static partial Regex Comment();

    /// <summary>Where the game's tables have the sound, from a fact such as "0/12".</summary>
    public SoundFacts Place => Facts is [var fact, ..] && fact.Split('/') is [var table, var entry] && int.TryParse(table, out int list)
        && int.TryParse(entry, out int number) ? new SoundFacts(Name, list, number) : throw Fault.At(Line, $"{Name} has no table and entry.");

    public void Play(Clip to, double start, double gate, double hz, double loud, double from, uint seed)
    {
        for (int i = 0; i < Layers.Count; i++) Layers[i].Play(to, start, gate, hz, loud, from, new Dice(seed * 31 + (uint)i));
    }
}
