namespace app;

/// <summary>Everything that the hero uses by walking up to it.</summary>
public abstract class InteractableBase : PooledObject
{
    /// <summary>Where its icon floats.</summary>
    public Vector3 iconOffset { get; set; } = new(0, 32, 0);

    /// <summary>What it shows while nothing locks it.</summary>
    public IconKind iconType { get; set; }
    public bool hideIcon { get; set; }

    public virtual Vector3 position => Object.Position;

    /// <summary>How near the hero must come, in units.</summary>
    public virtual float range => 32;

    /// <summary>It can be used now.</summary>
    public virtual bool isActive => true;

    /// <summary>Its icon is shown.</summary>
    public virtual bool isDisp => true;
    public virtual InteractLockType lockType => InteractLockType.None;

    /// <summary>The hero uses it.</summary>
    public virtual void onInteract() { }

    public override void initialize()
    {
        base.initialize();
        iconType = IconKind.Interact;
    }
}
