/// <summary>
/// Checks where TextLayout breaks lines and how it reads colour tags. Lines lays a text out at size
/// 10 and rebuilds each line from the letters' line numbers, so that breaks can be compared as
/// plain strings.
/// </summary>
public class TextLayoutTests
{
    static string[] Lines(string text, float width, string language = "en")
    {
        // Static and kept after the call, so it is set each time before the layout reads it.
        Fonts.Language = language;
        var layout = new TextLayout();
        layout.Set(text, 10, width);
        // Trim drops spaces left at a break; a line without letters becomes an empty string.
        return [.. Enumerable.Range(0, layout.Lines.Count)
            .Select(line => string.Concat(layout.Letters.Where(l => l.Line == line).Select(l => char.ConvertFromUtf32(l.Code))).Trim())];
    }

    /// <summary>
    /// In the Chinese row a line holds four letters, yet 夜 moves down, because the comma after it
    /// may not begin a line.
    /// </summary>
    [Theory]
    [InlineData("en", "Left! It was left yesterday.", 80, "Left! It was left|yesterday.")]
    [InlineData("en", "one\n\ntwo", 80, "one||two")]
    [InlineData("en", "A half-eaten meal: life -10%", 54, "A half-|eaten|meal: life|-10%")]
    [InlineData("ja", "左！……昨日は、左だったの。", 50, "左！……|昨日は、|左だった|の。")]
    [InlineData("ja", "欠片をお預かりしたスライム", 70, "欠片を|お預かりした|スライム")]
    [InlineData("ja", "ああああ「いい」", 50, "ああああ|「いい」")]
    [InlineData("zh", "燈落之夜，繩斷了。", 41, "燈落之|夜，繩斷|了。")]
    [InlineData("en", "Unbreakableword", 30, null)]
    public void Lines_break_where_the_language_allows(string language, string text, float width, string? expected)
    {
        string[] lines = Lines(text, width, language);
        if (expected != null) Assert.Equal(expected, string.Join('|', lines));
        else Assert.Equal(text, string.Concat(lines));
    }

    [Fact]
    public void Colour_tags_colour_and_other_tags_are_text()
    {
        var layout = new TextLayout();
        layout.Set("a<color=red>b<color=#00ff00>c</color>d</color>e<b>", 10);
        Assert.Equal("abcde<b>", string.Concat(layout.Letters.Select(l => (char)l.Code)));
        Assert.Null(layout.Letters[0].Color);
        Assert.Equal(new Vector4(0, 1, 0, 1), layout.Letters[2].Color);
        // Closing the inner tag brings back the outer colour, so d is red like b.
        Assert.Equal(layout.Letters[1].Color, layout.Letters[3].Color);
        Assert.Null(layout.Letters[4].Color);
        layout.Set("<color=red>b", 10, isPlain: true);
        // Plain text keeps its tag: 11 letters, and the b.
        Assert.Equal(12, layout.Letters.Count);
    }
}
