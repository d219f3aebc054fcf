namespace app;

/// <summary>Upright things with their shadows, by template.</summary>
public static class StandingThings
{
    static readonly Vector3 glow = new(0.24f, 0.144f, 0.072f);

    static readonly ParticleSettings embers = new()
    {
        Loops = true, Rate = 0.12f, Life = 50, Most = 16, Reach = new(6, 0, 0), Velocity = new(0, 0, -0.7f), Scatter = new(0.2f, 0, 0), Size = 1.6f,
        Sizes = [1, 1, 0], Colors = [new(1, 0.6f, 0.2f, 1)], Shines = true,
    };

    public static readonly CommonPrefabs prefabs = new()
    {
        Grass = () => stand("Grass", null, 0),
        GrassSwing = () => swing(stand("Grass", null, 0), 1.4f, 0),
        Tree = tree,
        TreeSwing = () => swing(tree(), 1.6f, 0.3f),
        Woodbox = () => stand("Woodbox", ThingSprites.box, 34),
    };

    public static SceneObject stand(string name, SpriteId? sprite, float shadow)
    {
        var thing = new SceneObject(name);
        thing.Add(new SpriteRenderer { Sprite = sprite is { } id ? Assets.Get(id) : null });
        if (shadow > 0) shade(thing, shadow);
        return thing;
    }

    /// <summary>A soft spot on the floor, so wide.</summary>
    public static void shade(SceneObject thing, float width) =>
        new SceneObject("shadow", thing) { LocalEuler = new(-GameConstants.viewTiltDegrees, 0, 0), LocalScale = new(width / 128, width / 128, 1) }
            .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.shadow), Layer = SortingLayer.Shadow, Color = new(0.086f, 0.07f, 0.235f, 0.6f) });

    /// <summary>A tree or grass of a region.</summary>
    public static SceneObject plant(SpriteId sprite, bool isTree)
    {
        var plant = prefabs.plant(sprite.Name, isTree)!();
        plant.Get<SpriteRenderer>()!.Sprite = Assets.Get(sprite);
        return plant;
    }

    /// <summary>The fire that people sit around.</summary>
    public static SceneObject bonfire()
    {
        var fire = stand("Bonfire", null, 56);
        fire.Add(new Lamp { Radius = 130, Color = glow, Flickers = true });
        fire.Add(new Animator { Clips = Assets.Get(new SheetId(ThingSprites.bonfire.Sheet)).Clips }).Play(ThingSprites.bonfire.Name);
        return fire;
    }

    /// <summary>A torch that lights its surroundings.</summary>
    public static SceneObject torch()
    {
        var torch = stand("Torch", ThingSprites.torch, 24);
        torch.Add<SortingGroup>(); // the flame stands where its torch stands, not where it burns
        torch.Add(new Lamp { Radius = 95, Color = glow, Flickers = true });
        var flame = new SceneObject("Flame", torch) { LocalPosition = new(0, 33, 0) };
        flame.Add<SpriteRenderer>();
        flame.Add(new Animator { Clips = Assets.Get(new SheetId(EffectSprites.flame.Sheet)).Clips }).Play(EffectSprites.flame.Name);
        new SceneObject("Embers", torch) { LocalPosition = new(0, 46, 0) }.Add(new ParticleSystem { Settings = embers });
        return torch;
    }

    static SceneObject tree()
    {
        var tree = stand("Tree", null, 60);
        tree.Add<SpriteTransparency>();
        return tree;
    }

    static SceneObject swing(SceneObject plant, float sway, float trunk)
    {
        var picture = plant.Get<SpriteRenderer>()!;
        (picture.Sway, picture.SwayLimit) = (sway, trunk);
        return plant;
    }
}
