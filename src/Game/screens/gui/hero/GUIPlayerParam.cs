namespace app.gui;

/// <summary>
/// The hero's figures, and behind each what would change: the attack with each weapon beside its key, and what his armour gives him.
/// </summary>
public sealed class GUIPlayerParam : Component
{
    const float Step = 22, Height = 21, Width = 108;
    const int Weapons = 4, Rows = 8;

    public const float SignWidth = 26;

    static readonly string[] keys = ["AttackA", "AttackB", "SkillA", "SkillB"];

    readonly Label[] values = new Label[Rows], changes = new Label[Rows];

    public required CharacterData hero { get; init; }

    /// <summary>Two columns, 220 wide and 88 high. Skills have their lines once the hero has learned them.</summary>
    public static GUIPlayerParam add(SceneObject parent, CharacterData hero, float x, float y)
    {
        var made = new SceneObject("Figures", parent);
        made.Add(Grid.topLeft(x, y, 2 * Width + 4, 4 * Step));
        return made.Add(new GUIPlayerParam { hero = hero });
    }

    public void setDefault() => show(HeroFigures.of(hero), null);

    public void setItem(GearChange change) => show(change.now, change);

    protected override void OnCreate()
    {
        for (int i = 0; i < Rows; i++)
        {
            if (i < Weapons && !GearSlots.isOpen(EquipSlot.WeaponA + i)) continue;
            var well = Widgets.picture(Object, InterfaceSprites.well, Grid.topLeft(i / Weapons * (Width + 4), i % Weapons * Step, Width, Height)).Object;
            addSign(well, i);
            values[i] = text(well, SignWidth, TextAlign.Left, Inks.Body);
            changes[i] = text(well, -5, TextAlign.Right, Inks.Small);
        }

        static Label text(SceneObject well, float x, TextAlign align, float size)
        {
            var made = Widgets.label(well, "", Rect.Fill(), size, align);
            (made.Wraps, made.Rect.AnchoredPosition) = (false, new(x * Grid.Pixel, 0));
            return made;
        }
    }

    /// <summary>The sign of a figure at the left of its well, the same wherever it is told.</summary>
    public static void addSign(SceneObject well, int figure)
    {
        if (figure < Weapons) Widgets.key(well, keys[figure], Rect.At(new(0, 0.5f), 3 * Grid.Pixel, 0, 18 * Grid.Pixel, 19 * Grid.Pixel));
        else Widgets.picture(well, IconSprites.stats[figure - Weapons + 1], Rect.At(new(0, 0.5f), 5 * Grid.Pixel, 0, 0, 0)).SetNativeSize();
    }

    /// <summary>What armour adds is written with a plus; attacks and defence are whole values.</summary>
    public static string write(HeroFigures of, int i) => i > Weapons ? $"+{figure(of, i)}" : $"{figure(of, i)}";

    void show(HeroFigures now, GearChange? change)
    {
        for (int i = 0; i < Rows; i++)
        {
            if (values[i] == null) continue;
            float present = figure(now, i), difference = MathUtil.round1((change == null ? present : figure(change.then, i)) - present);
            values[i].Text = write(now, i);
            if (difference == 0 && (i >= Weapons || change?.slot != EquipSlot.WeaponA + i)) changes[i].Text = "";
            else Comparison.show(changes[i], difference);
        }
    }

    static float figure(HeroFigures of, int i) => i switch
    {
        < Weapons => of.attacks[i],
        4 => of.defence,
        5 => of.muscle,
        6 => of.intelligence,
        _ => of.vitality,
    };
}
