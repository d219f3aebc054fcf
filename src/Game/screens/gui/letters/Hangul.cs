namespace app.gui;

/// <summary>Puts Korean letters together to syllables, one after the other, as a keyboard does.</summary>
public static class Hangul
{
    const string firsts = "ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ", vowels = "ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ";
    const string lasts = "\0ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ";
    const int Start = 0xAC00, End = 0xD7A3;

    /// <summary>Two that close a syllable together, and what they become.</summary>
    static readonly string[] pairs = ["ㄱㅅㄳ", "ㄴㅈㄵ", "ㄴㅎㄶ", "ㄹㄱㄺ", "ㄹㅁㄻ", "ㄹㅂㄼ", "ㄹㅅㄽ", "ㄹㅌㄾ", "ㄹㅍㄿ", "ㄹㅎㅀ", "ㅂㅅㅄ"];

    public static string add(string text, char letter)
    {
        if (text == "") return $"{letter}";
        var (before, last) = (text[..^1], text[^1]);
        int vowel = vowels.IndexOf(letter);
        if (vowel >= 0 && firsts.IndexOf(last) is >= 0 and var first) return before + syllable(first, vowel, 0);
        if (last is < (char)Start or > (char)End) return text + letter;
        var (start, middle, end) = ((last - Start) / (vowels.Length * lasts.Length), (last - Start) / lasts.Length % vowels.Length, (last - Start) % lasts.Length);
        if (vowel < 0)
        {
            char closing = end == 0 ? letter : Array.Find(pairs, pair => pair[0] == lasts[end] && pair[1] == letter)?[2] ?? '\0';
            return lasts.IndexOf(closing) is > 0 and var closed ? before + syllable(start, middle, closed) : text + letter;
        }
        if (end == 0) return text + letter;
        // The letter that closed the last syllable begins the next one.
        string? both = Array.Find(pairs, pair => pair[2] == lasts[end]);
        return before + syllable(start, middle, both == null ? 0 : lasts.IndexOf(both[0])) + syllable(firsts.IndexOf(both?[1] ?? lasts[end]), vowel, 0);
    }

    static char syllable(int first, int vowel, int last) => (char)(Start + (first * vowels.Length + vowel) * lasts.Length + last);
}
