/// <summary>Shows what a sheet holds, drawn afresh from the code. Program.cs lists what can be asked for.</summary>
public static class Look
{
    public static readonly SKColor Grass = SKColor.Parse("#80ba50"), Shadow = SKColor.Parse("#16123c").WithAlpha(90);

    public static void Save(AssetPart[] sheets, string[] args)
    {
        if (args[0] == "all")
        {
            Directory.CreateDirectory(args[1]);
            foreach (string name in NamesOf(sheets)) Save(sheets, [name, Path.Combine(args[1], name + ".png"), .. args[2..]]);
            return;
        }
        int zoom = args.Select(a => a is ['x', .. var number] && int.TryParse(number, out int times) ? times : 0).Max();
        string[] names = [.. args[2..].Where(a => !a.Contains('=') && a != $"x{zoom}")];
        if (args[0] is "lineup" or "strips")
        {
            var read = new Dictionary<string, ReadSheet>();
            Func<string, ReadSheet> find = name => read.TryGetValue(name, out var known) ? known : read[name] = Read(sheets, name);
            using var crowd = args[0] == "lineup" ? LineUp.Draw(names, zoom > 0 ? zoom : 2, find) : LineUp.Strips(names, zoom > 0 ? zoom : 2, find);
            foreach (var known in read.Values) known.Dispose();
            Write(crowd, args[1]);
            return;
        }
        using var sheet = Read(sheets, args[0]);
        var dress = args[2..].Where(a => a.Contains('=')).Select(a => (a.Split('=')[0], a.Split('=')[1])).ToArray();
        using var picture = names.All(n => n.Contains('*')) ? ContactSheet.Draw(sheet, names, zoom > 0 ? zoom : 4)
            : new FilmStrip(sheet, dress, zoom > 0 ? zoom : 3).Draw(names);
        Write(picture, args[1]);
    }

    public static IEnumerable<string> NamesOf(AssetPart[] sheets) => sheets.Select(s => Path.GetFileName(s.Folder));

    static ReadSheet Read(AssetPart[] sheets, string name)
    {
        var part = sheets.FirstOrDefault(s => s.Folder == $"{SheetFile.Folder}/{name}");
        if (part == null)
        {
            string[] all = [.. NamesOf(sheets)], alike = [.. all.Where(other => other.Contains(name))];
            throw new ArgumentException($"There is no sheet {name}, but {string.Join(", ", alike.Length > 0 ? alike : all)}.");
        }
        string folder = Directory.CreateTempSubdirectory().FullName;
        part.Fill(Directory.GetCurrentDirectory(), folder);
        var sheet = new ReadSheet(folder, name);
        Directory.Delete(folder, true);
        return sheet;
    }

    public static void Write(SKBitmap picture, string path)
    {
        using var packed = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, packed.Span);
    }

    /// <summary>What stands in a name in the place of the pattern's star, or null if the name does not fit.</summary>
    public static string? MatchStar(string name, string pattern)
    {
        string[] ends = pattern.Split('*');
        return name.Length >= pattern.Length - 1 && name.StartsWith(ends[0], StringComparison.Ordinal) && name.EndsWith(ends[1], StringComparison.Ordinal)
            ? name[ends[0].Length..^ends[1].Length] : null;
    }
}
