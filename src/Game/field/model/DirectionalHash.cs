namespace app;

/// <summary>One movement as seen from the side, from behind and from the front.</summary>
public readonly record struct DirectionalHash(int right, int up, int down)
{
    public DirectionalHash(string name) : this(AnimatorHashes.toHash(name + "R"), AnimatorHashes.toHash(name + "U"), AnimatorHashes.toHash(name + "D")) { }

    /// <summary>Both sides share a picture, which is mirrored.</summary>
    public int of(Direction4 direction) => direction switch { Direction4.Up => up, Direction4.Down => down, _ => right };
}
