namespace app.gui;

/// <summary>Where others would show an advert, the hero sits down by a fire for a moment. Nobody has to wait for him.</summary>
public sealed class GUIBreak : GUIScreen
{
    const float RestSeconds = 5, FlameFrames = 6;

    Image fire = null!;
    Image bar = null!;
    SpriteWork flames = null!;
    double start;

    /// <summary>Only what the player has chosen is shown. Between two places nobody is held up: the way itself is a break.</summary>
    public async Task<AdvertResult> show(string placement)
    {
        if (placement != RewardedAdListener.Placement) return AdvertResult.Completed;
        open();
        await Until(() => !isOpen);
        return World.Time - start >= RestSeconds ? AdvertResult.Completed : AdvertResult.Skipped;
    }

    protected override void build(SceneObject layout)
    {
        (start, flames) = (World.Time, SpriteWork.of(ThingSprites.bonfire));
        var night = new SceneObject("Night", layout);
        night.Add(Rect.Fill());
        night.Add(new Image { Color = Inks.of(0x0b0a1c) });
        var stage = Widgets.stage(layout);
        Widgets.picture(stage, ThingSprites.glow, Grid.middle(0, 10, 420, 260)).Color = new(1, 0.5f, 0.2f, 0.45f);
        var hero = SaveRecord.fromBytes<CharacterData>(GameData.current.inventory.hero.toBytes());
        hero.setEquipment(EquipSlot.WeaponA, null); // it lies beside him
        Widgets.hero(stage, hero, Grid.middle(-68, 12, 60, 100), 3, "WaitSit");
        fire = Widgets.picture(stage, ThingSprites.portals[4], Grid.middle(56, 0, 0, 0));
        fire.SetNativeSize();
        fire.Rect.SizeDelta *= 3;
        bar = Widgets.bar(stage, Grid.bottom(0, 40, 160, 10), InterfaceSprites.goldFill, 0);
        var skip = Widgets.button(layout, TextTable.getSystem(SystemText.Skip), Grid.bottomRight(16, 14, 120, 26));
        skip.onClicked = close;
        focus.setDefault(skip);
    }

    protected override void update()
    {
        double passed = World.Time - start;
        bar.FillAmount = (float)(passed / RestSeconds);
        fire.Sprite = flames.Sprites[(int)(passed * World.FramesASecond / FlameFrames) % flames.Sprites.Length];
        if (passed >= RestSeconds) close();
    }
}
