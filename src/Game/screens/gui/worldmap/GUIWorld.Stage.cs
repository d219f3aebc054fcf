namespace app.gui;

/// <summary>What the panel tells of a place.</summary>
public sealed partial class GUIWorld
{
    SceneObject panel = null!;
    SceneObject? info;

    void showStage()
    {
        info?.Destroy();
        info = new SceneObject("StageInfo", panel);
        info.Add(Rect.Fill());
        var place = currentNode.data;
        Widgets.sign(info, place.title);
        addFact(0, SystemText.Level, place.Level < 0 ? GameManager.getWorldLevel() : place.Level);
        addFact(1, SystemText.Floors, place.Depth);
        if (place.isBoss || !place.isUniq) addReward(place.isCleared, place.isBoss || place.isBattle);
        if (place.materials is { Length: > 0 } materials) addMaterials(materials);
        else addView(WorldMapSprites.of(place));

        void addFact(int column, SystemText name, int value)
        {
            var well = Widgets.picture(info, InterfaceSprites.well, Grid.topLeft(14 + column * 86, 24, 82, 38)).Object;
            Widgets.label(well, TextTable.getSystem(name), Grid.top(0, 4, 78, 12), Inks.Small, TextAlign.Center).Color = Inks.quiet;
            Widgets.figures(well, $"{value}", Grid.bottom(0, 6, 70, 13), TextAlign.Center, InterfaceSprites.largeDigits);
        }
    }

    /// <summary>A star, as beside the place, tells that it was taken.</summary>
    void addReward(bool isTaken, bool hasChest)
    {
        Widgets.label(info!, TextTable.getSystem(SystemText.FirstReward), Grid.topLeft(16, 72, 100, 14), Inks.Small).Color = Inks.quiet;
        if (isTaken)
        {
            Widgets.picture(info!, InterfaceSprites.star, Grid.topRight(18, 69, 18, 18));
            return;
        }
        Widgets.picture(info!, InterfaceSprites.orb, Grid.topRight(hasChest ? 46 : 18, 68, 20, 20));
        if (hasChest) Widgets.fitted(info!, ThingSprites.chests[1], Grid.topRight(14, 67, 26, 23));
    }

    /// <summary>Where nothing is to be found, one sees what it is like there.</summary>
    void addView(SpriteId sign)
    {
        var picture = Assets.Get(sign);
        Widgets.picture(info!, sign, Grid.top(0, 144 - picture.Height, picture.Width * 2, picture.Height * 2));
    }

    void addMaterials(MaterialId[] materials)
    {
        Widgets.picture(info!, InterfaceSprites.divider, Grid.top(0, 96, 150, 5));
        Widgets.label(info!, TextTable.getSystem(SystemText.FoundHere), Grid.topLeft(16, 104, 160, 14), Inks.Small).Color = Inks.quiet;
        for (int i = 0; i < materials.Length; i++)
        {
            Widgets.fitted(info!, ThingSprites.materials[(int)materials[i]], Grid.topLeft(18, 122 + i * 16, 15, 15));
            Widgets.label(info!, TextTable.getMaterialName(materials[i]), Grid.topLeft(42, 122 + i * 16, 140, 15), Inks.Small).Wraps = false;
        }
    }
}
