namespace app;

/// <summary>Everybody side by side, for those who work on faces, clothes and habits.</summary>
public static class PeopleScene
{
    const int Columns = 8;
    const float Wide = 2.1f, High = 2.5f, Left = 3, Top = 12;

    public static SceneObject build()
    {
        var scene = new SceneObject("People");
        var paintings = new RegionPaintings(Assets.Get(RegionSprites.restingPlace));
        scene.Add(new Daylight { region = paintings });
        var painter = new AreaPainter(new FloorBaker(paintings, (_, _) => FloorKind.Field));
        new SceneObject("Floor", scene).Add(new BakedFloor { Painter = painter, Areas = (-1, -1, 3, 3) });
        var middle = new Vector3(Left + Wide * (Columns - 1) / 2, Top - High + 0.6f, 0) * BakedFloor.Cell;
        new SceneObject("Camera", scene) { LocalPosition = middle + GameCamera.usualOffset, LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        for (int i = 0; i < People.all.npcList.Length; i++)
        {
            var person = Residents.of(People.all.npcList[i].id)();
            person.SetParent(scene, false);
            person.LocalPosition = new Vector3(Left + i % Columns * Wide, Top - i / Columns * High, 0) * BakedFloor.Cell;
            (person.LocalEuler, person.Active) = (new(Camera.FieldTilt, 0, 0), true);
        }
        return scene;
    }
}
