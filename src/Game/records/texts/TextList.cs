using System.Globalization;

namespace app;

/// <summary>
/// One table of texts. Its lines end with CR LF, since a text may hold plain line feeds; a line is an id and the texts, parted by tabs.
/// </summary>
public sealed class TextList
{
    readonly string[]?[] rows;

    public TextList(string resource)
    {
        string[] lines = resource.Split("\r\n");
        rows = new string[lines.Length + 1][];
        foreach (string line in lines)
        {
            string[] columns = line.Split('\t');
            rows[int.Parse(columns[0], CultureInfo.InvariantCulture)] = columns;
        }
    }

    /// <summary>All texts in one of so many languages.</summary>
    public IEnumerable<string> of(int language, int languages) => rows.OfType<string[]>().SelectMany(row =>
    {
        int texts = (row.Length - 1) / languages;
        return row.Skip(1 + language * texts).Take(texts);
    });

    /// <summary>A text that isn't there is answered by what went wrong, so that the screen shows it.</summary>
    public string find(int id, int column)
    {
        if ((uint)id >= rows.Length) return $"Unknown:{id}";
        if (rows[id] is not { } row) return "Language is empty.";
        return column < row.Length ? row[column] : "Language overflow.";
    }
}
