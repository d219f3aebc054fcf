namespace app;

/// <summary>The base of actions that move or steer a bullet. Headings are the bullet's moveDirection.</summary>
public abstract class BulletAction : ModelAction
{
    protected Bullet bullet => (Bullet)model;
}
