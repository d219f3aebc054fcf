/// <summary>A hero who strikes when his test says so.</summary>
sealed class Hero : Player
{
    static readonly CollisionData body = new() { Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] };
    /// <summary>
    /// Only the first shape is replaced; the rest keep their places in the list.
    /// </summary>
    static readonly CollisionResource shapes = new([body, .. HeroShapes.all.CollisionList.Skip(1)]);
    int blows;

    public CollisionData? blow { get; init; }

    public static CollisionContoller controller() => new() { Resource = shapes };

    public void strike() => blows++;

    /// <summary>
    /// Uses up one blow per update, so several strikes follow frame by frame. blow must be set
    /// before the first strike.
    /// </summary>
    protected override void preUpdate()
    {
        if (blows <= 0) return;
        requestCollider(blow!);
        blows--;
    }
}
