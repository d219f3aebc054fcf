using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Files that survive a crash, a power cut and a full disk: a file holds either all of its old bytes or all of the new ones.
/// The single steps are virtual so that tests can stop between any two of them.
/// </summary>
public partial class Disk
{
    const int NoSuchFlushHere = 22;
    const int LongestRead = 2000; // in milliseconds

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
        Move(sibling, path);
    }

    /// <summary>In one step. What was there before is gone.</summary>
    public void Move(string from, string to)
    {
        Rename(from, to);
        FlushFolder(to);
    }

    public void Copy(string from, string to) => Replace(to, Read(from) ?? throw new FileNotFoundException($"There is no {from}."));

    /// <summary>For secrets: nobody but the owner may open the file any more.</summary>
    public void CloseToOthers(string path)
    {
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        if (OperatingSystem.IsWindows() || !File.Exists(path) || (File.GetUnixFileMode(path) & ~owner) == 0) return;
        try { File.SetUnixFileMode(path, owner); }
        catch (UnauthorizedAccessException fault) { Log.Warn("Save", $"Others can read {path}.", fault); }
    }

    public virtual void Delete(string path) => File.Delete(path);

    protected virtual void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None, BufferSize = 0 };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(bytes);
        if (OperatingSystem.IsWindows()) file.Flush(flushToDisk: true);
        else Flush((int)file.SafeFileHandle.DangerousGetHandle(), path); // the runtime's own flush hides what the disk says
    }

    protected virtual void Rename(string from, string to)
    {
        // While a virus scanner or a backup reads either file, Windows refuses. Mostly that takes but a moment.
        if (OperatingSystem.IsWindows() && SpinWait.SpinUntil(() => TryMove(from, to), LongestRead)) return;
        File.Move(from, to, true);
    }

    static bool TryMove(string from, string to)
    {
        try { File.Move(from, to, true); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException && File.Exists(from)) { return false; }
        return true;
    }

    // A renamed file is safe only once its folder has reached the disk, too. Windows writes its folders through.
    protected virtual void FlushFolder(string path)
    {
        if (OperatingSystem.IsWindows()) return;
        string name = Path.GetDirectoryName(path)!;
        int folder = OpenFile(name, 0);
        try { Flush(folder, name); }
        finally { if (folder >= 0) CloseFile(folder); }
    }

    static void Flush(int file, string path)
    {
        if (file >= 0 && FlushFile(file) == 0) return;
        int error = Marshal.GetLastPInvokeError();
        if (error != NoSuchFlushHere) throw new IOException($"{path} did not reach the disk: {Marshal.GetPInvokeErrorMessage(error)}.");
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8, SetLastError = true)]
    private static partial int OpenFile(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static partial int FlushFile(int file);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int CloseFile(int file);
}
