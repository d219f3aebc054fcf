/// <summary>Touches, pixel by pixel, on what the shapes have left.</summary>
public sealed partial class Sketch
{
    /// <summary>Lightens or darkens the current layer along a smooth thin line.</summary>
    public Sketch Stroke(int tones, params float[] points)
    {
        var seen = new HashSet<int>();
        var line = Array.ConvertAll(Smooth(points, false), p => Vector2.Transform(p, pose));
        for (int i = 1; i < line.Length; i++)
            for (float t = 0, step = MathF.Min(0.25f, 0.8f / Vector2.Distance(line[i - 1], line[i])); t <= 1; t += step)
            {
                var p = Vector2.Lerp(line[i - 1], line[i], t);
                int x = (int)MathF.Floor(p.X), y = (int)MathF.Floor(p.Y), at = y * width + x;
                if (x < 0 || y < 0 || x >= width || y >= height || cells[at].Layer != layer || !seen.Add(at)) continue;
                cells[at].Tone = Math.Clamp(cells[at].Tone + tones, 0, 4);
            }
        return this;
    }

    /// <summary>Makes everything lighter or darker by as many tones as each place answers.</summary>
    public Sketch Shade(Func<int, int, int> tones)
    {
        for (int i = 0; i < cells.Length; i++) cells[i].Tone = Math.Clamp(cells[i].Tone + tones(i % width, i / width), 0, 4);
        return this;
    }

    /// <summary>
    /// Pixel by pixel from text: '0'..'4' a tone of the ramp, '#' its line colour, '+' and '-' lighten and darken what is there,
    /// 'x' clears, letters come from the colour key, anything else leaves the pixel alone.
    /// </summary>
    public Sketch Stamp(Ramp ramp, int left, int top, string map, params (char Letter, string Color)[] key)
    {
        var rows = map.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        // A map moves with its pose but never turns.
        Vector2 half = new(rows.Max(r => r.Length) / 2f, rows.Length / 2f), place = Vector2.Transform(new Vector2(left, top) + half, pose) - half;
        left = (int)MathF.Round(place.X); top = (int)MathF.Round(place.Y);
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i < rows[j].Length; i++)
            {
                int x = left + i, y = top + j;
                if (x < 0 || y < 0 || x >= width || y >= height) continue;
                ref var cell = ref cells[y * width + x];
                char c = rows[j][i];
                if (c is >= '0' and <= '4') cell = new Cell { Ramp = ramp, Tone = c - '0', Layer = layer };
                else if (c == '#') cell = new Cell { Ramp = ramp, Layer = layer, Paint = ramp.Line };
                else if (c == '+') cell.Tone = Math.Min(4, cell.Tone + 1);
                else if (c == '-') cell.Tone = Math.Max(0, cell.Tone - 1);
                else if (c == 'x') cell = default;
                else foreach (var (letter, color) in key)
                    if (letter == c) cell = new Cell { Ramp = ramp, Layer = layer, Paint = SKColor.Parse(color) };
            }
        return this;
    }
}
