/// <summary>
/// Shows what a sheet holds, drawn afresh from the code: AssetBuilder look SHEET FILE.png [CLIP ...] [PART=SPRITE ...] [xZOOM].
/// Without clips every sprite is shown enlarged, with its name and pivot; with clips (or "all") each is a strip of its frames.
/// </summary>
public static class Look
{
    public static void Save(IEnumerable<Share> shares, string[] args)
    {
        var share = shares.FirstOrDefault(s => s.Folder == $"{SheetFile.Folder}/{args[0]}") ?? throw new ArgumentException($"There is no sheet {args[0]}.");
        string folder = Directory.CreateTempSubdirectory().FullName;
        share.Fill(Directory.GetCurrentDirectory(), folder);
        using var sheet = new ReadSheet(folder, args[0]);
        Directory.Delete(folder, true);

        int zoom = args.Select(a => a is ['x', .. var number] && int.TryParse(number, out int times) ? times : 0).Max();
        string[] clips = [.. args[2..].Where(a => !a.Contains('=') && a != $"x{zoom}")];
        var dress = args[2..].Where(a => a.Contains('=')).Select(a => (a.Split('=')[0], a.Split('=')[1])).ToArray();
        using var picture = clips.Length == 0 ? ContactSheet.Draw(sheet, zoom > 0 ? zoom : 4) : new FilmStrip(sheet, dress, zoom > 0 ? zoom : 3).Draw(clips);
        using var file = File.Create(args[1]);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
