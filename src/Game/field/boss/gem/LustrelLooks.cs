namespace app;

/// <summary>
/// How the chandelier looks: a body that leans and a ring that trails it, both hung on the crown, and five candles on the ring, one for each shot.
/// </summary>
public static class LustrelLooks
{
    public const int shots = 5;
    const int crownHigh = 170, hoopHigh = 92;

    static readonly ClipId[] flames = [EffectSprites.blueFlame, EffectSprites.flame, EffectSprites.darkFlame];
    static readonly SpriteWork[] looseFlames = [.. ChandelierSprites.flames.Select(SpriteWork.of)];
    static readonly Vector3[] glow = [new(0.02f, 0.04f, 0.07f), new(0.12f, 0.08f, 0.04f), new(0.14f, 0.07f, 0.16f)];

    /// <summary>What each candle adds to the glow of the glass.</summary>
    static readonly Vector3[] shine = [new(0.02f, 0.05f, 0.09f), new(0.1f, 0.06f, 0.02f), new(0.07f, 0.02f, 0.1f)];

    public static readonly ParticleSettings tinkle = PooledTemplates.once(ChandelierSprites.tinkle) with { Size = 1.8f };

    /// <summary>"Body" and "Ring" are what the game turns and moves, and "Figure" is what blows shake.</summary>
    public static SceneObject body()
    {
        var lamp = new SceneObject("Lustrel") { LocalEuler = GameConstants.facingCamera };
        StandingThings.addShadow(lamp, 190);
        lamp.Add<SortingGroup>();
        var sheet = Assets.Get(ChandelierSprites.chandelier);
        var figure = new SceneObject("Figure", lamp);
        SceneObject body = new("Body", figure) { LocalPosition = new(0, crownHigh, 0) }, ring = new("Ring", figure) { LocalPosition = new(0, crownHigh, 0) };
        body.Build(sheet, ChandelierSprites.bodies[0].Name);
        ring.Build(sheet, ChandelierSprites.rings[0].Name);
        lamp.Add(new Animator { Clips = sheet.Clips, Figure = body }).Play("Wait");
        ring.Add(new CandleRing
        {
            candles = [.. Enumerable.Range(0, shots).Select(i => candle(ring, i))], middle = new(0, hoopHigh - crownHigh, 0),
            size = new(94, 27)
        });
        lamp.Add(new Lamp { Radius = 210, Flickers = true });
        showPhase(lamp, 0);
        ringOf(lamp).lit = 0;
        return lamp;
    }

    /// <summary>Shows it in a phase, 0 to 2: under its dust sheet, shining, broken with its chain on the floor.</summary>
    public static void showPhase(SceneObject lamp, int phase)
    {
        var sheet = Assets.Get(ChandelierSprites.chandelier);
        lamp.Find("Figure/Body")!.Dress(sheet, ChandelierSprites.bodies[phase].Name);
        lamp.Find("Figure/Ring")!.Dress(sheet, ChandelierSprites.rings[phase].Name);
        lamp.Get<Lamp>()!.Color = glow[phase];
        foreach (var candle in ringOf(lamp).candles)
        {
            candle.Get<SpriteRenderer>()!.Sprite = Assets.Get(ChandelierSprites.candles[phase]);
            var flame = candle.Find("Flame")!;
            flame.Get<Animator>()!.Play(flames[phase].Name);
            flame.Get<Lamp>()!.Color = shine[phase];
        }
    }

    /// <summary>A flame that has left its candle burns in the same colour, and brighter.</summary>
    public static void showPhase(Bullet flame, int phase)
    {
        flame.Object.Get<SpriteAnimation>()!.playLoop(looseFlames[phase].Sprites, looseFlames[phase].Duration);
        flame.Object.Get<Lamp>()!.Color = shine[phase] * 3;
    }

    public static CandleRing ringOf(SceneObject lamp) => lamp.Find("Figure/Ring")!.Get<CandleRing>()!;

    static SceneObject candle(SceneObject ring, int index)
    {
        var candle = new SceneObject("Candle" + index, ring);
        candle.Add<SpriteRenderer>();
        var flame = new SceneObject("Flame", candle) { LocalPosition = new(0, 27, 0), LocalScale = new(0.8f) };
        flame.Add<SpriteRenderer>();
        flame.Add(new Lamp { Radius = 90, Flickers = true });
        flame.Add(new Animator { Clips = Assets.Get(new SheetId(EffectSprites.flame.Sheet)).Clips });
        return candle;
    }
}
