namespace app;

/// <summary>A shape that hits, or a body that can be hit.</summary>
public enum CollisionCategory { Attack, Damage }
