namespace app.gui;

/// <summary>The question before a thing is thrown away for good: it shows what it is and what another one would cost.</summary>
static class Discarding
{
    const float Gem = 14;

    public static Task<bool> confirm(GUIMessageBox question, ItemData item, CancellationToken cancel)
    {
        question.details.Add((box, rect) =>
        {
            var row = Widgets.nameAndValue(box, TextTable.getSystem(SystemText.ShopPrice), $"{item.price}", rect, Gem + 12);
            Widgets.picture(row, InterfaceSprites.gem, Rect.At(new(0, 0.5f), 6 * Grid.Pixel, 0, Gem * Grid.Pixel, Gem * Grid.Pixel));
        });
        return question.confirm($"{item.knownName}\n{TextTable.getMessage(ScenarioMessageId.Discard_Item)}", item.getSprite(), cancel);
    }
}
