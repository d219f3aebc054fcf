namespace app;

/// <summary>
/// What is seen over the hero's head: how far his bow is drawn, how much poison is in him, the attacks that his weapon has left, and that something
/// strengthens him. It never turns with him. An arrow beside him shows his heading to those who want it.
/// </summary>
public sealed class HeroSigns : Component
{
    const float Height = 58, Width = 26, Thickness = 3, Line = 6, DigitWidth = 7, ArrowReach = 32, SwellFrames = 16, Swell = 0.75f;
    static readonly Vector4 rimColor = new(0.08f, 0.07f, 0.17f, 1), gloss = new(1, 1, 1, 0.32f), poisonColor = new(0.72f, 0.3f, 0.95f, 1),
        noneLeft = new(1, 0.4f, 0.32f, 1);
    static readonly Sprite[] digits = [.. InterfaceSprites.digits.Take(10).Select(Assets.Get)];

    readonly SpriteRenderer[] numberSprites = new SpriteRenderer[2];
    SpriteRenderer charge = null!, poison = null!, buff = null!, moveArrowInstance = null!;
    float swellTimer;
    Player hero = null!;

    public static void attach(SceneObject hero) => new SceneObject("signs", hero) { LocalPosition = new(0, Height, 0) }.Add<HeroSigns>();

    protected override void OnCreate()
    {
        charge = addBar("charge", 0);
        poison = addBar("poison", Line);
        moveArrowInstance = add("arrow", default, Assets.Get(InterfaceSprites.heading));
        (moveArrowInstance.Layer, moveArrowInstance.Order) = (SortingLayer.Shadow, 1); // going down, it lies on his own shadow
        buff = add("buff", new(-Width / 2 - Line, 0, 0), Assets.Get(InterfaceSprites.arrows[3]));
        for (int i = 0; i < numberSprites.Length; i++) numberSprites[i] = add($"digit{i}", new(i * DigitWidth, Line + 2, 0), digits[0]);
    }

    protected override void OnStart()
    {
        hero = Object.Parent!.Get<Player>()!;
        hero.cooldownA.onRefilled = () => showRefill(hero.cooldownA);
        hero.cooldownB.onRefilled = () => showRefill(hero.cooldownB);
    }

    /// <summary>The digits tell of the weapon in use; the other hand's refill is only heard.</summary>
    void showRefill(WeaponCooldown refilled)
    {
        if (refilled == hero.currentCooldown) swellTimer = SwellFrames;
    }

    protected override void OnLateUpdate()
    {
        if (hero.isDead || hero.alpha == 0) // a portal has taken him
        {
            foreach (var sign in Object.Children) sign.Active = false;
            return;
        }
        Object.LocalScale = Object.LocalScale with { X = hero.isFlip ? -1 : 1 };
        float drawn = hero is { isCharge: true, isNPC: false } ? hero.getChargeRate() : 0;
        fill(charge, drawn, new(0, drawn, 1 - drawn, 1));
        fill(poison, hero.poisonRate, poisonColor);
        buff.Object.Active = hero.isStrengthened;
        count(hero.currentCooldown);
        point();
    }

    void point()
    {
        moveArrowInstance.Object.Active = SystemManager.config.isFlag(ConfigFlag.ShowArrow) && !hero.isNPC;
        if (!moveArrowInstance.Object.Active) return;
        var middle = hero.position + new Vector3(0, ArrowReach, 0); // round his feet it would be behind him whenever he goes up
        moveArrowInstance.Object.Position = middle + VectorMath.unit(hero.moveDirection) * ArrowReach;
        moveArrowInstance.Object.SetWorldEuler(new(0, 0, MathUtil.toDegrees(hero.moveDirection)));
    }

    void count(WeaponCooldown? charges)
    {
        for (int i = 0, value = charges?.count ?? 0; i < numberSprites.Length; i++) numberSprites[i].Object.Active = charges != null && (i == 0 || value > 9);
        swellTimer = Math.Max(swellTimer - DeltaTimeController.global, 0);
        if (charges is not { count: var left }) return;
        float way = swellTimer / SwellFrames, size = 1 + Swell * 4 * way * (1 - way);
        foreach (var number in numberSprites) (number.Object.LocalScale, number.Color) = (new(size, size, 1), left > 0 ? Vector4.One : noneLeft);
        numberSprites[0].Sprite = digits[left > 9 ? left / 10 : left];
        numberSprites[1].Sprite = digits[left % 10];
    }

    static void fill(SpriteRenderer bar, float share, Vector4 color)
    {
        bar.Object.Parent!.Active = share > 0;
        bar.Object.LocalScale = new(share, 1, 1);
        bar.Color = color;
    }

    SpriteRenderer addBar(string name, float height)
    {
        var frame = add(name, new(-Width / 2 - 1, height, 0), Assets.Get(InterfaceSprites.whiteFill));
        (frame.Size, frame.Color) = (new(Width + 2, Thickness + 2), rimColor);
        var bar = new SceneObject("fill", frame.Object) { LocalPosition = new(1, 0, 0) }.Add(new SpriteRenderer { Layer = SortingLayer.UI, Order = 1 });
        (bar.Sprite, bar.Size, bar.Flash) = (frame.Sprite, new(Width, Thickness), gloss);
        return bar;
    }

    SpriteRenderer add(string name, Vector3 place, Sprite sprite) =>
        new SceneObject(name, Object) { LocalPosition = place }.Add(new SpriteRenderer { Sprite = sprite, Layer = SortingLayer.UI });
}
