/*
 * Carries a breakable thing from standing to vanishing. While it stands, each update asks for its
 * Body collider, and the first update has chosen by Type which kind of hit leads to receiveHit. A
 * hit plays the remains, drops the contents and sets breakTimer; from then on OnUpdate only calls
 * fallApart, until the timer runs out and vanish removes the thing. A breakTimer above zero is
 * thus the mark of being broken, and most methods rely on it.
 */
namespace app;

/// <summary>
/// What stands about and breaks at the first blow: grass, trees, boxes. Ore stays. It is filled by the code that places it,
/// before its first frame, and lives only near the camera.
/// </summary>
public class SetModel : GameModel, IActivateTarget
{
    /// <summary>Half of what the camera sees of the surroundings.</summary>
    public const float CameraRangeX = 480, CameraRangeY = 384;

    const float FlightFrames = 30, BoxFrames = 45, Gravity = 0.05f, GemChance = 0.15f;

    readonly List<MaterialId> materials = [];
    float velocityX, velocityY, spinSpeed, spinAngle, breakTimer, standingAlpha;

    public SetModelType Type { get; set; }

    public required CollisionData Body { get; init; }

    /// <summary>What remains of it for a moment.</summary>
    public ParticleSystem? DieEffect { get; init; }

    /// <summary>Turns into what its region makes of cut plants.</summary>
    public bool hasCustomEffect { get; set; }

    public int gem { get; set; }
    public InstantItemKind instantItemID { get; set; }
    public void addMaterial(MaterialId id) => materials.Add(id);

    public bool isHidden => isDisposed;
    /// <summary>
    /// The custom effect removes the thing without ever setting the timer, so isDisposed must be
    /// asked as well.
    /// </summary>
    public bool isBroken => breakTimer > 0 || isDisposed;
    bool isPlant => Type is SetModelType.Grass or SetModelType.Tree;

    /// <summary>
    /// The constants are half extents, and the edge itself counts as outside: 479 away in X is
    /// still in, 480 is out.
    /// </summary>
    public static bool isOutOfCamera(Vector3 centre, Vector3 position) =>
        MathF.Abs(position.X - centre.X) >= CameraRangeX || MathF.Abs(position.Y - centre.Y) >= CameraRangeY;

    public override void initialize()
    {
        // Type falls back to Grass and the contents are emptied, so whoever places the thing must
        // fill them after this call, and Type before the first update, which reads it.
        base.initialize();
        (hasCustomEffect, breakTimer, instantItemID, Type, gem) = (false, 0, InstantItemKind.None, SetModelType.Grass, 0);
        materials.Clear();
        Object.Find("shadow")?.Active = true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        EnemyManager.Instance?.register(this);
    }

    protected override void OnDestroy()
    {
        EnemyManager.Instance?.unregister(this);
        base.OnDestroy();
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        if (cachedCollisionController is { } hits)
        {
            // Blades pass through grass and boxes; a tree stops them.
            hits.onDamageNotify = Type is SetModelType.Grass or SetModelType.Woodbox ? receiveHit : null;
            // Any type not named in these two lines gets null twice, so no hit reaches receiveHit;
            // that is how ore stays.
            hits.onDamageHit = Type == SetModelType.Tree ? receiveHit : null;
        }
        // A random phase over a full turn, about 6.28, and a random cycle keep neighbouring plants
        // from swaying in step.
        if (isPlant && cachedSprite != null) (cachedSprite.SwayOffset, cachedSprite.SwayCycle) = (random(0, 6.28f), random(1, 1.5f));
    }

    protected override void OnUpdate()
    {
        // Returns before the collider is requested, so a broken thing no longer offers a body to
        // hit.
        if (breakTimer > 0)
        {
            fallApart();
            return;
        }
        requestCollider(Body);
        base.OnUpdate();
    }

    void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        // A second hit during the break would otherwise drop the contents again.
        if (breakTimer > 0) return;
        if (hasCustomEffect)
        {
            // This way ends here: no sound, no remains and no contents.
            GameManager.Instance?.requestCustomEffect(cog);
            vanish();
            return;
        }
        SEManager.Instance?.RequestSE(Type switch { SetModelType.Grass => SE.cut, SetModelType.Tree => SE.rustle, _ => SE.boxBreaks });
        DieEffect?.Play();
        // A box disappears at once, yet its object stays for BoxFrames, because the remains play
        // on a child of it.
        if (isPlant) flyOff();
        else (cachedSprite!.Enabled, breakTimer) = (false, BoxFrames);
        leaveShadow();
        dropContents();
    }

    /// <summary>That of a plant stays on the ground and fades with it.</summary>
    void leaveShadow()
    {
        if (Object.Find("shadow") is not { } shadow) return;
        if (isPlant)
        {
            // Taken out of the plant, or it would fly along and go when the plant does. It
            // therefore has to destroy itself once faded.
            shadow.SetParent(Object.Parent);
            shadow.Get<SpriteRenderer>()!.TweenAlpha(0, FlightFrames).OnComplete(shadow.Destroy);
        }
        else shadow.Active = false;
    }

    void flyOff()
    {
        (breakTimer, velocityY, velocityX) = (FlightFrames, random(2, 3), random(-0.5f, 0.5f));
        // Spins against the sign of the sideways speed. At 2 to 3 degrees a frame it turns 60 to
        // 90 degrees in the 30 frames of flight.
        spinSpeed = velocityX > 0 ? random(-3, -2) : random(2, 3);
        standingAlpha = cachedSprite!.Alpha; // a tree that he stands behind stays see-through
        // This and the swaying are stopped so that they do not work against the alpha and rotation
        // that fallApart sets.
        if (Object.Get<SpriteTransparency>() is { } fading) fading.Enabled = false;
        if (Object.Get<RotateAnimation>() is { } swaying) swaying.Enabled = false;
    }

    void dropContents()
    {
        if (GameManager.Instance is not { } game) return;
        if (gem > 0) game.requestGem(position, gem);
        // A dying player gets healing in place of the item, but only where there was an item. The
        // chance of a gem hangs on the missing item alone, so a thing with gem 3 and no item may
        // give one more.
        if (instantItemID != InstantItemKind.None)
            game.requestCommonDrop(position)?.setInstantItem(game.primaryPlayer is { isDying: true } ? InstantItemKind.HealHP : instantItemID);
        else if (RandomUtil.chance(RandomUtil.shared, GemChance)) game.requestGem(position, 1);
        foreach (var material in materials) new TreasureMaterialContent(material).spawn(position, false);
    }

    void fallApart()
    {
        float frames = deltaTime;
        // Counted down first, so the fading below only sees values above zero.
        breakTimer -= frames;
        if (breakTimer <= 0) vanish();
        else if (isPlant)
        {
            setAlpha(breakTimer / FlightFrames);
            // Fades from the alpha it had when struck: a tree at 0.5 is at 0.25 when 15 of 30
            // frames are left.
            cachedSprite!.Alpha = alpha * standingAlpha;
            // Gravity takes about 1.5 off a starting speed of 2 to 3 over the flight, so the plant
            // slows but still rises at the end.
            velocityY -= Gravity * frames;
            move(velocityX * frames, velocityY * frames);
            spinAngle += spinSpeed * frames;
            Object.LocalEuler = new(GameConstants.viewTiltDegrees, 0, spinAngle);
        }
    }

    void vanish()
    {
        // Destroys the object only if dispose reports false; otherwise it is left as dispose
        // leaves it.
        if (!dispose()) Object.Destroy();
    }

    static float random(float from, float to) => RandomUtil.range(RandomUtil.shared, from, to);
}
