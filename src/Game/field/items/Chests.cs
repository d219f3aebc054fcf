/*
 * Builds treasure chests as scene objects, with their light, shadow and particles. The chest
 * methods choose a kind and two flags and hand them to make, which stands the sprite up and hangs
 * a TreasureBox on it. The effects are children of the chest, made by spray from settings that are
 * shared by the chests, and the TreasureBox holds references to them so that it can drive them.
 */
namespace app;

public static class Chests
{
    const float Small = 0.7f;

    static readonly Vector3 inside = new(0, 18, 0);

    public static readonly ParticleSettings glints = new()
    {
        Loops = true, Rate = 0.2f, Life = (24, 40), Most = 8, Reach = new(20, 18, 0), Sizes = [0, 1, 0], Size = (0.8f, 1.3f),
        Sprites = EffectSprites.twinkles, Shines = true,
    };

    /// <summary>With nothing rare in it.</summary>
    public static readonly ParticleSettings fewGlints = glints with { Rate = 0.08f };

    /// <summary>
    /// A single puff: Rate 0 stops the steady flow, and the one burst of 28 at time 0 just fits
    /// under Most. Sprites, Sizes and Size still come from glints, so a change there shows here
    /// too.
    /// </summary>
    public static readonly ParticleSettings burst = glints with
    {
        Loops = false,
        Duration = 1,
        Rate = 0,
        Bursts = [(0, 28)],
        Most = 28,
        Life = (24, 50),
        Reach = new(8, 0, 0),
        Velocity = new(0, 1.4f, 0),
        Scatter = new(1.2f, 0.8f, 0),
        Gravity = 0.04f,
        Shines = false,
    };

    /// <summary>
    /// The middle colour has alpha 0.55 and the outer two have 0, so each puff fades in and out
    /// while it grows from 0.4 to 1.5 of its size.
    /// </summary>
    static readonly ParticleSettings curse = new()
    {
        Loops = true, Rate = 0.12f, Life = (50, 80), Most = 16, Reach = new(16, 0, 0), Velocity = new(0, 0.45f, 0), Scatter = new(0.15f, 0.1f, 0),
        Sprites = [ThingSprites.glow], Size = (0.1f, 0.2f), Sizes = [0.4f, 1, 1.5f],
        Colors = [new(0.28f, 0.06f, 0.4f, 0), new(0.28f, 0.06f, 0.4f, 0.55f), new(0.2f, 0.04f, 0.3f, 0)],
    };

    public static SceneObject chest() => make(TreasureBoxKind.TreasureBox, false, false);

    /// <summary>Comes when the fight is won.</summary>
    public static SceneObject hidden() => make(TreasureBoxKind.TreasureBox, true, false);

    /// <summary>Comes when somebody shows it.</summary>
    public static SceneObject awaited() => make(TreasureBoxKind.TreasureBox, true, true);

    /// <summary>A small one with a single gem in it.</summary>
    public static SceneObject small()
    {
        var chest = make(TreasureBoxKind.Container, false, false);
        // Scales the whole object after it is built, so its light, shadow and effects, being
        // children, shrink with the picture to 70 percent.
        chest.LocalScale = new(Small, Small, 1);
        return chest;
    }

    static SceneObject make(TreasureBoxKind kind, bool isHidden, bool isManual)
    {
        // The new object must bring a child named "shadow" with a SpriteRenderer, because the
        // lookup below has no fallback for a missing one.
        var chest = StandingThings.stand("TreasureBox", ThingSprites.chests[0], 40);
        chest.Add(new TreasureBox
        {
            Sub = kind, IsHidden = isHidden, IsManualShow = isManual,
            Light = spray(chest, "Light", burst, false), Particle = spray(chest, "Particle", glints, true), Curse = spray(chest, "Curse", curse, true),
            Shadow = chest.Find("shadow")!.Get<SpriteRenderer>()!,
            Lighting = new SceneObject("Lighting", chest) { LocalPosition = inside }
                .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Shines = true }),
        });
        return chest;
    }

    /// <summary>
    /// The effect sits 18 units above the foot of the chest and moves with it. With startsByItself
    /// false, as for the burst, nothing is seen until other code plays it.
    /// </summary>
    public static ParticleSystem spray(SceneObject chest, string name, ParticleSettings settings, bool startsByItself) =>
        new SceneObject(name, chest) { LocalPosition = inside }
            .Add(new ParticleSystem { Settings = settings, StartsByItself = startsByItself, Layer = SortingLayer.Effect });
}
