using app.gui;
using static app.StandingThings;

namespace app;

/// <summary>Where people keep a fire, in the sanctuary as in the camps.</summary>
public static class Hearths
{
    public static readonly Vector3 fireGlow = new(0.25f, 0.155f, 0.06f);

    /// <summary>What is left of the day when one makes camp.</summary>
    public static readonly ColorDef evening = new(new(0.25f, 0.26f, 0.41f), new(0.05f, 0.05f, 0.07f));

    static readonly Vector4 smog = new(0.4f, 0.38f, 0.45f, 0.4f);

    public static SceneObject house(SpriteId picture)
    {
        const float windowHeight = 31;
        var house = tall("House", picture, 120);
        house.Add<SortingGroup>();
        house.Add(new Lamp { Radius = 90, Color = fireGlow });
        foreach (float x in (ReadOnlySpan<float>)[-32, 33])
            new SceneObject("Window", house) { LocalPosition = new(x, windowHeight, 0), LocalScale = new(0.34f, 0.32f, 1) }
                .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Color = new(1, 0.62f, 0.24f, 0.6f), Shines = true, Order = 1 });
        smoke(house, 32, 122, smog);
        return house;
    }

    public static SceneObject forge()
    {
        var forge = usable(tall("Forge", ScenerySprites.forge, 100), open<GUIAlchemy>);
        forge.Add(new Lamp { Radius = 110, Color = fireGlow, Flickers = true });
        smoke(forge, -1, 116, smog);
        return withSound(forge, SE.fire);
    }

    /// <summary>Where he keeps what he doesn't carry.</summary>
    public static SceneObject trunk()
    {
        var trunk = stand("Storage", ScenerySprites.trunk, 46);
        trunk.Add(new InteractableMessage { IsActivateOnly = true, ActivateTarget = open<GUIStorage>, iconOffset = markOf(trunk) });
        return trunk;
    }

    /// <summary>The fire of a camp: all that matters there lies in its light.</summary>
    public static SceneObject campfire(ClipId burning)
    {
        var fire = bonfire(burning);
        new SceneObject("Pool", fire).Add(new Lamp { Radius = 290, Color = fireGlow * 0.9f, Flickers = true });
        return fire;
    }

    public static void open<T>() where T : GUIScreen => GUIManager.Instance?.open<T>();
}
