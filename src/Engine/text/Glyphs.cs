using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>Pictures of letters, drawn when they are first needed, for the very size in pixels at which they are shown.</summary>
static class Glyphs
{
    const int Most = 4000; // then all of them are forgotten; what is on screen comes back in the next picture
    static readonly ConcurrentDictionary<(SKTypeface, int, int, bool), Sprite?> cache = new();
    static (float Scale, string Language, string Letters) ahead = (0, "", "");
    static object? job;

    /// <summary>A white letter with its pivot at the left end of the line it stands on; with a dark rim, if wanted. Blanks have none.</summary>
    public static Sprite? Get(SKTypeface face, int letter, float size, bool rim)
    {
        int quarters = Math.Max(4, (int)MathF.Round(size * 4));
        var key = (face, letter, quarters, rim);
        if (cache.TryGetValue(key, out var sprite)) return sprite;
        if (cache.Count >= Most) cache.Clear();
        return cache.GetOrAdd(key, Paint(face, letter, quarters / 4f, rim));
    }

    /// <summary>Has the letters of <see cref="Fonts.Usual"/> painted on another thread, so that no screen waits for them when it opens.</summary>
    public static void ReadAhead(float scale)
    {
        var wanted = (scale, Fonts.Language, Fonts.Usual.Letters);
        if (wanted == ahead) return;
        ahead = wanted;
        cache.Clear(); // there is no room for letters that nobody will see again
        PaintAhead(scale);
    }

    // A method of its own: what the other thread gets is allocated where its method begins, and the one above runs for every picture.
    static void PaintAhead(float scale)
    {
        var (letters, sizes) = Fonts.Usual;
        var faces = letters.EnumerateRunes().Select(static letter => (Fonts.FaceOf(letter.Value), letter.Value)).ToArray();
        var mine = job = new object();
        Task.Run(() =>
        {
            foreach (float size in sizes)
                foreach (var (face, letter) in faces)
                {
                    if (job != mine) return; // another size or language is wanted by now
                    Get(face, letter, size * scale, true);
                }
        });
    }

    static Sprite? Paint(SKTypeface face, int letter, float size, bool rim)
    {
        using var font = new SKFont(face, size) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.Slight };
        using var shape = face.GlyphCount > 0 ? font.GetGlyphPath(font.GetGlyph(letter)) : Box(size);
        if (shape == null || shape.IsEmpty) return null;

        float edge = rim ? MathF.Max(1, size / 9) : 0;
        var bounds = shape.TightBounds;
        bounds.Inflate(edge + 1, edge + 1);
        var box = SKRectI.Ceiling(bounds);
        var facts = new SKImageInfo(box.Width + 2, box.Height + 2, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[facts.BytesSize];
        unsafe
        {
            fixed (byte* at = pixels)
            {
                using var surface = SKSurface.Create(facts, (nint)at);
                surface.Canvas.Translate(1 - box.Left, 1 - box.Top);
                using var paint = new SKPaint { IsAntialias = true };
                if (rim)
                {
                    (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, edge * 2, SKStrokeJoin.Round);
                    paint.Color = new SKColor(0x15, 0x12, 0x2c);
                    surface.Canvas.DrawPath(shape, paint);
                }
                (paint.Style, paint.Color) = (SKPaintStyle.Fill, SKColors.White);
                surface.Canvas.DrawPath(shape, paint);
            }
        }
        var page = new Texture("letter", facts.Width, facts.Height, pixels);
        return new Sprite("letter", page, 0, 0, facts.Width, facts.Height, box.Left - 1, box.Top - 1);
    }

    static SKPath Box(float size)
    {
        var box = new SKPath { FillType = SKPathFillType.EvenOdd };
        box.AddRect(new(0.05f * size, -0.75f * size, (Fonts.BoxWidth - 0.05f) * size, 0));
        box.AddRect(new(0.12f * size, -0.68f * size, (Fonts.BoxWidth - 0.12f) * size, -0.07f * size));
        return box;
    }
}
