namespace app;

/// <summary>The pictures that the opening tells with, one a page. The third shows the hero asleep, and is there for each of his skins.</summary>
public static class OpeningSprites
{
    public static readonly SpriteId[] pages = new SheetId("opening").Sprites("page", 2 + HeroSprites.heroHeads);
}
