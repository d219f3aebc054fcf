using System.Globalization;
using System.Text.RegularExpressions;

namespace app;

partial class CharacterData
{
    public const int LongestName = 16;

    /// <summary>Stands inside messages, so control characters and tags are dropped. A name of which nothing is left changes nothing.</summary>
    public string name { get; set => field = clean(value) is { Length: > 0 } kept ? kept : field; } = "Hero";

    static string clean(string text) => shorten(NotInNames().Replace(text, "").Trim(), LongestName);

    /// <summary>Never cuts a letter in two.</summary>
    public static string shorten(string name, int longest)
    {
        int end = 0;
        while (end < name.Length && end + StringInfo.GetNextTextElementLength(name, end) is var next && next <= longest) end = next;
        return name[..end].TrimEnd();
    }

    [GeneratedRegex(@"<[^<>]*>|[<>]|[\p{Cc}\p{Cf}\p{Co}\p{Zl}\p{Zp}]")]
    private static partial Regex NotInNames();
}
