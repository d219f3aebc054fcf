using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Files that survive a crash, a power cut and a full disk: a file holds either all of its old bytes or all of the new ones.
/// The single steps are virtual so that tests can stop between any two of them.
/// </summary>
public partial class Disk
{
    const int NoSuchFlushHere = 22;

    /// <summary>The file's bytes, or null when there is none.</summary>
    public virtual byte[]? Read(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    public void Replace(string path, ReadOnlySpan<byte> bytes)
    {
        string sibling = path + ".new";
        try { Write(sibling, bytes); }
        catch
        {
            if (File.Exists(sibling)) Delete(sibling);
            throw;
        }
        Rename(sibling, path);
        FlushFolder(path);
    }

    public void Copy(string from, string to) => Replace(to, Read(from) ?? throw new FileNotFoundException($"There is no {from}."));

    public virtual void Delete(string path) => File.Delete(path);

    protected virtual void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None, BufferSize = 0 };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(bytes);
        file.Flush(flushToDisk: true);
    }

    protected virtual void Rename(string from, string to) => File.Move(from, to, true);

    // A renamed file is safe only once its folder has reached the disk, too. Windows writes its folders through.
    protected virtual void FlushFolder(string path)
    {
        if (OperatingSystem.IsWindows()) return;
        int folder = OpenFile(Path.GetDirectoryName(path)!, 0), error = 0;
        if (folder < 0 || FlushFile(folder) < 0) error = Marshal.GetLastPInvokeError();
        if (folder >= 0) CloseFile(folder);
        if (error is not (0 or NoSuchFlushHere)) throw new IOException($"The folder of {path} can't be flushed: {Marshal.GetPInvokeErrorMessage(error)}.");
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8, SetLastError = true)]
    private static partial int OpenFile(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static partial int FlushFile(int file);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int CloseFile(int file);
}
