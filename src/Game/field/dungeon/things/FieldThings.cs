/*
 * Builds breakable scenery on demand. Each entry of the table is a factory; those for plants and
 * boxes put a collision controller, a particle system on a child object and a SetModel onto a
 * standing picture, all through breakable. The collision shapes and particle settings are static
 * and shared by the things built from them, so a change to one shows in all of these. Chests and
 * warps come straight from their own classes.
 */
namespace app;

/// <summary>What stands in the rooms of any region and breaks at a blow.</summary>
public static class FieldThings
{
    const float Crown = 40; // so high above the foot of a tree its leaves come off

    static readonly CollisionData grassBody = body(8, 12), treeBody = body(12, 14), boxBody = body(12, 15);

    static readonly ParticleSettings burst = new()
    {
        Duration = 1, Life = (24, 44), Most = 16, Reach = new(8, 6, 0), Velocity = new(0, 0.5f, -1.3f), Scatter = new(1, 0.4f, 0.6f), Gravity = 0.09f,
        Turn = (0, 360), Spin = (-8, 8), Colors = [Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    /// <summary>
    /// Has to stay below burst, because static fields are filled in textual order and these are
    /// copies of it. The 16 leaves equal the Most taken over from burst, so raise both together.
    /// </summary>
    static readonly ParticleSettings
        blades = burst with { Bursts = [(0, 6)], Sprites = EffectSprites.leaves },
        leaves = burst with { Bursts = [(0, 16)], Reach = new(18, 14, 0), Sprites = EffectSprites.leaves },
        splinters = burst with { Bursts = [(0, 12)], Bounce = 0.3f, Sprites = EffectSprites.splinters };

    public static readonly CommonPrefabs prefabs = new()
    {
        Grass = () => breakable(StandingThings.grass(), SetModelType.Grass, grassBody, blades),
        GrassSwing = () => breakable(StandingThings.swayingGrass(), SetModelType.Grass, grassBody, blades),
        Tree = () => breakable(StandingThings.tree(), SetModelType.Tree, treeBody, leaves, Crown),
        TreeSwing = () => breakable(StandingThings.swayingTree(), SetModelType.Tree, treeBody, leaves, Crown),
        Woodbox = () => breakable(StandingThings.stand("Woodbox", ThingSprites.box, 34), SetModelType.Woodbox, boxBody, splinters),
        TreasureBox = Chests.chest,
        VfxWarp = Portals.warp,
    };

    static CollisionData body(float height, float radius) =>
        new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(new(0, height), default, radius, true)] };

    static SceneObject breakable(SceneObject thing, SetModelType type, CollisionData body, ParticleSettings remains, float high = 8)
    {
        // SetModel hangs its hit handlers on this controller at its first update; without one no
        // blow would reach it.
        thing.Add<CollisionContoller>();
        var effect = new SceneObject("Remains", thing) { LocalPosition = new(0, high, 0) };
        thing.Add(new SetModel
        {
            Type = type, Body = body,
            DieEffect = effect.Add(new ParticleSystem { Settings = remains, StartsByItself = false, Layer = SortingLayer.Effect }),
        });
        return thing;
    }
}
