/*
 * Builds a test map in which letters stand for factories. `build` hands the text map and a table
 * from letter to factory to `PlayScenes.handMade`, and each factory returns one object that
 * carries the component to be looked at. The sprays share one setting and one list, which feeds a
 * count offered to `RunState`. Once the objects are made, what drifts, ends or switches is left to
 * their components.
 */
using app.debug;

namespace app;

/// <summary>Scenery that looks after itself, for those who build places: layers that drift, lights around somebody, and sprays that clear up when they end.</summary>
public static class SceneryScene
{
    const float Ring = 56, NumberHeight = 52, DigitWidth = 10;

    /// <summary>
    /// A letter yields something of this scene through the entry with the same character in
    /// `build`; `#`, `.` and `@` have none there and are left to `handMade`.
    /// </summary>
    static readonly string[] map =
    [
        "##########################",
        "##########################",
        "####..................####",
        "###.....c..............###",
        "###....................###",
        "###......1...2...3.....###",
        "###...d................###",
        "###..........@......m.g###",
        "###....................###",
        "###....z.........a.....###",
        "###....................###",
        "####..................####",
        "##########################",
        "##########################",
    ];

    static readonly ParticleSettings sparks = new()
    {
        Duration = 60, Rate = 0.5f, Life = (30, 60), Most = 40, Reach = new(10, 0, 0), Velocity = new(0, 0, -1), Scatter = new(0.4f, 0, 0.3f),
        Sprites = [ThingSprites.glow], Size = (0.1f, 0.2f), Colors = [new(1, 0.9f, 0.5f, 1), new(1, 0.6f, 0.3f, 0)],
    };

    public static SceneObject build()
    {
        var sprays = new List<SceneObject>();
        // Counted when asked: a spray that is switched off stays in the list but drops out of the
        // number. With one each of `1`, `2` and `3` on the map it is 3 at most.
        RunState.offer("sprays", () => sprays.Count(static spray => spray is { IsActiveInScene: true }));
        return PlayScenes.handMade("Scenery", GameMode.Default, BiomeId.Forest, map, new()
        {
            ['c'] = () => shade(new UVScroll { Speed = new(0.4f, 0, 0) }),
            ['d'] = () => shade(new DelayTrace { Rate = 0.5f, OffsetY = 0 }),
            ['1'] = () => spray(static particles => new AutoDisposer { TargetParticles = [particles] }),
            ['2'] = () => spray(static _ => new ParticleSystemDeactivator()),
            ['3'] = () => spray(static _ => new EffectGenerator()),
            ['z'] = ringed, ['a'] = late, ['m'] = milestone, ['g'] = reed,
        });

        SceneObject spray(Func<ParticleSystem, Component> ending)
        {
            var spray = new SceneObject("Spray");
            // Works from the inside out: the particle system is on the object before `ending`
            // runs, so `1` can name it as its target, while `2` and `3` ignore the argument and
            // just sit beside it.
            spray.Add(ending(spray.Add(new ParticleSystem { Settings = sparks, StartsByItself = true, Layer = SortingLayer.Effect })));
            sprays.Add(spray);
            return spray;
        }
    }

    /// <summary>A cloud's shadow on the ground.</summary>
    static SceneObject shade(Component moving)
    {
        var shade = StandingThings.lying(ThingSprites.glow);
        var picture = shade.GetBelow<SpriteRenderer>()!;
        (picture.Color, picture.Object.LocalScale) = (new(0, 0, 0.1f, 0.5f), new(2, 1, 1));
        shade.Add(moving);
        return shade;
    }

    static SceneObject ringed()
    {
        var figure = TrainingDummy.build();
        // With a ring of 56 the offsets are (56, 0), (-28, 56) and (-28, -56).
        Vector3[] places = [new(Ring, 0, 0), new(-Ring / 2, Ring, 0), new(-Ring / 2, -Ring, 0)];
        // The lamps are made by walking over `places`, so both lists agree in length and order; a
        // fourth place brings its own lamp.
        figure.Add(new ObjectAlignment
        {
            Owner = figure.Get<GameModel>()!, Positions = places,
            Transforms = [.. places.Select(_ => new SceneObject("Light", figure).Add(new Lamp { Radius = 40, Color = Hearths.fireGlow }).Object)],
        });
        return figure;
    }

    /// <summary>Nothing passes it; its own outline is its shadow, and its number stands over it.</summary>
    static SceneObject milestone()
    {
        var stone = StandingThings.stand("Milestone", ThingSprites.signposts[0], 0);
        stone.Add<ShadowCaster>();
        stone.Add<SpriteColorSetter>().hue = 0.4f;
        stone.Add<Obstacle>();
        var digits = InterfaceSprites.largeDigits.Take(10).Select(Assets.Get).ToArray();
        var row = new SceneObject("Number", stone) { LocalPosition = new(0, NumberHeight, 0) };
        // Left digit first: 4 at x = -5 and 2 at x = 5, which reads 42. `place` takes 0 to 9, as
        // it indexes the ten loaded pictures.
        var number = row.Add(new Number { Numbers = [place(-1, 4), place(1, 2)], Sprites = digits });
        number.setColor(new(1, 0.9f, 0.5f, 1));
        return stone;

        SpriteRenderer place(int side, int digit) => new SceneObject("digit", row) { LocalPosition = new(side * DigitWidth / 2, 0, 0) }
            .Add(new SpriteRenderer { Sprite = digits[digit], Layer = SortingLayer.UI });
    }

    /// <summary>Another plant's template that was given a picture of its own.</summary>
    static SceneObject reed()
    {
        var grasses = RegionSprites.grasses(Assets.Get(RegionSprites.grassland));
        var reed = StandingThings.stand("Reed", grasses[0], 0);
        reed.Add<ShaderParameterSetter>();
        // Stands with the first grass but is given the last; were there a single grass, no change
        // could be seen.
        reed.Add(new MaterialTextureChanger { MainTex = Assets.Get(grasses[^1]) });
        return reed;
    }

    static SceneObject late()
    {
        var place = new SceneObject("Late");
        var fire = StandingThings.bonfire();
        fire.SetParent(place, false);
        // The switch is an object beside the fire, not within it, so the fire's being off doesn't
        // turn off the switch.
        new SceneObject("Switch", place).Add(new DelayActivator { Target = [fire] });
        return place;
    }
}
