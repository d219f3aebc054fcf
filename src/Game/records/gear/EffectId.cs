namespace app;

/// <summary>An item's effect by number; what the number means depends on the item's slot.</summary>
public readonly record struct EffectId(int Number)
{
    public static implicit operator EffectId(int number) => new(number);
    public static implicit operator EffectId(WeaponEffect effect) => new((int)effect);
    public static implicit operator EffectId(ArmorEffect effect) => new((int)effect);
    public static implicit operator EffectId(AccessoryEffect effect) => new((int)effect);
    public static implicit operator EffectId(PassiveKind effect) => new((int)effect);
}
