namespace app;

/// <summary>What arenas have in common: a landmark in the north, a lit entrance in the south, free ground between, and a camera that shows all of it.</summary>
public static class KeeperStages
{
    const float ReturnFrames = 60, MastHeight = 148, DawnFrames = 180;

    public static SceneObject arena(string name, BiomeId biome, string[] map, Dictionary<char, Template> things, ColorDef? light = null,
        GameCamera? eye = null) =>
        PlayScenes.handMade(name, GameMode.Boss, biome, map, things, light, eye ?? KeeperStages.eye(1.45f, -130, 130, 22, 56), [Music.boss, Music.victory]);

    /// <summary>The way in can be seen, but nobody fights where the camera doesn't look.</summary>
    public static void closeBehind(Tilemap tiles, Vector3 entrance)
    {
        int row = tiles.toCell(entrance).y - 1;
        for (int x = tiles.cellBounds.left; x < tiles.cellBounds.right; x++)
            if (tiles.getTile(x, row) is { Attribute: not TileAttribute.Wall } way)
                tiles.setTile(x, row, new() { Attribute = TileAttribute.Wall, Floor = way.Floor });
    }

    /// <summary>
    /// So many times as far away as elsewhere, and held: it follows the hero only between these two sides, and only so far back and forth.
    /// </summary>
    public static GameCamera eye(float far, float left, float right, float back, float forth)
    {
        var offset = GameCamera.usualOffset * far;
        return new() { Offset = offset, IsFixed = true, Xmin = left, Xmax = right, Ymin = offset.Y + back, Ymax = offset.Y + forth };
    }

    /// <summary>Where a lantern hangs: at the end of a mast's arm, over this place on the ground.</summary>
    public static Vector3 hook(float x, float y) => new Vector3(x, y, 0) + GameConstants.upright * MastHeight;

    public static SceneObject stand(SceneObject field, SceneObject keeper, Vector3 place, bool isThere = true)
    {
        keeper.SetParent(field, false);
        (keeper.Position, keeper.Active) = (place, isThere);
        return keeper;
    }

    /// <summary>Lets it appear after a fight. Where that was won long ago it is simply there.</summary>
    public static void fadeIn(SceneObject thing, float frames)
    {
        if (EnemyManager.Instance is { isRestoring: true }) return;
        var pictures = new List<SpriteRenderer>();
        thing.GetAllBelow(pictures);
        foreach (var picture in pictures)
        {
            float full = picture.Alpha;
            picture.Alpha = 0;
            picture.TweenAlpha(full, frames);
        }
    }

    /// <summary>After a fight the light changes to another one. Where that was won long ago it has changed already.</summary>
    public static void dawn(SceneObject field, ColorDef day)
    {
        if (GameManager.Instance is not { currentColor: { } before } game) return;
        float frames = EnemyManager.Instance is { isRestoring: true } ? 0 : DawnFrames;
        field.Tween(() => 0f, share => game.currentColor = mix(before, day, share), 1, frames, float.Lerp);
    }

    static ColorDef mix(ColorDef from, ColorDef to, float share) =>
        new(Vector3.Lerp(from.ColorA, to.ColorA, share), Vector3.Lerp(from.ColorB, to.ColorB, share));

    /// <summary>Nobody has to fight any more: what they were comes back.</summary>
    public static void placeAtEase(SceneObject field, SceneObject atEase, Vector3 place, bool looksLeft)
    {
        stand(field, atEase, place).LocalScale = new(looksLeft ? -1 : 1, 1, 1);
        var picture = atEase.Find("body")!.Get<SpriteRenderer>()!;
        fadeIn(atEase, ReturnFrames); // his shadow, too
        atEase.Sequence().Wait(ReturnFrames).Call(letThrough);

        void letThrough() // large as they are, they would hide the hero and the way out
        {
            float side = picture.Sprite!.Width / 2f;
            picture.Object.Add(new SpriteTransparency { Across = (-side, side), Behind = (0, picture.Sprite.Height) });
        }
    }

    /// <summary>Where somebody fell who was no guess of the dark.</summary>
    public static void placeAtEase(SceneObject field, Template atEase, Character fallen)
    {
        if (GameManager.stageData is not { isGuess: true }) placeAtEase(field, atEase(), fallen.position, fallen.isFlip);
    }
}
