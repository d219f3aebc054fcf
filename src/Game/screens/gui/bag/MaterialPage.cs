namespace app.gui;

/// <summary>What there is for the forge: a column for each class, from the plain to the pure. They share the page, however many there are.</summary>
sealed class MaterialPage : ScreenPage
{
    const float Left = 14, Room = 590, Gap = 4, Step = 22;

    public MaterialPage(Place place)
    {
        var held = Enumerable.Range(0, (int)MaterialId.End).Where(static id => GameData.current.inventory.getMaterial((MaterialId)id) > 0);
        int[][] columns = [.. held.GroupBy(static id => id / (int)MaterialId.MaterialNum).Select(static grade => grade.ToArray())];
        if (columns is [var only]) columns = [.. only.Chunk((only.Length + 1) / 2)];
        float width = (Room + Gap) / Math.Max(2, columns.Length);
        for (int i = 0; i < columns.Length; i++)
            for (int row = 0; row < columns[i].Length; row++)
                Widgets.material(place.sheet, Grid.topLeft(Left + i * width, 14 + row * Step, width - Gap, Step - 1)).setup((MaterialId)columns[i][row]);
        if (columns.Length == 0) Widgets.label(place.sheet, TextTable.getSystem(SystemText.NoShards), Rect.Fill(), align: TextAlign.Center).Color = Inks.quiet;
    }
}
