namespace app;

/// <summary>One reward in a chest, decided when the chest is set up.</summary>
public abstract record TreasureContent;
