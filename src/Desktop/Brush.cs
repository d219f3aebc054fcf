using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>The one shader for all quads, in two builds. SPRITE blends with what lies behind; FLOOR hides it and is never coloured.</summary>
sealed unsafe class Brush
{
    const string Corners = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec4 texel;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec4 flash;
        layout(location = 4) in vec4 shift;
        uniform mat4 view;
        out vec2 at;
        flat out int page;
        out vec4 colour;
        flat out mat3 turn;
        flat out vec3 blink;

        void main()
        {
            gl_Position = vec4(place, 1.0) * view;
            at = texel.xy / 16.0;
            page = int(texel.z);
            colour = tint;
            blink = flash.rgb * flash.a;

            // Turns a colour about the grey axis, then sets saturation and brightness: all of it is one matrix.
            float angle = shift.x * 6.2831853, c = cos(angle), t = (1.0 - c) / 3.0, q = sin(angle) * 0.57735027;
            mat3 hue = mat3(c + t, t + q, t - q, t - q, c + t, t + q, t + q, t - q, c + t);
            vec3 grey = vec3(0.3, 0.59, 0.11) * hue;
            vec2 strength = shift.yz * (255.0 / 128.0);
            turn = (hue * strength.x + mat3(grey.xxx, grey.yyy, grey.zzz) * (1.0 - strength.x)) * strength.y * (1.0 - flash.a);
        }
        """;

    const string Pixels = """
        in vec2 at;
        flat in int page;
        in vec4 colour;
        flat in mat3 turn;
        flat in vec3 blink;
        uniform sampler2DArray pages;
        out vec4 pixel;

        void main()
        {
            // A texel is one flat square. Only where a screen pixel lies over its border, the neighbour beyond mixes in.
            vec2 cell = floor(at), off = at - cell - 0.5, share = max(0.5 - (0.5 - abs(off)) / fwidth(at), 0.0);
            ivec2 here = ivec2(cell), next = here + ivec2(sign(off));
            pixel = texelFetch(pages, ivec3(here, page), 0) * (1.0 - share.x - share.y)
                + texelFetch(pages, ivec3(next.x, here.y, page), 0) * share.x + texelFetch(pages, ivec3(here.x, next.y, page), 0) * share.y;
        #ifdef SPRITE
            pixel = vec4(turn * pixel.rgb * colour.rgb + blink * pixel.a, pixel.a * colour.a);
        #endif
        }
        """;

    readonly GL gl;
    readonly uint program;
    readonly int view;
    readonly bool blends;

    public Brush(GL gl, bool blends)
    {
        (this.gl, this.blends) = (gl, blends);
        program = Shader.Build(gl, blends ? "SPRITE" : "FLOOR", Corners, Pixels);
        view = gl.GetUniformLocation(program, "view");
    }

    public void Use(Matrix4x4 camera)
    {
        gl.UseProgram(program);
        if (blends) gl.Enable(Blend); else gl.Disable(Blend); // covering is faster
        gl.UniformMatrix4(view, 1, true, (float*)&camera);
    }
}
