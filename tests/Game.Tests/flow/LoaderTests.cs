/// <summary>
/// Checks that requested files are read one after another in the background and that sprite sheets
/// are shared by counting their users, with the world stepped by comesTrue until the results have
/// arrived.
/// </summary>
public class LoaderTests
{
    readonly World world = new();
    readonly List<string> read = [];
    readonly StreamingAssetLoader loader = new SceneObject("loader").Add(new StreamingAssetLoader());

    public LoaderTests() => loader.onComplete = () => read.Add("done");

    [Fact]
    public void Files_are_read_in_turn_and_then_it_is_done()
    {
        Assert.True(loader.startLoad());
        // Loading was started with an empty queue and still takes requests made afterwards. A
        // second start is refused while it runs.
        loader.request(LevelDataReader.File, data => read.Add($"rooms {data.Length > 0}"))
            .request("texts/Message.txt", data => read.Add($"texts {data.Length > 0}"));
        Assert.False(loader.isFinished);
        Assert.False(loader.startLoad());
        Assert.True(comesTrue(() => read.Contains("done") && loader.isFinished));
        Assert.Equal(["rooms True", "texts True", "done"], read);
    }

    [Fact]
    public void A_file_that_cannot_be_read_ends_the_queue()
    {
        loader.request("rooms/none.dat", _ => read.Add("none")).request(LevelDataReader.File, _ => read.Add("rooms")).startLoad();
        Assert.True(comesTrue(() => LoggedErrors.Take().Length == 1));
        // The logged error is the only sign of the failure: neither the later request nor
        // onComplete is called.
        Assert.Empty(read);
    }

    [Fact]
    public void A_sheet_is_kept_as_long_as_somebody_needs_one_of_its_pictures()
    {
        using var first = ResourceLoader.loadSprite(0)!;
        var second = ResourceLoader.loadSprite(1)!;
        Assert.Same(first, second);
        Assert.True(comesTrue(() => first.isSucceeded));
        Assert.NotSame(first.getSprite(0), second.getSprite(1));
        // Both pictures come from one sheet, so giving up the second leaves one user, and the
        // sheet stays loaded for the first.
        second.Dispose();
        Assert.Equal(1, first.refCount);
        using var other = ResourceLoader.loadSprite(10000);
        Assert.NotSame(first, other);
        Assert.Null(ResourceLoader.loadSprite(uint.MaxValue));
    }

    bool comesTrue(Func<bool> condition) => SpinWait.SpinUntil(() => { world.Step(); return condition(); }, 5000);
}
