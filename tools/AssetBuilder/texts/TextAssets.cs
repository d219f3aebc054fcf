namespace Texts;

/// <summary>Turns the source files into the tables that the game reads, or names everything that keeps it from doing so.</summary>
public static class TextAssets
{
    /// <summary>Lines end so because a text may hold a plain line feed.</summary>
    const string RowEnd = "\r\n";

    public static readonly AssetPart Part = new("texts", [TextTableSource.Folder, "tools/AssetBuilder/texts", "src/Game/records/texts", "src/Game/records/kinds/EnemyId.cs"], Fill);

    static void Fill(string root, string folder)
    {
        var problems = new List<string>();
        foreach (var table in TextTableSource.All)
        {
            void report(int line, string problem) => problems.Add($"{table.Path}({line}): error TEXT: {problem}");

            var rows = new TextSource(table, report).Read(Path.Combine(root, table.Path));
            foreach (var row in rows) Check(row, table, report);
            var numbers = rows.SelectMany(r => Enumerable.Range(r.First, r.Last - r.First + 1), (r, number) => (number, r.Line))
                .ToLookup(entry => entry.number, entry => entry.Line);
            foreach (var lines in numbers)
                foreach (int line in lines.Skip(1)) report(line, $"The row has the number {lines.Key}, like the one in line {lines.First()}.");
            foreach (int missing in table.Needed.Except(numbers.Select(n => n.Key))) report(1, $"{table.NameOf(missing)} is missing.");
            if (problems.Count == 0) File.WriteAllText(Path.Combine(folder, table.Name + ".txt"), Table(rows));
        }
        if (problems.Count > 0) throw new InvalidDataException(string.Join('\n', problems));
    }

    static void Check(TextRow row, TextTableSource table, Action<int, string> report)
    {
        bool isUnused = row.Kind == TextKind.Unused;
        string[]? tags = null;
        foreach (var (i, language) in TextLanguage.All.Index())
        {
            if (row.Texts[i] is not { } texts)
            {
                if (!isUnused) report(row.Line, $"The row has no {language.Mark}.");
                continue;
            }
            void wrong(string problem) => report(row.Lines[i], problem);

            if (isUnused) wrong("An unused row has no texts.");
            if (table.HasDescriptions && texts.Length == 1) wrong("The description is missing.");
            for (int k = 0; k < texts.Length; k++)
                foreach (string problem in TextRules.Check(texts[k], k == 0 ? row.Kind : TextKind.Description, language, table.Tags)) wrong(problem);
            string[] here = TextRules.Tags(texts[^1]);
            if (!here.SequenceEqual(tags ??= here)) wrong("Its tags are not those of the languages above.");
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
