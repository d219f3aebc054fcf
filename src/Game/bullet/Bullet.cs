namespace app;

/// <summary>
/// The base of everything that is shot, thrown or left behind to hit. Its kinds build their states and begin in <see cref="defaultStateID"/>.
/// </summary>
public abstract class Bullet : GameModel
{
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

    public void setupBullet(Vector3 position, float angle, int level, GameModel owner)
    {
        (this.owner, this.level) = (owner, level);
        warp(position);
        if (cachedCollisionController != null) cachedCollisionController.Owner = owner;
        rotationZ = moveDirection = angle;
    }

    public void setAttack(AttackWork attack) => attackWork.copyFrom(attack);

    /// <summary>Its shooter's, as it was then.</summary>
    public override AttackWork getAttack() => attackWork;

    public override void initialize()
    {
        base.initialize();
        cachedCollisionController?.clearWorks();
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        setState(defaultStateID);
    }

    public virtual void kill()
    {
        if (!dispose()) Object.Destroy();
    }
}
