/*
 * Shows one effect step in a fixed set of widgets that are made once and filled anew by show.
 * EffectShop calls it whenever another step is chosen, and with null when there is none. The
 * surrounding well stays visible then; the shop hides it itself.
 */
namespace app.gui;

/// <summary>One step of an effect: what it is, what it adds, and what is needed for it.</summary>
sealed class EffectDetail
{
    const int MostMaterials = 6;
    const float Row = 18;

    readonly SceneObject content;
    readonly Image icon;
    readonly Label name, selectedSkillInfo;
    readonly GUIMaterialDisp[] selectedMaterials;

    public SceneObject well => content.Parent!;

    public EffectDetail(SceneObject window, Rect rect)
    {
        content = Widgets.detail(window, rect, 50);
        icon = Widgets.fitted(content, IconSprites.accessoryEffects[0], Grid.topLeft(8, 6, 32, 32));
        name = Widgets.label(content, "", Grid.topLeft(46, 14, 136, 16), Inks.Title);
        (name.Color, name.Wraps) = (Inks.gold, false);
        selectedSkillInfo = Widgets.label(content, "", Grid.topLeft(10, 40, 168, 48));
        selectedSkillInfo.Rise = 1;
        // Index 0 is the lowest row: the offsets from the bottom are 5, 23, 41 and so on.
        selectedMaterials = [.. Enumerable.Range(0, MostMaterials).Select(i => Widgets.material(content, Grid.bottom(0, 5 + i * Row, 178, Row - 1)))];
    }

    public void show(EffectStep? step)
    {
        content.Active = step != null;
        if (step == null) return;
        icon.Sprite = Assets.Get(step.icon);
        (name.Text, selectedSkillInfo.Text) = (step.name, step.text);
        Widgets.breakBehindSentences(selectedSkillInfo);
        int rows = 0;
        // Reversed, so that they read in their given order from above: of three, the last gets
        // offset 5 and the first 41. A seventh material would run past the array.
        foreach (var (id, count) in step.materials.Reverse()) selectedMaterials[rows++].setup(id, count); // from below, so that the text has room
        // Hides rows that an earlier step with more materials has left filled.
        for (int i = 0; i < selectedMaterials.Length; i++) selectedMaterials[i].Object.Active = i < rows;
    }
}
