namespace app;

/// <summary>The pictures that the opening tells with, one a page.</summary>
public static class OpeningSprites
{
    public static readonly SpriteId[] pages = new SheetId("opening").Sprites("page", 3);
}
