using app.gui;
using static app.StandingThings;

namespace app;

/// <summary>Where people keep a fire, in the sanctuary as in the camps.</summary>
public static class Hearths
{
    public static readonly Vector3 fireGlow = new(0.26f, 0.13f, 0.05f);

    static readonly Vector4 smog = new(0.4f, 0.38f, 0.45f, 0.4f);

    public static SceneObject house(SpriteId picture)
    {
        var house = tall("House", picture, 120);
        house.Add(new Lamp { Radius = 70, Color = fireGlow * 0.7f });
        smoke(house, 32, 122, smog);
        return house;
    }

    public static SceneObject forge()
    {
        var forge = used(tall("Forge", ScenerySprites.forge, 100), open<GUIAlchemy>);
        forge.Add(new Lamp { Radius = 110, Color = fireGlow, Flickers = true });
        smoke(forge, -1, 116, smog);
        return heard(forge, SE.fire);
    }

    public static void open<T>() where T : GUIScreen => GUIManager.Instance?.open<T>();
}
