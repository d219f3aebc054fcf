namespace app;

/// <summary>
/// What rises from the wall tops along one row of cells: it covers the feet of those who stand behind the wall, so it sorts among them.
/// It thins out before them, or whoever is small would fight unseen; before the hero, whose head is always seen, only a little, or his feet would
/// seem to stand on the wall.
/// </summary>
sealed class WallCrests(Func<int, int, FloorKind> kindAt, int y, int left, int right, Sprite[] sprites, Renderer ground) : Renderer
{
    const int Cell = FloorBaker.Cell, Most = 16;
    const float Deep = 30, Wide = 18, Fade = 14, SeeThrough = 0.45f, ForHero = 0.3f;

    /// <summary>Lays a row wherever a wall has open ground behind it.</summary>
    /// <param name="ground">With which they grow dark.</param>
    public static void lay(SceneObject floor, Sheet region, Func<int, int, FloorKind> kindAt, (int left, int bottom, int right, int top) bounds, Renderer ground)
    {
        Sprite[] sprites = [.. Enumerable.Range(0, int.MaxValue).Select(i => $"crest{i}").TakeWhile(region.Has).Select(region.Find)];
        if (sprites.Length == 0) return;
        for (int y = bounds.bottom - 1; y < bounds.top; y++)
            new SceneObject("Crests", floor) { LocalPosition = new(0, (y + 1) * Cell, 0) }
                .Add(new WallCrests(kindAt, y, bounds.left, bounds.right, sprites, ground));
    }

    protected override bool IsInView(in View view) => view.Sees(Object.Position with { X = view.Eye.X }, Cell);

    public override void Draw(Batch batch)
    {
        var edge = Object.Position;
        float reach = batch.View.OnGround(new(1, 1)).X - batch.View.Eye.X;
        int first = Math.Max(left, (int)MathF.Floor((batch.View.Eye.X - reach - edge.X) / Cell)), end = Math.Min(right,
            (int)MathF.Ceiling((batch.View.Eye.X + reach - edge.X) / Cell));
        Span<Vector2> behind = stackalloc Vector2[Most];
        behind = behind[..findBehind(edge.Y, behind)];
        for (int x = first; x < end; x++)
        {
            if (kindAt(x, y) != FloorKind.Wall || kindAt(x, y + 1) == FloorKind.Wall) continue;
            var foot = edge + new Vector3((x + 0.5f) * Cell, 0, -BakedFloor.RoofHeight);
            float hidden = 0;
            foreach (var one in behind) hidden = MathF.Max(hidden, one.Y * Math.Clamp(1 - (MathF.Abs(one.X - foot.X) - Wide) / Fade, 0, 1));
            var look = Look.Cover(ground.Color with { W = float.Lerp(1, SeeThrough, hidden) });
            batch.Draw(sprites[CellWindow.chance(x, y) % sprites.Length], new Place(foot, Vector3.UnitX, BakedFloor.Upright), look);
        }
    }

    /// <summary>Who stands close behind the row: where, and how much of him it would hide.</summary>
    static int findBehind(float edge, Span<Vector2> found)
    {
        int count = 0;
        if (GameManager.Instance?.primaryPlayer is { } hero) add(hero, found, ForHero);
        if (EnemyManager.Instance is { } manager) foreach (var enemy in manager.enemyWorks) if (EnemyManager.isAlive(enemy)) add(enemy, found, 1);
        return count;

        void add(Character one, Span<Vector2> found, float share)
        {
            float near = Math.Clamp((edge + Deep - one.position.Y) / Fade, 0, 1);
            if (near > 0 && one.position.Y >= edge && count < found.Length) found[count++] = new(one.position.X, near * share);
        }
    }
}
