namespace app.gui;

/// <summary>What there is for the forge: a column for each class, from the plain to the pure.</summary>
sealed class MaterialPage : ScreenPage
{
    public MaterialPage(Place place)
    {
        bool isEmpty = true;
        for (int grade = 0; grade < 3; grade++)
        {
            int row = 0;
            for (int kind = 0; kind < (int)MaterialId.MaterialNum; kind++)
            {
                var id = (MaterialId)(grade * (int)MaterialId.MaterialNum + kind);
                if (SystemManager.gameData.inventory.getMaterial(id) == 0) continue;
                isEmpty = false;
                Widgets.material(place.sheet, Grid.topLeft(14 + grade * 198, 14 + row++ * 22, 194, 21)).setup(id);
            }
        }
        if (isEmpty) Widgets.label(place.sheet, TextTable.getSystem(SystemText.NoShards), Rect.Fill(), align: TextAlign.Center).Color = Inks.quiet;
    }
}
