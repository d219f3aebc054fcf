using app.gui;

namespace app;

/// <summary>
/// A bed in which one kind of food grows again and again, by a clock that goes on while nobody plays. What is ripe floats over it and is picked by
/// whoever comes by; before that one may plant something else.
/// </summary>
public sealed class Planter : InteractableBase
{
    const float Height = 16, Swing = 4, Pace = 0.1f, Edge = 22, IconHeight = 64;

    float bobTime;

    /// <summary>Which of the eight it is.</summary>
    public required int Index { get; init; }
    public required TimeSprite Sprite { get; init; }

    /// <summary>Shows what is ripe.</summary>
    public required SpriteRenderer Renderer { get; init; }

    public FoodKind foodID => (FoodKind)game.getPlanterCrop(Index);

    static GameData game => GameData.current;

    /// <summary>Its front edge, or the one behind the hero's back would be nearer.</summary>
    public override Vector3 front => position - new Vector3(0, Edge, 0);

    public override InteractLockType lockType => GameTime.known == null ? InteractLockType.NoConnection : InteractLockType.None;

    /// <summary>It can be picked: it is ripe, and there is room for it.</summary>
    public bool isHarvested => GameTime.known is { } now && !game.inventory.isFoodFull && now.currentTime >= game.getPlanterTime(Index);

    /// <summary>Plants something else. What grew there is gone.</summary>
    public void notify(FoodKind food)
    {
        plant(food);
        SystemManager.current.requestSave();
    }

    public override void onInteract()
    {
        if (!isHarvested)
        {
            GUIManager.Instance?.getScreen<GUIPlanter>().open(this);
            return;
        }
        var food = foodID;
        plant(food);
        game.inventory.addFood(food);
        GameManager.Instance?.pushBattleLog(TextTable.getFood(food, false), sign: Assets.Get(ThingSprites.foods[(int)food]));
        SEManager.Instance?.RequestSE(SE.item);
        SystemManager.current.requestSave();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        iconOffset = iconOffset with { Y = IconHeight };
    }

    protected override void OnUpdate()
    {
        // What grows, or for how long, says enough, unless it is ripe and the hero has no room for it.
        bool isRipe = isHarvested, isWaiting = !isRipe && GameTime.known is { } time && time.currentTime >= game.getPlanterTime(Index);
        (hideIcon, iconType) = (GameTime.known != null && !isWaiting, isWaiting ? IconKind.InventoryFull : IconKind.Interact);
        Renderer.Enabled = isRipe;
        Sprite.isHidden = isRipe || isWaiting || GameTime.known == null;
        if (isRipe)
        {
            Renderer.Sprite = Assets.Get(ThingSprites.foods[(int)foodID]);
            Renderer.Object.LocalPosition = new(0, MathF.Sin(bobTime * Pace) * Swing + Height, 0);
            bobTime += DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        }
        else if (GameTime.known is { } now) Sprite.current = (int)(game.getPlanterTime(Index) - now.currentTime);
    }

    void plant(FoodKind food) => game.setPlanter((byte)food, GameTime.known!.currentTime + InventoryData.foodTable[(int)food].growSeconds, Index);
}
