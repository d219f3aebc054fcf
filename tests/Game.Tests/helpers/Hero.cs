/// <summary>A hero who strikes when his test says so.</summary>
sealed class Hero : Player
{
    int blows;

    public CollisionData? blow { get; init; }

    public void strike() => blows++;

    protected override void preUpdate()
    {
        if (blows <= 0) return;
        requestCollider(blow!);
        blows--;
    }
}
