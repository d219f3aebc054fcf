namespace app;

/// <summary>The looks of Machir, Dolu and Mashuri, whose every phase has other pictures for the same movements.</summary>
public static class Keepers
{
    /// <summary>The sheet in which Machir carries the door of her partner, who has gone.</summary>
    public const int HisDoor = 3;

    /// <summary>The moth hovers beside whom she attacks, and her wings would hide him: she is drawn as if she stood so much further away.</summary>
    const float Behind = 36;

    /// <summary>What they guard shows more in each phase.</summary>
    static readonly float[] radii = [80, 130, 190, 190];

    static readonly Vector4 dusk = new(0.086f, 0.07f, 0.235f, 0.34f);
    static readonly Vector3 watchLight = new(0.04f, 0.08f, 0.13f), homeLight = new(0.2f, 0.12f, 0.05f), lanternLight = new(0.3f, 0.19f, 0.08f);

    /// <summary>Alone she throws the shadow of a whole gate, beside her partner that of a half.</summary>
    public static SceneObject machir(bool isAlone = true)
    {
        var guard = figure("Machir", KeeperSprites.machir, 84, 62, watchLight);
        guard.Find("body")!.Build(Assets.Get(KeeperSprites.machir[2]), "guard"); // the first of her sheets that has light for her eyes
        layFlat(guard, isAlone ? KeeperSprites.gateShadow : KeeperSprites.halfShadow);
        showPhase(guard, KeeperSprites.machir, 0);
        return guard;
    }

    public static SceneObject dolu()
    {
        var guard = figure("Dolu", KeeperSprites.dolu, 100, 44, homeLight);
        layFlat(guard, KeeperSprites.halfShadow);
        return guard;
    }

    public static SceneObject mashuri()
    {
        var moth = figure("Mashuri", KeeperSprites.mashuri, 90, 60, lanternLight);
        pool(moth, 330, new(0.3f, 0.2f, 0.12f, 1));
        moth.Find("body")!.LocalPosition = new(0, 0, Behind);
        return moth;
    }

    /// <summary>As they were before they had to guard anything.</summary>
    public static SceneObject machirAtEase() => atEase("Machir", KeeperSprites.machir, 84, watchLight);
    public static SceneObject doluAtEase() => atEase("Dolu", KeeperSprites.dolu, 100, homeLight);
    public static SceneObject mashuriAtEase() => atEase("Mashuri", KeeperSprites.mashuri, 90, lanternLight);

    /// <summary>Their shadow is their own again.</summary>
    static SceneObject atEase(string name, SheetId[] phases, float shadow, Vector3 light)
    {
        var keeper = figure(name, phases, shadow, 60, light);
        keeper.Get<Animator>()!.Play("AtEase");
        return keeper;
    }

    /// <summary>Shows somebody in a phase. It ends whatever movement they were in the middle of.</summary>
    public static void showPhase(SceneObject keeper, SheetId[] phases, int phase)
    {
        var sheet = Assets.Get(phases[phase]);
        keeper.Find("body")!.Dress(sheet, "guard");
        keeper.Find("Light")!.Get<Lamp>()!.Radius = radii[phase];
        var animator = keeper.Get<Animator>()!;
        animator.Clips = sheet.Clips;
        animator.Play("Wait");
    }

    /// <summary>Their light has gone somewhere else.</summary>
    public static void putOut(SceneObject keeper) => keeper.Find("Light")!.Get<Lamp>()!.Radius = 0;

    /// <summary>A shadow that isn't their own.</summary>
    public static void layFlat(SceneObject thing, SpriteId sprite) =>
        new SceneObject(sprite.Name, thing) { LocalEuler = -GameConstants.facingCamera }
            .Add(new SpriteRenderer { Sprite = Assets.Get(sprite), Layer = SortingLayer.Shadow, Color = dusk });

    /// <summary>Light that lies on the floor even when the stage is dark, so wide.</summary>
    public static SpriteRenderer pool(SceneObject thing, float width, Vector4 light) =>
        new SceneObject("Pool", thing) { LocalEuler = -GameConstants.facingCamera, LocalScale = new(width / 128, width / 190, 1) }
            .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Layer = SortingLayer.Shadow, Shines = true, Color = light });

    /// <summary>Something that is seen once, so far ahead of them.</summary>
    public static ParticleSystem effect(SceneObject keeper, ClipId clip, float size = 1, float ahead = 0) =>
        new SceneObject(clip.Name, keeper) { LocalPosition = new(ahead, 0, 0) }
            .Add(new ParticleSystem { Settings = PooledTemplates.once(clip) with { Size = size }, StartsByItself = false, Layer = SortingLayer.Effect });

    static SceneObject figure(string name, SheetId[] phases, float shadow, float height, Vector3 light)
    {
        var keeper = new SceneObject(name) { LocalEuler = GameConstants.facingCamera };
        StandingThings.addShadow(keeper, shadow);
        var body = new SceneObject("body", keeper);
        body.Add<SortingGroup>();
        body.Add<SpriteRenderer>();
        keeper.Add(new Animator { Clips = Assets.Get(phases[0]).Clips, Figure = body }).Play("Wait");
        new SceneObject("Light", keeper) { LocalPosition = new(0, height, -6) }.Add(new Lamp { Radius = radii[0], Color = light, Flickers = true });
        return keeper;
    }
}
