/*
 * Settles what a chest holds and how it looks, once, when it starts. OnStart runs rollHidden for a
 * hidden chest, then fill, then applyRarityLook. That order is needed: fill reads the level,
 * rarity and seed that rollHidden may replace, and the look depends on the rarity. The contents
 * list is only filled here; spawn walks through it while the chest opens.
 */
namespace app;

/// <summary>What is in it, and how it shows its rarity.</summary>
public sealed partial class TreasureBox
{
    public static readonly Vector4 RareParticleColor = new(0.9f, 0.5f, 1, 0.76f), LegendaryParticleColor = new(1, 0.6f, 0, 0.76f);

    /// <summary>
    /// Indexed by the number of the rarity, so a value above 3 would throw in applyRarityLook.
    /// </summary>
    static readonly Vector4[] lightingColors = [new(0.2f, 0.23f, 0.23f, 1), new(0, 0.37f, 0.43f, 1), new(0.29f, 0, 0.65f, 1), new(0.49f, 0.35f, 0, 1)];

    readonly List<TreasureContent> contents = [];

    static bool isWonAgain => GameManager.stageData is { isCleared: true };

    /// <summary>Whoever wins a boss's place for the first time finds something legendary.</summary>
    void rollHidden()
    {
        if (GameManager.Instance is not { } game) return;
        level = game.stageLevel_Layer;
        int set = SystemManager.current.layer < 2 ? ChestRarity.earlyHidden : ChestRarity.lateHidden;
        // A first win skips the pick. The rarity is settled before the seed is drawn from the same
        // generator, so swapping the two steps would change what a given dungeon yields.
        rarity = isWonAgain ? ChestRarity.pick(game.dungeonRandom, set) : ItemRarity.Legendary;
        treasureSeed = game.dungeonRandom.Next();
    }

    void fill()
    {
        if (GameManager.Instance is { isGemMine: true }) fillWithMaterials();
        else if (Sub == TreasureBoxKind.Container) contents.Add(new TreasureValueContent(1));
        else
        {
            var template = ParameterMaster.makeGearRecord(level, rarity, treasureSeed, GearRecordKind.Equipment);
            // Gear from a cursed or hidden chest is never sealed, however rare. It is added before
            // the gems and so falls first.
            contents.Add(new TreasureEquipmentContent(template, sealRare: !isCursed && !IsHidden));
            contents.Add(new TreasureValueContent(ParameterMaster.getTreasureGems(level, rarity)));
        }
    }

    void fillWithMaterials()
    {
        // The bound is inclusive: a rarity numbered 0 gets one try, one numbered 2 gets five. A
        // try that returns MAX adds nothing.
        for (int i = 0; i <= 2 * (int)rarity; i++)
            if (GameManager.getRandomMaterialDrop(level, RandomUtil.shared) is not MaterialId.MAX and var found) contents.Add(new TreasureMaterialContent(found));
        foreach (var material in ParameterMaster.getBaseMaterials(level)) contents.Add(new TreasureMaterialContent(material));
        if (IsHidden) contents.Add(new TreasureSimpleContent());
    }

    /// <summary>A small one glints, whatever it is worth, and so does one that has to be shown or won.</summary>
    void applyRarityLook()
    {
        bool isPrecious = rarity >= ItemRarity.Rare;
        if (!isPrecious) Particle.Settings = Chests.fewGlints;
        if (Sub == TreasureBoxKind.Container)
        {
            // A container leaves here, before the rarity colours and the curse are applied.
            Curse.Object.Active = Lighting.Object.Active = false;
            return;
        }
        if (isPrecious) SceneObjectUtil.setStartColor(Light, rarity == ItemRarity.Rare ? RareParticleColor : LegendaryParticleColor);
        Light.Object.Active = isPrecious;
        // A cursed chest keeps its glow off and its picture dark until unlock turns both back.
        Particle.Object.Active = isPrecious && !isCursed;
        Lighting.Color = lightingColors[(int)rarity];
        Curse.Object.Active = Lighting.Object.Active = isCursed;
        if (isCursed) spriteRenderer.Color = cursedColor;
    }
}
