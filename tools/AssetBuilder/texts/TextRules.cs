using System.Text;
using System.Text.RegularExpressions;

namespace Texts;

/// <summary>What every text has to keep: its length, its letters, its punctuation and its tags.</summary>
public static partial class TextRules
{
    const string PageEnd = "\n\n";
    const int TalkPages = 3;

    /// <summary>The longest page in Japanese, Chinese and Korean, and in English.</summary>
    static (int Dense, int Wide) Limit(TextKind kind) => kind switch
    {
        TextKind.Button => (6, 12),
        TextKind.Label => (8, 16),
        TextKind.Name => (10, 20),
        TextKind.Notice => (18, 36),
        TextKind.Question => (24, 50),
        TextKind.Tutorial or TextKind.Description => (30, 60),
        TextKind.Talk => (45, 90),
        TextKind.Opening => (110, 240),
        _ => (int.MaxValue, int.MaxValue),
    };

    /// <summary>Everything that is wrong with a text.</summary>
    public static IEnumerable<string> Check(string text, TextKind kind, TextLanguage language, string tags)
    {
        if (text.Length == 0) yield return "The text is empty.";
        string[] pages = kind is TextKind.Opening or TextKind.Long ? [text] : text.Split(PageEnd);
        var (dense, wide) = Limit(kind);
        int limit = language.IsDense ? dense : wide;
        foreach (string page in pages)
        {
            if (page.Length > limit) yield return $"{page.Length} characters where {limit} fit: {page}";
            if (kind != TextKind.Long && page.Count(c => c is '!' or '！') > 1) yield return "More than one exclamation mark on a page.";
        }
        if (pages.Length > (kind == TextKind.Talk ? TalkPages : 1)) yield return $"{pages.Length} pages are too many.";

        foreach (var letter in text.EnumerateRunes().Distinct())
            if (letter.Value != '\n' && (Rune.IsControl(letter) || !language.Knows(letter)))
                yield return $"{(Rune.IsControl(letter) ? "A control character" : letter.ToString())} can't stand in this language.";
        foreach (var found in Banned().Matches(text).Concat((language.IsFullWidth ? HalfWidth() : FullWidth()).Matches(text)).DistinctBy(m => m.Value))
            yield return $"{found.Value} is not our punctuation.";

        foreach (string tag in Tags(text).Where(t => !tags.Contains(t))) yield return $"[{tag}] is no tag of this table.";
        if (Brackets().Match(text) is { Success: true } odd) yield return $"{odd.Value} is no tag.";
        if (NameBefore().Match(text) is { Success: true } joined) yield return $"{joined.Value} fails with some names.";
    }

    /// <summary>The values that a text asks for, such as n in "[n]", once each.</summary>
    public static string[] Tags(string text) => [.. Tag().Matches(text).Select(m => m.Groups[1].Value).Distinct().Order()];

    [GeneratedRegex(@"\[(\w)\]")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\[(?!\w\])[^\]]*\]?|(?<!\[\w)\]|<[^>]*>?")]
    private static partial Regex Brackets();

    /// <summary>Endings that depend on the last sound of the hero's name.</summary>
    [GeneratedRegex(@"\[n\]('s|[가-힣]+)")]
    private static partial Regex NameBefore();

    [GeneratedRegex("[\"“”「」『』–—―０-９\u00a0]")]
    private static partial Regex Banned();

    [GeneratedRegex(@"(?<=[\u3040-\u30ff\u4e00-\u9fff])[!?,.;:()]|\.\.")]
    private static partial Regex HalfWidth();

    [GeneratedRegex("[、。，！？：；（）…　]")]
    private static partial Regex FullWidth();
}
