/*
 * Multiplies the picture by the light map in one draw of four corners that needs no vertex data.
 * The constructor ties the samplers to texture units 1 and 2, and Draw must show the textures on
 * the same two. The picture's alpha, written by Brush, says how much of a pixel is light and keeps
 * its strength in the dark.
 */
using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>Lays the light map over the finished picture of the world, all but what is light itself, and brings both onto the window.</summary>
sealed class Filter
{
    const string Corners = """
        noperspective out vec2 at; // it lies flat before the eye, and to know that saves a division

        void main()
        {
            at = vec2(gl_VertexID & 1, gl_VertexID >> 1);
            gl_Position = vec4(at - 0.5, 0.0, 1.0); // the view is twice as large as the picture
        }
        """;

    /// <summary>
    /// A map value of 0.5 gives shine 1 and changes nothing. Shine above about 1.3 is bent, so 2
    /// becomes 1.55. A brightest channel of 1.95 has glare 1, and the whole colour shrinks until
    /// that channel is about 1.12; the last line bends each channel by itself and brings it to
    /// about 0.98.
    /// </summary>
    const string Pixels = """
        noperspective in vec2 at;
        uniform sampler2D picture, light;
        out vec4 pixel;

        void main()
        {
        #ifdef ENLARGED
            vec2 place = at * vec2(textureSize(picture, 0)), cell = floor(place), off = place - cell - 0.5;
            vec4 c = texture(picture, (cell + 0.5 + sign(off) * max(0.5 - (0.5 - abs(off)) / fwidth(place), 0.0)) / vec2(textureSize(picture, 0)));
        #else
            vec4 c = texture(picture, at);
        #endif
            // The light map holds half strengths. What would burn out is bent back, first as a whole: snow by a fire turns warm, not white.
            // Where many lights meet, each adds less: grass under three spells stays grass.
            vec3 shine = texture(light, at).rgb * 2.0;
            shine = min(shine, shine * 0.35 + 0.85);
            c.rgb *= shine + max(1.0 - shine, 0.0) * c.a;
            float glare = max(max(c.r, max(c.g, c.b)) - 0.95, 0.0);
            c.rgb *= (0.95 + glare * 0.2 / (glare + 0.2)) / (glare + 0.95);
            pixel = vec4(min(c.rgb, c.rgb * 0.4 + 0.53), 1.0);
        }
        """;

    readonly GL gl;
    readonly uint exact, enlarged;

    public Filter(GL gl)
    {
        this.gl = gl;
        (exact, enlarged) = (Shader.Build(gl, "EXACT", Corners, Pixels), Shader.Build(gl, "ENLARGED", Corners, Pixels));
        // Each program keeps its own uniforms, so both are set once and Draw needn't repeat it.
        foreach (uint program in new[] { exact, enlarged })
        {
            gl.UseProgram(program);
            gl.Uniform1(gl.GetUniformLocation(program, "picture"), 1);
            gl.Uniform1(gl.GetUniformLocation(program, "light"), 2);
        }
    }

    /// <summary>Draws into whatever is bound to be drawn into.</summary>
    public void Draw(Target picture, LightMap light, bool sameSize)
    {
        gl.Disable(Blend); // it covers everything, so nothing was cleared before
        gl.UseProgram(sameSize ? exact : enlarged);
        // ENLARGED mixes neighbours by shifting the place it samples, which works only with
        // Linear.
        picture.Show(Texture1, sameSize ? Nearest : Linear);
        light.Show(Texture2);
        gl.DrawArrays(TriangleStrip, 0, 4);
    }
}
