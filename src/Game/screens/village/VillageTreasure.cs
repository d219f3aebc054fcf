using app.gui;

namespace app;

/// <summary>
/// The great chest of the village. It opens for whoever takes a short break first, again and again, and holds most when it was left alone for half a
/// day. What is in it next is settled by the saved game.
/// </summary>
public sealed class VillageTreasure : InteractableBase
{
    const long WaitSeconds = 360, RefillSeconds = 43200;
    const float LidSeconds = 0.5f, OpenSeconds = 1, OrbChance = 0.1f;
    const int RefillFactor = 3;

    /// <summary>Of uncommon, rare and legendary gear.</summary>
    static readonly float[] normalRarityWeights = [0.8f, 0.15f, 0.05f], refilledRarityWeights = [0.5f, 0.4f, 0.1f];

    /// <summary>Golden, for its paper is full of white stars.</summary>
    static readonly ParticleSettings sparkles = Chests.glints with
    {
        Rate = 0.25f,
        Most = 20,
        Reach = new(24, 22, 0),
        Velocity = new(0, 0.3f, 0),
        Size = (0.8f, 1.3f),
        Colors = [new(1, 0.85f, 0.4f, 1)],
        Shines = false,
    };

    bool isOpened, isAsking;

    public required Sprite ImageClose { get; init; }
    public required Sprite ImageOpen { get; init; }

    /// <summary>Bursts out of the lid, in the colour of what is precious.</summary>
    public required ParticleSystem VfxOpen { get; init; }

    /// <summary>It is full again.</summary>
    public required ParticleSystem VfxKiraKira { get; init; }

    public static SceneObject build()
    {
        var chest = StandingThings.stand("VillageTreasure", ThingSprites.gift, 60);
        chest.Add(new VillageTreasure
        {
            ImageClose = Assets.Get(ThingSprites.gift), ImageOpen = Assets.Get(ThingSprites.openGift),
            VfxOpen = Chests.spray(chest, "VfxOpen", Chests.burst, false), VfxKiraKira = Chests.spray(chest, "VfxKiraKira", sparkles, false),
            iconOffset = StandingThings.markOf(chest),
        });
        return chest;
    }

    static GameData game => GameData.current;
    static long waited => (GameTime.known?.currentTime ?? 0) - game.villageTreasureTime;
    static bool isRefilled => waited >= RefillSeconds;

    public override float range => 64;
    public override bool isActive => !isAsking;

    public override InteractLockType lockType => isOpened ? InteractLockType.Locked
        : GameTime.known == null || AdvertisementManager.Instance is not { isRewardedReady: true } ? InteractLockType.NoConnection
        : waited < WaitSeconds ? InteractLockType.Time
        : game.inventory.isBagFull ? InteractLockType.InventoryFull
        : InteractLockType.None;

    public override void onInteract() => Run(confirmAndOpen);

    protected override void OnUpdate()
    {
        if (GameTime.known is { } now && game.villageTreasureTime == 0) game.villageTreasureTime = now.currentTime - WaitSeconds;
        bool isGlittering = isRefilled && lockType != InteractLockType.NoConnection;
        if (isGlittering == VfxKiraKira.IsPlaying) return;
        if (isGlittering) VfxKiraKira.Play();
        else VfxKiraKira.Stop();
    }

    async Task confirmAndOpen()
    {
        if (GUIManager.Instance?.commonMB is not { } box) return;
        isAsking = true;
        GameManager.Instance?.requestPause();
        try
        {
            box.text = TextTable.getMessage(ScenarioMessageId.RewardConfirm);
            if (await box.showYesNo(Lifetime) == MessageBoxResult.No) await box.closeAsync(Lifetime);
            else
            {
                box.closeImmediate();
                if (await AdvertisementManager.Instance!.showRewarded() == AdResult.Done) Run(open);
            }
        }
        finally
        {
            GameManager.Instance?.resume();
            isAsking = false;
        }
    }

    /// <summary>The time of this opening is kept when all is in the bag: whoever leaves before finds the chest as it was.</summary>
    async Task open()
    {
        var (contents, rarity) = roll();
        show(rarity);
        await Seconds(LidSeconds);
        foreach (var content in contents) content.spawn(position, true);
        (game.villageTreasureSeed, game.villageTreasureTime) = (RandomUtil.shared.Next(), GameTime.known?.currentTime ?? game.villageTreasureTime);
        SystemManager.current.requestSave();
        await Seconds(OpenSeconds);
        closeLid();
    }

    /// <summary>What it holds now: the same for the same saved game.</summary>
    public static (List<TreasureContent> Contents, ItemRarity Rarity) roll()
    {
        int level = GameManager.getWorldLevel(), seed = game.villageTreasureSeed;
        var random = new SeededRandom(seed);
        var rarity = ItemRarity.Uncommon + RandomUtil.pickWeighted(random, isRefilled ? refilledRarityWeights : normalRarityWeights);
        List<TreasureContent> contents = [new TreasureEquipmentContent(ParameterMaster.makeGearRecord(level, rarity, seed, GearRecordKind.Equipment), false)];
        contents.Add(new TreasureValueContent(ParameterMaster.getVillageTreasureGems(level) * (isRefilled ? RefillFactor : 1)));
        if (isRefilled || RandomUtil.chance(random, OrbChance)) contents.Add(new TreasureSimpleContent());
        return (contents, rarity);
    }

    void show(ItemRarity rarity)
    {
        bool isPrecious = rarity >= ItemRarity.Rare;
        if (isPrecious)
        {
            SceneObjectUtil.setStartColor(VfxOpen, rarity == ItemRarity.Rare ? TreasureBox.RareParticleColor : TreasureBox.LegendaryParticleColor);
            VfxOpen.Play();
        }
        SEManager.Instance?.RequestSE(isPrecious ? SE.preciousChest : SE.chest);
        Object.Get<SpriteRenderer>()!.Sprite = ImageOpen;
        isOpened = hideIcon = true;
    }

    void closeLid()
    {
        Object.Get<SpriteRenderer>()!.Sprite = ImageClose;
        isOpened = hideIcon = false;
    }
}
