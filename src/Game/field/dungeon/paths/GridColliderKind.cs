namespace app;

/// <summary>How a cell bars the way: not at all, all of it, or as far as its picture shows.</summary>
public enum GridColliderKind { None, Grid, Sprite }
