namespace app;

public enum PassiveKind
{
    Damage, Fall, Trap, Potion, Dodge_UP, Dodge_Time, Dodge_Range, NoDamage, FoodUP, Drop_Heart, Drop_Skill, Max,
}
