using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>
/// The light over the picture. It is soft, so it is drawn small and enlarged once to half the picture's size. From there the filter takes the
/// nearest texel: to mix four of them for each pixel of the window is slow without a graphics card.
/// </summary>
sealed class LightMap(GL gl)
{
    const string Corners = """
        out vec2 at;

        void main()
        {
            int corner = int[](0, 1, 2, 2, 1, 3)[gl_VertexID]; // two such triangles are drawn as a rectangle, which is faster
            at = vec2(corner & 1, corner >> 1);
            gl_Position = vec4(at - 0.5, 0.0, 1.0); // the view is twice as large as the picture
        }
        """;

    const string Pixels = """
        in vec2 at;
        uniform sampler2D small;
        out vec4 pixel;

        void main()
        {
            pixel = texture(small, at);
        }
        """;

    readonly uint program = Shader.Build(gl, "LIGHT", Corners, Pixels);
    readonly Target small = new(gl), half = new(gl);

    /// <summary>What is drawn next is light for a picture of this size.</summary>
    public void Use(int width, int height, Vector3 ambient)
    {
        small.Use(width / 4, height / 4);
        small.Clear(ambient);
    }

    /// <summary>Once all light is drawn.</summary>
    public void Enlarge(int width, int height)
    {
        half.Use(width / 2, height / 2);
        gl.Disable(Blend);
        gl.UseProgram(program);
        small.Show(Texture0, Linear);
        gl.DrawArrays(Triangles, 0, 6);
    }

    /// <summary>Binds it to a texture slot.</summary>
    public void Show(Silk.NET.OpenGL.GLEnum slot) => half.Show(slot, Nearest);
}
