namespace app;

/// <summary>How most weapons build their blows and spells.</summary>
public partial class Player
{
    /// <summary>Where shots appear: so high above his feet, and so far ahead.</summary>
    public static readonly Vector3 AttackHeightOffset = new(0, 24, 0);
    public const float AttackDirectionOffset = 16;

    const float EarlyCancel = 16, SlashDistance = 2, CastFrames = 8;

    /// <summary>A spell leaves in its first frame: by then the arm must be up.</summary>
    public const float CastFade = 2;

    /// <summary>A swing: its hit shape comes with the slash, so many frames after the start. Moves are in cells.</summary>
    public ModelState createMeleeState(PlayerStateId id, CollisionData shape, float comboLength, float slashValue, int animation, float delay, float moveCells,
        float moveFrames, int slash = 0, bool flipY = false) => createState(id)
        .addEnterEvent(() => aim(cog - position)) // its shape lies ahead of his middle: aimed from his feet it would pass over who stands beside him
        .addFinishedEvent(gotoWait)
        .addAction(new PlayerWeaponShowAction())
        .addAction(new PlayerComboAction(comboLength) { earlyCancelWindow = EarlyCancel })
        .addAction(new PlayerMoveAction(SceneObjectUtil.toPixel(moveCells), moveFrames))
        .addAction(new AnimationAction(animation, 0) { isBackground = true })
        .addAction(new ActionSequence().addWait(delay)
            .addAction(new SlashAction(Vector4.One, slashValue, slash, SlashDistance) { flipY = flipY })
            .addAction(new SEAction(SE.swing), true)
            .addAction(new ColliderAction(shape), true));

    /// <summary>What the skills of blades and fists have in common.</summary>
    public ModelState createSkillState(PlayerStateId id, float comboLength, bool aimOnEnter = true)
    {
        var state = createState(id)
            .addFinishedEvent(gotoWait)
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(comboLength));
        return aimOnEnter ? state.addEnterEvent(() => aim(AttackHeightOffset)) : state;
    }

    /// <summary>A spell that begins at his hand, or so far ahead of it.</summary>
    public ModelState createMagicState(PlayerStateId id, Template bullet, float comboLength, bool aimOnEnter = true, float distance = 0, Action<Bullet>? onSpawned = null,
        int? animation = null)
    {
        var state = createState(id)
            .addFinishedEvent(gotoWait)
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(comboLength))
            .addAction(new AnimationAction(animation ?? AnimatorHashes.AttackMagic, CastFade) { isBackground = true })
            .addAction(new SEAction(SE.spell))
            .addAction(new ActionSequence().addWait(CastFrames)
                .addAction(new BulletSpawnAction(bullet, onSpawned) { distance = distance, offset = AttackHeightOffset }, true));
        return aimOnEnter ? state.addEnterEvent(() => aim(AttackHeightOffset)) : state;
    }

    public ModelState createMagicStateAhead(PlayerStateId id, Template bullet, float comboLength, Action<Bullet>? onSpawned = null, int? animation = null) =>
        createMagicState(id, bullet, comboLength, distance: AttackDirectionOffset, onSpawned: onSpawned, animation: animation);
}
