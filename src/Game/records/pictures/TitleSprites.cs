namespace app;

public static class TitleSprites
{
    static readonly SheetId sheet = new("title");

    /// <summary>The town by night, 1280 x 480, hung to the middle of the screen's lower edge; usual screens show 640 of it.</summary>
    public static readonly SpriteId town = sheet.Sprite("town");
    public static readonly SpriteId logo = sheet.Sprite("logo"), handLamp = sheet.Sprite("handLamp");

    /// <summary>Of the window.</summary>
    public static readonly SpriteId icon = sheet.Sprite("icon");

    /// <summary>Paper lanterns in the sky, from near to far.</summary>
    public static readonly SpriteId[] lanterns = sheet.Sprites("lantern", 3);
}
