/// <summary>
/// Shows what a sheet holds, drawn afresh from the code: AssetBuilder look SHEET FILE.png [NAME* ...] [xZOOM] shows its sprites, or those that fit,
/// enlarged, with name and pivot; AssetBuilder look SHEET FILE.png CLIP ... [PART=SPRITE ...] [xZOOM] shows clips, or "all", as strips.
/// AssetBuilder look all FOLDER [NAME* ...] [xZOOM] does it for every sheet.
/// </summary>
public static class Look
{
    public static void Save(Share[] shares, string[] args)
    {
        if (args[0] == "all")
        {
            Directory.CreateDirectory(args[1]);
            foreach (string name in shares.Select(s => Path.GetFileName(s.Folder))) Save(shares, [name, Path.Combine(args[1], name + ".png"), .. args[2..]]);
            return;
        }
        var share = shares.FirstOrDefault(s => s.Folder == $"{SheetFile.Folder}/{args[0]}") ?? throw new ArgumentException($"There is no sheet {args[0]}.");
        string folder = Directory.CreateTempSubdirectory().FullName;
        share.Fill(Directory.GetCurrentDirectory(), folder);
        using var sheet = new ReadSheet(folder, args[0]);
        Directory.Delete(folder, true);

        int zoom = args.Select(a => a is ['x', .. var number] && int.TryParse(number, out int times) ? times : 0).Max();
        string[] names = [.. args[2..].Where(a => !a.Contains('=') && a != $"x{zoom}")];
        var dress = args[2..].Where(a => a.Contains('=')).Select(a => (a.Split('=')[0], a.Split('=')[1])).ToArray();
        using var picture = names.All(n => n.Contains('*')) ? ContactSheet.Draw(sheet, names, zoom > 0 ? zoom : 4)
            : new FilmStrip(sheet, dress, zoom > 0 ? zoom : 3).Draw(names);
        using var file = File.Create(args[1]);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>What stands in a name in the place of the pattern's star, or null if the name does not fit.</summary>
    public static string? Star(string name, string pattern)
    {
        string[] ends = pattern.Split('*');
        return name.Length >= pattern.Length - 1 && name.StartsWith(ends[0], StringComparison.Ordinal) && name.EndsWith(ends[1], StringComparison.Ordinal)
            ? name[ends[0].Length..^ends[1].Length] : null;
    }
}
