namespace app.gui;

/// <summary>
/// What one piece of gear is, beside every list of gear: its picture, name and rarity, what it would take the place of, and a line for each figure
/// and effect, with the change that comes.
/// </summary>
public sealed class GUIItemParameters : Component
{
    const int AnyEffect = 5; // in GUIResource.playerIcons
    public const float RowsFrom = 100;
    const float LowestRow = 14, HighestRow = 21, Margin = 4;

    readonly List<GUIItemParameter> rows = [];
    (int Effects, string Text) told;

    /// <summary>All of the panel that isn't always there.</summary>
    public required SceneObject Content { get; init; }
    public required Image Light { get; init; }
    public required Image Icon { get; init; }
    public required Image Rarity { get; init; }
    public required Label ItemInfo { get; init; }
    public required Figures ReinforcementCount { get; init; }

    /// <summary>What it would take the place of, with an arrow behind it.</summary>
    public required GuiItem Replaced { get; init; }

    /// <summary>All of its lines.</summary>
    public required Region Lines { get; init; }
    public required ObjectPool Rows { get; init; }

    /// <summary>Stands in place of the lines.</summary>
    public required Label ItemText { get; init; }

    /// <summary>What the effects do, below them.</summary>
    public required Label Details { get; init; }

    public void setParameter(ItemData? item, GearChange? change = null)
    {
        clear();
        if (item == null) return;
        showHead(item, change?.replaced);
        if (item.slot == ItemSlot.Weapon) add(0, attackName(item), item.attack, change?.gain);
        else if (item.isArmor) addArmor(item, item.defence, change?.gain, change);
        addEffects(item);
        arrange();
    }

    /// <summary>As it will be after one more time at the forge.</summary>
    public void setForged(ItemData item)
    {
        clear();
        showHead(item, null);
        if (item.slot == ItemSlot.Weapon) add(0, attackName(item), item.nextAttack, item.nextAttack - item.attack);
        else addArmor(item, item.nextDefence, item.nextDefence - item.defence, null);
        addEffects(item);
        arrange();
    }

    /// <summary>Why there is nothing to tell.</summary>
    public void setText(string text)
    {
        clear();
        ItemText.Text = text;
    }

    public void clear()
    {
        for (int i = rows.Count - 1; i >= 0; i--) rows[i].dispose(); // the pool hands out the last one first: each keeps its place, and the light on it
        rows.Clear();
        ItemText.Text = "";
        Content.Active = false;
    }

    void showHead(ItemData item, ItemData? replaced)
    {
        if (AppInput.currentSelected is { } lit && lit.Get<GuiItem>() != null) Lines.About = lit;
        Content.Active = true;
        Light.Color = ItemInfo.Color = Inks.rarities[(int)item.rarity];
        ItemInfo.Text = item.makeName();
        Icon.Sprite = item.getSprite();
        Icon.SetNativeSize();
        Icon.Rect.SizeDelta *= 2;
        Icon.Rect.AnchoredPosition = Icon.Rect.AnchoredPosition with { X = replaced == null ? 0 : 28 * Grid.Pixel };
        Rarity.Sprite = GUIResource.shared.rarity[(int)item.rarity];
        Rarity.SetNativeSize();
        ReinforcementCount.Object.Parent!.Active = item.isNotAccessory;
        ReinforcementCount.Text = $"{item.reinforceCount}/{item.reinforceLimit}";
        Replaced.Object.Active = replaced != null;
        Replaced.initialize(replaced, null);
    }

    static SystemText attackName(ItemData weapon) => SystemText.Attack + (int)ParameterMaster.weaponTable[weapon.kind].damageType;

    void addArmor(ItemData item, float defence, float? better, GearChange? change)
    {
        add(1, SystemText.Defence, defence, better);
        add(2, SystemText.Strength, item.muscle, change?.then.muscle - change?.now.muscle);
        add(3, SystemText.Magic, item.intelligence, change?.then.intelligence - change?.now.intelligence);
        add(4, SystemText.Vitality, item.vitality, change?.then.vitality - change?.now.vitality);
    }

    void add(int icon, SystemText label, float value, float? change)
    {
        var row = take();
        row.setParameter(GUIResource.shared.playerIcons[icon], TextTable.getSystem(label), $"{value}");
        if (change is { } difference) row.addPowerup(difference);
    }

    /// <summary>What a weapon got at the forge or by a blessing is in its attack already. Armour has nothing else.</summary>
    void addEffects(ItemData item)
    {
        if (item.isArmor) return;
        for (int i = 0; i < item.effectCount; i++)
        {
            int id = item.getEffectId(i);
            if (item.slot == ItemSlot.Weapon && id is (int)WeaponEffect.Start or (int)WeaponEffect.Blessing) continue;
            take().setParameter(getSign(item, id), getText(item, id, TextTable.name), $"Lv.{item.getEffectLevel(id)}",
                getText(item, id, TextTable.description), row => showDetail(row, item.getEffectLimit(id)));
        }
        if (item.isNotAccessory) return;
        string empty = TextTable.getSystem(SystemText.EmptyEffect);
        for (int i = item.effectCount; i <= (int)item.rarity; i++) take().setParameter(GUIResource.shared.playerIcons[AnyEffect], empty, "");
    }

    /// <summary>With the value that the effect has now.</summary>
    static string getText(ItemData item, int effect, int k) => item.slot switch
    {
        ItemSlot.Weapon => k == TextTable.name ? item.getEffectName(effect) : item.getEffectText(effect),
        ItemSlot.AccessoryA => fill(TextTable.getRingSkill((AccessoryEffect)effect, k), item.getAccessoryEffectRate((AccessoryEffect)effect)),
        _ => fill(TextTable.getPassiveSkill((PassiveKind)effect, k), item.getPassiveEffectRate((PassiveKind)effect)),
    };

    static string fill(string text, float rate) => text.Replace("[x]", $"{MathF.Round(rate * 100, 2)}");

    static Sprite getSign(ItemData item, int effect) => Assets.Get(item.slot switch
    {
        ItemSlot.Weapon => IconSprites.weaponEffects[effect],
        ItemSlot.AccessoryA => IconSprites.accessoryEffects[effect],
        _ => IconSprites.passives[effect],
    });

    /// <summary>With what it goes without, for which there is no room beside a list.</summary>
    void showDetail(GUIItemParameter row, string limit)
    {
        var screens = Object.GetAbove<GUIScreen>()!.Object.Parent!; // they outlive this panel, which is made anew with its page
        var window = screens.GetBelow<GUItemDetailWindow>(true) ?? GUIScreen.add<GUItemDetailWindow>(screens);
        window.setup($"{row.textL} {row.textR}", row.detail + limit);
    }

    GUIItemParameter take()
    {
        var row = Rows.get<GUIItemParameter>()!;
        row.Object.LocalScale = Vector3.One;
        row.onLit = tell;
        rows.Add(row);
        return row;
    }

    /// <summary>
    /// Many lines stand closer together, so that all of them have room. Of what the effects do as much as has room is told, from the first; the rest while
    /// the light is on its line.
    /// </summary>
    void arrange()
    {
        float room = Object.Get<Rect>()!.Size.Y / Grid.Pixel - RowsFrom - Margin, text = 0;
        var effects = rows.FindAll(static row => row.Button.Enabled);
        Details.Size = Inks.Small;
        for (int count = effects.Count; count >= 0; count--)
        {
            write(string.Join('\n', effects.Take(count).Select(static row => row.detail)));
            text = count == 0 ? 0 : Details.Layout.Height / Grid.Pixel + Margin;
            told = (count, Details.Text);
            if (room - text >= rows.Count * LowestRow) break;
        }
        float step = MathF.Floor(Math.Clamp((room - text) / Math.Max(1, rows.Count), LowestRow, HighestRow));
        for (int i = 0; i < rows.Count; i++) rows[i].place(i * step, step - 1);
        Details.Rect.AnchoredPosition = new(0, -(RowsFrom + rows.Count * step + Margin) * Grid.Pixel);
        if (effects.Find(static row => row.Button.IsSelected) is { } lit) tell(lit, true);
    }

    /// <summary>An effect for which there was no room is told of alone while its line is lit, in smaller letters if it must be.</summary>
    void tell(GUIItemParameter row, bool isLit)
    {
        bool isTold = !isLit || rows.FindAll(static row => row.Button.Enabled).IndexOf(row) < told.Effects;
        float room = Object.Get<Rect>()!.Size.Y + Details.Rect.AnchoredPosition.Y;
        if (isTold || !fits(Inks.Small) && !fits(Inks.Least)) (Details.Text, Details.Size) = (told.Text, Inks.Small);

        bool fits(float size)
        {
            Details.Size = size;
            write(row.detail);
            return Details.Layout.Height <= room;
        }
    }

    void write(string details)
    {
        Details.Text = details;
        Widgets.breakBehindSentences(Details);
    }
}
