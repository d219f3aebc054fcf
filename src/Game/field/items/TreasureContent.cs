namespace app;

/// <summary>One reward in a chest, decided when the chest is set up.</summary>
public abstract record TreasureContent
{
    /// <summary>Puts it into the world. A direct one is credited at once, and falls only for show.</summary>
    public abstract void spawn(Vector3 position, bool direct);

    protected static CommonDropItem? request(Vector3 position) => GameManager.Instance?.requestCommonDrop(position);
}
