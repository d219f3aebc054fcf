namespace app;

/// <summary>Reads shipped data files one after another and hands each to its reader. A file that fails ends the queue.</summary>
public sealed class StreamingAssetLoader : Component
{
    readonly Queue<(string file, Action<Stream> loader)> queue = [];

    /// <summary>Where the file lies that is being read, or was read last, and who reads it.</summary>
    public string path { get; private set; } = "";
    public Action<Stream>? loader { get; private set; }

    /// <summary>No file waits for its turn.</summary>
    public bool isFinished => queue.Count == 0;

    /// <summary>Runs when the last file has been read.</summary>
    public Action? onComplete { get; set; }

    /// <summary>Hears which file could not be read, and why; the log does, too.</summary>
    public Action<string, Exception>? onFailed { get; set; }

    public StreamingAssetLoader request(string file, Action<Stream> loader)
    {
        queue.Enqueue((file, loader));
        return this;
    }

    /// <summary>True when there is nothing to read.</summary>
    public bool startLoad()
    {
        if (queue.Count == 0) return true;
        while (queue.TryDequeue(out var next))
        {
            (path, loader) = (Assets.PathOf(next.file), next.loader);
            try { read(path, loader); }
            catch (Exception fault)
            {
                Log.Error("Resource", $"{next.file} can't be read.", fault);
                queue.Clear();
                onFailed?.Invoke(next.file, fault);
                return false;
            }
        }
        onComplete?.Invoke();
        return false;
    }

    /// <summary>Reads a single file, named by its path below the assets.</summary>
    public static void load(string file, Action<Stream> loader) => read(Assets.PathOf(file), loader);

    static void read(string path, Action<Stream> loader)
    {
        using var data = new MemoryStream(File.ReadAllBytes(path));
        loader(data);
    }
}
