namespace app;

/// <summary>What flies, rolls, stands and burns on its own after an attack. All point right; arrows belong to the hero's weapons.</summary>
public static class ShotSprites
{
    static readonly SheetId shots = new("shots");

    /// <summary>Balls of magic by element; the first is white, to be tinted.</summary>
    public static readonly ClipId[] balls =
        [shots.Clip("ball"), shots.Clip("ballFire"), shots.Clip("ballIce"), shots.Clip("ballThunder"), shots.Clip("ballLight"), shots.Clip("ballDark")];

    public static readonly ClipId bomb = shots.Clip("bomb"), homingBomb = shots.Clip("homingBomb"), cube = shots.Clip("cube"), barrier = shots.Clip("barrier"),
        cyclone = shots.Clip("cyclone"), poison = shots.Clip("poison"), iceThorns = shots.Clip("thornsIce"), rockThorns = shots.Clip("thornsRock");

    public static readonly SpriteId icicle = shots.Sprite("icicle"), axe = shots.Sprite("axe"), boomerang = shots.Sprite("boomerang"),
        mace = shots.Sprite("mace"), trapBall = shots.Sprite("trapBall"), rock = shots.Sprite("rock"), stone = shots.Sprite("stone"),
        iceRock = shots.Sprite("iceRock"), magma = shots.Sprite("magma"), seed = shots.Sprite("seed"), wave = shots.Sprite("wave");

    /// <summary>Pieces of beams, 32 long, to be tiled from their left ends; six pictures that follow each other.</summary>
    public static readonly SpriteId[] thunderBeam = shots.Sprites("beamThunder_", 6), frostBeam = shots.Sprites("beamFrost_", 6),
        darkBeam = shots.Sprites("beamDark_", 6);
}
