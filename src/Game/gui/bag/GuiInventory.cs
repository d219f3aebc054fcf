namespace app.gui;

/// <summary>The bag: what the hero wears and carries, his foods and materials, and who he is.</summary>
public sealed class GuiInventory : TabScreen
{
    /// <summary>It stays sorted from one opening to the next.</summary>
    readonly BagOrder order = new();

    protected override (SpriteId Sign, SystemText Name)[] tabs =>
    [
        (InterfaceSprites.bag, SystemText.Gear), (ThingSprites.foods[1], SystemText.Foods), (ThingSprites.materials[3], SystemText.Materials),
        (IconSprites.experience[0], SystemText.Status),
    ];

    protected override ScreenPage makePage(int index, ScreenPage.Place place) => index switch
    {
        0 => new GearPage(place, order),
        1 => new FoodPage(place),
        2 => new MaterialPage(place),
        _ => new StatusPage(place),
    };

    protected override void update()
    {
        if (AppInput.Instance is { isPause: true }) close();
    }

    public override void close()
    {
        if (!isOpen) return;
        base.close();
        if (GameManager.Instance is { GameMode: GameMode.Sanctuary }) SystemManager.current.requestSave();
    }
}
