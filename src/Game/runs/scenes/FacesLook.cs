using app.gui;

namespace app;

/// <summary>The faces of all people as the talk window shows them, with their names.</summary>
static class FacesLook
{
    const int Columns = 8;
    const float Wide = 76, High = 104, Size = 50;

    public static SceneObject build()
    {
        var scene = DuelScene.build();
        var canvas = Widgets.canvas("Faces");
        canvas.SetParent(scene, false);
        Widgets.dusk(canvas);
        var people = People.all.npcList;
        for (int i = 0; i < people.Length; i++)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * Wide, y = (i / Columns - 1) * High;
            Widgets.portrait(canvas, people[i].id, Grid.middle(x, y - 8, Size, Size));
            Widgets.label(canvas, TextTable.getNPCName(people[i].nameID), Grid.middle(x, y + 28, Wide, 16), 11, TextAlign.Center);
        }
        canvas.Active = true;
        return scene;
    }
}
