/// <summary>A disk whose steps begin to fail at a given one: for good, as when the game is killed there, or only for writing, as when it is full.</summary>
sealed class BrokenDisk(int stepsLeft, bool killed) : Disk
{
    int left = stepsLeft;

    public bool isBroken { get; private set; }

    public override void Delete(string path)
    {
        if (killed) step();
        base.Delete(path);
    }

    protected override void Write(string path, ReadOnlySpan<byte> bytes)
    {
        try { step(); }
        catch (IOException)
        {
            base.Write(path, bytes[..(bytes.Length / 2)]);
            throw;
        }
        base.Write(path, bytes);
    }

    protected override void Rename(string from, string to)
    {
        step();
        base.Rename(from, to);
    }

    protected override void FlushFolder(string path)
    {
        step();
        base.FlushFolder(path);
    }

    void step()
    {
        isBroken |= left-- <= 0;
        if (isBroken) throw new IOException("No space left on device");
    }
}
