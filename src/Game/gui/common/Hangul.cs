namespace app.gui;

/// <summary>Puts Korean letters together to syllables, one after the other, as a keyboard does.</summary>
public static class Hangul
{
    const string firsts = "ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ", vowels = "ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ";
    const string lasts = "\0ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ";
    const int Start = 0xAC00, End = 0xD7A3;

    public static string add(string text, char letter)
    {
        if (text == "") return $"{letter}";
        var (before, last) = (text[..^1], text[^1]);
        int vowel = vowels.IndexOf(letter);
        if (vowel >= 0 && firsts.IndexOf(last) is >= 0 and var first) return before + syllable(first, vowel, 0);
        if (last is < (char)Start or > (char)End) return text + letter;
        var (start, middle, end) = ((last - Start) / (vowels.Length * lasts.Length), (last - Start) / lasts.Length % vowels.Length, (last - Start) % lasts.Length);
        if (vowel < 0) return end == 0 && lasts.IndexOf(letter) is > 0 and var closing ? before + syllable(start, middle, closing) : text + letter;
        // The letter that closed the last syllable begins the next one.
        return end > 0 && firsts.IndexOf(lasts[end]) is >= 0 and var moved ? before + syllable(start, middle, 0) + syllable(moved, vowel, 0) : text + letter;
    }

    static char syllable(int first, int vowel, int last) => (char)(Start + (first * vowels.Length + vowel) * lasts.Length + last);
}
