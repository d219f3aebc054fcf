using System.Text;

namespace Texts;

/// <summary>Turns the source files into the tables that the game reads, or names everything that keeps it from doing so.</summary>
public static class TextShare
{
    /// <summary>Lines end so because a text may hold a plain line feed.</summary>
    const string RowEnd = "\r\n";

    public static readonly Share Share = new("texts", [TextTableSource.Folder, "tools/AssetBuilder/texts", "src/Game/content/texts"], Fill);

    static void Fill(string root, string folder)
    {
        var problems = new List<string>();
        foreach (var table in TextTableSource.All)
        {
            void report(int line, string problem) => problems.Add($"{table.Path}({line}): error TEXT: {problem}");

            var rows = new TextSource(table, report).Read(Path.Combine(root, table.Path));
            foreach (var row in rows) Check(row, table, report);
            var numbers = rows.SelectMany(r => Enumerable.Range(r.First, r.Last - r.First + 1)).ToList();
            foreach (int twice in numbers.CountBy(n => n).Where(n => n.Value > 1).Select(n => n.Key)) report(1, $"{table.NameOf(twice)} stands here twice.");
            foreach (int missing in table.Needed.Except(numbers)) report(1, $"{table.NameOf(missing)} is missing.");
            if (problems.Count == 0) File.WriteAllText(Path.Combine(folder, table.Name + ".txt"), Table(rows));
        }
        if (problems.Count > 0) throw new InvalidDataException(string.Join('\n', problems));
    }

    static void Check(TextRow row, TextTableSource table, Action<int, string> report)
    {
        int columns = table.HasDescriptions ? 2 : 1;
        string[][] tags = new string[columns][];
        for (int i = 0; i < row.Texts.Length; i++)
        {
            var language = TextLanguage.All[i];
            var texts = row.Texts[i];
            if ((texts is null) != (row.Kind == TextKind.Unused)) report(row.Line, texts is null ? $"The row has no {language.Mark}." : "An unused row has no texts.");
            if (texts is null) continue;
            if (texts.Length != columns) report(row.Lines[i], "The description is missing.");
            for (int k = 0; k < texts.Length; k++)
            {
                foreach (string problem in TextRules.Check(texts[k], k == 0 ? row.Kind : TextKind.Description, language, table.Tags)) report(row.Lines[i], problem);
                string[] here = TextRules.Tags(texts[k]);
                if (!here.SequenceEqual(tags[k] ??= here)) report(row.Lines[i], $"Its tags are not those of {TextLanguage.All[0].Mark}.");
            }
        }
    }

    /// <summary>One line for every number up to the last, since a table has as many rows as it has lines.</summary>
    static string Table(List<TextRow> rows)
    {
        var lines = Enumerable.Range(0, rows.Max(r => r.Last) + 1).Select(n => n.ToString()).ToArray();
        foreach (var row in rows.Where(r => r.Kind != TextKind.Unused))
            for (int n = row.First; n <= row.Last; n++) lines[n] = $"{n}\t{string.Join('\t', row.Texts.SelectMany(t => t!))}";
        return string.Join(RowEnd, lines);
    }
}
