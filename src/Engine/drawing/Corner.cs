using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a quad as the shader reads it. Texels count in sixteenths on the texture's page.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Corner
{
    const int TexelParts = 16;

    public Vector3 Place;
    public ushort U, V, Page, Unused;
    public Look Look;

    /// <summary>Moves the corner to another texel of the same texture.</summary>
    public void SetTexel(Texture texture, float u, float v) => (U, V) = (ToParts(texture.X + u), ToParts(texture.Y + v));

    internal static ushort ToParts(float texel) => (ushort)(texel * TexelParts + 0.5f);
}
