/// <summary>Turns any picture into its winter form.</summary>
public static class Winter
{
    static readonly SKColor Line = SKColor.Parse("#7088b8"), Light = SKColor.Parse("#ffffff"), Soft = SKColor.Parse("#dce8fa"),
        Shade = SKColor.Parse("#a8bce0");

    /// <summary>Lays snow on whatever faces the sky; deep is how thick.</summary>
    public static SKBitmap Cover(SKBitmap painted, int deep = 3)
    {
        var picture = painted.Copy();
        for (int x = 0; x < picture.Width; x++)
        {
            int top = 0;
            while (top < picture.Height && painted.GetPixel(x, top).Alpha == 0) top++;
            if (top > picture.Height - 8) continue;
            int thick = deep + (x * 7 / 3 + x / 5) % 2;
            for (int i = 0; i <= thick && top + i < picture.Height; i++)
                if (painted.GetPixel(x, top + i).Alpha > 0) picture.SetPixel(x, top + i, i == 0 ? Line : i == thick ? Shade : i == thick - 1 ? Soft : Light);
        }
        return picture;
    }
}
