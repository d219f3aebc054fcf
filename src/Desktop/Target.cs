using GL = Silk.NET.OpenGL.GL;
using SkiaSharp;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>A picture to draw into.</summary>
sealed unsafe class Target(GL gl)
{
    readonly uint frame = gl.GenFramebuffer(), texture = gl.GenTexture();

    public (int Width, int Height) Size { get; private set; }

    /// <summary>What is drawn next goes here.</summary>
    public void Use(int width, int height)
    {
        (width, height) = (Math.Max(1, width), Math.Max(1, height));
        gl.BindFramebuffer(Framebuffer, frame);
        Shader.SetView(gl, width, height);
        if (Size == (width, height)) return;
        Size = (width, height);
        gl.ActiveTexture(Texture1);
        gl.BindTexture(Texture2D, texture);
        gl.TexImage2D(Texture2D, 0, (int)Rgba, (uint)width, (uint)height, 0, Bgra, UnsignedInt8888Rev, null); // without a graphics card this order is copied fastest
        gl.TexParameter(Texture2D, TextureMaxLevel, 0);
        gl.TexParameter(Texture2D, TextureWrapS, (int)ClampToEdge);
        gl.TexParameter(Texture2D, TextureWrapT, (int)ClampToEdge);
        gl.FramebufferTexture2D(Framebuffer, ColorAttachment0, Texture2D, texture, 0);
    }

    public void Clear(Vector3 color)
    {
        gl.ClearColor(color.X, color.Y, color.Z, 0);
        gl.Clear((uint)ColorBufferBit);
    }

    /// <summary>Binds it to a texture slot, to be read by its nearest texel or with all four around mixed, which takes longer.</summary>
    public void Show(Silk.NET.OpenGL.GLEnum slot, Silk.NET.OpenGL.GLEnum filter)
    {
        gl.ActiveTexture(slot);
        gl.BindTexture(Texture2D, texture);
        gl.TexParameter(Texture2D, TextureMinFilter, (int)filter);
        gl.TexParameter(Texture2D, TextureMagFilter, (int)filter);
    }

    public void Save(string file)
    {
        var (width, height) = Size;
        using var picture = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        gl.BindFramebuffer(Framebuffer, frame);
        for (int y = 0; y < height; y++) // OpenGL counts lines from below
            gl.ReadPixels(0, height - 1 - y, (uint)width, 1, Rgba, UnsignedByte, (void*)picture.GetAddress(0, y));
        using var packed = picture.Encode(SKEncodedImageFormat.Png, 100); // never into the file itself: a full disk would then end the program
        File.WriteAllBytes(file, packed.Span);
    }
}
