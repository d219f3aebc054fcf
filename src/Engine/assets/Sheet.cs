namespace Engine;

/// <summary>A loaded sheet: sprites, clips and figures by name.</summary>
public sealed class Sheet
{
    /// <summary>The value that lists how the names of all sprites begin that show light.</summary>
    public const string Lights = "lights";

    readonly Dictionary<string, Sprite> sprites = [];
    readonly Dictionary<string, Rig> rigs = [];
    readonly HashSet<string> missed = [];

    internal Sheet(SheetFile file, Texture[] pages)
    {
        Name = file.Name;
        Values = file.Values ?? [];
        string[] lights = Values.TryGetValue(Lights, out string? names) ? names.Split(' ') : [];
        foreach (var s in file.Sprites)
            sprites[s.Name] = new Sprite(s.Name, pages[s.Page], s.X, s.Y, s.Width, s.Height, s.Left, s.Top)
            {
                Slice = s.Slice is [var left, var top, var right, var bottom] ? (left, top, right, bottom) : default,
                IsLight = lights.Any(name => s.Name.StartsWith(name, StringComparison.Ordinal)),
            };
        foreach (var rig in file.Rigs) rigs[rig.Name] = rig;
        Clips = new ClipSet(file.Clips, Find);
    }

    public string Name { get; }
    public IReadOnlyDictionary<string, string> Values { get; }
    public IEnumerable<Sprite> Sprites => sprites.Values;
    public ClipSet Clips { get; }

    /// <summary>A missing sprite is one line in the log and a visible stand-in. Of a sheet that could not be read the log has told.</summary>
    public Sprite Find(string sprite)
    {
        if (sprites.TryGetValue(sprite, out var found)) return found;
        if (sprites.Count > 0 && missed.Add(sprite)) Log.Error("Assets", $"The sheet {Name} has no sprite {sprite}.");
        return Sprite.Missing;
    }

    public bool Has(string sprite) => sprites.ContainsKey(sprite);

    public Rig? FindRig(string rig) => rigs.GetValueOrDefault(rig);
}
