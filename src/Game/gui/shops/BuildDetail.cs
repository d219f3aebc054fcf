/*
 * Lays out the panel for a BuildSkill once, in the constructor, and refills it with each show().
 * The static methods give the ring shop the same icon and name for its list and its question.
 * Items of the slot AccessoryA take icons and texts from one pair of tables, all others from the
 * passive ones, and skillID is the index in either.
 */
using System.Text;

namespace app.gui;

/// <summary>One step of an effect: what it is, what it adds, and what is needed for it.</summary>
sealed class BuildDetail
{
    /// <summary>
    /// show() fills the rows without checking their number, so a step may ask for six kinds of
    /// material at most.
    /// </summary>
    const int MostMaterials = 6;

    readonly SceneObject content;
    readonly Image icon;
    readonly Label name, text;
    readonly GUIMaterialDisp[] materials;

    public BuildDetail(SceneObject window, Rect rect)
    {
        var well = Widgets.picture(window, InterfaceSprites.well, rect).Object;
        content = new SceneObject("Content", well);
        content.Add(Rect.Fill());
        Widgets.picture(content, InterfaceSprites.lamplight, Grid.top(0, 1, 180, 50));
        icon = Widgets.picture(content, IconSprites.accessoryEffects[0], Grid.topLeft(8, 6, 32, 32));
        name = Widgets.label(content, "", Grid.topLeft(46, 14, 136, 16), Inks.Title);
        (name.Color, name.Wraps) = (Inks.gold, false);
        text = Widgets.label(content, "", Grid.topLeft(10, 42, 168, 40));
        text.Rise = 1;
        // The sixth row starts at 82 + 5 * 19 = 177 and ends at 195.
        materials = [.. Enumerable.Range(0, MostMaterials).Select(i => Widgets.material(content, Grid.top(0, 82 + i * 19, 178, 18)))];
    }

    public void show(BuildSkill? step)
    {
        content.Active = step != null;
        if (step == null) return;
        icon.Sprite = signOf(step);
        name.Text = nameOf(step);
        text.Text = describe(step);
        int row = 0;
        foreach (var (id, count) in step.materials) materials[row++].setup(id, count);
        // Rows beyond the needs of this step may still hold those of an earlier one. At the top
        // level no material is asked for, and all rows go.
        for (int i = 0; i < materials.Length; i++) materials[i].Object.Active = i < row;
    }

    public static Sprite signOf(BuildSkill step) => Assets.Get(iconOf(step));

    public static SpriteId iconOf(BuildSkill step) =>
        (step.item.slot == ItemSlot.AccessoryA ? IconSprites.accessoryEffects : IconSprites.passives)[step.skillID];

    public static string nameOf(BuildSkill step) => textOf(step, TextTable.name);

    static string textOf(BuildSkill step, int column) => step.item.slot == ItemSlot.AccessoryA
        ? TextTable.getRingSkill((AccessoryEffect)step.skillID, column) : TextTable.getPassiveSkill((PassiveKind)step.skillID, column);

    /// <summary>With the value after the step, and by how much that is more.</summary>
    static string describe(BuildSkill step)
    {
        // The entry at the step's level is the value it leads to: with 5 and 8 as the first two,
        // level 1 shows 8 and a rise of 3. Level 0 has nothing to compare with, and the top level
        // shows the last value alone.
        var values = step.recipe.values;
        if (step.level >= BuildSkill.TopLevel) return textOf(step, TextTable.description).Replace("[x]", $"{values[^1]}");
        var value = SceneObjectUtil.beginColor(new StringBuilder(), "cyan").Append($"{values[step.level]}");
        if (step.level > 0) value.Append($"(↑{MathUtil.round1(values[step.level] - values[step.level - 1])})");
        return textOf(step, TextTable.description).Replace("[x]", $"{SceneObjectUtil.endColor(value)}");
    }
}
