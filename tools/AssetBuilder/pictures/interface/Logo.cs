using static Materials;

/// <summary>The game's name in gold letters, with a lantern under the arm of the F.</summary>
public static class Logo
{
    const int Wide = 30, High = 42, Thick = 8;

    public static SKBitmap Draw()
    {
        const string name = "LANTERNFALL";
        int width = name.Length * Wide + 12;
        var s = new Sketch(width, High + 14);
        for (int i = 0; i < name.Length; i++)
        {
            s.Layer();
            foreach (float[] stroke in Strokes(name[i])) s.Facet(Gold, 3, [.. stroke.Select((v, k) => v + (k % 2 == 0 ? 6 + i * Wide : 4))]);
        }
        // Lit from above: a light band, a gleam across the middle, a dark foot.
        s.Shade((x, y) => y < 12 ? 1 : y > 34 ? -1 : (x + y) % 97 is < 5 or > 7 and < 9 ? 1 : 0);
        int lamp = 6 + 7 * Wide + 17;
        s.Layer().Facet(Steel, 1, lamp + 1, 12, lamp + 2, 12, lamp + 2, 17, lamp + 1, 17).Layer().Shape(Crimson, lamp - 4, 20, lamp + 1.5f, 16, lamp + 7, 20)
            .Layer().Facet(Effects.Flame, 3, lamp - 4, 20, lamp + 7, 20, lamp + 6, 32, lamp - 3, 32).Facet(Effects.Flame, 4, lamp - 1, 22, lamp + 4, 22, lamp + 4, 31, lamp - 1, 31)
            .Layer().Facet(Crimson, 2, lamp - 5, 32, lamp + 8, 32, lamp + 8, 35, lamp - 5, 35);

        using var letters = s.Finish();
        var picture = new SKBitmap(width, High + 18, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(picture);
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#15122c"), SKBlendMode.SrcIn) };
        foreach (var (x, y) in new[] { (-1, 0), (1, 0), (0, 1), (0, 2), (0, 3), (1, 3), (-1, 3) }) canvas.DrawBitmap(letters, x, y, dark);
        canvas.DrawBitmap(letters, 0, 0);
        return picture;
    }

    static float[][] Strokes(char letter)
    {
        const float right = Wide - 4, low = High, t = Thick, middle = High / 2f;
        float[] stem = [0, 0, t, 0, t, low, 0, low];
        return letter switch
        {
            'L' => [stem, [0, low - t, right, low - t, right + 1, low, 0, low], [right - 3, low - t - 4, right, low - t - 4, right, low, right - 3, low]],
            'A' => [[right / 2 - 4, 0, right / 2 + 4, 0, right + 1, low, right - t, low, right / 2, t + 2, t, low, -1, low], [5, middle + 5, right - 5, middle + 5, right - 4, middle + 11, 4, middle + 11]],
            'N' => [stem, [right - t, 0, right, 0, right, low, right - t, low], [0, 0, t, 0, right, low, right - t, low]],
            'T' => [[-1, 0, right + 1, 0, right + 1, t, -1, t], [right / 2 - t / 2, 0, right / 2 + t / 2, 0, right / 2 + t / 2, low, right / 2 - t / 2, low]],
            'E' => [stem, [0, 0, right, 0, right, t, 0, t], [0, middle - 3, right - 5, middle - 3, right - 5, middle + 4, 0, middle + 4], [0, low - t, right, low - t, right, low, 0, low]],
            'R' => [stem, [0, 0, right - 4, 0, right, 5, right, middle - 2, right - 4, middle + 4, 0, middle + 4, 0, middle - 3, right - t, middle - 3, right - t, t - 1, 0, t - 1],
                [t, middle, t + 6, middle, right + 1, low, right - t, low]],
            _ => [stem, [0, 0, right, 0, right, t, 0, t], [0, middle - 1, 12, middle - 1, 12, middle + 6, 0, middle + 6]],
        };
    }
}
