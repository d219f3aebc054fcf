namespace app;

/// <summary>A sheet whose pictures are asked for by number. It is held as often as it has been asked for.</summary>
public sealed class SpriteSheetHandle : IDisposable
{
    readonly SheetId sheet;
    readonly Task operation;
    SpriteHolder? holder;

    internal SpriteSheetHandle(uint sheetKey, SheetId sheet) => (this.sheetKey, this.sheet, operation) = (sheetKey, sheet, Assets.Hold(sheet));

    public uint sheetKey { get; }
    public int refCount { get; internal set; }
    public bool isSucceeded => operation.IsCompletedSuccessfully;

    /// <summary>None before the sheet is there.</summary>
    public Sprite? getSprite(uint address)
    {
        if (!isSucceeded) return null;
        holder ??= new SpriteHolder([.. Assets.Get(sheet).Sprites]);
        return holder.getSprite(0, (int)(address % ResourceLoader.SheetSize));
    }

    /// <summary>The last one to let go frees it.</summary>
    public void Dispose()
    {
        if (refCount > 0 && --refCount == 0) ResourceLoader.release(this);
    }

    internal void free() => Assets.Release(sheet);
}
