namespace app;

/// <summary>The gleams and bubbles that move over the baked floor's water and lava. Each cell begins at its own moment. They grow dark with the ground.</summary>
public sealed class Ripples(FloorBaker baker, Sheet region, Renderer ground) : Renderer
{
    const int Kinds = 3, Pictures = 6, PerSecond = 7, Cell = FloorBaker.Cell;

    readonly Sprite[] sprites = [.. Enumerable.Range(0, Kinds * Pictures).Select(i => region.Find($"ripple{i / Pictures}_{i % Pictures}"))];

    protected override void OnCreate() => Layer = SortingLayer.Floor;

    public override void Draw(Batch batch)
    {
        Vector3 far = batch.View.OnGround(new(-1, 1)), right = batch.View.OnGround(new(1, 1)), near = batch.View.OnGround(new(0, -1)), own = Object.Position;
        int first = (int)MathF.Floor((far.X - own.X) / Cell), last = (int)MathF.Floor((right.X - own.X) / Cell), top = (int)MathF.Floor((far.Y - own.Y) / Cell);
        var look = Look.Cover(ground.Color);
        for (int y = (int)MathF.Floor((near.Y - own.Y) / Cell); y <= top; y++)
            for (int x = first; x <= last; x++)
            {
                if (!baker.isLiquid(x, y)) continue;
                uint chance = CellWindow.chance(x, y);
                // Under a bank only the lowest kind lies clear of it.
                int kind = baker.isLiquid(x, y + 1) ? (int)(chance % Kinds) : 0, frame = (int)((World.Time * PerSecond + (chance >> 8)) % Pictures);
                batch.Draw(sprites[kind * Pictures + frame], new Place(own + new Vector3((x + 0.5f) * Cell, (y + 0.5f) * Cell, 0), Vector3.UnitX,
                    -Vector3.UnitY), look);
            }
    }
}
