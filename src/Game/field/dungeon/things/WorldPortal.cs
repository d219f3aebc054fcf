namespace app;

/// <summary>
/// Every place where the hero steps through or uses something that belongs to the place: ways, fountains, fires, altars. Its type decides the look,
/// the mark on the map and, where nobody has set another, what it does.
/// </summary>
public sealed partial class WorldPortal : InteractableBase
{
    const float OpenFrames = 60, Middle = 15;

    Vector4 lightingColour;
    SpriteRenderer? shadow;
    float openTimer, shadowAlpha;
    bool active = true;

    /// <summary>By the numbers of <see cref="PortalLook"/>.</summary>
    public required SpriteAnimation Animation { get; init; }
    public required SceneObject[] Particles { get; init; }

    /// <summary>The light that it throws; it grows out of the black when the portal opens.</summary>
    public required SpriteRenderer Lighting { get; init; }

    /// <summary>Waits for <see cref="show"/>, not for the end of all enemies.</summary>
    public bool IsManualShow { get; init; }

    public PortalType Type { get; set; }
    public Action? interactHandler { get; set; }

    public override float range => 64;

    /// <summary>Its foot or, for a hero behind it, a place a little further back: he touches it there, and is too far away from its foot.</summary>
    public override Vector3 front =>
        position + new Vector3(0, Math.Clamp((GameManager.Instance?.primaryPlayer?.position.Y ?? 0) - position.Y, 0, Middle), 0);
    public override bool isActive => active;

    public override InteractLockType lockType => Type switch
    {
        PortalType.Potion when GameManager.Instance?.primaryPlayer is { isMaxPotion: true } => InteractLockType.PotionFull,
        PortalType.Mine => mineLock,
        _ => InteractLockType.None,
    };

    public override void onInteract() => interactHandler?.Invoke();

    public void setup(PortalType type)
    {
        applyLook(type);
        setType(type);
    }

    public void setType(PortalType type)
    {
        Type = type;
        if (PortalLook.of(type).Marker is not MapMarkerKind.None and var marker) spriteID = marker;
    }

    /// <summary>It opens out of nothing.</summary>
    public void show()
    {
        openTimer = OpenFrames;
        Animation.play(0);
    }

    public void deactivate()
    {
        foreach (var particles in Particles) particles.Get<ParticleSystem>()?.Stop();
        active = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        iconOffset = new(8, 48, 0);
        if (Type == PortalType.Potion) iconType = IconKind.Potion;
        setType(Type);
    }

    protected override void OnStart()
    {
        base.OnStart();
        (lightingColour, shadow) = (Lighting.Color, Object.Find("shadow")?.Get<SpriteRenderer>());
        shadowAlpha = shadow?.Alpha ?? 0;
        begin();
    }

    protected override void OnUpdate()
    {
        if (Type == PortalType.Mine) showRest();
        if (openTimer <= 0) return;
        openTimer -= DeltaTimeController.global;
        float share = Math.Clamp(1 - openTimer / OpenFrames, 0, 1);
        Animation.defaultColor = new(1, 1, 1, share);
        Lighting.Color = Vector4.Lerp(new(0, 0, 0, 1), lightingColour, share);
        shadow?.Alpha = shadowAlpha * share;
        if (openTimer > 0) return;
        active = Particles[0].Active = true;
        Object.Get<SpriteTransparency>()?.Enabled = true;
    }

    void applyLook(PortalType type)
    {
        var look = PortalLook.of(type);
        if (look.Particles >= 0) Particles[look.Particles].Active = true;
        if (look.Animation >= 0) Animation.play(look.Animation);
    }

    void hide()
    {
        setType(PortalType.Hidden);
        active = false;
        shadow?.Alpha = 0;
        Animation.defaultColor = Lighting.Color = default;
        Object.Get<SpriteTransparency>()?.Enabled = false; // it would bring back the picture
    }
}
