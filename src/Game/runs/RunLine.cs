using System.Globalization;

namespace app.debug;

/// <summary>One line of a written run with its words; it complains about them by its number.</summary>
public sealed record RunLine(int number, string text)
{
    readonly string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public string command => words[0];
    public int count => words.Length - 1;

    public string word(int index) => index < words.Length ? words[index] : throw fault($"needs at least {index} values");
    public float value(int index, int from = 0) =>
        float.TryParse(word(index).AsSpan(from), CultureInfo.InvariantCulture, out float number) ? number : throw fault($"'{word(index)}' is no number");

    /// <summary>Two coordinates, asked for when it is their turn: those that begin with ~ count from the hero.</summary>
    public Func<Vector3> place(int index)
    {
        var (x, y) = (coordinate(index), coordinate(index + 1));
        return () =>
        {
            var hero = GameManager.Instance?.primaryPlayer?.position ?? default;
            return new(x(hero.X), y(hero.Y), 0);
        };
    }

    Func<float, float> coordinate(int index)
    {
        bool isNear = word(index).StartsWith('~');
        float number = value(index, isNear ? 1 : 0);
        return hero => isNear ? hero + number : number;
    }

    public int whole(int index, int? otherwise = null) =>
        otherwise is { } usual && index >= words.Length ? usual
        : int.TryParse(word(index), CultureInfo.InvariantCulture, out int number) ? number : throw fault($"'{word(index)}' is no whole number");

    /// <summary>How long something lasts, or may take.</summary>
    public int frames(int index, int? otherwise = null) => whole(index, otherwise) is >= 0 and var number ? number : throw fault($"'{word(index)}' frames can't pass");

    public string rest => text[command.Length..].Trim();

    public RunFault fault(string what) => new($"line {number} ({text}): {what}");
}
