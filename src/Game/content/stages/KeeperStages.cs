namespace app;

/// <summary>What the places of the guards and the moth have in common: a landmark in the north, a lit entrance in the south, free ground between.</summary>
public static class KeeperStages
{
    public static SceneObject arena(string name, BiomeId biome, string[] map, Dictionary<char, Template> things, ColorDef? light = null) =>
        PlayScenes.handMade(name, GameMode.Boss, biome, map, things, light, eye(1.45f), [Music.boss, Music.victory]);

    /// <summary>From so much further away than elsewhere, and held over the middle.</summary>
    static GameCamera eye(float far)
    {
        var offset = new Vector3(0, -200, -350) * far;
        return new() { Offset = offset, IsFixed = true, Xmin = -70, Xmax = 70, Ymin = offset.Y + 22, Ymax = offset.Y + 56 };
    }

    public static SceneObject stand(SceneObject field, SceneObject keeper, Vector3 place, bool isThere = true)
    {
        keeper.SetParent(field, false);
        (keeper.Position, keeper.Active) = (place, isThere);
        return keeper;
    }

    /// <summary>Nobody has to fight any more: what they were stands where they fell.</summary>
    public static void rest(SceneObject field, SceneObject atEase, Character fallen)
    {
        stand(field, atEase, fallen.position);
        atEase.LocalScale = new(fallen.isFlip ? -1 : 1, 1, 1);
    }

    /// <summary>From the ground to a point so far above it.</summary>
    public static Vector3 up(float high) => new(0, 0.87f * high, -0.5f * high);

    public static Template thing(SpriteId sprite, float shadow) => () => StandingThings.stand(sprite.Name, sprite, shadow);
}
