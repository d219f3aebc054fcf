using System.Buffers;
using System.IO.MemoryMappedFiles;

namespace Engine;

/// <summary>The samples of a WAV file as memory, mapped until the game ends: minutes of music cost no heap and no loading time.</summary>
sealed unsafe class MappedSamples : MemoryManager<short>
{
    readonly MemoryMappedViewAccessor view;
    readonly short* samples;
    readonly int length;

    public MappedSamples(FileStream file)
    {
        using var map = MemoryMappedFile.CreateFromFile(file, null, 0, MemoryMappedFileAccess.Read, HandleInheritability.None, true);
        view = map.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* start = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        samples = (short*)(start + WaveFile.HeadLength);
        length = (int)((file.Length - WaveFile.HeadLength) / 2);
    }

    public override Span<short> GetSpan() => new(samples, length);
    public override MemoryHandle Pin(int element = 0) => new(samples + element);
    public override void Unpin() { }

    protected override void Dispose(bool disposing)
    {
        view.SafeMemoryMappedViewHandle.ReleasePointer();
        view.Dispose();
    }
}
