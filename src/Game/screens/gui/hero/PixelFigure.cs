using System.Runtime.InteropServices;

namespace app.gui;

/// <summary>
/// Puts the parts of a figure together pixel by pixel, for figures that are shown enlarged: bent limbs keep to the grid of all others. Parts turn in steps,
/// as if each had been drawn, so a head that sways a little keeps its face. Whoever is shown so many times as large has as many times the pixels.
/// </summary>
sealed class PixelFigure(int times)
{
    const int Width = 200, Height = 180, FootX = 100, FootY = 140;
    const float TurnStep = MathF.PI / 12, Squash = 0.09f;
    const float Sway = 0.3f; // how far beyond half a step a part may go before it turns on; with every breath a sword would leap to and fro otherwise

    readonly uint[] pixels = new uint[Width * Height];
    readonly Texture texture = new("Figure", Width * times, Height * times, new byte[Width * Height * times * times * 4]);

    readonly List<float> turns = []; // of each part, in steps

    int shown;

    /// <summary>Breathing changes a few pictures a second, not every one.</summary>
    public void paint(SceneObject figure, List<SpriteRenderer> parts)
    {
        Matrix4x4.Invert(figure.ToWorld, out var toFigure);
        var looks = new HashCode();
        while (turns.Count < parts.Count) turns.Add(float.PositiveInfinity);
        for (int i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            var at = part.Object.ToWorld * toFigure;
            float turn = MathF.Atan2(at.M12, at.M11) / TurnStep;
            if (MathF.Abs(turn - turns[i]) > 0.5f + Sway) turns[i] = MathF.Round(turn);
            looks.Add(HashCode.Combine(part.Sprite, part.Color, part.Hue, part.Saturation, part.Brightness));
            looks.Add(HashCode.Combine(halves(at.M41), halves(at.M42), turns[i], ignoreSquash(MathF.Sqrt(at.M11 * at.M11 + at.M12 * at.M12))));
        }
        int now = looks.ToHashCode();
        if (now == shown) return;
        shown = now;
        Array.Clear(pixels);
        for (int i = 0; i < parts.Count; i++) if (parts[i].Sprite is { } sprite) lay(parts[i], sprite, parts[i].Object.ToWorld * toFigure, turns[i]);
        var seen = MemoryMarshal.Cast<byte, uint>(texture.Pixels.AsSpan());
        if (times == 1) pixels.CopyTo(seen);
        else Enlarging.Paint(pixels, Width, Height, seen, times);
        texture.MarkChanged();
    }

    /// <summary>The place is the figure's, with steps of one of its pixels.</summary>
    public void draw(Batch batch, in Place place, in Look look) => batch.Draw(texture, 0, 0, Width * times, Height * times, place.Move(-FootX, -FootY).Origin,
        place.Right * Width, place.Down * Height, look);

    void lay(SpriteRenderer part, Sprite sprite, in Matrix4x4 at, float turn)
    {
        var (wide, high) = (ignoreSquash(MathF.Sqrt(at.M11 * at.M11 + at.M12 * at.M12)), ignoreSquash(MathF.Sqrt(at.M21 * at.M21 + at.M22 * at.M22)));
        if (wide == 0 || high == 0) return;
        var (sin, cos) = MathF.SinCos(turn * TurnStep);
        float side = at.M11 * at.M22 < at.M12 * at.M21 ? -1 : 1; // mirrored
        float x = MathF.Floor(FootX + halves(at.M41)), y = MathF.Floor(FootY - halves(at.M42)); // between two pixels a turned face would be another one
        var page = MemoryMarshal.Cast<byte, uint>(sprite.Page.Pixels);
        bool isPlain = part is { Hue: 0, Saturation: 1, Brightness: 1 } && part.Color == Vector4.One;
        // Only round the middle of the turned part: to look for it in the whole figure takes several times as long.
        float across = (sprite.Left + sprite.Width / 2) * wide, down = (sprite.Top + sprite.Height / 2) * high * side;
        float middleX = x + across * cos + down * sin, middleY = y - across * sin + down * cos;
        float reach = new Vector2(sprite.Width * wide, sprite.Height * high).Length() / 2 + 1;
        for (int row = Math.Max(0, (int)(middleY - reach)); row < Math.Min(Height, middleY + reach); row++)
            for (int column = Math.Max(0, (int)(middleX - reach)); column < Math.Min(Width, middleX + reach); column++)
            {
                float right = column + 0.5f - x, up = y - row - 0.5f;
                int u = (int)MathF.Floor((right * cos + up * sin) / wide - sprite.Left),
                    v = (int)MathF.Floor((right * sin - up * cos) * side / high - sprite.Top);
                if (u < 0 || v < 0 || u >= sprite.Width || v >= sprite.Height) continue;
                uint color = page[((int)sprite.V + v) * sprite.Page.Width + (int)sprite.U + u];
                if (color >> 24 >= 128) pixels[row * Width + column] = isPlain ? color : dye(color, part);
            }
    }

    static float halves(float place) => MathF.Round(place * 2) / 2;
    static float ignoreSquash(float scale) => MathF.Abs(scale - 1) < Squash ? 1 : scale;

    static uint dye(uint rgba, SpriteRenderer part)
    {
        var color = Look.Turned(new Vector3(rgba & 255, rgba >> 8 & 255, rgba >> 16 & 255) / 255, part.Hue, part.Saturation, part.Brightness);
        color = Vector3.Clamp(color * part.Color.AsVector3(), Vector3.Zero, Vector3.One) * 255;
        return (uint)color.X | (uint)color.Y << 8 | (uint)color.Z << 16 | rgba & 0xff000000;
    }
}
