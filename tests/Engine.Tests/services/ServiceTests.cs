/// <summary>
/// Checks the local backend, the local game service and web requests, whose failures come back as
/// values rather than exceptions. Each test has a folder of its own, and services made anew on the
/// same folder must find what earlier ones saved, which proves that it is on disk.
/// </summary>
public class ServiceTests
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public async Task The_local_backend_finds_objects_by_their_values_and_keeps_bytes()
    {
        var death = new BackendObject("Dying") { Values = { ["Seed"] = 7, ["Name"] = "Wick", ["Data"] = new byte[] { 1, 0, 255 } } };
        Assert.True(await new LocalBackend(folder).Save(death));
        await new LocalBackend(folder).Save(new BackendObject("Dying") { Values = { ["Seed"] = 8 } });

        var backend = new LocalBackend(folder);
        // Only the object with Seed 7 fits; the other one has the same class but Seed 8.
        var found = Assert.Single((await backend.Find("Dying", 30, ("Seed", 7)))!);
        Assert.Equal((death.Id, "Wick"), (found.Id, (string)found.Values["Name"]));
        Assert.Equal(new byte[] { 1, 0, 255 }, (byte[])found.Values["Data"]);

        found.Values["Seed"] = 9; // with its id it replaces itself
        await backend.Save(found);
        // Two, not three: the changed object took the place of its older self.
        Assert.Equal(2, (await backend.Find("Dying", 30))!.Count);
        // Saving the first object again didn't make it the latest, so Seed 8 still comes before
        // Seed 9.
        Assert.Equal(8, Assert.Single((await backend.Find("Dying", 1))!).Values["Seed"]); // the latest
    }

    [Fact]
    public async Task Accounts_open_with_their_own_password_only()
    {
        var backend = new LocalBackend(folder);
        // Null is success here and any other answer is the reason for a refusal, as with LogIn.
        Assert.Null(await backend.SignUp("riz", "soup"));
        Assert.NotNull(await backend.SignUp("riz", "other"));
        await backend.LogOut();
        Assert.NotNull(await backend.LogIn("riz", "soap"));
        // A refused login must leave nobody logged in.
        Assert.Null(backend.CurrentUser);
        Assert.Null(await backend.LogIn("riz", "soup"));
        Assert.Equal("riz", backend.CurrentUser);
        Assert.DoesNotContain("soup", File.ReadAllText(Path.Combine(folder, "users.json")));
    }

    [Fact]
    public async Task Saved_games_and_scores_stay_on_this_machine()
    {
        var service = new LocalGameService(folder);
        var save = await service.Open("GameData0");
        // Opening a game that was never saved gives a save to commit to, but no bytes yet.
        Assert.Null(await service.Read("GameData0"));
        Assert.True(await service.Commit(save! with { PlayedTime = TimeSpan.FromHours(2) }, [1, 2, 3]));
        Assert.Equal(TimeSpan.FromHours(2), (await service.Open("GameData0"))!.PlayedTime);
        Assert.Equal([1, 2, 3], (await service.Read("GameData0"))!);
        foreach (int score in new[] { 5, 50, 20, 50 }) await service.ReportScore("slimes", score);
        // Highest first, and the 50 reported twice is listed once.
        Assert.Equal([50L, 20, 5], (await service.ReadScores("slimes"))!);
        // A name that would lead out of the folder is refused with an exception, not with null.
        await Assert.ThrowsAsync<ArgumentException>(() => service.Read("../secret"));
    }

    [Fact]
    public async Task What_cannot_be_read_is_a_failure_and_is_not_written_over()
    {
        string users = Path.Combine(folder, "users.json"), scores = Path.Combine(folder, "scores-slimes.json");
        foreach (string file in new[] { users, scores }) File.WriteAllText(file, "{ torn");
        Assert.NotNull(await new LocalBackend(folder).SignUp("riz", "soup"));
        // Null says that reading failed; an empty list would pass for "nothing found".
        Assert.Null(await new LocalBackend(folder).Find("users", 1));
        Assert.False(await new LocalGameService(folder).ReportScore("slimes", 5));
        Assert.Null(await new LocalGameService(folder).ReadScores("slimes"));
        // Both files must be untouched, as writing a fresh one over a torn file would destroy what
        // could still be rescued.
        Assert.Equal(("{ torn", "{ torn"), (File.ReadAllText(users), File.ReadAllText(scores)));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/hook/token")]
    [InlineData("localhost:1/hook/token")]
    [InlineData("hook/token")]
    public async Task A_request_that_fails_is_an_answer_without_the_address(string address)
    {
        // The addresses fail in different ways, one when connecting and others for lack of a
        // usable scheme, and none may throw. The error must not repeat the address, since its path
        // can hold a secret.
        var answer = await new Web().Get(address);
        Assert.False(answer.IsGood);
        Assert.DoesNotContain("token", answer.Error);
    }
}
