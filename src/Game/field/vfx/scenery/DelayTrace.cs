namespace app.vfx;

/// <summary>A distant layer that trails the camera, so that it seems far away. Unless it is told not to, it drifts besides and repeats itself.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class DelayTrace : Component
{
    const float Width = 256, Height = 216;

    float scrollX, scrollY;

    /// <summary>The share of the camera's way that the layer goes along.</summary>
    public float Rate { get; init; } = 0.5f;
    public float OffsetY { get; init; } = 256;
    public float Speed { get; init; } = 0.1f;
    public bool NoLoop { get; init; }
    public bool XOnly { get; init; }

    /// <summary>Stays with the hero instead.</summary>
    public bool ChasePlayer { get; init; }

    protected override void OnStart() => scrollY = OffsetY;

    protected override void OnLateUpdate()
    {
        if (ChasePlayer)
        {
            if (GameManager.Instance?.primaryPlayer is { } player) place(player.position.X, player.position.Y);
            return;
        }
        if (GameManager.Instance?.gameCamera is not { } camera) return;
        var seen = camera.Object.Position * Rate;
        if (NoLoop)
        {
            place(seen.X, XOnly ? Object.Position.Y : seen.Y + OffsetY);
            return;
        }
        place(seen.X + scrollX, seen.Y + scrollY);
        float way = DeltaTimeController.enemy * Speed, width = Width * Object.LocalScale.X, height = Height * Object.LocalScale.Y;
        if ((scrollX += way) >= width) scrollX -= width;
        if ((scrollY += way) >= OffsetY + height) scrollY -= height;
    }

    void place(float x, float y) => Object.Position = new(x, y, Object.Position.Z);
}
