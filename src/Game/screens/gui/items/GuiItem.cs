namespace app.gui;

/// <summary>
/// The cell that shows a piece of gear wherever gear is listed: its rarity by frame and badge, its attack or defence, green if it's worth wearing, how
/// often it was forged, its lock, and its price if the list has prices. It passes a click on to the code that filled it.
/// </summary>
public sealed class GuiItem : PooledObject
{
    public const float Size = 38;
    const float Closed = 0.5f;

    /// <summary>For what can't be worked on or paid.</summary>
    public static readonly Vector4 gray = new(0.5f, 0.5f, 0.5f, 1);

    Action<GuiItem>? onClick;

    public required ButtonControl Button { get; init; }
    public required Image BackGround { get; init; }
    public required Image Icon { get; init; }
    public required Image Rarity { get; init; }

    /// <summary>Corners around the cell.</summary>
    public required Image Cursor { get; init; }
    public required Image LockIcon { get; init; }

    /// <summary>Marks what is worn, in lists that also hold other things.</summary>
    public required Image Equipment { get; init; }
    public required Figures WepTextA { get; init; }
    public required Figures ForgeCount { get; init; }
    public Figures? PriceText { get; init; }

    /// <summary>What an empty cell is for.</summary>
    public Sprite? DefaultIcon { get; init; }

    public ItemData? data { get; private set; }
    public ItemCellMode cellMode { get; private set; }

    public Vector4 color { set => BackGround.Color = Icon.Color = value; }

    /// <summary>Without a callback the one from before stays.</summary>
    public void initialize(ItemData? item, Action<GuiItem>? callback, ItemCellMode mode = ItemCellMode.Buy)
    {
        (data, cellMode) = (item, mode);
        if (callback != null) onClick = callback;
        color = Vector4.One;
        var look = GUIResource.shared;
        BackGround.Sprite = item == null ? look.itemBGDefault : look.itemBG[(int)item.rarity];
        show(Icon, item == null ? DefaultIcon : item.getSprite());
        show(Rarity, item == null ? null : look.rarity[(int)item.rarity]);
        setCursor(false);
        updateLockIcon();
        reflesh();
    }

    /// <summary>Shows the figures anew after the item has changed.</summary>
    public void reflesh()
    {
        bool hasPower = data is { isNotAccessory: true } && !data.hasFlag(ItemFlag.Sealed);
        WepTextA.Text = hasPower ? $"{MathF.Round(data!.slot == ItemSlot.Weapon ? data.attack : data.defence)}" : "";
        WepTextA.Color = hasPower && GearChange.gainOf(GameData.current.inventory.hero, data!) > 0 ? Inks.better : Vector4.One;
        ForgeCount.Text = data is { reinforceCount: > 0 } ? $"+{data.reinforceCount}" : "";
        if (PriceText == null || data == null) return;
        PriceText.Color = Inks.gold;
        if (cellMode == ItemCellMode.Forge && data.isReinforceMax) PriceText.Text = "---";
        else setPrice(cellMode switch { ItemCellMode.Sell => data.sellPrice, ItemCellMode.Forge => data.forgePrice, _ => data.price });
    }

    public void setPrice(uint amount)
    {
        if (PriceText != null) PriceText.Text = amount.ToString();
    }

    /// <summary>Corners around what is held, or could take what is held.</summary>
    public void setCursor(bool isShown) => Cursor.Enabled = isShown;

    public void updateLockIcon() => LockIcon.Enabled = data is { isLocked: true };
    public void setEquip(bool on) => Equipment.Enabled = on;

    /// <summary>Makes a closed slot of the cell, which only tells that it was clicked.</summary>
    public void hide(Action<GuiItem>? callback)
    {
        onClick = callback;
        (WepTextA.Text, ForgeCount.Text) = ("", "");
        show(Icon, Assets.Get(IconSprites.locks[0]));
        (Icon.Alpha, LockIcon.Enabled, Rarity.Enabled) = (Closed, false, false);
    }

    public void onClicked() => onClick?.Invoke(this);

    public override bool dispose()
    {
        setCursor(false);
        setEquip(false);
        return base.dispose();
    }

    protected override void OnCreate()
    {
        setEquip(false);
        Button.Clicked += onClicked;
    }

    static void show(Image image, Sprite? sprite)
    {
        (image.Sprite, image.Enabled) = (sprite, sprite != null);
        image.SetNativeSize();
    }
}
