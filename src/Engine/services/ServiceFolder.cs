namespace Engine;

/// <summary>
/// Where a service that runs on this machine keeps its files. Requests follow one another on other threads, or are answered on the spot. A file that
/// can't be read ends its request, so that nothing new takes its place.
/// </summary>
sealed class ServiceFolder(string folder, bool answersAtOnce)
{
    readonly Lock gate = new();
    readonly Disk disk = new();

    public Task<T> Ask<T>(Func<T> request, T failed) => answersAtOnce ? Task.FromResult(Answer(request, failed)) : Task.Run(() => Answer(request, failed));

    T Answer<T>(Func<T> request, T failed)
    {
        try { lock (gate) return request(); }
        catch (Exception fault) when (fault is not ArgumentException) // a damaged file can fail anywhere
        {
            Log.Warn("Services", $"A request to {Path.GetFileName(folder)} failed.", fault);
            return failed;
        }
    }

    public byte[]? Read(string file) => disk.Read(PathOf(file));

    public void Write(string file, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(folder);
        disk.Replace(PathOf(file), bytes);
    }

    /// <summary>Names come from the game, but one that leaves the folder is a mistake in any case.</summary>
    string PathOf(string file) => Path.GetFileName(file) == file ? Path.Combine(folder, file) : throw new ArgumentException($"'{file}' is no plain name.");
}
