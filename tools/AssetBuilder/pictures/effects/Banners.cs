/// <summary>Words that stand over the field for a moment, the same in every language.</summary>
public static class Banners
{
    static readonly Dictionary<char, string[]> letters = new()
    {
        ['L'] = ["##...", "##...", "##...", "##...", "##...", "##...", "#####"],
        ['E'] = ["#####", "##...", "##...", "####.", "##...", "##...", "#####"],
        ['V'] = ["##.##", "##.##", "##.##", "##.##", "##.##", ".###.", "..#.."],
        ['U'] = ["##.##", "##.##", "##.##", "##.##", "##.##", "##.##", ".###."],
        ['P'] = ["####.", "##.##", "##.##", "####.", "##...", "##...", "##..."],
        ['!'] = ["##", "##", "##", "##", "##", "..", "##"],
        [' '] = ["..", "..", "..", "..", "..", "..", ".."],
    };

    /// <summary>Gold letters, lit from above, on a dark line.</summary>
    public static SKBitmap Write(string words)
    {
        string[] rows = [.. Enumerable.Range(0, 7).Select(row => string.Join('.', words.Select(letter => letters[letter][row]))
            .Replace('#', row < 2 ? '4' : row < 5 ? '3' : '2'))];
        return new Sketch(rows[0].Length + 4, rows.Length + 4).Stamp(Materials.Gold, 2, 2, string.Join('\n', rows)).Finish();
    }
}
