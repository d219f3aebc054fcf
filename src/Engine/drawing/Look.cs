namespace Engine;

/// <summary>
/// How a picture is coloured, in bytes: tint times opacity; a colour to add; and what turns, brightens and saturates the picture's own
/// colour, each from -1 to 2.98. The flash's fourth byte tells how far the place's light leaves the picture as it is.
/// </summary>
public readonly record struct Look(uint Tint, uint Flash, uint Turn)
{
    const uint FlashColor = 0xFFFFFF;

    public static readonly Look Plain = new(0xFFFFFFFF, 0, 0x80404080);

    /// <summary>Light itself: no place is too dark for it.</summary>
    public Look AsLight() => this with { Flash = Flash | ~FlashColor };

    /// <summary>More than tinted.</summary>
    public bool IsTurned => Turn != Plain.Turn || (Flash & FlashColor) != 0;

    /// <summary>Multiplies the picture's own colour and covers what lies behind.</summary>
    public static Look Cover(Vector4 color) => Plain with { Tint = Bytes(new Vector4(color.AsVector3() * color.W, color.W)) };

    /// <summary>Alpha is premultiplied, so a tint without any adds its light to what lies behind, in the same batch.</summary>
    public static Look Shine(Vector4 color) => Plain.AsLight() with { Tint = Bytes(new Vector4(color.AsVector3() * color.W, 0)) };

    /// <summary>
    /// Turns red into the colour at a share of the colour circle, sets saturation and brightness, then lays a colour over all of it, as
    /// much as its alpha says; it needs to know how much of the picture shows.
    /// </summary>
    public Look With(float hue, float saturation, float brightness, Vector4 flash = default, float opacity = 1)
    {
        var turn = TurnBy(hue) * (brightness * (1 - flash.W));
        uint added = Bytes(flash * (flash.W * opacity)) & FlashColor;
        return this with { Turn = Bytes((new Vector4(turn, saturation) + Vector4.One) * (64f / 255)), Flash = added | Flash & ~FlashColor };
    }

    /// <summary>What the shader makes of a colour, for pictures that are put together without it.</summary>
    public static Vector3 Turned(Vector3 color, float hue, float saturation, float brightness)
    {
        var turn = TurnBy(hue) * brightness;
        var turned = turn.X * color + turn.Y * new Vector3(color.Y, color.Z, color.X) + turn.Z * new Vector3(color.Z, color.X, color.Y);
        return Vector3.Lerp(new(Vector3.Dot(turned, new(0.3f, 0.59f, 0.11f))), turned, saturation);
    }

    /// <summary>What turns a colour about the grey axis are three numbers, in turn for each of red, green and blue.</summary>
    static Vector3 TurnBy(float hue)
    {
        var (sin, cos) = MathF.SinCos(hue * MathF.Tau);
        float third = (1 - cos) / 3, slant = sin * 0.57735027f;
        return new(cos + third, third - slant, third + slant);
    }

    static uint Bytes(Vector4 color)
    {
        var v = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)v.X | (uint)v.Y << 8 | (uint)v.Z << 16 | (uint)v.W << 24;
    }
}
