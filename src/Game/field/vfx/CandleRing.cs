namespace app.vfx;

/// <summary>
/// Candles on a hoop that is seen from the side: they go round, half of the way behind what the hoop surrounds, and are lit one by one.
/// </summary>
public sealed class CandleRing : Component
{
    const int behind = 0, before = 10; // orders in the figure

    float angle;
    int burning = -1;

    public required SceneObject[] candles { get; init; }
    public required Vector3 middle { get; init; }

    /// <summary>Half its width and half its depth in the picture.</summary>
    public required Vector2 size { get; init; }

    /// <summary>Radians a frame.</summary>
    public float speed { get; set; } = 0.01f;

    /// <summary>So many burn.</summary>
    public int lit
    {
        get => burning;
        set
        {
            if (burning == value) return;
            burning = value;
            for (int i = 0; i < candles.Length; i++) candles[i].Find("Flame")!.Active = i < value;
        }
    }

    public Vector3 flameOf(int candle) => candles[candle].Find("Flame")!.Position;

    protected override void OnUpdate()
    {
        angle = MathUtil.wrapAngle(angle + speed * DeltaTimeController.enemy);
        for (int i = 0; i < candles.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(angle + i * MathF.Tau / candles.Length);
            candles[i].LocalPosition = middle + new Vector3(cos * size.X, -sin * size.Y, 0);
            int order = sin < 0 ? behind : before;
            candles[i].Get<SpriteRenderer>()!.Order = order;
            candles[i].Find("Flame")!.Get<SpriteRenderer>()!.Order = order;
        }
    }
}
