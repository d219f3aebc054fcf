namespace app;

/// <summary>Upright things with their shadows, by template.</summary>
public static class StandingThings
{
    const float SeenFromBelow = 116, HighestMark = 80, FireHeight = 60, SoundFrames = 115;

    /// <summary>Snow is so bright that several fires together would burn it out.</summary>
    const float OnSnow = 0.5f;

    static readonly Vector3 glow = new(0.24f, 0.144f, 0.072f);

    static readonly ParticleSettings embers = new()
    {
        Loops = true, Rate = 0.12f, Life = 50, Most = 16, Reach = new(6, 0, 0), Velocity = new(0, 0.7f, 0), Scatter = new(0.2f, 0, 0), Size = 1.6f,
        Sizes = [1, 1, 0], Colors = [new(1, 0.6f, 0.2f, 1)], Shines = true,
    };

    static readonly ParticleSettings smoking = new()
    {
        Loops = true, Rate = 0.07f, Life = (90, 130), Most = 16, Reach = new(3, 0, 0), Velocity = new(0.08f, 0.4f, 0), Scatter = new(0.06f, 0.05f, 0),
        Sprites = [EffectSprites.smoke], Size = (0.7f, 1), Sizes = [0.6f, 1, 1.3f],
    };

    public static Template thing(SpriteId sprite, float shadow) => () => stand(sprite.Name, sprite, shadow);

    public static SceneObject stand(string name, SpriteId? sprite, float shadow)
    {
        var thing = new SceneObject(name);
        thing.Add(new SpriteRenderer { Sprite = sprite is { } id ? Assets.Get(id) : null });
        if (shadow > 0) addShadow(thing, shadow);
        return thing;
    }

    /// <summary>Puts a thing onto a stage that is being played.</summary>
    public static void put(SceneObject thing, SceneObject field, Vector3 place)
    {
        thing.SetParent(field, false);
        thing.SetWorldEuler(GameConstants.facingCamera);
        (thing.Position, thing.Active) = (place, true);
    }

    /// <summary>What could hide the hero: it turns see-through while he is behind it.</summary>
    public static SceneObject tall(string name, SpriteId sprite, float shadow)
    {
        var thing = stand(name, sprite, shadow);
        var picture = Assets.Get(sprite);
        thing.Add(new SpriteTransparency { Across = (picture.Left, picture.Left + picture.Width), Behind = (0, picture.Height * 0.7f) });
        return thing;
    }

    /// <summary>Does something when the hero uses it. Its mark floats over it, if it isn't too high.</summary>
    public static SceneObject usable(SceneObject thing, Action use)
    {
        thing.Add(new Interactable { Use = use, iconOffset = markOf(thing) });
        return thing;
    }

    /// <summary>Where the mark of a thing floats.</summary>
    public static Vector3 markOf(SceneObject thing)
    {
        float high = thing.Get<SpriteRenderer>()?.Sprite is { } picture ? -picture.Top * thing.LocalScale.Y : FireHeight;
        return GameConstants.upright * Math.Min(high, HighestMark);
    }

    /// <summary>Whoever comes near hears it, over and over; with particles only while they play.</summary>
    public static SceneObject withSound(SceneObject thing, SoundId sound, ParticleSystem? particles = null)
    {
        thing.Add(new SERequester { Sound = sound, Timing = SoundFrames, Attenuation = true, LinkedParticle = particles });
        return thing;
    }

    /// <summary>A soft spot on the floor, so wide.</summary>
    public static void addShadow(SceneObject thing, float width) =>
        new SceneObject("shadow", thing) { LocalEuler = -GameConstants.facingCamera, LocalScale = new(width / 128, width / 256, 1) }
            .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.shadow), Layer = SortingLayer.Shadow, Color = new(0.086f, 0.07f, 0.235f, 0.6f) });

    /// <summary>Puts a thing on the ground, so far to the right of another one and behind it. Each is hidden by what stands nearer.</summary>
    public static void beside(SceneObject thing, SceneObject other, float right, float behind)
    {
        other.SetParent(thing, false);
        other.LocalPosition = Vector3.Transform(new(right, behind, 0), Quaternion.Inverse(GameConstants.viewTilt));
        other.Active = true;
    }

    /// <summary>A picture that lies on the ground under those who walk there.</summary>
    public static SceneObject lying(SpriteId sprite, int order = 0)
    {
        var thing = new SceneObject(sprite.Name);
        new SceneObject("flat", thing) { LocalEuler = -GameConstants.facingCamera }
            .Add(new SpriteRenderer { Sprite = Assets.Get(sprite), Layer = SortingLayer.Shadow, Order = order - 10 });
        return thing;
    }

    /// <summary>Something that moves all the time, such as a portal.</summary>
    public static SceneObject moving(string name, ClipId clip, float shadow)
    {
        var thing = stand(name, null, shadow);
        thing.Add(new Animator { Clips = Assets.Get(new SheetId(clip.Sheet)).Clips }).Play(clip.Name);
        return thing;
    }

    /// <summary>Smoke or steam that rises from a point above a thing's foot.</summary>
    public static void smoke(SceneObject thing, float x, float up, Vector4 color) => decorate(thing, "Smoke", new(x, up, 0),
        new() { Settings = smoking with { Colors = [color with { W = 0 }, color, color with { W = 0 }] }, Layer = SortingLayer.Effect });

    /// <summary>Something that slow machines go without.</summary>
    static void decorate(SceneObject thing, string name, Vector3 place, ParticleSystem spray)
    {
        var decoration = new SceneObject(name, thing) { LocalPosition = place };
        decoration.Add<HeavyProcess>();
        decoration.Add(spray);
    }

    /// <summary>A tree or grass of a region.</summary>
    public static SceneObject plant(SpriteId sprite, bool isTree)
    {
        bool sways = sprite.Name.Contains(RegionSprites.sways, StringComparison.Ordinal);
        var plant = isTree ? sways ? swayingTree() : tree() : sways ? swayingGrass() : grass();
        plant.Get<SpriteRenderer>()!.Sprite = Assets.Get(sprite);
        return plant;
    }

    /// <summary>
    /// The large thing of a region. Below the land its foot stands in clouds; one behind a room looks out of what grows on the wall, as high as the
    /// picture reaches for those who stand right below.
    /// </summary>
    public static SceneObject sight(SheetId region, SightPlace place)
    {
        if (place == SightPlace.Land) return tall("Sight", RegionSprites.sight(region), 150);
        var sight = stand("Sight", RegionSprites.sight(region), 0);
        sight.Add<SortingGroup>();
        if (place == SightPlace.Depths)
        {
            new SceneObject("Clouds", sight).Add(new SpriteRenderer { Sprite = Assets.Get(RegionSprites.clouds(region)) });
            return sight;
        }
        var whole = sight.Get<SpriteRenderer>()!;
        if (whole.Sprite is { Height: > SeenFromBelow } high) whole.Sprite = high with { Height = SeenFromBelow, Top = high.Top + high.Height - SeenFromBelow };
        var crests = RegionSprites.crests(Assets.Get(region));
        for (int i = -2; i <= 2; i++)
            new SceneObject("Crest", sight) { LocalPosition = new(i * FloorBaker.Cell, 0, 0) }
                .Add(new SpriteRenderer { Sprite = Assets.Get(crests[(i + 2) % crests.Length]) });
        return sight;
    }

    /// <summary>The fire that people sit around.</summary>
    public static SceneObject bonfire() => bonfire(ThingSprites.bonfire);

    public static SceneObject bonfire(ClipId burning)
    {
        var fire = moving("Bonfire", burning, 56);
        fire.Add(new Lamp { Radius = 130, Color = glow, Flickers = true });
        return withSound(fire, SE.fire);
    }

    /// <summary>The lamp of a region lights its surroundings.</summary>
    public static SceneObject torch(SheetId region)
    {
        var torch = stand("Torch", RegionSprites.lamp(region), 28);
        torch.Add<SortingGroup>(); // the flame stands where its torch stands, not where it burns
        torch.Add(new Lamp { Radius = 95, Color = region == RegionSprites.snow ? glow * OnSnow : glow, Flickers = true });
        var flame = new SceneObject("Flame", torch) { LocalPosition = new(0, 30, 0) };
        flame.Add<SpriteRenderer>();
        flame.Add(new Animator { Clips = Assets.Get(new SheetId(EffectSprites.flame.Sheet)).Clips }).Play(EffectSprites.flame.Name);
        decorate(torch, "Embers", new(0, 43, 0), new() { Settings = embers });
        return torch;
    }

    public static SceneObject grass() => stand("Grass", null, 30);

    public static SceneObject swayingGrass()
    {
        var grass = StandingThings.grass();
        grass.Add(new ShaderParameterSetter { Amp = 0.05f });
        return grass;
    }

    public static SceneObject swayingTree()
    {
        var tree = StandingThings.tree();
        tree.Add(new WindTreeRenderer { Renderer = tree.Get<SpriteRenderer>()!, Limit = 0.3f });
        return tree;
    }

    public static SceneObject tree()
    {
        var tree = stand("Tree", null, 60);
        tree.Add(new SpriteTransparency { Across = (-44, 44), Behind = (0, 80) });
        return tree;
    }
}
