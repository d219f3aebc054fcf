namespace app;

/// <summary>The grass that attacks cut. It doesn't grow again.</summary>
public sealed partial class AStarController
{
    const int CHARACTER_CELL_SIZE = 16;
    const float SphereReach = 1.2f, CapsuleReach = 1.5f;

    public Tilemap? CharacterMap { get; init; }

    /// <summary>What the grass belongs to. Its cells lie half a cell further, but on maps made for it alone.</summary>
    public SceneObject? characterGrid { get; set; }
    public bool isUniqueMap { get; set; }

    void layGrass()
    {
        if (CharacterMap == null || characterGrid == null) return;
        CharacterMap.Object.SetParent(characterGrid);
        if (!isUniqueMap) CharacterMap.Object.Position += new Vector3(CHARACTER_CELL_SIZE / 2f, CHARACTER_CELL_SIZE / 2f, 0);
    }

    public static (int x, int y) base2character(int x, int y) => (x * 2, y * 2);

    public Vector3 tileToWorldCharacter(int x, int y) => origin + new Vector3(x - 2 * xMin + 0.5f, y - 2 * yMin + 0.5f, 0) * CHARACTER_CELL_SIZE;

    /// <summary>Cuts what the shape touches; false where there is nobody to ask.</summary>
    public bool reaping(in Capsule2D shape)
    {
        if (!Object.IsActiveInScene) return false;
        var middle = shape.isSphere ? shape.p0 : (shape.p0 + shape.p1) / 2;
        var half = shape.isSphere ? default : Vector2.Abs(shape.p0 - middle);
        int reachX = reach(half.X, shape.radius), reachY = reach(half.Y, shape.radius);
        if (shape.isSphere) reachX = reachY = Math.Max((int)(shape.radius * SphereReach / CHARACTER_CELL_SIZE), 1);
        var (x, y) = toCharacter(middle);
        for (int i = -reachX; i <= reachX; i++)
            for (int j = -reachY; j <= reachY; j++)
                if (shape.isSphere ? i * i + j * j <= reachX * reachX : shape.intersectsCircle(tileToWorldCharacter(x + i, y + j), CHARACTER_CELL_SIZE / 2f))
                    cut(x + i, y + j);
        return true;
    }

    static int reach(float half, float radius) => (int)((half + CapsuleReach * radius) / CHARACTER_CELL_SIZE);

    void cut(int x, int y)
    {
        if (CharacterMap?.getTile(x, y) is { isReapable: true }) CharacterMap.removeTile(x, y);
    }

    (int x, int y) toCharacter(Vector2 place) =>
        ((int)(place.X - origin.X) / CHARACTER_CELL_SIZE + 2 * xMin, (int)(place.Y - origin.Y) / CHARACTER_CELL_SIZE + 2 * yMin);
}
