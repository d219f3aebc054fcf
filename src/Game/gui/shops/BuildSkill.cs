namespace app.gui;

/// <summary>The next step of an effect: from level 0 the accessory doesn't have it yet. Always tells of what the player has now.</summary>
public sealed record BuildSkill(ItemData item, int skillID, int level)
{
    public const int TopLevel = 4;

    static GameData game => SystemManager.gameData;

    public EffectRow recipe => (item.slot == ItemSlot.AccessoryA ? ParameterMaster.accessoryEffectTable : ParameterMaster.passiveEffectTable)[skillID];

    public ulong price => level >= TopLevel ? 0 : ParameterMaster.getAccessoryBuildPrice(level, item.rarity);

    /// <summary>The better ones are needed from the third level on.</summary>
    public IEnumerable<BuildMaterial> materials
    {
        get
        {
            if (level >= TopLevel) yield break;
            var grade = level < 2 ? MaterialId.Class_Low : MaterialId.Class_Middle;
            for (int kind = 0; kind < recipe.materials.Length; kind++)
                if (recipe.materials[kind] > 0) yield return new(grade + kind, ParameterMaster.scaleByFlag(recipe.materials[kind], item.rarity, level));
        }
    }

    public BuildError error => level >= TopLevel ? BuildError.MaxLevel
        : (game.money < price ? BuildError.Gem : BuildError.None) | (materials.All(static need => need.enough) ? BuildError.None : BuildError.Material);

    public bool enablebuild => error == BuildError.None;

    /// <summary>All is paid and the effect is there, or nothing has happened.</summary>
    public bool build()
    {
        if (!enablebuild || item.getEffectLevel(skillID) != level) return false;
        game.spendMoney((uint)price);
        foreach (var (id, count) in materials) game.inventory.subMaterial(id, count);
        item.addEffectLevel(skillID);
        return true;
    }
}
