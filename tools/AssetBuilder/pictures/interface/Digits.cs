/// <summary>Digits in three sizes: 0 to 9, then minus, comma, slash, times, plus and percent.</summary>
public static class Digits
{
    public const int Count = 16;

    public static readonly Ramp
        White = new("#15122c", "#7c7ca0", "#a8a8c8", "#dcdcec", "#ffffff", "#ffffff"), Cream = new("#15122c", "#8a5a4a", "#c89a6c", "#f2cf8e", "#fff0c8", "#ffffff"),
        Bare = new("#01ffffff", "#01ffffff", "#a8a8c8", "#dcdcec", "#ffffff", "#ffffff"); // as large as the others, but no line can be seen

    static readonly string[] Small =
    [
        "### #.# #.# #.# ###", ".#. ##. .#. .#. ###", "### ..# ### #.. ###", "### ..# .## ..# ###", "#.# #.# ### ..# ..#", "### #.. ### ..# ###",
        "### #.. ### #.# ###", "### ..# ..# .#. .#.",
        "### #.# ### #.# ###", "### #.# ### ..# ###", "... ... ### ... ...", "... ... ... .#. #..", "..# ..# .#. #.. #..", "... #.# .#. #.# ...",
        "... .#. ### .#. ...", "#.# ..# .#. #.. #.#",
    ];

    static readonly string[] Middle =
    [
        ".###. ##.## ##.## ##.## ##.## ##.## .###.", "..##. .###. ..##. ..##. ..##. ..##. .####", ".###. ##.## ...## ..##. .##.. ##... #####",
        "####. ...## ...## .###. ...## ...## ####.",
        "...## ..### .#.## ##.## ##### ...## ...##", "##### ##... ####. ...## ...## ##.## .###.", ".###. ##... ####. ##.## ##.## ##.## .###.",
        "##### ...## ..##. ..##. .##.. .##.. .##..",
        ".###. ##.## ##.## .###. ##.## ##.## .###.", ".###. ##.## ##.## .#### ...## ...## .###.", "..... ..... ..... ##### ..... ..... .....",
        "..... ..... ..... ..... ..##. ..##. .##..",
        "....# ...## ...#. ..##. .##.. .#... ##...", "..... #...# ##.## .###. ##.## #...# .....", "..... ..#.. ..#.. ##### ..#.. ..#.. .....",
        "##..# ##.## ...#. ..##. .##.. ##.## #..##",
    ];

    static readonly string[] Large =
    [
        ".#####. ####### ###.### ###.### ###.### ###.### ###.### ####### .#####.", "..###.. .####.. #####.. ..###.. ..###.. ..###.. ..###.. ####### #######",
        ".#####. ####### ##..### ....### ...###. ..###.. .###... ####### #######", ".#####. ####### ##..### ....### ..####. ....### ##..### ####### .#####.",
        "...#### ..##### .##.### ##..### ##..### ####### ####### ....### ....###", "####### ####### ###.... ######. ####### ....### ##..### ####### .#####.",
        ".#####. ####### ###.... ######. ####### ###.### ###.### ####### .#####.", "####### ####### ....### ...###. ...###. ..###.. ..###.. .###... .###...",
        ".#####. ####### ###.### ###.### .#####. ###.### ###.### ####### .#####.", ".#####. ####### ###.### ###.### ####### .###### ....### ####### .#####.",
        "....... ....... ....... ####### ####### ....... ....... ....... .......", "....... ....... ....... ....... ....... ....... ..###.. ..###.. .###...",
        ".....## ....### ....##. ...###. ...##.. ..###.. ..##... .###... .##....", "....... ....... ##...## .##.##. ..###.. .##.##. ##...## ....... .......",
        "....... ....... ..###.. ..###.. ####### ####### ..###.. ..###.. .......", "##...## ##..### ...###. ..###.. .###... ###.... ##...## ....... .......",
    ];

    /// <summary>One digit in size 0, 1 or 2, with a dark rim; its lower half is a tone darker.</summary>
    public static SKBitmap Paint(int digit, int size, Ramp ramp)
    {
        string[] rows = (size == 0 ? Small : size == 1 ? Middle : Large)[digit].Split(' ');
        int half = rows.Length / 2;
        return new Sketch(rows[0].Length + 2, rows.Length + 2)
            .Stamp(ramp, 1, 1, string.Join('\n', rows.Select((row, j) => row.Replace('#', j < half || size == 0 ? '4' : '3')))).Finish();
    }

    /// <summary>What stands beside the number of a good blow: a star, and a larger one that sprays.</summary>
    public static SKBitmap Mark(int mark) => new Sketch(13, 13).Stamp(White, 1, 1, mark == 0
        ? "....4....\n....4....\n...444...\n..44444..\n444444444\n..33333..\n...333...\n....3....\n....3...."
        : ".....4.....\n.4...4...4.\n..4.444.4..\n...44444...\n..4444444..\n44444444444\n..3333333..\n...33333...\n..3.333.3..\n.3...3...3.\n.....3.....").Finish();

    /// <summary>The shape of a large digit and its line, a pixel wider all round: it lies behind where the digit would be lost.</summary>
    public static SKBitmap Rim(int digit)
    {
        string[] rows = Large[digit].Split(' ');
        return Glow.Paint(rows[0].Length + 4, rows.Length + 4, (x, y) =>
        {
            float column = x + rows[0].Length / 2f - 0.5f, row = y + rows.Length / 2f - 0.5f;
            for (int j = 0; j < rows.Length; j++)
                for (int i = 0; i < rows[j].Length; i++)
                    if (rows[j][i] == '#' && MathF.Abs(i - column) + MathF.Abs(j - row) < 3.5f
                        && MathF.Max(MathF.Abs(i - column), MathF.Abs(j - row)) < 2.5f) return Cream.Tones[3];
            return default;
        });
    }
}
