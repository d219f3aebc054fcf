/// <summary>
/// Runs the static Log against a fresh folder for each test: open, write, close, then read the file
/// back. Log and the console's writers are shared by the whole process, so every test puts back
/// what it changed in a finally block.
/// </summary>
public class LogTests
{
    [Fact]
    public void Lines_from_many_threads_stand_whole_in_the_file_and_reach_listeners()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        int heard = 0;
        // Log is static, so lines of other tests may arrive too; the tag keeps them out of the
        // count. Listeners run on the writing threads, hence Interlocked.
        void Hear(LogLine line) { if (line.Tag == "Threads") Interlocked.Increment(ref heard); }
        // Log.Open must move this text to OldFileName instead of appending to it or losing it.
        File.WriteAllText(Path.Combine(folder, Log.FileName), "the run before");
        Log.Open(folder);
        Log.Written += Hear;
        // Throws for each line, yet all 200 must still be written and heard.
        Log.Written += Fail;
        try { Parallel.For(0, 200, i => Log.Warn("Threads", $"line {i}.", new IOException("why"))); }
        finally
        {
            Log.Written -= Hear;
            Log.Written -= Fail;
            Log.Close();
        }

        var lines = File.ReadAllLines(Path.Combine(folder, Log.FileName));
        Assert.Equal(200, heard);
        Assert.All(Enumerable.Range(0, 200), i => Assert.Contains(lines, l => l.EndsWith($"Warn  [Threads] line {i}.")));
        Assert.Contains(lines, l => l.Contains("IOException: why"));
        Assert.Equal("the run before", File.ReadAllText(Path.Combine(folder, Log.OldFileName)));

        static void Fail(LogLine line) => throw new InvalidOperationException("A listener's own fault.");
    }

    /// <summary>
    /// Stands in for a console that can no longer be written to.
    /// </summary>
    sealed class ClosedConsole : StringWriter
    {
        public override void WriteLine(string? text) => throw new IOException("closed");
    }

    [Fact]
    public void Whoever_plays_sees_only_what_went_wrong_and_the_file_has_everything()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var (console, seen) = (Console.Out, new StringWriter());
        Log.Open(folder);
        Console.SetOut(seen);
        Log.IsQuiet = true;
        try { Log.Info("Test", "all is well"); }
        finally
        {
            Log.IsQuiet = false;
            Console.SetOut(console);
            // Closed before the file is read, so that its lines are all there.
            Log.Close();
        }
        Assert.DoesNotContain("all is well", seen.ToString());
        Assert.Contains("all is well", File.ReadAllText(Path.Combine(folder, Log.FileName)));
    }

    [Fact]
    public void A_closed_console_keeps_no_line_from_the_file()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var console = Console.Error;
        Log.Open(folder);
        Console.SetError(new ClosedConsole());
        try { Log.Warn("Test", "still here"); }
        finally
        {
            Console.SetError(console);
            Log.Close();
        }
        Assert.Contains("still here", File.ReadAllText(Path.Combine(folder, Log.FileName)));
    }
}
