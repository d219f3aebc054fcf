namespace app.gui;

/// <summary>All foods of one kind, as one row of a list.</summary>
public sealed record FoodStack(FoodKind food);
