namespace Engine;

/// <summary>Sprites drawn at a size that isn't their own, from the upper left corner of what is to be filled.</summary>
public static class SizedSprites
{
    /// <summary>Stretches the middle and keeps the corners that the sprite names; a sprite without corners is stretched as a whole.</summary>
    public static void DrawStretched(this Batch batch, Sprite sprite, in Place place, Vector2 size, in Look look)
    {
        var own = sprite.IsLight ? look.AsLight() : look;
        var (left, top, right, bottom) = sprite.Slice;
        float shrinkX = MathF.Min(1, size.X / MathF.Max(1, left + right)), shrinkY = MathF.Min(1, size.Y / MathF.Max(1, top + bottom));
        // The clear texel all round belongs to the outer parts: their edges fade over it.
        ReadOnlySpan<float> u = [0, 1 + left, sprite.Width - 1 - right, sprite.Width], v = [0, 1 + top, sprite.Height - 1 - bottom, sprite.Height];
        float edgeX = left + right > 0 ? 1 : size.X / (sprite.Width - 2), edgeY = top + bottom > 0 ? 1 : size.Y / (sprite.Height - 2);
        ReadOnlySpan<float> x = [-edgeX, left * shrinkX, size.X - right * shrinkX, size.X + edgeX];
        ReadOnlySpan<float> y = [-edgeY, top * shrinkY, size.Y - bottom * shrinkY, size.Y + edgeY];
        // Without corners there is only the middle, with its edges.
        int across = left + right > 0 ? 1 : 3, along = top + bottom > 0 ? 1 : 3;
        for (int row = 0; row < 3; row += along)
            for (int column = 0; column < 3; column += across)
                if (x[column + across] > x[column] && y[row + along] > y[row])
                    batch.Draw(sprite.Page, sprite.U + u[column], sprite.V + v[row], u[column + across] - u[column], v[row + along] - v[row],
                        place.Origin + place.Right * x[column] + place.Down * y[row], place.Right * (x[column + across] - x[column]),
                        place.Down * (y[row + along] - y[row]), own);
    }

    /// <summary>Repeats the sprite from left to right between the ends that it names, stretched to the height; the last one is cut.</summary>
    public static void DrawTiled(this Batch batch, Sprite sprite, in Place place, Vector2 size, in Look look)
    {
        var tile = sprite.Wrapped;
        var own = sprite.IsLight ? look.AsLight() : look;
        float left = MathF.Min(sprite.Slice.Left, size.X / 2), right = MathF.Min(sprite.Slice.Right, size.X / 2), end = size.X - right;
        if (left > 0) batch.Draw(sprite.Page, sprite.U + 1, sprite.V + 1, left, tile.Height, place.Origin, place.Right * left, place.Down * size.Y, own);
        for (float x = left; x < end; x += tile.Width)
        {
            float width = MathF.Min(tile.Width, end - x);
            batch.Draw(tile.Page, tile.U, tile.V, width, tile.Height, place.Origin + place.Right * x, place.Right * width, place.Down * size.Y, own);
        }
        if (right > 0) batch.Draw(sprite.Page, sprite.U + sprite.Width - 1 - right, sprite.V + 1, right, tile.Height, place.Origin + place.Right * end,
            place.Right * right, place.Down * size.Y, own);
    }
}
