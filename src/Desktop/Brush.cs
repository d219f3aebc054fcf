/*
 * Builds one program from shared shader text for a given build name, and makes it current together
 * with a camera. Batcher keeps one brush for each of the three builds, picks one for every run of
 * quads and calls Use before it draws them. Locations 0 to 4 below are the slots that Batcher
 * describes to OpenGL, so a change of layout has to happen in both.
 */
using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>
/// The one shader for all quads, in three builds. FLOOR hides what lies behind and is never coloured; SPRITE blends and is tinted; for TURNED
/// hue, saturation, brightness and flash count as well. What a build leaves out makes it faster.
/// </summary>
sealed unsafe class Brush
{
    /// <summary>
    /// Texel places come in sixteenths, so 24 means 1.5 texels, and z is the page. The bytes of
    /// shift arrive as 0 to 1 and are stretched until 64 means 0 and 128 means 1, which leaves room
    /// from -1 to almost 3.
    /// </summary>
    const string Corners = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec4 texel;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec4 flash;
        layout(location = 4) in vec4 shift;
        uniform mat4 view;
        out vec3 at;
        #ifndef FLOOR
        out vec4 color;
        flat out float light;
        #endif
        #ifdef TURNED
        flat out vec4 turn;
        flat out vec3 blink;
        #endif

        void main()
        {
            gl_Position = vec4(place, 1.0) * view;
            gl_Position.xy *= 0.5; // the view is twice as large as the picture
            at = vec3(texel.xy / 16.0, texel.z);
        #ifndef FLOOR
            color = tint;
            light = flash.a;
        #endif
        #ifdef TURNED
            turn = shift * (255.0 / 64.0) - 1.0;
            blink = flash.rgb;
        #endif
        }
        """;

    /// <summary>
    /// With four screen pixels to a texel, fwidth is 0.25: share is 0 at off 0.3, 0.1 at 0.4 and
    /// 0.5 on the border, where both sides count equally. In TURNED, a turn of (1, 0, 0, 1) leaves
    /// the colour as it is, and a w of 0 makes it grey.
    /// </summary>
    const string Pixels = """
        in vec3 at;
        #ifndef FLOOR
        in vec4 color;
        flat in float light;
        layout(location = 0, index = 1) out vec4 cover;
        #endif
        #ifdef TURNED
        flat in vec4 turn;
        flat in vec3 blink;
        #endif
        uniform sampler2DArray pages;
        layout(location = 0, index = 0) out vec4 pixel;

        void main()
        {
            // A texel is one flat square. Only where a screen pixel lies over its border, the neighbour beyond mixes in.
            vec2 cell = floor(at.xy), off = at.xy - cell - 0.5, share = max(0.5 - (0.5 - abs(off)) / fwidth(at.xy), 0.0);
            int page = int(at.z + 0.5);
            ivec2 here = ivec2(cell), next = here + ivec2(sign(off));
            pixel = texelFetch(pages, ivec3(here, page), 0) * (1.0 - share.x - share.y)
                + texelFetch(pages, ivec3(next.x, here.y, page), 0) * share.x + texelFetch(pages, ivec3(here.x, next.y, page), 0) * share.y;
        #ifdef SPRITE
            pixel *= color;
        #endif
        #ifdef TURNED
            // Three numbers turn a colour about the grey axis and set its brightness; the last is its saturation.
            vec3 turned = turn.x * pixel.rgb + turn.y * pixel.gbr + turn.z * pixel.brg;
            float grey = dot(turned, vec3(0.3, 0.59, 0.11));
            pixel = vec4(mix(vec3(grey), turned, turn.w) * color.rgb + blink * pixel.a, pixel.a * color.a);
        #endif
        #ifdef FLOOR
            pixel.a = 0.0;
        #else
            // The picture's alpha doesn't say how much shows but how much of it is light, which no place darkens.
            cover = pixel.aaaa;
            pixel.a = light * max(max(pixel.r, pixel.g), max(pixel.b, pixel.a));
        #endif
        }
        """;

    public const string Floor = "FLOOR", Sprite = "SPRITE", Turned = "TURNED";

    readonly GL gl;
    readonly uint program;
    readonly int view;
    readonly bool blends;

    public Brush(GL gl, string build)
    {
        (this.gl, blends) = (gl, build != Floor);
        program = Shader.Build(gl, build, Corners, Pixels);
        view = gl.GetUniformLocation(program, "view");
    }

    public void Use(Matrix4x4 camera)
    {
        // Comes before the matrix, since a uniform goes to the program in use.
        gl.UseProgram(program);
        if (blends) gl.Enable(Blend); else gl.Disable(Blend); // covering is faster
        // Matrix4x4 lies in memory row by row; transposed here, it suits Corners, which multiplies
        // a row vector from the left.
        gl.UniformMatrix4(view, 1, true, (float*)&camera);
    }
}
