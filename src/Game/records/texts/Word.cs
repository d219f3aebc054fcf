namespace app;

/// <summary>The rows of the table "Words": what the battle log counts.</summary>
public enum Word
{
    Gems, Experience, LevelUp, Orb, Gem,
}
