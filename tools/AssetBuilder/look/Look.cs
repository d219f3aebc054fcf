/// <summary>
/// Shows what a sheet holds, drawn afresh from the code: AssetBuilder look SHEET FILE.png [CLIP ...] [PART=SPRITE ...].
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

        string[] clips = [.. args[2..].Where(a => !a.Contains('='))];
        var dress = args[2..].Where(a => a.Contains('=')).Select(a => a.Split('=')).ToDictionary(a => a[0], a => a[1]);
        using var picture = clips.Length == 0 ? ContactSheet.Draw(sheet) : new FilmStrip(sheet, dress).Draw(clips);
        using var file = File.Create(args[1]);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
