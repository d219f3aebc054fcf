namespace app;

/// <summary>The strength that a model lends to its bullets and hits.</summary>
public sealed class AttackWork
{
    /// <summary>The first two multiply the attack; the third the final damage, what it costs the victim's footing, and what the hero gains from it.</summary>
    public float powerRate { get; set; } = 1;
    public float rate2 { get; set; } = 1;
    public float rate3 { get; set; } = 1;

    public WeaponKind weaponKind { get; set; }

    /// <summary>Its effects count; of the second item only the critical damage does.</summary>
    public ItemData? weaponItem { get; set; }
    public ItemData? subItem { get; set; }

    public AttackWork set(float rate)
    {
        reset();
        powerRate = rate;
        return this;
    }

    public AttackWork set(float rate, float rate2, ItemData? weaponItem, ItemData? subItem)
    {
        (powerRate, this.rate2, this.weaponItem, this.subItem) = (rate, rate2, weaponItem, subItem);
        weaponKind = weaponItem == null ? WeaponKind.Bare : (WeaponKind)weaponItem.kind;
        return this;
    }

    public void reset()
    {
        (powerRate, rate2, rate3) = (1, 1, 1);
        (weaponKind, weaponItem, subItem) = (WeaponKind.Bare, null, null);
    }

    public void copyFrom(AttackWork other)
    {
        (powerRate, rate2, rate3) = (other.powerRate, other.rate2, other.rate3);
        (weaponKind, weaponItem, subItem) = (other.weaponKind, other.weaponItem, other.subItem);
    }
}
