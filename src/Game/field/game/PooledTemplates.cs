namespace app;

/// <summary>What the pools of a play scene make, by <see cref="PoolKind"/>.</summary>
public static class PooledTemplates
{
    public static Template?[] all()
    {
        var templates = new Template?[Enum.GetValues<PoolKind>().Length];
        void set(PoolKind kind, Template template) => templates[(int)kind] = template;

        set(PoolKind.Shadow, shadow);
        set(PoolKind.Gem, Drops.gem);
        set(PoolKind.DropItem, Drops.common);
        set(PoolKind.Icon, icon);
        set(PoolKind.HitEffect, () => animation("hit"));
        set(PoolKind.Slash, () => animation("slash", EffectSprites.slashes));
        set(PoolKind.Warning, warning);
        set(PoolKind.DieEffect, () => flash("die", EffectSprites.die, sound: SE.puff));
        set(PoolKind.EnemyAppear, () => flash("appear", EffectSprites.appear, SortingLayer.Shadow));
        set(PoolKind.BadStatus, badStatus);
        set(PoolKind.EnemyAwaiter, awaiter);
        set(PoolKind.Explosion, ExtraBlows.explosion);
        set(PoolKind.SetModel, FieldThings.prefabs.Woodbox!);
        for (int i = 0; i < EffectSprites.blows.Length; i++)
        {
            var clip = EffectSprites.blows[i];
            set(PoolKind.Blow + i, () => spray("blow", once(clip) with { StaysBehind = false }));
        }
        return templates;
    }

    /// <summary>By <see cref="HitSprite"/>; the spark is white, to be tinted.</summary>
    public static SpriteAnimationResource hits() => new(
        [SpriteWork.of(EffectSprites.hits[0])], [],
        [.. EffectSprites.hits.Skip(1).Select(SpriteWork.of)], [],
        [SpriteWork.of(EffectSprites.spark)]);

    /// <summary>What cut plants turn into where they are of crystal, and where fireflies sleep in them.</summary>
    public static SceneObject shards() => spray("shards", breaking with
    {
        Bursts = [(0, 14)],
        Velocity = new(0, 1, -1.7f),
        Gravity = 0.1f,
        Bounce = 0.3f,
        Colors = fadingOut(0.6f, 0.9f, 1),
    }, sound: SE.tap);
    public static SceneObject fireflies() =>
        spray("fireflies", breaking with { Bursts = [(0, 7)], Life = (60, 110), Velocity = new(0, 0.9f, 0), Colors = fadingOut(0.6f, 1, 0.5f) }, sound: SE.cut);

    static readonly ParticleSettings breaking = new()
    {
        Duration = 1, Life = (24, 50), Most = 14, Reach = new(8, 6, 0), Scatter = new(0.8f, 0.4f, 0.4f), Drag = 0.02f,
        Sprites = EffectSprites.twinkles, Size = (0.4f, 1), Shines = true,
    };

    static Vector4[] fadingOut(float r, float g, float b) => [new(r, g, b, 1), new(r, g, b, 0.8f), new(r, g, b, 0)];

    public static SceneObject number()
    {
        var number = new SceneObject("number") { LocalEuler = GameConstants.facingCamera };
        SpriteRenderer[] images = new SpriteRenderer[NumberControl.Places + 1], rims = new SpriteRenderer[NumberControl.Places];
        for (int i = 0; i < images.Length; i++)
        {
            images[i] = new SceneObject($"digit{i}", number).Add(new SpriteRenderer { Layer = SortingLayer.UI });
            if (i < rims.Length) rims[i] = new SceneObject("rim", images[i].Object).Add(new SpriteRenderer { Layer = SortingLayer.UI, Order = -1 });
        }
        number.Add(new NumberControl
        {
            Images = images, Sprites = [.. InterfaceSprites.largeDigits.Take(10).Concat(InterfaceSprites.numberMarks).Select(Assets.Get)],
            Rims = rims, RimSprites = [.. InterfaceSprites.digitRims.Select(Assets.Get)],
        });
        return number;
    }

    static SceneObject shadow()
    {
        var shadow = new SceneObject("shadow");
        var picture = shadow.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.shadow), Layer = SortingLayer.Shadow });
        shadow.Add(new SpriteShadow { Sprite = picture });
        return shadow;
    }

    static SceneObject icon()
    {
        var icon = new SceneObject("icon") { LocalScale = new(0.64f, 0.64f, 1) }; // drawn for the interface, where a pixel is smaller
        var picture = icon.Add(new SpriteRenderer { Layer = SortingLayer.UI });
        icon.Add(new Icon { Renderer = picture, IconData = [.. InterfaceSprites.interactions.Select(Assets.Get)] });
        return icon;
    }

    static SceneObject animation(string name, params ClipId[] works)
    {
        var effect = new SceneObject(name);
        effect.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
        effect.Add(new SpriteAnimation { CustomWork = [.. works.Select(SpriteWork.of).Select(work => new SpriteAnimationWork(work.Sprites, work.Duration))] });
        return effect;
    }

    static SceneObject warning()
    {
        var mark = new SceneObject("warning");
        var picture = mark.Add(new SpriteRenderer { Layer = SortingLayer.Shadow });
        mark.Add(new GUIWarning { Renderer = picture, Images = [.. EffectSprites.warnings.Select(Assets.Get)] });
        return mark;
    }

    /// <summary>A door of darkness that stands up from the ground.</summary>
    static SceneObject awaiter()
    {
        var door = StandingThings.moving("awaiter", EffectSprites.rift, 0);
        door.LocalEuler = GameConstants.facingCamera; // it grows and shrinks along its own height
        door.Add(new EnemyWait());
        return door;
    }

    /// <summary>A clip that plays once where it was put.</summary>
    static SceneObject flash(string name, ClipId clip, SortingLayer layer = SortingLayer.Effect, SoundId? sound = null) => spray(name, once(clip), layer, sound);

    public static ParticleSettings once(ClipId clip)
    {
        var work = SpriteWork.of(clip);
        return new()
        {
            Bursts = [(0, 1)], Duration = 1, Most = 1, Life = work.Length, Animates = true,
            Sprites = [.. work.Sprites.Select(sprite => new SpriteId(clip.Sheet, sprite.Name))],
        };
    }

    /// <summary>A clip that goes with its owner, over and over until it is stopped.</summary>
    public static ParticleSettings running(ClipId clip)
    {
        var once = PooledTemplates.once(clip);
        return once with { Loops = true, Duration = once.Life.Low, StaysBehind = false, EndsAtOnce = true };
    }

    /// <summary>Dust behind those who are thrown through the air.</summary>
    public static SceneObject dash()
    {
        var trail = new SceneObject("dash");
        trail.Add(new ParticleSystem
        {
            Settings = new()
            {
                Loops = true, Rate = 0.5f, Life = (16, 26), Reach = new(4, 4, 0), Velocity = new(0, 0.2f, 0), Sprites = [EffectSprites.smoke],
                Size = (0.5f, 0.9f), Sizes = [0.6f, 1, 0.3f], Colors = [new(1, 0.96f, 0.88f, 0.6f), new(1, 0.96f, 0.88f, 0)],
            },
            Layer = SortingLayer.Effect,
        });
        return trail;
    }

    static SceneObject badStatus() => spray("badStatus", new()
    {
        Loops = true, Rate = 0.4f, Life = (20, 40), Reach = new(20, 20, 0), Velocity = new(0, 0.4f, 0), Scatter = new(0.1f, 0.1f, 0),
        Size = (1, 2), Colors = [new(1, 1, 1, 0), Vector4.One, new(1, 1, 1, 0)], Sprites = EffectSprites.twinkles, Shines = true, StaysBehind = false,
    });

    static SceneObject spray(string name, ParticleSettings settings, SortingLayer layer = SortingLayer.Effect, SoundId? sound = null)
    {
        var effect = new SceneObject(name) { LocalEuler = GameConstants.facingCamera };
        var particles = effect.Add(new ParticleSystem { Settings = settings, Layer = layer });
        effect.Add(new PooledEffect { Particle = particles, SE = sound });
        return effect;
    }
}
