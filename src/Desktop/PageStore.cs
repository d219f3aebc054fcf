using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>The texture pages on the graphics card: the layers of one array, so that a picture never has to change its texture.</summary>
sealed unsafe class PageStore(GL gl)
{
    const uint Side = TexturePages.Side;
    readonly uint frame = gl.GenFramebuffer();
    uint array;
    int count;

    /// <summary>Brings over what is new or has changed. The pages are in texture slot 0.</summary>
    public void Update(TexturePages pages)
    {
        gl.ActiveTexture(Texture0);
        if (pages.Cleared.Count > 0) Prepare(pages);
        foreach (var (texture, page, x, y) in pages.Uploads)
            gl.TexSubImage3D(Texture2DArray, 0, x, y, page, (uint)texture.Width, (uint)texture.Height, 1, Rgba, UnsignedByte, in texture.Pixels[0]);
        pages.Uploads.Clear();
    }

    void Prepare(TexturePages pages)
    {
        int drawnInto = gl.GetInteger(DrawFramebufferBinding);
        if (pages.Count > count) Grow(pages.Count);
        foreach (int page in pages.Cleared) Clear(page);
        pages.Cleared.Clear();
        gl.BindFramebuffer(Framebuffer, (uint)drawnInto);
    }

    void Grow(int wanted)
    {
        uint larger = gl.GenTexture();
        gl.BindTexture(Texture2DArray, larger);
        gl.TexParameter(Texture2DArray, TextureMaxLevel, 0); // or it waits for its smaller copies and stays black
        gl.TexParameter(Texture2DArray, TextureMinFilter, (int)Nearest);
        gl.TexImage3D(Texture2DArray, 0, (int)Rgba8, Side, Side, (uint)wanted, 0, Rgba, UnsignedByte, null);
        gl.BindFramebuffer(ReadFramebuffer, frame);
        for (int page = 0; page < count; page++)
        {
            gl.FramebufferTextureLayer(ReadFramebuffer, ColorAttachment0, array, 0, page);
            gl.CopyTexSubImage3D(Texture2DArray, 0, 0, 0, page, 0, 0, Side, Side);
        }
        if (array != 0) gl.DeleteTexture(array);
        (array, count) = (larger, wanted);
    }

    void Clear(int page)
    {
        gl.BindFramebuffer(DrawFramebuffer, frame);
        gl.FramebufferTextureLayer(DrawFramebuffer, ColorAttachment0, array, 0, page);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear((uint)ColorBufferBit);
    }
}
