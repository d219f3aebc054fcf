namespace app;

/// <summary>Gems, by what they are worth together.</summary>
public sealed record TreasureValueContent(int amount) : TreasureContent;
