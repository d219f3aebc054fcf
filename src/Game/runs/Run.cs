namespace app.debug;

/// <summary>
/// The game played by a written file, one command a line. Make <see cref="step"/> before every step of the world; false means that the run
/// is over. An error in the log that the run did not allow ends it as a failure.
/// </summary>
public sealed class Run : IDisposable
{
    readonly List<(RunLine Line, RunCommands.Flow Flow)> lines = [];
    readonly List<string> allowed = [];
    readonly string folder;
    readonly Action<string>? savePicture;
    IEnumerator<int>? flow;
    int next, steps;
    string? error;
    bool quits;

    public readonly World world;

    /// <summary>Values to which later ones are compared.</summary>
    public readonly Dictionary<string, string> kept = new(StringComparer.Ordinal);

    /// <summary>Takes a picture by itself whenever so many steps have passed; 0 takes none.</summary>
    public int pictureInterval;

    /// <param name="savePicture">Writes the present picture to a file; none in a run without pictures.</param>
    public Run(World world, IEnumerable<string> text, string folder, Action<string>? savePicture)
    {
        (this.world, this.folder, this.savePicture) = (world, folder, savePicture);
        int number = 0;
        foreach (string raw in text)
        {
            number++;
            string words = raw.Split('#')[0].Trim();
            if (words == "") continue;
            var line = new RunLine(number, words);
            lines.Add((line, RunCommands.read(line)));
        }
        Log.Written += listen;
    }

    /// <summary>When it fails, the game is left as "failed" among its files.</summary>
    public bool step()
    {
        if (pictureInterval > 0 && ++steps % pictureInterval == 0) picture($"{steps:000000}");
        try { return play(); }
        catch (RunFault)
        {
            RunState.save(fileFor("failed.json"));
            picture("failed");
            throw;
        }
    }

    bool play()
    {
        while (!quits)
        {
            failOnLoggedError();
            if (flow != null && flow.MoveNext()) return true;
            if (next == lines.Count) break;
            flow = lines[next++].Flow(this).GetEnumerator();
        }
        world.Close(); // as a player closes the game: what goes wrong then counts as well
        failOnLoggedError();
        return false;
    }

    void failOnLoggedError()
    {
        if (error != null) throw lines[Math.Max(0, next - 1)].Line.fault($"the log has an error: {error}");
    }

    public void allow(string text) => allowed.Add(text);

    public void quit() => quits = true;

    public void picture(string name) => savePicture?.Invoke(fileFor(name + ".png"));

    public string fileFor(string name)
    {
        Directory.CreateDirectory(folder);
        return Path.Combine(folder, name);
    }

    public void Dispose() => Log.Written -= listen;

    void listen(LogLine line)
    {
        if (line.Level == LogLevel.Error && !allowed.Exists(a => line.ToString().Contains(a, StringComparison.Ordinal))) error ??= line.ToString();
    }
}
