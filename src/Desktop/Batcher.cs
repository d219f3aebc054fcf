using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>Hands a batch to the graphics card: one upload and, as a rule, one call.</summary>
sealed unsafe class Batcher
{
    const int Most = 16384; // quads a call: their corners have 16-bit numbers
    readonly GL gl;
    readonly PageStore store;
    readonly Brush floor, sprites, turned;

    public Batch Batch { get; } = new();

    public Batcher(GL gl)
    {
        (this.gl, store) = (gl, new PageStore(gl));
        (floor, sprites, turned) = (new(gl, Brush.Floor), new(gl, Brush.Sprite), new(gl, Brush.Turned));
        gl.BindVertexArray(gl.GenVertexArray()); // the only one, so it stays
        gl.BindBuffer(ElementArrayBuffer, gl.GenBuffer());
        var corners = new ushort[Most * 6];
        for (int i = 0; i < corners.Length; i++) corners[i] = (ushort)(i / 6 * 4 + "012023"[i % 6] - '0');
        gl.BufferData<ushort>(ElementArrayBuffer, corners, StaticDraw);

        gl.BindBuffer(ArrayBuffer, gl.GenBuffer());
        foreach (var (slot, parts, type, offset) in new[]
            { (0u, 3, Float, 0), (1u, 4, UnsignedShort, 12), (2u, 4, UnsignedByte, 20), (3u, 4, UnsignedByte, 24), (4u, 4, UnsignedByte, 28) })
        {
            gl.VertexAttribPointer(slot, parts, type, type == UnsignedByte, (uint)sizeof(Corner), offset);
            gl.EnableVertexAttribArray(slot);
        }
    }

    /// <summary>Draws with each brush what nobody sees. Drivers finish a shader when it first draws, and that would hold up the first blow.</summary>
    public void WarmUp()
    {
        foreach (var (look, covers) in new[] { (Look.Plain, true), (Look.Plain, false), (Look.Plain with { Turn = 0 }, false) })
        {
            Batch.Draw(Sprite.Missing, default, look);
            Flush(default, 1, covers);
        }
    }

    /// <summary>Draws what was collected into a target of this height. What covers hides all that lies behind and is never coloured.</summary>
    public void Flush(in Matrix4x4 view, int height, bool covers = false)
    {
        if (Batch.Count == 0) return;
        store.Update(Batch.Pages);
        gl.BufferData(ArrayBuffer, Batch.Corners, StreamDraw); // new storage: the old may still be in use
        for (int i = 0; i < Batch.Runs.Count; i++)
        {
            var (first, clip, isTurned) = Batch.Runs[i];
            (covers ? floor : isTurned ? turned : sprites).Use(view);
            int end = i + 1 < Batch.Runs.Count ? Batch.Runs[i + 1].First : Batch.Count;
            SetClip(clip, height);
            for (; first < end; first += Most)
                gl.DrawElementsBaseVertex(Triangles, (uint)Math.Min(Most, end - first) * 6, UnsignedShort, null, first * 4);
        }
        SetClip(null, height);
        Batch.Clear();
    }

    void SetClip(Batch.Clip? clip, int height)
    {
        if (clip is not { } c)
        {
            gl.Disable(ScissorTest);
            return;
        }
        gl.Enable(ScissorTest);
        gl.Scissor(c.Left, height - c.Bottom, (uint)Math.Max(0, c.Right - c.Left), (uint)Math.Max(0, c.Bottom - c.Top));
    }
}
