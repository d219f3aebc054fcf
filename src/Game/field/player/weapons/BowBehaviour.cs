/*
 * Builds a state for running with the bow drawn and six for letting go: single arrow, fan and
 * volley, each plain and "just". While he runs, a gleam on the arrow flashes when the owner
 * reports the best moment. The shooting states aim on entering, wait 8 frames and spawn arrows
 * through shoot, whose callback gives each arrow the picture of the bow in hand. Speed, wake and
 * damage come from the static methods that build the arrows.
 */
namespace app;

/// <summary>
/// Stillness above the hip. He runs on while he draws; one arrow, a fan of five or a volley leaves when he lets go, and best just before the bow
/// is fully drawn.
/// </summary>
public sealed class BowBehaviour : WeaponBehaviour
{
    /// <summary>
    /// Fan is 22.5 degrees, so the fan of five reaches from -45 to 45 degrees and the volley stays
    /// within 22.5 to either side.
    /// </summary>
    const float ShotFrames = 32, VolleyFrames = 50, Fan = MathF.PI / 8;
    const int WakeFrame = 4; // it is as long as the way until then, or it would stick out of his back
    static readonly float[] one = [0], fan = [-2 * Fan, -Fan, 0, Fan, 2 * Fan], volley = [-Fan, Fan, Fan / 2, -Fan / 2];

    /// <summary>
    /// The other two copy head, so it has to stand first; what they don't name, such as the shape,
    /// they share with it.
    /// </summary>
    static readonly CollisionData
        head = HeroShots.shape("arrow", 5, 1.7f) with { Knockback = 0.3f },
        justHead = head with { Name = "just arrow", BaseDamage = 2.8f, DurabilityDamage = 80, Knockback = 0.8f, HitStop = 7 },
        volleyHead = head with { Name = "volley arrow", BaseDamage = 1.8f, MPAddRate = 0 };

    /// <summary>
    /// Null if his body has no arrow sprite; then he draws without a flash.
    /// </summary>
    readonly ParticleSystem? gleam;

    public BowBehaviour(Player owner) : base(owner)
    {
        gleam = attachGleam();
        owner.createState(PlayerStateId.RunBow)
            .addUpdateEvent(owner.runUpdate)
            .addEveryFrame(flashAtBestMoment)
            .addAction(new PlayerWeaponShowAction())
            .addAction(new BowDrawAction())
            .addEmpty();

        createBowState(PlayerStateId.Attack_Bow, arrow, SE.arrow, one);
        createBowState(PlayerStateId.Attack_Bow_Just, justArrow, SE.strongArrow, one);
        createBowState(PlayerStateId.Skill_Bow, arrow, SE.arrow, fan);
        createBowState(PlayerStateId.Skill_Bow_Just, justArrow, SE.strongArrow, fan);
        createVolleyState(PlayerStateId.Skill2_Bow, SE.arrow, volley, 10);
        // Twice the arrows at half the pause: 8 + 4 * 10 and 8 + 8 * 5 both make 48 frames, just
        // within the 50 of VolleyFrames. More arrows or longer pauses need a larger VolleyFrames.
        createVolleyState(PlayerStateId.Skill2_Bow_Just, SE.strongArrow, [.. volley, .. volley], 5);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_Bow;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Bow;

    /// <summary>Its clip starts without a fade: the bow hangs on the arm that lets go of the string, and a fade would whirl it round him.</summary>
    void createBowState(PlayerStateId id, Template kind, SoundId sound, float[] angles)
    {
        // One wait stands before the sound and all the arrows, with none between them, so a fan
        // leaves in a single moment.
        var shot = new ActionSequence().addWait(8).addAction(new SEAction(sound), true);
        foreach (float angle in angles) shot.addAction(shoot(kind, angle), true);
        // He aims from the same offset at which the arrows appear, or they would fly beside the
        // line he aimed along.
        owner.createState(id)
            .addEnterEvent(() => owner.aim(Player.WeaponOriginOffset))
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(ShotFrames, false))
            .addAction(new AnimationAction(AnimatorHashes.AttackBow, 0) { isBackground = true })
            .addAction(shot)
            .addFinishedEvent(owner.endShot);
    }

    void createVolleyState(PlayerStateId id, SoundId sound, float[] angles, float pause)
    {
        var shots = new ActionSequence().addWait(8);
        // Each arrow brings its own sound, a fresh start of the clip and a pause, in the order of
        // the angles.
        foreach (float angle in angles)
            shots.addAction(new SEAction(sound))
                .addAction(shoot(volleyArrow, angle), true)
                .addAction(new AnimationAction(AnimatorHashes.AttackBow, 0) { isBackground = true })
                .addWait(pause, true);
        owner.createState(id)
            .addEnterEvent(() =>
            {
                owner.aim(Player.WeaponOriginOffset);
                // Comes after aim, so that it reads the direction he has once he has aimed.
                owner.flipScale(owner.getDirection2() == Direction2.Left); // his clip would turn him only after the first arrow
            })
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(VolleyFrames))
            .addAction(shots)
            .addFinishedEvent(owner.endShot);
    }

    /// <summary>
    /// The angle is added to the direction of the shot: 0 flies straight, the rest spread around
    /// it.
    /// </summary>
    BulletSpawnAction shoot(Template kind, float angle) => new(kind, setArrowSprite) { angleOffset = angle, offset = Player.WeaponOriginOffset };

    /// <summary>Every bow has arrows of its own.</summary>
    void setArrowSprite(Bullet bullet)
    {
        bullet.requestEffect(0, keepTransform: true);
        // Chosen at the shot, since the template doesn't know the weapon. Without a weapon or a
        // sprite the arrow keeps the picture it was built with.
        if (owner.currentWeapon is { } bow && bullet.cachedSprite is { } picture) picture.Sprite = ResourceLoader.getArrowSprite(bow.variant);
    }

    /// <summary>
    /// A child of the arrow sprite, so it goes along with the arrow as he draws; it plays only when
    /// told to.
    /// </summary>
    ParticleSystem? attachGleam() => owner.BodySprites.Find(part => part.Object.Name == nameof(BodySpriteSlot.Arrow)) is not { } arrow ? null :
        new SceneObject("gleam", arrow.Object) { LocalPosition = new(10, 0, 0) }.Add(new ParticleSystem
        {
            Settings = PooledTemplates.once(EffectSprites.gleam) with { StaysBehind = false }, StartsByItself = false, Layer = SortingLayer.Effect,
        });

    void flashAtBestMoment()
    {
        // The best moment may last several frames; a gleam that is still alive isn't started
        // again.
        if (owner.isBestShot && gleam is { IsAlive: false } light) light.Play();
    }

    static SceneObject arrow() => build(head, 0.28f, ShotSprites.wake);
    static SceneObject justArrow() => build(justHead, 0.4f, ShotSprites.justWake);
    static SceneObject volleyArrow() => build(volleyHead, 0.34f, ShotSprites.wake);

    static SceneObject build(CollisionData head, float speed, ClipId wake)
    {
        var trail = PooledTemplates.once(wake);
        const StraightBulletFlags flags = StraightBulletFlags.Const | StraightBulletFlags.Reflectable;
        // The wake loops with a duration equal to its longest life and one particle a round, so
        // the next comes as the last one ends.
        var arrow = Shots.build(new BulletStraight { Shape = head, Resource = new() { Distance = 9, Speed = speed, Flags = flags } }, HeroSprites.arrows[0],
            trail with { Loops = true, Duration = trail.Life.High, StaysBehind = false, Bursts = [(WakeFrame, 1)] });
        // Moves the first child, the wake, 9 behind the middle of the arrow. It counts on
        // Shots.build having made that child from the trail.
        arrow.Children[0].LocalPosition = new(-9, 0, 0);
        return arrow;
    }
}
