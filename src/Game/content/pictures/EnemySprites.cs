namespace app;

/// <summary>The sheets of the enemies, one for each kind. Their clips are named like the animator states.</summary>
public static class EnemySprites
{
    public static readonly SheetId slime = new("slime");
}
