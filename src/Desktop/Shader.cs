using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

static class Shader
{
    /// <summary>Half a picture on every side belongs to the view, too: software drawing is slow wherever the view's edge cuts a quad.</summary>
    public static void SetView(GL gl, int width, int height) => gl.Viewport(-width / 2, -height / 2, (uint)width * 2, (uint)height * 2);

    /// <param name="build">A word that the text can test with #ifdef.</param>
    public static uint Build(GL gl, string build, string corners, string pixels)
    {
        uint program = gl.CreateProgram();
        foreach (var (type, text) in new[] { (VertexShader, corners), (FragmentShader, pixels) })
        {
            uint shader = gl.CreateShader(type);
            gl.ShaderSource(shader, $"#version 330 core\n#define {build}\n{text}");
            gl.CompileShader(shader);
            if (gl.GetShader(shader, CompileStatus) == 0) throw new InvalidOperationException(gl.GetShaderInfoLog(shader));
            gl.AttachShader(program, shader);
            gl.DeleteShader(shader);
        }
        gl.LinkProgram(program);
        return program;
    }
}
