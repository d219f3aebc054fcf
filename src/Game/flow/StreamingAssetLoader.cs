namespace app;

/// <summary>Reads shipped data files one after another and hands each to its reader. A file that fails ends the queue and is logged.</summary>
public sealed class StreamingAssetLoader : Component
{
    readonly Queue<(string file, Action<Stream> loader)> queue = [];

    /// <summary>Runs when the last file has been read.</summary>
    public Action? onComplete { get; set; }

    public StreamingAssetLoader request(string file, Action<Stream> loader)
    {
        queue.Enqueue((file, loader));
        return this;
    }

    /// <summary>True when there is nothing to read.</summary>
    public bool startLoad()
    {
        if (!queue.TryDequeue(out var next)) return true;
        Run(async () =>
        {
            await loadAsync(next.file, next.loader);
            if (startLoad()) onComplete?.Invoke();
        });
        return false;
    }

    /// <summary>Reads a single file, named by its path below the assets.</summary>
    public static async Task loadAsync(string file, Action<Stream> loader)
    {
        using var data = new MemoryStream(await File.ReadAllBytesAsync(Assets.PathOf(file)));
        loader(data);
    }
}
