/// <summary>A hero who strikes when his test says so.</summary>
sealed class Hero : Player
{
    static readonly CollisionData body = new() { Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] };
    int blows;

    public static CollisionContoller controller(CollisionData? blow = null) => new() { Resource = new(body, blow) };

    public void strike() => blows++;

    protected override void preUpdate()
    {
        if (blows <= 0) return;
        requestCollider(1);
        blows--;
    }
}
