using System.Text;

namespace Texts;

/// <summary>
/// One language of the source files: its mark, the code page that holds every letter it may use, whether it says much in few characters,
/// and whether its punctuation is full-width.
/// </summary>
public sealed record TextLanguage(string Mark, int CodePage, bool IsDense, bool IsFullWidth)
{
    /// <summary>In the order of the game's columns.</summary>
    public static readonly TextLanguage[] All =
        [new("ja", 932, true, true), new("en", 1252, false, false), new("zh", 950, true, true), new("ko", 949, true, false)];

    readonly Encoding alphabet = Alphabet(CodePage);

    public bool Knows(Rune letter)
    {
        try { return alphabet.GetByteCount(letter.ToString()) > 0; }
        catch (EncoderFallbackException) { return false; }
    }

    static Encoding Alphabet(int codePage)
    {
        Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
        return Encoding.GetEncoding(codePage, EncoderFallback.ExceptionFallback, DecoderFallback.ExceptionFallback);
    }
}
