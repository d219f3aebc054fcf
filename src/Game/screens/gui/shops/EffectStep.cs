using System.Text;

namespace app.gui;

/// <summary>
/// The next step of one effect of a piece of gear, with its price; from level 0 the effect is new. Always tells of what the player has now.
/// </summary>
public abstract record EffectStep(ItemData item, int skillID, int level)
{
    protected static GameData game => GameData.current;

    public abstract int topLevel { get; }
    public abstract ulong price { get; }
    public abstract IEnumerable<BuildMaterial> materials { get; }

    public abstract SpriteId icon { get; }
    public abstract string name { get; }
    protected abstract string description { get; }
    protected abstract float valueAt(int level);

    public virtual bool isMaxLevel => level >= topLevel;

    public BuildError error => isMaxLevel ? BuildError.MaxLevel
        : (game.money < price ? BuildError.Gem : BuildError.None) | (materials.All(static need => need.enough) ? BuildError.None : BuildError.Material);

    public bool enablebuild => error == BuildError.None;

    /// <summary>With the value after the step, and by how much that is more.</summary>
    public string text
    {
        get
        {
            if (isMaxLevel) return description.Replace("[x]", $"{valueAt(level)}");
            var value = SceneObjectUtil.beginColor(new StringBuilder(), "cyan").Append($"{valueAt(level + 1)}");
            if (level > 0) value.Append($"(↑{MathF.Round(valueAt(level + 1) - valueAt(level), 2)})");
            return description.Replace("[x]", $"{SceneObjectUtil.endColor(value)}");
        }
    }

    /// <summary>All is paid and the effect is there, or nothing has happened.</summary>
    public virtual bool build()
    {
        if (!enablebuild || item.getEffectLevel(skillID) != level) return false;
        game.spendMoney((uint)price);
        foreach (var (id, count) in materials) game.inventory.subMaterial(id, count);
        item.addEffectLevel(skillID);
        return true;
    }
}
