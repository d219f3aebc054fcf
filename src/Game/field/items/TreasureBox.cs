namespace app;

/// <summary>
/// The chest of floors and arenas. Its maker sets level, rarity and seed before its first frame; a hidden one rolls its own and comes when the fight is
/// won.
/// </summary>
public sealed partial class TreasureBox : InteractableBase
{
    const float ShowFrames = 60;
    static readonly Vector4 cursedColor = new(0.25f, 0.25f, 0.25f, 1);

    Action? curseAction;
    TreasureLockState lockState = TreasureLockState.None;
    bool isUsable = true;
    float shadowAlpha;

    /// <summary>Bursts out of the lid.</summary>
    public required ParticleSystem Light { get; init; }

    /// <summary>Glows while it is closed.</summary>
    public required ParticleSystem Particle { get; init; }
    public required ParticleSystem Curse { get; init; }

    /// <summary>Tells the rarity of a cursed one.</summary>
    public required SpriteRenderer Lighting { get; init; }
    public required SpriteRenderer Shadow { get; init; }

    public TreasureBoxKind Sub { get; init; }
    public bool IsHidden { get; init; }

    /// <summary>A hidden one waits for <see cref="show"/>, not for the end of all enemies.</summary>
    public bool IsManualShow { get; init; }

    public int level { get; set; } = 1;
    public int treasureSeed { get; set; }
    public ItemRarity rarity { get; set; }
    public bool isCursed { get; private set; }

    public override float range => 64;
    public override bool isActive => isUsable && GameManager.Instance is not { isBattle: true };

    public override InteractLockType lockType => lockState == TreasureLockState.Locked ? InteractLockType.Locked
        : GameData.current.inventory.isBagFull && GameManager.Instance is not { isGemMine: true } ? InteractLockType.InventoryFull
        : InteractLockType.None;

    SpriteRenderer spriteRenderer => field ??= Object.Get<SpriteRenderer>()!;

    /// <summary>Opens only after a fight: the action asks for it.</summary>
    public void setCursed(Action action) => (curseAction, lockState, isCursed) = (action, TreasureLockState.Cursed, true);

    /// <summary>The player has declined the fight: he is asked again when he uses the chest.</summary>
    public void recurse() => lockState = TreasureLockState.Cursed;

    /// <summary>The fight is won.</summary>
    public void unlock()
    {
        lockState = TreasureLockState.Unlocked;
        Curse.Stop();
        Particle.Object.Active = true;
        spriteRenderer.Color = Vector4.One;
    }

    public void show()
    {
        if (isUsable) return;
        spriteRenderer.TweenAlpha(1, ShowFrames).OnComplete(() => isUsable = true);
        Particle.Object.Active = Light.Object.Active = true;
    }

    void hide()
    {
        spriteRenderer.Color = ColorResource.nullwhite;
        isUsable = Particle.Object.Active = Light.Object.Active = false;
    }

    public override void onInteract()
    {
        if (lockState == TreasureLockState.Cursed)
        {
            lockState = TreasureLockState.Locked;
            curseAction!();
        }
        else if (lockState != TreasureLockState.Locked) open();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteID = MapMarkerKind.TreasureBox;
        shadowAlpha = Shadow.Alpha;
    }

    protected override void OnStart()
    {
        if (IsHidden) rollHidden();
        fill();
        applyRarityLook();
        spriteRenderer.Sprite = Assets.Get(ThingSprites.chests[(int)rarity]);
        iconOffset = StandingThings.markOf(Object);
        base.OnStart();
        if (!IsHidden && !SystemManager.current.isTutorial) return;
        hide();
        if (!IsManualShow && !SystemManager.current.isTutorial) afterVictory(show);
    }

    /// <summary>Its shadow and its light come and go with it.</summary>
    protected override void OnLateUpdate() => (Shadow.Alpha, Lighting.Alpha) = (shadowAlpha * spriteRenderer.Alpha, spriteRenderer.Alpha);
}
