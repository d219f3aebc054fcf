namespace app;

/// <summary>
/// The sheets of the enemies, one for each kind and named like it. Their clips are named like the animator states. Goblins that may carry a shield
/// have a figure "goblin" with the part "Shield", which the clips move along; the ghost knights a figure "knight" with the part "Hand", which flies
/// out in "Attack". Snapping flowers are loose: "leaves", "stalk" and "head0" to "head4", more and more open, looking to the left.
/// </summary>
public static class EnemySprites
{
    public static readonly SheetId slime = of(EnemyId.Slime), goblin = of(EnemyId.Goblin);

    /// <summary>The names of the figures with loose parts, within their sheets.</summary>
    public const string shieldBearer = "goblin", ghostKnight = "knight";

    /// <summary>A great slime with a crown, which is no kind of its own.</summary>
    public static readonly SheetId slimeKing = new("slime_king");

    public static SheetId of(EnemyId kind) => new(kind.ToString().ToLowerInvariant());
}
