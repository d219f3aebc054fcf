namespace app;

/// <summary>One side of the light that closes a room while enemies are in it.</summary>
[Runs(Phase.Effects)]
public sealed class Barrier : Component
{
    const float Thickness = 16, FadeFrames = 20, Alpha = 0.55f;

    bool isClosed;
    float shown;

    public required SpriteRenderer Renderer { get; init; }

    public static SceneObject make()
    {
        var barrier = new SceneObject("Barrier");
        barrier.Add(new Barrier
        {
            Renderer = barrier.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.ward), Layer = SortingLayer.Shadow, Shines = true, Tiles = true, Alpha = 0 }),
        });
        return barrier;
    }

    /// <summary>Stands along a side of the room: below, right, above, left.</summary>
    public void close(int side, Vector2 low, Vector2 high)
    {
        isClosed = true;
        var corner = side switch { 0 => low, 1 => new(high.X, low.Y), 2 => high, _ => new Vector2(low.X, high.Y) };
        Object.Position = new(corner, 0);
        Object.LocalEuler = new(0, 0, side * 90);
        Renderer.Size = new(side % 2 == 0 ? high.X - low.X : high.Y - low.Y, Thickness);
    }

    public void open() => isClosed = false;

    protected override void OnUpdate()
    {
        shown = Math.Clamp(shown + (isClosed ? 1 : -1) * DeltaTimeController.global / FadeFrames, 0, 1);
        Renderer.Alpha = shown * Alpha;
    }
}
