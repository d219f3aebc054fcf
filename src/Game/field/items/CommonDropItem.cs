/*
 * Holds one of four kinds of contents and gives it to the hero on pickup. The filler calls
 * initialize first, then sets the contents and the picture, all before the first update; the base
 * class then moves the drop and asks canPickup whether it may be taken. On pickup, onPickup
 * credits the contents through applyPickup and then announces them. Where the code tells the kinds
 * apart, an instant item goes before a material, a material before gear, and gear before food.
 */
namespace app;

/// <summary>Carries one thing: a heal that works at once, a material, a piece of equipment or food. The code that asked for the drop fills it.</summary>
public sealed class CommonDropItem : DropItem
{
    /// <summary>
    /// Rare gear fades over 90 frames instead of the usual 30. Its sparkles stop once its alpha has
    /// sunk to 0.9.
    /// </summary>
    const float PreciousFade = 90, SparklesEnd = 0.9f, HealedHP = 15, HealedMP = 25;

    /// <summary>What is rare sparkles while it lies there, and flashes when it is taken.</summary>
    public required ParticleSystem VfxKiraKira { get; init; }
    public required ParticleSystem VfxPikaPika { get; init; }

    public InstantItemKind instantItem { get; private set; }
    /// <summary>
    /// MAX means that it holds no material, as None and null do for the other kinds.
    /// </summary>
    public MaterialId materialID { get; set; } = MaterialId.MAX;
    public ItemData? item { get; private set; }
    public FoodKind foodID { get; set; } = FoodKind.None;

    /// <summary>The hero stands there and can't take it.</summary>
    bool isLeftBehind;

    /// <summary>
    /// Read anew at each use, so it follows GameData.current when that changes.
    /// </summary>
    static InventoryData inventory => GameData.current.inventory;

    public override void initialize()
    {
        // The base goes first because it sets isAttracted to false, and here it has to end up
        // true. The contents are emptied since a pooled object may still hold those of its last
        // use.
        base.initialize();
        (instantItem, materialID, item, foodID) = (InstantItemKind.None, MaterialId.MAX, null, FoodKind.None);
        (isAttracted, isLeftBehind) = (true, false);
    }

    /// <summary>Lies there until somebody needs it.</summary>
    public void setInstantItem(InstantItemKind kind)
    {
        instantItem = kind;
        // Without attraction it is taken from about 90 units instead of 16, and without expiry the
        // rest timer never runs.
        isAttracted = isExpiring = false;
        setSprite();
    }

    /// <summary>
    /// Gear waits where it fell and doesn't time out. Call this after initialize, which would empty
    /// item and reset the fade again.
    /// </summary>
    public void setEquipment(ItemData equipment)
    {
        item = equipment;
        Renderer.Sprite = equipment.getSprite();
        isAttracted = isExpiring = false;
        if (!isPrecious) return;
        fadeDuration = PreciousFade;
        glitter(VfxKiraKira);
    }

    /// <summary>The picture of what it holds.</summary>
    public void setSprite()
    {
        // Instant items have no picture for None, so kind 1 uses picture 0. Foods and materials
        // use their value as the index unchanged.
        if (instantItem != InstantItemKind.None) setSprite(ThingSprites.instantItems[(int)instantItem - 1]);
        else if (foodID != FoodKind.None) setSprite(ThingSprites.foods[(int)foodID]);
        else if (materialID != MaterialId.MAX) setSprite(ThingSprites.materials[(int)materialID]);
    }

    public void setSprite(SpriteId sprite) => Renderer.Sprite = Assets.Get(sprite);

    protected override void onFirstUpdate()
    {
        // Only materials spin. This is decided here because initialize clears the flag before the
        // material is known.
        isSpinning = materialID != MaterialId.MAX;
        base.onFirstUpdate();
    }

    /// <summary>
    /// Asked in every frame in which the drop could be taken, and it also remembers the answer. The
    /// message about a full bag comes only on the change from not left behind to left behind; it
    /// can come again after the hero has stepped out of reach or had room in between.
    /// </summary>
    protected override bool canPickup()
    {
        bool isNear = base.canPickup(), isLeft = isNear && isRefused;
        if (isLeft && !isLeftBehind && item != null) announce(SE.guard, TextTable.getMessage(ScenarioMessageId.Shop_Inventory_Full), true);
        isLeftBehind = isLeft;
        return isNear && !isLeft;
    }

    /// <summary>
    /// A heal for HP is refused at full health, gear when the bag is full, and food when there is
    /// no room for it. Gear that is only for show needs no room, since it was credited before.
    /// Materials and HealMP are never refused.
    /// </summary>
    public override bool isRefused => instantItem == InstantItemKind.HealHP && GameManager.Instance is { isPLFullHP: true }
        || item != null && inventory.isBagFull && !isDummy
        || foodID != FoodKind.None && inventory.isFoodFull;

    /// <summary>
    /// Reached either from onPickup or, earlier, from directPickup, which marks the drop as a dummy
    /// so that it isn't credited twice.
    /// </summary>
    protected override void applyPickup()
    {
        if (instantItem != InstantItemKind.None) heal();
        else if (materialID != MaterialId.MAX) inventory.incrementMaterial(materialID);
        else if (item != null) inventory.bag.Add(item);
        else if (foodID != FoodKind.None) inventory.addFood(foodID);
    }

    /// <summary>
    /// Heals all living players, not just the one who touched it: 25 MP for HealMP, 15 HP for any
    /// other kind. Without a GameManager the list is empty and nothing happens.
    /// </summary>
    void heal()
    {
        foreach (var player in GameManager.Instance?.players ?? [])
        {
            if (!player.Exists() || player.isDead) continue;
            if (instantItem == InstantItemKind.HealMP) player.healMP(HealedMP, true);
            else player.healHP(HealedHP);
        }
    }

    /// <summary>
    /// A dummy skips the crediting but still makes its sound and writes its line, so the player
    /// sees what he got.
    /// </summary>
    public override void onPickup()
    {
        if (!isDummy) applyPickup();
        if (instantItem != InstantItemKind.None) announce(SE.heal);
        else if (materialID != MaterialId.MAX) announce(SE.gem, TextTable.getMaterialName(materialID));
        else if (item != null)
        {
            announceGear(item);
            if (isPrecious) glitter(VfxPikaPika);
        }
        else if (foodID != FoodKind.None) announce(SE.gem, TextTable.getFood(foodID, false));
    }

    /// <summary>A piece of gear is the hero's now.</summary>
    public static void announceGear(ItemData item)
    {
        // Empty unless the item beats what the hero wears; the log line is marked as being for the
        // bag only when there is a gain.
        string gain = getGain(item);
        SEManager.Instance?.RequestSE(item.rarity >= ItemRarity.Rare ? SE.preciousItem : SE.item);
        GameManager.Instance?.pushBattleLog(item.getDisplayName() + gain, sign: item.getSprite(), isForBag: gain != "");
    }

    /// <summary>Whoever finds something better than what he wears sees it at once.</summary>
    static string getGain(ItemData item)
    {
        // A gain of 3 gives a green ↑3 behind the name; zero or a loss gives nothing.
        float gain = GearChange.gainOf(inventory.hero, item);
        return gain > 0 ? $" <color=green>↑{gain}</color>" : "";
    }

    /// <summary>
    /// Without a line only the sound is heard, as with heals. The picture of the drop stands beside
    /// the line.
    /// </summary>
    void announce(SoundId sound, string? line = null, bool isForBag = false)
    {
        SEManager.Instance?.RequestSE(sound);
        if (line != null) GameManager.Instance?.pushBattleLog(line, sign: Renderer.Sprite, isForBag: isForBag);
    }

    /// <summary>
    /// False when there is no item, so glitter may rely on item after this check.
    /// </summary>
    bool isPrecious => item is { rarity: >= ItemRarity.Rare };

    /// <summary>
    /// Needs an item. The colour is set before the start, so that the first particles have it too.
    /// </summary>
    void glitter(ParticleSystem effect)
    {
        effect.StartColor = item!.rarity == ItemRarity.Rare ? TreasureBox.RareParticleColor : TreasureBox.LegendaryParticleColor;
        effect.Play();
    }

    /// <summary>
    /// The first update passes alpha 1, which leaves the sparkles from setEquipment running; only
    /// the fade after pickup ends them.
    /// </summary>
    protected override void onAlpha(float alpha)
    {
        if (alpha > SparklesEnd) return;
        VfxKiraKira.Stop();
        VfxPikaPika.Stop();
    }
}
