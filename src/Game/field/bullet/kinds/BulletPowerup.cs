namespace app.bullet;

public enum PowerupState { Loop }

/// <summary>A yellow light on the ground that shows that somebody has grown stronger. What he gains is his own affair.</summary>
public sealed class BulletPowerup : Bullet
{
    const float Scale = 3;
    static readonly Vector4 yellow = new(1, 1, 0, 0.5f);

    /// <summary>In frames.</summary>
    public float Duration { get; init; } = 120;

    protected override void OnCreate()
    {
        base.OnCreate();
        defaultRotationX = 0;
        createStateList<PowerupState>();
        createState(PowerupState.Loop).addWait(Duration).addFinishedEvent(kill);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        rotationZ = 0;
        Object.LocalScale = new(Scale);
        colorPicture(yellow);
    }
}
