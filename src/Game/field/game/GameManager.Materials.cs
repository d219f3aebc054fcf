namespace app.manager;

/// <summary>Which materials lie in the chests and boxes of this place, and in its enemies' pockets. The better classes are tried first.</summary>
public sealed partial class GameManager
{
    /// <summary>One of the place's own materials; MAX for none.</summary>
    public static MaterialId getRandomMaterialDrop(int level, SeededRandom random) =>
        stageData is { materials: { Length: > 0 } kinds } && drawMaterialClass(level, random, 1) is { } grade
            ? grade + (int)kinds[random.Next(0, kinds.Length)]
            : MaterialId.MAX;

    /// <summary>The plain material of a class; MAX for none.</summary>
    public static MaterialId getBaseMaterialDrop(int level, SeededRandom random) => drawMaterialClass(level, random, 0.5f) ?? MaterialId.MAX;

    /// <summary>By the first material of the class.</summary>
    static MaterialId? drawMaterialClass(int level, SeededRandom random, float mostChance)
    {
        for (int i = ParameterMaster.materialClassLevels.Length - 1; i >= 0; i--)
            if (ParameterMaster.materialClassLevels[i] is >= 0 and var from && from <= level
                && RandomUtil.chance(random, Math.Min(ParameterMaster.getDropChance(level - from), mostChance)))
                return (MaterialId)(i * (int)MaterialId.MaterialNum);
        return null;
    }
}
