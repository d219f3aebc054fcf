/*
 * Shows one skill slot as a row and carries out its purchase. reflesh draws the row for any class,
 * while level, price, buildable and build always concern the hero's current class. The owning
 * screen asks the player with the text from offer and then calls build, or refuse when buildable
 * is false. The row doesn't redraw itself after a purchase; reflesh has to be called.
 */
namespace app.gui;

/// <summary>One skill of a class: what it does, how much, what the next level adds, and the orbs for that.</summary>
public sealed class GUIOrbEdit
{
    /// <summary>A skill can be raised once more, but gains nothing by it: that isn't sold.</summary>
    const int TopLevel = CharacterData.MaxSkillLevel - 1;
    /// <summary>
    /// The step from one class's texts to the next. With three kinds of skill, job 1 and skill 0
    /// lie 3 texts after MoreLife.
    /// </summary>
    const int SkillsAClass = (int)SkillKind.Ult + 1;

    readonly Image icon, orb;
    readonly Label label, textInfo, power, change;
    readonly Image[] pips;
    readonly Figures nextOrb;

    public SkillKind SkillIndex { get; }
    public ButtonControl AddButton { get; }

    static CharacterData hero => GameData.current.inventory.hero;

    int level => hero.getSkillLevel(hero.classId, (int)SkillIndex);
    /// <summary>
    /// The price of going from the present level to the next, so it changes as soon as the level
    /// does.
    /// </summary>
    public ushort price => ParameterMaster.getLessonPrice(level);
    public bool buildable => level < TopLevel && GameData.current.orbs >= price;

    /// <summary>Its name, what it does, and how much before and after the next level.</summary>
    public string offer
    {
        get
        {
            string next = $"<color=cyan>{valueAt(hero.classId, level + 1)}</color>";
            return $"{label.Text}\n{textInfo.Text}\n{describe(hero.classId, level > 0 ? $"{valueAt(hero.classId, level)} → {next}" : next)}";
        }
    }

    public GUIOrbEdit(SceneObject window, SkillKind skill, Rect rect)
    {
        this.SkillIndex = skill;
        var row = Widgets.picture(window, InterfaceSprites.plate[0], rect).Object;
        icon = Widgets.fitted(row, IconSprites.classSkills[0][0], Rect.At(new(0, 0.5f), 8 * Grid.Pixel, 0, 60 * Grid.Pixel, 60 * Grid.Pixel));
        label = text(7, Inks.Title);
        textInfo = text(28, Inks.Small);
        power = text(48, Inks.Body);
        change = text(48, Inks.Body);
        // Placed from the right edge: the last star is 12 units in and each earlier one 19 further
        // left, so they fill from left to right.
        pips = [.. Enumerable.Range(0, TopLevel).Select(i => Widgets.picture(row, InterfaceSprites.star, Grid.topRight(12 + (TopLevel - 1 - i) * 19, 8, 18, 18)))];
        orb = Widgets.picture(row, InterfaceSprites.orb, Grid.bottomRight(30, 10, 16, 16));
        nextOrb = Widgets.figures(row, "", Grid.bottomRight(12, 12, 26, 11), TextAlign.Right);
        AddButton = Widgets.asButton(row, label, textInfo, power);

        Label text(float down, float size)
        {
            var made = Widgets.label(row, "", Grid.topLeft(78, down, 220, 16), size);
            made.Wraps = false;
            return made;
        }
    }

    /// <summary>A class that isn't the hero's is only shown.</summary>
    public void reflesh(int job)
    {
        int known = hero.getSkillLevel(job, (int)SkillIndex);
        bool isOwn = job == hero.classId;
        icon.Sprite = Assets.Get(IconSprites.classSkills[job][(int)SkillIndex]);
        label.Text = getName(job, SkillIndex);
        textInfo.Text = TextTable.getSystem(SystemText.MoreLife + job * SkillsAClass + (int)SkillIndex);
        // A skill not yet learned shows its value at level 1 rather than at 0.
        power.Text = describe(job, $"{valueAt(job, Math.Max(known, 1))}");
        change.Text = "";
        // The gain appears only between the ends: at level 0 the value shown is already that of
        // the next level, and at the top nothing more is sold.
        if (known is > 0 and < TopLevel) Comparison.show(change, valueAt(job, known + 1) - valueAt(job, known));
        // Follows the width of the text just written: the labels start at 78, and 8 more make the
        // gap.
        change.Rect.AnchoredPosition = change.Rect.AnchoredPosition with { X = 86 * Grid.Pixel + power.Layout.Width };
        for (int i = 0; i < TopLevel; i++) pips[i].Alpha = i < known ? 1 : 0.2f;
        orb.Enabled = isOwn && known < TopLevel;
        nextOrb.Text = !isOwn ? "" : known < TopLevel ? $"{price}" : "---";
        // Plain if it can be bought, the worse colour if only orbs are lacking, dimmed at the top
        // level.
        nextOrb.Color = buildable ? Vector4.One : known < TopLevel ? Inks.worse : Inks.off;
        // Stays clickable even when it can't be bought, so that a press can be answered with
        // refuse().
        AddButton.clickable = isOwn;
    }

    public static string getName(int job, SkillKind skill) => TextTable.getSystem(ParameterMaster.getClassSkill(job, (int)skill)!.nameTextId);

    string describe(int job, string value) =>
        TextTable.getSystem(ParameterMaster.getClassSkill(job, (int)SkillIndex)!.descriptionTextId).Replace("[x]", value);

    /// <summary>
    /// Rates are fractions and are shown as percentages: 0.25 becomes 25.
    /// </summary>
    float valueAt(int job, int level) => MathUtil.round1(ParameterMaster.getClassSkillRate(job, level, (int)SkillIndex) * 100);

    /// <summary>The price is too high, or there is nothing more to learn.</summary>
    public void refuse() => Widgets.refuse(nextOrb);

    /// <summary>
    /// Tests again, as a question may have stood open since the last test. The orbs are spent
    /// before the level rises, because price would otherwise already be that of the following
    /// level.
    /// </summary>
    public void build()
    {
        if (!buildable) return;
        GameData.current.spendOrbs(price);
        hero.raiseSkillLevel(hero.classId, (int)SkillIndex);
        GameManager.Instance?.primaryPlayer?.onEquipmentChanged(); // a passive skill may give life
        SystemManager.current.requestSave();
    }
}
