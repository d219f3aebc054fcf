namespace Engine;

/// <summary>A ribbon of light or colour behind a moving object. It thins out and fades towards its end.</summary>
[Runs(Phase.Effects, Late.Particles)]
public sealed class TrailRenderer : Renderer
{
    const int Most = 64;
    const float Grain = 4; // a new joint is made after this way

    readonly Vector3[] points = new Vector3[Most]; // the newest first; the very first moves with the object
    readonly float[] ages = new float[Most];
    int count;

    /// <summary>While it is off, the rest of the ribbon runs out.</summary>
    public bool IsEmitting { get; set; } = true;

    public bool IsPaused { get; set; }

    /// <summary>How long a part of it shows, in frames.</summary>
    public float Life { get; init; } = 15;

    public float Width { get; set; } = 6;

    /// <summary>Adds light instead of covering.</summary>
    public bool Shines { get; set; }

    protected override void OnShow()
    {
        base.OnShow();
        count = 0;
    }

    protected override void OnLateUpdate()
    {
        if (IsPaused) return;
        float frames = World.DeltaFrames;
        for (int i = 0; i < count; i++) ages[i] += frames;
        while (count > 0 && ages[count - 1] >= Life) count--;
        if (!IsEmitting) return;

        var here = Object.Position;
        if (count < 2 || Vector3.DistanceSquared(here, points[1]) > Grain * Grain)
        {
            count = Math.Min(count + 1, Most);
            Array.Copy(points, 0, points, 1, count - 1);
            Array.Copy(ages, 0, ages, 1, count - 1);
        }
        (points[0], ages[0]) = (here, 0);
    }

    public override void Draw(Batch batch)
    {
        if (count < 2) return;
        var before = Side(batch.View, 0);
        for (int i = 1; i < count; i++)
        {
            var next = Side(batch.View, i);
            Span<Corner> quad = batch.Add(Shapes.Dot.Page, Shapes.Dot.U + 3, Shapes.Dot.V + 3, 2, 2, LookAt(i - 1));
            (quad[0].Place, quad[1].Place, quad[2].Place, quad[3].Place) = (points[i - 1] - before, points[i - 1] + before, points[i] + next, points[i] - next);
            quad[2].Look = quad[3].Look = LookAt(i);
            before = next;
        }
    }

    float Left(int i) => 1 - MathF.Min(1, ages[i] / Life);

    Look LookAt(int i)
    {
        var color = Color with { W = Color.W * Left(i) };
        return Shines ? Look.Shine(color) : Look.Cover(color);
    }

    /// <summary>Half the width at a joint, square to the ribbon and to the line of sight.</summary>
    Vector3 Side(in View view, int i)
    {
        var side = Vector3.Cross(points[Math.Max(i - 1, 0)] - points[Math.Min(i + 1, count - 1)], view.Forward);
        return side * (Width / 2 * Left(i) / MathF.Max(0.0001f, side.Length()));
    }
}
