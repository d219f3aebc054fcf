namespace app;

/// <summary>
/// What lives where the land has ended: mist drifts, windows and fires blink, birds circle. All of it passes as slowly as the picture below, on which it
/// lies, fades before it reaches a wall, and grows dark with the ground.
/// </summary>
public sealed class Depths(FloorBaker baker, TilemapResource region, Renderer ground) : Renderer
{
    const float Apart = 72, Cell = FloorBaker.Cell, MistWidth = 92, FlightRadius = 26, Flaps = 0.13f;
    const int Birds = 3;

    static readonly Vector4 feathers = new(0.93f, 0.92f, 0.86f, 1);

    readonly Sprite mist = Assets.Get(ThingSprites.glow), spark = Assets.Get(EffectSprites.dots[1]);
    readonly Sprite[] wings = [.. EffectSprites.birds.Select(Assets.Get)];
    readonly Vector4 haze = Pixel.toColor(region.paintings.mist), light = region.DepthLight;
    readonly bool hasBirds = region.LightingDef is { Beams: > 0 };

    protected override void OnCreate() => Layer = SortingLayer.Floor;

    public override void Draw(Batch batch)
    {
        var view = batch.View;
        Vector3 far = view.OnGround(new(-1, 1)), right = view.OnGround(new(1, 1)), near = view.OnGround(new(0, -1));
        Vector3 moved = new(view.Eye.X * BakedFloor.Farness, view.Eye.Y * BakedFloor.Farness, 0);
        int first = (int)MathF.Floor((far.X - moved.X) / Apart), last = (int)MathF.Ceiling((right.X - moved.X) / Apart);
        int bottom = (int)MathF.Floor((near.Y - moved.Y) / Apart), top = (int)MathF.Ceiling((far.Y - moved.Y) / Apart);
        for (int y = bottom; y <= top; y++)
            for (int x = first; x <= last; x++)
            {
                uint chance = CellWindow.chance(x, y);
                var place = moved + new Vector3(x * Apart + (chance >> 4 & 31), y * Apart + (chance >> 9 & 31), 0);
                float phase = chance >> 14 & 63;
                switch (chance % 8)
                {
                    case < 3: drift(batch, place, phase); break;
                    case 3 when hasBirds: circle(batch, place, phase); break;
                    default: blink(batch, place, phase); break;
                }
            }
    }

    void drift(Batch batch, Vector3 place, float phase)
    {
        double time = World.Time * 0.13 + phase;
        place += new Vector3((float)Math.Sin(time) * 22, 0, 0);
        float shown = clearance(place, MistWidth / 2, MistWidth / 4) * (0.3f + 0.12f * (float)Math.Sin(time * 2.3));
        float size = MistWidth / mist.Width;
        if (shown > 0) batch.Draw(mist, new(place, Vector3.UnitX * size, -Vector3.UnitY * size * 0.42f), colored(haze, shown));
    }

    void blink(Batch batch, Vector3 place, float phase)
    {
        float shown = clearance(place, 8, 8) * Math.Clamp((float)Math.Sin(World.Time * 0.5 + phase) * 3 + 2, 0, 1);
        if (shown > 0) batch.Draw(spark, new(place, Vector3.UnitX, -Vector3.UnitY), colored(light, shown));
    }

    void circle(Batch batch, Vector3 place, float phase)
    {
        float shown = clearance(place, FlightRadius * 1.5f, FlightRadius);
        if (shown <= 0) return;
        for (int i = 0; i < Birds; i++)
        {
            double time = World.Time + phase + i * 0.45, along = time * 0.5;
            var at = place + new Vector3((float)Math.Cos(along) * FlightRadius * 1.5f, (float)Math.Sin(along) * FlightRadius * 0.6f + i * 5, 0);
            bool glides = Math.Sin(time * 0.7) > 0.2;
            batch.Draw(wings[glides ? 1 : (int)(time / Flaps) % wings.Length], new(at, Vector3.UnitX, -Vector3.UnitY), colored(feathers, shown * 0.8f));
        }
    }

    Look colored(Vector4 color, float shown) => Look.Cover((color * ground.Color) with { W = shown });

    /// <summary>From 0, where a wall is as near as this, to 1.</summary>
    float clearance(Vector3 place, float wide, float high)
    {
        float least = 1;
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-wide, 0), (wide, 0), (0, -high), (0, high)])
            least = MathF.Min(least, depthAt((place.X + x - Object.Position.X) / Cell - 0.5f, (place.Y + y - Object.Position.Y) / Cell - 0.5f));
        return MathF.Max(0, least * 2 - 1);
    }

    /// <summary>How far the land has ended between four cells.</summary>
    float depthAt(float x, float y)
    {
        int left = (int)MathF.Floor(x), bottom = (int)MathF.Floor(y);
        float u = x - left, v = y - bottom;
        return float.Lerp(float.Lerp(at(left, bottom), at(left + 1, bottom), u), float.Lerp(at(left, bottom + 1), at(left + 1, bottom + 1), u), v);

        float at(int x, int y) => baker.isBelow(x, y) ? 1 : 0;
    }
}
