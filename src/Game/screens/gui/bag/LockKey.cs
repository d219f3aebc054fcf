namespace app.gui;

/// <summary>The key that locks the chosen thing or unlocks it, as it says. The lock before its caption is closed or open, as the thing is now.</summary>
sealed class LockKey
{
    const float Side = 14, Gap = 2, Faint = 0.4f;

    readonly KeyButton key;
    readonly Image face;

    public LockKey(KeyRow keys, Action onClicked)
    {
        key = keys.add("SkillA", SystemText.Unlock, () =>
        {
            var light = AppInput.currentSelected;
            onClicked();
            if (AppInput.currentSelected == null) AppInput.select(light, true); // the line that he reads was written anew
        });
        key.CaptionRoom = key.Caption.Layout.Width;
        key.Caption.Text = TextTable.getSystem(SystemText.Lock);
        key.CaptionRoom = MathF.Max(key.CaptionRoom, key.Caption.Layout.Width);
        var words = key.Caption.Rect;
        var place = Rect.At(new(0, 0.5f), words.AnchoredPosition.X - Grid.Pixel, Grid.Pixel, Side * Grid.Pixel, Side * Grid.Pixel);
        face = Widgets.fitted(key.Object, IconSprites.locks[1], place);
        face.CatchesPointer = false;
        words.AnchoredPosition += new Vector2((Side + Gap) * Grid.Pixel, 0);
    }

    public bool clickable
    {
        set => (key.clickable, face.Alpha) = (value, value ? 1 : Faint);
    }

    public void show(ItemData? chosen)
    {
        bool isLocked = chosen is { isLocked: true };
        face.Sprite = Assets.Get(IconSprites.locks[isLocked ? 0 : 1]);
        key.Caption.Text = TextTable.getSystem(isLocked ? SystemText.Unlock : SystemText.Lock);
        clickable = chosen != null;
    }
}
