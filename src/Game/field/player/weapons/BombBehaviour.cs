/*
 * Builds four states on the owner: a short throw, a great one, and an aimed throw split into
 * aiming and launching. Aiming starts with startAim, which sets the offset, the button and the
 * mark; updateAim then moves them each frame until the button is let go, and the launch state
 * turns the offset into a target. The offset is kept relative to him, while the mark hangs in the
 * world. The static methods at the end build the bombs, which differ in burst, size and number of
 * explosions.
 */
namespace app;

/// <summary>He balances it: a short throw before his feet, one to wherever he aims, and one that is far too large.</summary>
public sealed class BombBehaviour : WeaponBehaviour
{
    /// <summary>
    /// Head is both the height of the hand and the StartHeight of the bombs, so that they leave
    /// from where he holds them.
    /// </summary>
    const float ThrowFrame = 15, AimSpeed = 3, AimReach = 5 * SceneObjectUtil.CellSize, ShortThrow = 60, LongThrow = 96, Head = 44, GreatSize = 2;
    static readonly Vector3 hand = new(26, Head, 0);

    /// <summary>
    /// Each burst copies the one above it, so their order counts: static fields are filled from top
    /// to bottom. The great one thus keeps the 120 DurabilityDamage and the MPAddRate of 0 from the
    /// aimed one, and the HitStop of 6 from the plain one.
    /// </summary>
    static readonly CollisionData
        burst = HeroShots.shape("bomb", 44, 4) with { Attr = CollisionAttr.Explosion, Effect = HitEffectKind.Blow, Knockback = 1, HitStop = 6 },
        aimedBurst = burst with { Name = "aimed bomb", Shapes = [new(default, default, 72, true)], BaseDamage = 5, DurabilityDamage = 120, MPAddRate = 0 },
        greatBurst = aimedBurst with { Name = "great bomb", Shapes = [new(default, default, 96, true)], BaseDamage = 6.5f, Knockback = 2 };

    SceneObject? marker;
    bool aimWithSkillA;
    Vector3 aimOffset;

    public BombBehaviour(Player owner) : base(owner)
    {
        cooldownCount = 3;
        createThrow(PlayerStateId.Attack_Bomb, 38, AnimatorHashes.AttackBomb, 1, new(bomb, ahead(ShortThrow)) { offset = hand });
        // The two callbacks run in turn on the same bomb: first it gets its target, then its size.
        createThrow(PlayerStateId.Skill2_Bomb, 32, AnimatorHashes.AttackBombEx, GreatSize,
            new(greatBomb, ahead(LongThrow) + (bomb => bomb.Object.LocalScale *= GreatSize)) { offset = hand });

        // An NPC, or a game without input, passes the wait at once and throws at the offset that
        // startAim chose. For a player it lasts while the button is held.
        owner.createState(PlayerStateId.Skill_Bomb)
            .addEnterEvent(startAim)
            .addEveryFrame(updateAim)
            .addAction(new PlayerWeaponShowAction())
            .addAction(new AnimationAction(AnimatorHashes.WaitBomb) { isBackground = true })
            .addWaitUntil(() => owner.isNPC || AppInput.Instance is not { } input || !(aimWithSkillA ? input.isSkillAOn : input.isSkillBOn))
            .addExitEvent(() => marker!.Active = false)
            .addFinishedEvent(() => owner.setState(PlayerStateId.Skill_Bomb_Launch));
        // The target is worked out on entering, from where he stands now, and the bomb leaves 15
        // frames later. Leaving the aim hid the mark, so it is shown again here until the throw is
        // over.
        createThrow(PlayerStateId.Skill_Bomb_Launch, 32, AnimatorHashes.AttackBomb, 1, new(aimedBomb, bullet => bullet.rotationZ = 0) { offset = hand })
            .addEnterEvent(() => (owner.targetPosition, marker!.Active) = (owner.cog + aimOffset, true))
            .addExitEvent(() => marker!.Active = false);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_Bomb;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Bomb;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_Bomb;

    /// <summary>
    /// Gives back the state so that a caller can add to it, as the launch does with its enter and
    /// exit events.
    /// </summary>
    ModelState createThrow(PlayerStateId id, float length, int animation, float size, PlayerBulletSpawnAction bomb) => owner.createState(id)
        .addAction(new PlayerComboAction(length, false))
        .addAction(new AnimationAction(animation) { isBackground = true })
        .addAction(new PlayerWeaponShowAction(ThrowFrame + PlayerWeaponShowAction.UntilSeen) { scale = size })
        .addAction(new ActionSequence().addWait(ThrowFrame).addAction(bomb).addAction(new SEAction(SE.swing), true))
        .addFinishedEvent(owner.gotoWait);

    /// <summary>What is thrown without aiming lands before him.</summary>
    Action<Bullet> ahead(float distance) => bomb =>
    {
        // Runs when the bomb appears, not when the state is built, so it takes his place and
        // direction at the moment of the throw.
        bomb.rotationZ = 0;
        bomb.targetPosition = owner.position + VectorMath.unit(owner.moveDirection) * distance;
    };

    void startAim()
    {
        // An NPC aims straight at its target; a player begins with the mark on himself.
        aimOffset = owner is { isNPC: true, targetModel: not null } ? owner.targetCOG - owner.cog : default;
        // Remembered so that the wait watches the button of the slot this weapon is in.
        aimWithSkillA = owner.currentWeapon == owner.skillWeaponA;
        marker = owner.requestSubObject(buildAimMark, default);
        float width = WarningMarkerAction.widthOf(aimedBurst) * owner.attackRange; // as wide as the mark that the thrown one has there
        // The wanted width over the picture's own: 144 from a picture 96 wide would give a scale
        // of 1.5.
        marker.LocalScale = new(width / marker.Get<SpriteRenderer>()!.Sprite!.Width);
        marker.SetParent(owner.Object.Parent); // it doesn't go with him
        placeMarker();
    }

    void updateAim()
    {
        if (owner.isMoveInput)
        {
            owner.moveDirection = owner.inputDirection;
            // The unit vector makes the mark equally fast in every direction, and deltaTime ties
            // its way to his own time.
            aimOffset += VectorMath.unit(owner.moveDirection) * (AimSpeed * owner.deltaTime);
        }
        owner.flipScale(owner.getDirection2() == Direction2.Left);
        placeMarker();
    }

    void placeMarker()
    {
        float length = aimOffset.Length();
        // The shortened offset is written back, so nothing piles up beyond the edge and the launch
        // aims where the mark lies. Twice the reach is halved; an offset of zero never gets to the
        // division.
        if (length > AimReach) aimOffset *= AimReach / length;
        marker!.Position = owner.cog + aimOffset;
    }

    static SceneObject buildAimMark()
    {
        var mark = new SceneObject("aim");
        mark.Add(new SpriteRenderer { Sprite = Assets.Get(EffectSprites.warnings[3]), Layer = SortingLayer.Shadow });
        return mark;
    }

    static SceneObject bomb() => HeroShots.thrown(new BulletBomb { Blast = burst, Height = 24, FlightFrames = 20, StartHeight = Head }, explosion).strikeFloor();
    static SceneObject aimedBomb() => HeroShots.thrown(new BulletBomb { Blast = aimedBurst, StartHeight = Head }, explosions(aimedBurst, 5)).strikeFloor();
    /// <summary>
    /// Nine explosions split into 4 at once and 5 at frame 4. Their radius is 96 * 0.5 / 2 = 24,
    /// which the doubled size of the bomb brings back to 48.
    /// </summary>
    static SceneObject greatBomb() => HeroShots.thrown(new BulletBomb { Blast = greatBurst, StartHeight = Head }, explosions(greatBurst, 9, GreatSize)).strikeFloor();

    static readonly ParticleSettings explosion = PooledTemplates.once(EffectSprites.explosion);

    /// <summary>One explosion is as large as a plain bomb's burst; a larger one is many. The size of their bomb spreads them, too.</summary>
    static ParticleSettings explosions(CollisionData burst, int count, float size = 1) => explosion with
    {
        Bursts = [(0, count / 2), (4, count - count / 2)],
        Duration = 5,
        Most = count,
        Radius = burst.Shapes[0].radius * 0.5f / size,
    };
}
