namespace app;

/// <summary>What charms do. The hero finds none yet, and nothing reads the effects from <see cref="Dodge_UP"/> on: they have a text and a row, no more.</summary>
public enum PassiveKind
{
    Damage, Fall, Trap, Potion, Dodge_UP, Dodge_Time, Dodge_Range, NoDamage, FoodUP, Drop_Heart, Drop_Skill, Max,
}
