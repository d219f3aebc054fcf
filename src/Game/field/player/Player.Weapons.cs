namespace app;

/// <summary>Which weapon does what, and the hands' gauges.</summary>
public partial class Player
{
    /// <summary>By <see cref="WeaponKind"/>.</summary>
    static readonly Func<Player, WeaponBehaviour>[] behaviours =
    [
        hero => new BareHandsBehaviour(hero),
        hero => new SwordBehaviour(hero),
        hero => new AxeBehaviour(hero),
        hero => new BowBehaviour(hero),
        hero => new FistBehaviour(hero),
        hero => new FireRodBehaviour(hero),
        hero => new IceRodBehaviour(hero),
        hero => new ThunderRodBehaviour(hero),
        hero => new LightRodBehaviour(hero),
        hero => new DarkRodBehaviour(hero),
        hero => new BombBehaviour(hero),
        hero => new FlailBehaviour(hero),
    ];

    WeaponBehaviour[] weaponBehaviours = [];

    /// <summary>The attacks that the weapons of his hands have left.</summary>
    public WeaponCooldown cooldownA { get; } = new();
    public WeaponCooldown cooldownB { get; } = new();

    public WeaponBehaviour behaviourOf(ItemData? weapon) => weaponBehaviours[weapon?.kind ?? 0];
    WeaponBehaviour currentBehaviour => behaviourOf(currentWeapon);

    /// <summary>That of the weapon in use, if it must gather between attacks.</summary>
    public WeaponCooldown? currentCooldown => currentWeapon == null || !needsCharge(currentWeapon) ? null
        : currentWeapon == weaponA ? cooldownA : currentWeapon == weaponB ? cooldownB : null;

    /// <summary>How far the empty weapon in a hand has gathered for its next attack; none if it can attack now.</summary>
    public float? gathering(bool handA)
    {
        var charges = handA ? cooldownA : cooldownB;
        return charges.isEmpty() && needsCharge(handA ? weaponA : weaponB) ? charges.rate() : null;
    }

    /// <summary>A wizard's magic knows no limit in his ultimate skill.</summary>
    bool needsCharge(ItemData? weapon) =>
        behaviourOf(weapon).hasCooldown() && !(isUlt && isClass(PlayerClass.Wizard) && weapon?.isWeaponType(DamageType.Magic) == true);

    readonly List<SubObjectInstance> subObjectInstances = [];

    /// <summary>What a weapon shows beside him: one that was put out of sight, where it was, or a new one there.</summary>
    public SceneObject requestSubObject(Template template, Vector3 localPosition)
    {
        foreach (var kept in subObjectInstances) if (kept.reactivate(template)) return kept.instance!;
        var made = Object.World.Spawn(template, parent: Object);
        made.LocalPosition = localPosition;
        if (subObjectInstances.Find(static kept => kept.isDestroyed()) is not { } free) subObjectInstances.Add(free = new());
        free.set(made, template);
        return made;
    }

    void updateSubObjects()
    {
        foreach (var kept in subObjectInstances) kept.update(deltaTime);
    }

    void createWeaponBehaviours() => weaponBehaviours = Array.ConvertAll(behaviours, make => make(this));
}
