using app;
using app.gui;

public class LanguageTests
{
    readonly World world = new();

    public LanguageTests()
    {
        GameData.current = new();
        TextTable.initialize();
    }

    [Fact]
    public void A_picture_with_writing_follows_the_language_and_falls_back_to_English()
    {
        var frame = new SceneObject("frame");
        SceneObject[] variants = [new("Japanese", frame), new("English", frame)];
        frame.Add(new GUILanguageChanger { Data = variants });
        frame.Active = true;

        string shown(Language language)
        {
            TextTable.language = (int)language;
            world.Step();
            world.Step();
            return Assert.Single(variants, v => v.Active).Name;
        }
        Assert.Equal("English", shown(Language.English));
        Assert.Equal("Japanese", shown(Language.Japanese));
        Assert.Equal("English", shown(Language.Korean));
    }
}
