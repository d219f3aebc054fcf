namespace Engine;

/// <summary>A file that one program holds at a time. The system lets go of it when that program ends, however it ends.</summary>
public static class HeldFile
{
    // What the system says when another program holds the file.
    static readonly int heldByAnother = OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsLinux() ? 11 : 35;

    /// <summary>Null while another program holds it. Throws what the system says where it can't be written.</summary>
    public static FileStream? TryHold(string path)
    {
        try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException fault) when (fault.HResult == heldByAnother) { return null; }
    }
}
