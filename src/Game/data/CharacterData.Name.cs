using System.Globalization;
using System.Text.RegularExpressions;

namespace app;

partial class CharacterData
{
    public const int LongestName = 16;

    /// <summary>Stands inside messages, so control characters and tags are dropped. A name of which nothing is left changes nothing.</summary>
    public string name { get; set => field = clean(value) is { Length: > 0 } kept ? kept : field; } = "Hero";

    static string clean(string text)
    {
        text = NotInNames().Replace(text, "").Trim();
        int end = 0;
        while (end < text.Length && end + StringInfo.GetNextTextElementLength(text, end) is var next and <= LongestName) end = next;
        return text[..end].TrimEnd();
    }

    [GeneratedRegex(@"<[^<>]*>|[<>]|[\p{Cc}\p{Cf}\p{Co}\p{Zl}\p{Zp}]")]
    private static partial Regex NotInNames();
}
