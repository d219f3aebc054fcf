namespace app;

/// <summary>Pictures by number, where there is no name for them: the number of their sheet times 10000, plus their own.</summary>
public static partial class ResourceLoader
{
    internal const uint SheetSize = 10000;

    static readonly Dictionary<uint, SpriteSheetHandle> handles = [];

    /// <summary>In the order of their names.</summary>
    static SheetId[] sheets => field ??= [.. Assets.FindSheets("").OrderBy(static sheet => sheet.Name, StringComparer.Ordinal)];

    /// <summary>The number of a sheet's first picture. Each new sheet moves those behind it.</summary>
    public static uint addressOf(SheetId sheet) => (uint)Array.IndexOf(sheets, sheet) * SheetSize;

    /// <summary>None where no sheet has this number.</summary>
    public static SpriteSheetHandle? loadSprite(uint address)
    {
        uint key = address / SheetSize;
        if (key >= sheets.Length) return null;
        if (!handles.TryGetValue(key, out var handle)) handles.Add(key, handle = new SpriteSheetHandle(key, sheets[key]));
        handle.refCount++;
        return handle;
    }

    internal static void release(SpriteSheetHandle handle)
    {
        handles.Remove(handle.sheetKey);
        handle.free();
    }
}
