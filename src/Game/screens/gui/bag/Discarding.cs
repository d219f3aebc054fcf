namespace app.gui;

/// <summary>The question before a thing is thrown away for good: it shows what it is and what another one would cost.</summary>
static class Discarding
{
    public static Task<bool> confirm(GUIMessageBox question, ItemData item, CancellationToken cancel)
    {
        question.worth = item.price;
        return question.confirm($"{item.makeName()}\n{TextTable.getMessage(ScenarioMessageId.Discard_Item)}", item.getSprite(), cancel);
    }
}
