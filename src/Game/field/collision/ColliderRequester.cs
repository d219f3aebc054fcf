namespace app;

/// <summary>Places the shapes of a part that hits by itself, such as the hand of a boss. Its owner gives the side.</summary>
public sealed class ColliderRequester : GameModel;
