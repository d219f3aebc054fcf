namespace app.gui;

/// <summary>Who serves, at the left of all shops, and what he says to whatever is chosen.</summary>
public static class ShopKeeper
{
    const float Margin = 7;

    /// <summary>Fills the left side. Gives back the words.</summary>
    public static Label add(SceneObject window, NPCId keeper, NPCName name)
    {
        Widgets.niche(window, keeper, Grid.topLeft(14, 14, 128, 118));
        var named = Widgets.label(window, TextTable.getNPCName((int)name), Grid.topLeft(14, 138, 128, 16), Inks.Title, TextAlign.Center);
        (named.Color, named.Wraps) = (Inks.gold, false);
        Widgets.picture(window, InterfaceSprites.divider, Grid.topLeft(18, 156, 120, 5));
        return speech(window, Grid.topLeft(14, 166, 128, 90));
    }

    /// <summary>Leaves room for the hero's figures, which stand below his name where the bag has them.</summary>
    public static (Label Speech, GUIPlayerParam Figures) addWithFigures(SceneObject window, NPCId keeper, NPCName name)
    {
        Widgets.niche(window, keeper, Grid.topLeft(12, 14, 92, 124));
        var named = Widgets.label(window, TextTable.getNPCName((int)name), Grid.topLeft(110, 14, 124, 16), Inks.Title, TextAlign.Center);
        (named.Color, named.Wraps) = (Inks.gold, false);
        var hero = GameData.current.inventory.hero;
        var own = Widgets.label(window, hero.name, Grid.topLeft(14, 142, 220, 16), Inks.Title);
        (own.IsPlain, own.Color, own.Wraps) = (true, Inks.gold, false);
        Widgets.shrinkToFit(own, 220 * Grid.Pixel, Inks.Title);
        Widgets.picture(window, InterfaceSprites.divider, Grid.topLeft(14, 159, 220, 5));
        return (speech(window, Grid.topLeft(110, 34, 124, 104)), GUIPlayerParam.add(window, hero, 14, 168));
    }

    /// <summary>Lines of about the same length, so that none holds a single letter.</summary>
    public static void say(Label speech, ScenarioMessageId words) => say(speech, TextTable.getMessage(words));

    public static void say(Label speech, string words)
    {
        speech.Text = words;
        speech.Rect.SizeDelta = speech.Object.Parent!.Get<Rect>()!.Size - new Vector2(2 * Margin * Grid.Pixel);
        Widgets.balanceLines(speech);
    }

    static Label speech(SceneObject window, Rect rect) =>
        Widgets.label(Widgets.picture(window, InterfaceSprites.well, rect).Object, "", Grid.middle(0, 0, 0, 0), Inks.Body, TextAlign.Center);
}
