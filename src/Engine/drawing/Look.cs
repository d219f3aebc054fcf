namespace Engine;

/// <summary>How a picture is coloured, in bytes: tint times opacity; a colour laid over it, and its share; hue, saturation and brightness.</summary>
public readonly record struct Look(uint Tint, uint Flash, uint Shift)
{
    public static readonly Look Plain = new(0xFFFFFFFF, 0, 0x00808000);

    /// <summary>Multiplies the picture's own colour and covers what lies behind.</summary>
    public static Look Cover(Vector4 colour) => Plain with { Tint = Bytes(new Vector4(colour.AsVector3() * colour.W, colour.W)) };

    /// <summary>Alpha is premultiplied, so a tint without any adds its light to what lies behind, in the same batch.</summary>
    public static Look Shine(Vector4 colour) => Plain with { Tint = Bytes(new Vector4(colour.AsVector3() * colour.W, 0)) };

    public Look WithFlash(Vector4 colour) => this with { Flash = Bytes(colour) };

    /// <summary>The hue counts once round the colour circle; saturation and brightness reach from 0 to 2.</summary>
    public Look WithShift(float hue, float saturation, float brightness) =>
        this with { Shift = Bytes(new Vector4(hue - MathF.Floor(hue), saturation * 128 / 255, brightness * 128 / 255, 0)) };

    static uint Bytes(Vector4 colour)
    {
        var v = Vector4.Clamp(colour, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)v.X | (uint)v.Y << 8 | (uint)v.Z << 16 | (uint)v.W << 24;
    }
}
