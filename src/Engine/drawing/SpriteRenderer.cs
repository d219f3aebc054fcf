namespace Engine;

/// <summary>Draws a sprite in the x/y plane of its object, its pivot on the object's origin.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>A colour laid over the whole picture, and how much of it: 0 to 1.</summary>
    public Vector4 Flash { get; set; }

    /// <summary>Turns red into the colour at this share of the colour circle.</summary>
    public float Hue { get; set; }
    public float Saturation { get; set; } = 1;
    public float Brightness { get; set; } = 1;

    /// <summary>Adds its light to what lies behind.</summary>
    public bool Shines { get; set; }

    /// <summary>The drawn width and height in units, where the sprite is not to keep its own. The pivot stays at the same share of both.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Fills the width with repetitions instead of stretching all but the sprite's corners.</summary>
    public bool Tiles { get; set; }

    /// <summary>How far the upper edge swings in the wind, in units.</summary>
    public float Sway { get; set; }

    /// <summary>How fast it swings, where in the swing it begins, and the share of its height that stands still, such as a trunk.</summary>
    public float SwayCycle { get; set; } = 1;
    public float SwayOffset { get; set; }
    public float SwayLimit { get; set; }

    /// <summary>What the animator's clip makes of the alpha, beside the game's own colour.</summary>
    internal float ClipAlpha = 1;

    public override void Draw(Batch batch)
    {
        if (Sprite is not { } sprite) return;
        var place = new Place(Object.ToWorld);
        if (FlipX) place = place with { Right = -place.Right };
        if (FlipY) place = place with { Down = -place.Down };
        var look = MakeLook();
        if (Sway != 0) DrawSwaying(batch, sprite, place, look);
        else if (Size is { } size)
        {
            var own = new Vector2(sprite.Width - 2, sprite.Height - 2);
            var corner = place.Move((sprite.Left + 1) * size.X / own.X, (sprite.Top + 1) * size.Y / own.Y);
            if (Tiles) batch.DrawTiled(sprite, corner, size, look);
            else batch.DrawStretched(sprite, corner, size, look);
        }
        else batch.Draw(sprite, place, look);
    }

    protected internal override bool IsInView(in View view)
    {
        if (Sprite is not { } sprite || Color.W * ClipAlpha <= 0) return false;
        var at = Object.ToWorld;
        float width = sprite.Width, height = sprite.Height;
        if (Size is { } size) (width, height) = (size.X + 2, size.Y + 2);
        // The pivot may lie far outside of the sprite.
        float reach = width + height + MathF.Abs(sprite.Left) + MathF.Abs(sprite.Top) + MathF.Abs(Sway) * 2;
        float scale = MathF.Max(new Vector3(at.M11, at.M12, at.M13).LengthSquared(), new Vector3(at.M21, at.M22, at.M23).LengthSquared());
        return view.Sees(at.Translation, reach * MathF.Sqrt(scale));
    }

    Look MakeLook()
    {
        var color = Color with { W = Color.W * ClipAlpha };
        var look = Shines ? Look.Shine(color) : Look.Cover(color);
        return Flash.W > 0 || Hue != 0 || Saturation != 1 || Brightness != 1 ? look.With(Hue, Saturation, Brightness, Flash, color.W) : look;
    }

    void DrawSwaying(Batch batch, Sprite sprite, in Place place, in Look look)
    {
        double time = World.Time * SwayCycle + SwayOffset;
        float wind = (float)(Math.Sin(time * 1.7 + place.Origin.X * 0.013 + place.Origin.Y * 0.021) + 0.4 * Math.Sin(time * 4.1 + place.Origin.X * 0.05));
        float moving = MathF.Round(sprite.Height * (1 - SwayLimit)), still = sprite.Height - moving;
        Vector3 corner = place.Origin + place.Right * sprite.Left + place.Down * sprite.Top, right = place.Right * sprite.Width, down = place.Down * moving;
        var quad = batch.Add(sprite.Page, sprite.U, sprite.V, sprite.Width, moving, look);
        (quad[0].Place, quad[1].Place) = (corner + place.Right * (wind * Sway), corner + right + place.Right * (wind * Sway));
        (quad[2].Place, quad[3].Place) = (corner + right + down, corner + down);
        if (still > 0) batch.Draw(sprite.Page, sprite.U, sprite.V + moving, sprite.Width, still, corner + down, right, place.Down * still, look);
    }
}
