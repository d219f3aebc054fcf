using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A text broken into lines and measured in layout units: the same with and without a window. Colour tags are taken out; a tag that is
/// none stays text.
/// </summary>
public sealed class TextLayout
{
    public const float LineHeight = 1.3f;

    /// <summary>A letter, how far its line has come where it begins, and where it stood in the text.</summary>
    public readonly record struct Letter(int Code, float X, int Line, float Width, int Index, Vector4? Color)
    {
        internal SKTypeface Face { get; init; } = null!;
    }

    // These may not begin a line, or may not end one.
    const string Ends = "、。，．・：；？！)）]］」』】〉》〕｝}…‥";
    const string Closing = Ends + "ー〜々ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.!?:;%％”’";
    const string Opening = "「『（【〈《〔｛([{“‘";

    const float ShortestLine = 0.4f; // of the room, where a line ends early for the sake of a phrase

    readonly List<Letter> letters = [];
    readonly List<float> lines = [];
    readonly Stack<Vector4> colors = new();

    public IReadOnlyList<Letter> Letters => letters;

    /// <summary>The width of each line, without blanks at its end.</summary>
    public IReadOnlyList<float> Lines => lines;

    public float Width { get; private set; }
    public float Height => lines.Count * Size * LineHeight;
    public float Size { get; private set; }

    /// <summary>A line ends within a phrase, for want of room.</summary>
    public bool SplitsPhrase { get; private set; }

    public void Set(string text, float size, float maxWidth = float.PositiveInfinity, bool isPlain = false)
    {
        letters.Clear();
        lines.Clear();
        colors.Clear();
        (Size, SplitsPhrase) = (size, false);
        float x = 0;
        int breakAt = 0, phraseAt = 0; // the first letter that may move to a new line, and the first that likes to

        for (int i = 0; i < text.Length;)
        {
            if (!isPlain && text[i] == '<' && ReadTag(text, ref i)) continue;
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length);
            int code = rune.Value, index = i;
            i += length;
            if (code == '\r') continue;
            if (code == '\n')
            {
                letters.Add(new Letter(code, x, lines.Count, 0, index, null));
                EndLine(letters.Count);
                (x, breakAt) = (0, letters.Count);
                continue;
            }

            var face = Fonts.FaceOf(code);
            float width = Fonts.WidthOf(face, code) * size;
            if (MayBreakBefore(code))
            {
                breakAt = letters.Count;
                if (BeginsPhrase(code, phraseAt)) phraseAt = breakAt;
            }
            letters.Add(new Letter(code, x, lines.Count, width, index, colors.Count > 0 ? colors.Peek() : null) { Face = face });
            x += width;
            if (x <= maxWidth || code == ' ') continue;
            breakAt = FindEnd(breakAt, phraseAt, maxWidth);
            if (breakAt > 0 && letters[breakAt - 1].Line == lines.Count) x = MoveDown(breakAt);
        }
        EndLine(letters.Count);
        Width = 0;
        foreach (float line in lines) Width = MathF.Max(Width, line);
    }

    /// <summary>Writes it with Skia alone, from the canvas's upper left corner, where no renderer is at hand.</summary>
    public void Write(SKCanvas canvas, SKPaint paint)
    {
        foreach (var letter in letters)
        {
            if (letter.Code is '\n' or ' ') continue;
            using var font = new SKFont(letter.Face, Size) { Edging = SKFontEdging.Antialias };
            canvas.DrawText(char.ConvertFromUtf32(letter.Code), letter.X, (letter.Line + 0.8f) * Size * LineHeight, font, paint);
        }
    }

    /// <summary>Where a line ends that has become too long: before its last phrase, unless little of it would be left, or before its last word.</summary>
    int FindEnd(int word, int phrase, float maxWidth)
    {
        if (phrase != word && phrase > 0 && letters[phrase - 1].Line == lines.Count && letters[phrase].X >= maxWidth * ShortestLine) return phrase;
        bool isOneWord = word == 0 || letters[word - 1].Line < lines.Count;
        SplitsPhrase |= phrase != word || isOneWord;
        return isOneWord ? letters.Count - 1 : word;
    }

    bool MayBreakBefore(int code)
    {
        if (letters.Count == 0 || letters[^1].Line < lines.Count) return true;
        int before = letters[^1].Code;
        if (before == ' ') return code != ' ';
        if (code == ' ' || Closing.Contains((char)code) || Opening.Contains((char)before)) return false;
        return before == '-' && !char.IsAsciiDigit((char)code) || IsFreelyBroken(code) || IsFreelyBroken(before);
    }

    /// <summary>In Japanese a word in signs or katakana opens a phrase, and what follows it in hiragana belongs to it.</summary>
    bool BeginsPhrase(int code, int phraseAt)
    {
        if (Fonts.Language != "ja" || letters.Count == 0) return true;
        char before = (char)letters[^1].Code;
        if (before is ' ' or '-' or 'を' || Ends.Contains(before) || Opening.Contains((char)code)) return true;
        bool isPolite = before is 'お' or 'ご' && phraseAt == letters.Count - 1;
        return IsHiragana(before) && !IsHiragana(code) && !isPolite;
    }

    static bool IsHiragana(int code) => code is > 0x3040 and < 0x30a0;

    /// <summary>Japanese and Chinese have no blanks; Korean has.</summary>
    static bool IsFreelyBroken(int code) => code is >= 0x2e80 and < 0xa000 or >= 0xf900 and < 0xfb00 or >= 0xff00 and < 0xffa0 or >= 0x20000;

    float MoveDown(int first)
    {
        EndLine(first);
        float shift = letters[first].X;
        for (int i = first; i < letters.Count; i++) letters[i] = letters[i] with { X = letters[i].X - shift, Line = lines.Count };
        return letters[^1].X + letters[^1].Width;
    }

    void EndLine(int end)
    {
        while (end > 0 && letters[end - 1].Line == lines.Count && letters[end - 1].Code is ' ' or '\n') end--;
        lines.Add(end > 0 && letters[end - 1].Line == lines.Count ? letters[end - 1].X + letters[end - 1].Width : 0);
    }

    bool ReadTag(string text, ref int at)
    {
        int end = text.IndexOf('>', at);
        if (end < 0) return false;
        var tag = text.AsSpan(at + 1, end - at - 1);
        if (tag is "/color") colors.TryPop(out _);
        else if (tag.StartsWith("color=") && TextColors.Find(tag["color=".Length..]) is { } color) colors.Push(color);
        else return false;
        at = end + 1;
        return true;
    }
}
