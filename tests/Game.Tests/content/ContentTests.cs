using app.debug;

public class ContentTests
{
    [Fact]
    public void Everything_that_the_game_names_has_been_made()
    {
        var check = new ContentCheck();
        Assert.True(check.gaps.Count == 0, string.Join('\n', check.gaps));
    }
}
