namespace app.vfx;

/// <summary>A rope between two places. As long as they are close it hangs in a bow; its owner tells it each frame where its ends are.</summary>
public sealed class SlackRope : Component
{
    const int Pieces = 12;
    const float Deepest = 90;

    /// <summary>Up the picture.</summary>
    static readonly Vector3 up = new(0, 0.8660254f, -0.5f);

    readonly SceneObject[] pieces = new SceneObject[Pieces];

    /// <summary>Is repeated along the rope.</summary>
    public required Sprite Sprite { get; init; }
    public float Length { get; init; } = 300;

    /// <summary>How far the deepest bow swings out to the right.</summary>
    public float Swing { get; init; }
    public int Order { get; init; }

    protected override void OnCreate()
    {
        for (int i = 0; i < Pieces; i++)
            (pieces[i] = new SceneObject("Piece", Object)).Add(new SpriteRenderer { Sprite = Sprite, Tiles = true, Order = Order });
    }

    public void span(Vector3 from, Vector3 to, float alpha)
    {
        float far = Vector3.Distance(from, to), slack = MathF.Min(Deepest, MathF.Sqrt(MathF.Max(0, far * (Length - far) * 0.375f)));
        var bend = (from + to) / 2 + (Vector3.UnitX * (Swing / Deepest) - up) * (2 * slack); // the curve goes half the way there
        var start = from;
        for (int i = 0; i < Pieces; i++)
        {
            float share = (i + 1f) / Pieces;
            var end = Vector3.Lerp(Vector3.Lerp(from, bend, share), Vector3.Lerp(bend, to, share), share);
            Vector2 way = new(end.X - start.X, Vector3.Dot(end - start, up));
            pieces[i].Position = start;
            pieces[i].SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(MathF.Atan2(way.Y, way.X))));
            var picture = pieces[i].Get<SpriteRenderer>()!;
            (picture.Size, picture.Alpha) = (new(way.Length() + 2, Sprite.Height - 2), alpha);
            start = end;
        }
    }
}
