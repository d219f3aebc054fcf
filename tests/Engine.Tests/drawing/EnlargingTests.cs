/// <summary>
/// Checks how small pictures are enlarged, with letters as pixels: the letters go in as numbers and
/// come back as letters, so the expected picture can be read as text, with a slash between rows.
/// Afterwards it checks that a sprite keeps its enlarged copies.
/// </summary>
public class EnlargingTests
{
    /// <summary>One letter is one pixel.</summary>
    [Theory]
    [InlineData(2, "ab/aa", "aabb/aaab/aaaa/aaaa")] // a corner is rounded off
    [InlineData(2, "aaa/bbb", "aaaaaa/aaaaaa/bbbbbb/bbbbbb")] // a straight edge stays
    [InlineData(2, "aab/abb/bbb", "aaaabb/aaabbb/aaabbb/abbbbb/bbbbbb/bbbbbb")] // steps are halved
    [InlineData(3, "aaa/aba/aaa", "aaaaaaaaa/aaaaaaaaa/aaaaaaaaa/aaabbbaaa/aaabbbaaa/aaabbbaaa/aaaaaaaaa/aaaaaaaaa/aaaaaaaaa")] // a dot stays a dot
    public void Edges_get_finer_and_no_color_is_new(int times, string drawn, string expected)
    {
        string[] rows = drawn.Split('/');
        var seen = new uint[drawn.Replace("/", "").Length * times * times];
        Enlarging.Paint([.. string.Concat(rows).Select(letter => (uint)letter)], rows[0].Length, rows.Length, seen, times);
        Assert.Equal(expected, string.Join('/', seen.Chunk(rows[0].Length * times).Select(row => string.Concat(row.Select(pixel => (char)pixel)))));
    }

    [Fact]
    public void A_sprite_that_is_shown_in_two_sizes_is_painted_once_for_each()
    {
        var twice = Sprite.Missing.Enlarged(2);
        // Asking for another size in between must not push out the first copy.
        Sprite.Missing.Enlarged(3);
        Assert.Same(twice, Sprite.Missing.Enlarged(2));
    }
}
