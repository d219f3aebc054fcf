namespace app;

/// <summary>The base of everything that lies on the ground until the hero comes near.</summary>
public abstract class DropItem : PooledObject
{
    /// <summary>Goes to the hero at once, wherever he is.</summary>
    public void directPickup() { }
}
