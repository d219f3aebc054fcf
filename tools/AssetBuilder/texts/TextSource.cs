using System.Text.RegularExpressions;

namespace Texts;

/// <summary>
/// Reads one source file:
/// <code>
/// # A note for translators.
/// [Name: kind]
/// ja: the text, which may go on over further lines
/// en: ...
/// </code>
/// A table whose rows have no names uses numbers, [30], or [10-29] for many rows with one text. In a table with descriptions the first line
/// is the name.
/// </summary>
public sealed partial class TextSource(TextTableSource table, Action<int, string> report)
{
    readonly List<TextRow> rows = [];
    readonly List<string> text = [];
    TextRow? row;
    int language = -1;

    public List<TextRow> Read(string path)
    {
        int number = 0;
        foreach (string line in File.ReadLines(path))
        {
            number++;
            if (line.StartsWith('#')) continue;
            if (Header().Match(line) is { Success: true } header) Begin(header, number);
            else if (Array.FindIndex(TextLanguage.All, l => line.StartsWith(l.Mark + ":")) is var next and >= 0) Begin(next, line[3..].Trim(), number);
            else if (language >= 0) text.Add(line.TrimEnd());
            else if (line.Trim().Length > 0) report(number, "This line belongs to no text.");
        }
        EndText();
        return rows;
    }

    void Begin(Match header, int line)
    {
        EndText();
        var kind = table.Kind;
        if (header.Groups["kind"] is { Success: true } word && !Enum.TryParse(word.Value, true, out kind))
            report(line, $"There is no kind of text called {word.Value}.");
        string name = header.Groups["name"].Value;
        var numbers = RowsOf(name);
        row = new(numbers?.First ?? 0, numbers?.Last ?? 0, kind, line);
        if (numbers is not null) rows.Add(row);
        else report(line, table.Names is { } names ? $"The code knows no {name}: name it in {names.Name}.cs, too." : $"{name} is no number of a row.");
    }

    (int First, int Last)? RowsOf(string name)
    {
        if (table.Names is not null) return Enum.TryParse(table.Names, name, out var value) ? ((int)value, (int)value) : null;
        string[] ends = name.Split('-');
        return int.TryParse(ends[0], out int first) && int.TryParse(ends[^1], out int last) && first <= last ? (first, last) : null;
    }

    void Begin(int next, string start, int line)
    {
        EndText();
        if (row is null) report(line, "A text needs a row in brackets above it.");
        else if (row.Texts[next] is not null) report(line, "The row has this language twice.");
        if (row is not null) row.Lines[next] = line;
        language = next;
        text.Add(start);
    }

    void EndText()
    {
        if (row is not null && language >= 0)
        {
            string whole = string.Join('\n', text).Trim();
            row.Texts[language] = table.HasDescriptions ? whole.Split('\n', 2) : [whole];
        }
        text.Clear();
        language = -1;
    }

    [GeneratedRegex(@"^\[(?<name>[\w-]+)(: *(?<kind>\w+))?\]\s*$")]
    private static partial Regex Header();
}
