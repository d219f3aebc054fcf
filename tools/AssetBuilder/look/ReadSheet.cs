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

    public Clip ClipOf(string name) => Facts.Clips.FirstOrDefault(c => c.Name == name)
        ?? throw new ArgumentException($"{Facts.Name} has no clip {name}, but {string.Join(", ", Facts.Clips.Select(c => c.Name))}.");

    /// <summary>Draws a sprite with its pivot at the canvas' origin.</summary>
    public void Draw(SKCanvas canvas, string sprite, float alpha = 1)
    {
        var s = sprites.GetValueOrDefault(sprite) ?? throw new ArgumentException($"{Facts.Name} has no sprite {sprite}.");
        using var paint = new SKPaint { ColorF = new(1, 1, 1, alpha) };
        canvas.DrawImage(pages[s.Page], SKRect.Create(s.X, s.Y, s.Width, s.Height), SKRect.Create(s.Left, s.Top, s.Width, s.Height),
            new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }

    public void Dispose() => Array.ForEach(pages, p => p.Dispose());
}
