namespace app;

/// <summary>
/// The base of everything that is shot, thrown or left behind to hit. A shooter names it by its template, and its pool uses it again and again:
/// <list type="bullet">
/// <item>Build the states in <see cref="Component.OnCreate"/>, after the base, the one in which it disappears with <see cref="createEraseState"/>.</item>
/// <item>Each life begins in <see cref="defaultStateID"/>, on its first update, and ends with <see cref="erase"/> or <see cref="kill"/>.</item>
/// <item>Whatever a kind changes in flight it resets in <see cref="initialize"/>: every life is like the first.</item>
/// </list>
/// </summary>
public abstract partial class Bullet : GameModel
{
    bool overwritten;
    SpriteAnimation? cachedAnimation;
    Lamp? light;

    /// <summary>How far its picture leans back, in degrees; 0 for what lies flat.</summary>
    public float defaultRotationX { get; set; } = GameConstants.viewTiltDegrees;

    /// <summary>The angle at which it is drawn; it may fly another way.</summary>
    public float rotationZ
    {
        get;
        set
        {
            field = value;
            Object.SetWorldEuler(new(defaultRotationX, 0, MathUtil.toDegrees(value)));
        }
    }

    protected int defaultStateID { get; set; }

    /// <summary>Where this life began.</summary>
    public Vector3 startPosition { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        (cachedAnimation, light) = (Object.Get<SpriteAnimation>(), Object.Get<Lamp>());
        foreach (var executer in Executor) executer.bind(Object);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (cachedCollisionController == null) return;
        cachedCollisionController.onAttackHit += onAttackHit;
        cachedCollisionController.onDamageHit += receiveHit;
    }

    public override void initialize()
    {
        base.initialize();
        attackWork.reset();
        position = default;
        rotationZ = 0;
        Object.LocalScale = Vector3.One;
        (targetModel, attackRange) = (null, 1);
        (status, penetrateCount, ricochetCount) = (BulletStatus.None, 0, 0);
    }

    /// <summary>Its picture has neither been hidden nor faded or shrunk to nothing.</summary>
    public bool isSeen => cachedSprite is { Enabled: true } && alpha > 0 && Object.LocalScale is { X: not 0, Y: not 0 };

    /// <summary>The share of its light that it gives: it grows, shrinks and fades with it.</summary>
    protected virtual float lightShare => Erase == EraseMode.Fadeout ? alpha
        : MathF.Min(1, MathF.Min(MathF.Abs(Object.LocalScale.X), MathF.Abs(Object.LocalScale.Y)));

    public void setupBullet(Vector3 position, float angle, int level, GameModel owner)
    {
        (this.owner, this.level) = (owner, level);
        warp(position);
        if (cachedCollisionController != null) cachedCollisionController.Owner = owner;
        rotationZ = moveDirection = angle;
        cachedAnimation?.play();
        if (isFirstUpdate) show(false); // its kind may still have to place and size it
    }

    public void setAttack(AttackWork attack) => attackWork.copyFrom(attack);

    /// <summary>Its shooter's, as it was then.</summary>
    public override AttackWork getAttack() => attackWork;

    /// <summary>Lets a shooter add to the states of a fresh bullet. They stay with it for all its lives, so this happens only once to each.</summary>
    public void overwrite(Action<Bullet> callback)
    {
        if (overwritten) return;
        overwritten = true;
        callback(this);
    }

    /// <summary>For what is thrown high or flies low: one sees where it is above the ground.</summary>
    protected void castShadow(bool follows = false)
    {
        if (GameManager.Instance?.requestShadow() is not { } taken) return;
        taken.setParent(this);
        taken.trace = follows;
        taken.setDrawPriority(1); // above the mark at which it is thrown
        shadow = taken;
    }

    /// <summary>
    /// What the hero or a trap shoots away from the viewer rises behind them, and not across his face or out of its back, for as long as it is near.
    /// </summary>
    protected void riseBehind(bool isNear)
    {
        const float upwards = 0.5f;
        if (owner is not (Player or Trap)) return;
        var layer = isNear && MathF.Sin(moveDirection) > upwards && !isPastEnemy(owner.position.Y) ? SortingLayer.Character : SortingLayer.Effect;
        cachedSprite?.Layer = layer;
        foreach (var part in LinkedSprites) part.Layer = layer;
        for (int i = 0; i < ParticleObject.Count; i++) ParticleObject[i].Layer = layer;
    }

    /// <summary>Whoever stands right before the hero would hide what hits him.</summary>
    bool isPastEnemy(float from)
    {
        const float width = 48;
        if (EnemyManager.Instance is not { } enemies) return false;
        foreach (var enemy in enemies.enemyWorks)
            if (enemy.Exists() && enemy.position.Y > from && enemy.position.Y < position.Y && MathF.Abs(enemy.position.X - position.X) < width) return true;
        return false;
    }

    /// <summary>An animation gives its own colour to each of its pictures.</summary>
    protected override void colorPicture(Vector4 color)
    {
        if (cachedAnimation == null) base.colorPicture(color);
        else cachedAnimation.defaultColor = color;
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        show();
        startPosition = oldPosition = position;
        for (int i = 0; i < ParticleObject.Count; i++) ParticleObject[i].StartSize = attackRange; // a burst is seen as wide as it hits
        setState(defaultStateID, true);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        float rate = DeltaTimeController.getPlayRate(timeChannel); // a flame burns as long as it hurts
        for (int i = 0; i < ParticleObject.Count; i++) ParticleObject[i].SimulationSpeed = rate;
        if (checkWallHit && !isDisposed) updateWallHit();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        oldPosition = position;
        if (light != null) (light.Enabled, light.Alpha) = (isSeen, lightShare);
        shadow?.hide(!isSeen);
    }

    public void applyWind()
    {
        if (GameManager.Instance is { } game) position += game.windVector * deltaTime;
    }
}
