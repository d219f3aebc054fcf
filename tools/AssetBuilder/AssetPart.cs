using System.Security.Cryptography;
using System.Text;

/// <summary>
/// One part of the assets, such as all sounds. It fills a folder of its own from the sources named here, folders or files below the
/// project's root, and is left alone while their bytes stay the same. The same sources give the same bytes each time.
/// </summary>
public sealed record AssetPart(string Folder, string[] Sources, Action<string, string> Fill)
{
    const string Pictures = "tools/AssetBuilder/pictures/", Formats = "src/Engine/assets", Stamp = ".stamp";

    /// <summary>In minutes; all assets take a few.</summary>
    const int LongestWait = 30;

    /// <summary>A folder of this name beside the project, if there is one, serves all its working copies, so that each part is made once.</summary>
    const string Common = "lanternfall-assets";

    /// <summary>
    /// A sheet of pictures, in a folder of its name. It depends on the drawing kit, on the named folders of drawing code, and on what else it reads.
    /// </summary>
    public static AssetPart Sheet(string name, string drawnIn, Action<SheetMaker> draw, params string[] read) =>
        new($"{SheetFile.Folder}/{name}", [Pictures + "kit", .. drawnIn.Split(' ').Select(f => Pictures + f), .. read], (_, folder) =>
        {
            var sheet = new SheetMaker(name);
            draw(sheet);
            sheet.Save(folder);
        });

    /// <param name="now">Its fingerprint when this tool began: what has been changed since then may not be in its code.</param>
    public void MakeIfChanged(string root, string output, string now)
    {
        string folder = Path.Combine(output, Folder), stamp = Path.Combine(output, Folder + Stamp);
        if (File.Exists(stamp) && File.ReadAllText(stamp) == now) return;
        var watch = System.Diagnostics.Stopwatch.StartNew();
        if (File.Exists(stamp)) File.Delete(stamp); // first, so that whatever is cut short from here on is made anew
        if (Directory.Exists(folder)) Directory.Delete(folder, true);
        Directory.CreateDirectory(folder);
        string common = Path.Combine(root, "..", Common), kept = Path.Combine(common, now);
        if (Directory.Exists(kept)) Copy(kept, folder);
        else
        {
            Fill(root, folder);
            if (Fingerprint(root) != now) return; // changed meanwhile: it may hold some of both, and the next build makes it anew
            if (Directory.Exists(common)) StoreForOthers(folder, kept);
        }
        File.WriteAllText(stamp, now);
        Console.WriteLine($"assets: {Folder} made in {watch.Elapsed.TotalSeconds:0.0} s");
    }

    /// <summary>Two builds at once would take each other's files away: the second waits until the first has finished or is gone.</summary>
    public static async Task<IDisposable> TakeTurn(string output)
    {
        string file = Path.TrimEndingDirectorySeparator(output) + ".lock";
        if (HeldFile.TryHold(file) is { } free) return free;
        Console.WriteLine("assets: another build is making them, and this one waits for it");
        var watch = System.Diagnostics.Stopwatch.StartNew();
        while (watch.Elapsed.TotalMinutes < LongestWait)
        {
            await Task.Delay(100);
            if (HeldFile.TryHold(file) is { } turn) return turn;
        }
        throw new TimeoutException($"Another build still holds {file}. Has it been stopped?");
    }

    /// <summary>Takes away what no part makes any more: it would hide on this machine alone that something asks for it.</summary>
    public static void RemoveUnknown(string output, AssetPart[] all)
    {
        var known = all.Select(part => Path.GetFullPath(part.Folder + Stamp, output)).ToHashSet();
        foreach (string stamp in Directory.GetFiles(output, "*" + Stamp, SearchOption.AllDirectories).Where(stamp => !known.Contains(stamp)))
        {
            string folder = stamp[..^Stamp.Length];
            if (Directory.Exists(folder)) Directory.Delete(folder, true);
            File.Delete(stamp);
        }
    }

    /// <summary>Appears whole or not at all, whoever makes the same at the same time.</summary>
    static void StoreForOthers(string folder, string kept)
    {
        string coming = kept + Path.GetRandomFileName();
        Copy(folder, coming);
        try { Directory.Move(coming, kept); }
        catch (IOException) { Directory.Delete(coming, true); }
    }

    static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (string file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public string Fingerprint(string root)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(Folder));
        var formats = Directory.EnumerateFiles(Path.Combine(root, Formats), "*File.cs");
        foreach (string file in Sources.Select(s => Path.Combine(root, s)).SelectMany(Files).Concat(formats).Order(StringComparer.Ordinal))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file)));
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    static IEnumerable<string> Files(string source) =>
        File.Exists(source) ? [source] : Directory.Exists(source) ? Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories) : [];
}
