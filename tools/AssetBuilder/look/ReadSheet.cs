/// <summary>A sheet as the game would load it.</summary>
public sealed class ReadSheet : IDisposable
{
    readonly SKImage[] pages;
    readonly Dictionary<string, SpriteFacts> sprites;

    public SheetFile Facts { get; }

    public ReadSheet(string folder, string name)
    {
        using var file = File.OpenRead(Path.Combine(folder, name + ".json"));
        Facts = SheetFile.Read(file);
        pages = [.. Enumerable.Range(0, Facts.Pages).Select(i => SKImage.FromEncodedData(Path.Combine(folder, SheetFile.PageName(name, i))))];
        sprites = Facts.Sprites.ToDictionary(s => s.Name);
    }

    /// <summary>Draws a sprite with its pivot at the canvas' origin.</summary>
    public void Draw(SKCanvas canvas, string sprite)
    {
        var s = sprites.GetValueOrDefault(sprite) ?? throw new ArgumentException($"{Facts.Name} has no sprite {sprite}.");
        canvas.DrawImage(pages[s.Page], SKRect.Create(s.X, s.Y, s.Width, s.Height), SKRect.Create(s.Left, s.Top, s.Width, s.Height), new SKSamplingOptions(SKFilterMode.Nearest));
    }

    public void Dispose() => Array.ForEach(pages, p => p.Dispose());
}
