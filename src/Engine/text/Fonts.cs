using SkiaSharp;

namespace Engine;

/// <summary>
/// The system's fonts. Chinese, Japanese and Korean share letters that each draws in its own way, so a letter's face depends on the
/// language that is being read.
/// </summary>
public static class Fonts
{
    // The letter that every face for the language must have, and the name under which the system knows the language: "zh-Hant" brings Japanese shapes.
    static readonly Dictionary<string, (int Letter, string System)> Languages = new()
    {
        ["ja"] = ('あ', "ja"), ["en"] = ('あ', "ja"), ["zh"] = ('體', "zh-TW"), ["ko"] = ('한', "ko"),
    };

    internal const float BoxWidth = 0.6f;

    static readonly Dictionary<string, bool> readable = [];
    static readonly Dictionary<(string, int), SKTypeface> faces = [];
    static readonly Dictionary<(SKTypeface, int), float> widths = [];
    static readonly Dictionary<SKTypeface, SKFont> measuring = [];

    /// <summary>The language in which texts are shown: ja, en, zh or ko.</summary>
    public static string Language { get; set; } = "en";

    /// <summary>Each letter that screens are likely to show in that language, and the sizes in which they show most.</summary>
    public static (string Letters, float[] Sizes) Usual { get; set; } = ("", []);

    /// <summary>Whether any of the system's faces can write this language. English has no letters that a machine with fonts could lack.</summary>
    public static bool Has(string language)
    {
        if (language == "en") return true;
        if (!readable.TryGetValue(language, out bool has))
            readable[language] = has = Match(Languages[language].Letter, Languages[language].System) != null;
        return has;
    }

    /// <summary>The face that draws this letter in the present language. One that no face has is drawn as an empty box.</summary>
    internal static SKTypeface FaceOf(int letter)
    {
        if (faces.TryGetValue((Language, letter), out var known)) return known;
        var (sample, system) = Languages.GetValueOrDefault(Language, Languages["en"]);
        if (!faces.TryGetValue((Language, sample), out var usual)) usual = faces[(Language, sample)] = Match(sample, system) ?? Match('A', system) ?? SKTypeface.Default;
        var face = usual.ContainsGlyph(letter) ? usual : Match(letter, system) ?? usual;
        return faces[(Language, letter)] = face;
    }

    /// <summary>How far a letter moves the pen at size 1, the same at every size, with and without a window.</summary>
    internal static float WidthOf(SKTypeface face, int letter)
    {
        if (widths.TryGetValue((face, letter), out float width)) return width;
        if (face.GlyphCount == 0) return widths[(face, letter)] = BoxWidth; // a machine without any font
        if (!measuring.TryGetValue(face, out var font))
            font = measuring[face] = new SKFont(face, 100) { LinearMetrics = true, Subpixel = true, Hinting = SKFontHinting.None };
        return widths[(face, letter)] = font.MeasureText([font.GetGlyph(letter)]) / 100;
    }

    static SKTypeface? Match(int letter, string system) =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyleWeight.Bold, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright, [system], letter);
}
