namespace app;

/// <summary>The side that a model is on.</summary>
public enum ModelCategory { Player, Enemy }
