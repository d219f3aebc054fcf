/*
 * Moves one bullet forward while its collider and a row of seven crystals widen across its way.
 * The field length drives the width, and height how far all the crystals stand out of the ground.
 * The states only change these two numbers; OnLateUpdate then works out each crystal's place and
 * scale from them.
 */
namespace app.bullet;

public enum IceBeamState { Loop, Erase }

/// <summary>A front of crystals that glides forward and widens to both sides. At its end it sinks into the ground.</summary>
public sealed class BulletIceBeam : Bullet
{
    const float START_LENGTH = 4, MAX_LENGTH = 128, Growth = 1.5f, GlideCells = 3.5f, GlideFrames = 90, StandFrames = 30;
    const int Crystals = 7;
    const float Spacing = MAX_LENGTH / Crystals, RiseWidth = 10, Stagger = 9;

    float length, height;

    /// <summary>As it is at first; it is stretched with the front.</summary>
    public required CollisionData Shape { get; init; }

    protected override float lightShare => Math.Clamp(height, 0, 1);

    protected override void OnCreate()
    {
        // OnLateUpdate finds the crystals again by index 0 to 6, so nothing may come before them
        // in LinkedSprites.
        for (int i = 0; i < Crystals; i++)
            LinkedSprites.Add(new SceneObject("crystal", Object).Add(new SpriteRenderer { Sprite = Assets.Get(ShotSprites.crystals[i * 2 % 3]) }));
        base.OnCreate();
        createStateList<IceBeamState>();
        // Growing from 4 to 128 at 1.5 a frame takes about 83 frames, so the front is at full
        // width before the glide of 90 ends.
        createState(IceBeamState.Loop)
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addAction(createSequence()
                .addAction(new MoveAction(SceneObjectUtil.toPixel(GlideCells), GlideFrames) { easeMode = EaseMode.EaseOut })
                .addWait(StandFrames))
            .addEveryFrame(() => applyLength(Math.Min(length + Growth * deltaTime, MAX_LENGTH)))
            .addFinishedEvent(() => setState(IceBeamState.Erase));
        createState(IceBeamState.Erase)
            .addWait(StandFrames)
            .addEveryFrame(() => height -= deltaTime / StandFrames)
            .addFinishedEvent(kill);
    }

    public override void initialize()
    {
        // Erase leaves height at about 0 and length at its greatest, so both must be set back
        // before the next use.
        base.initialize();
        height = 1;
        applyLength(START_LENGTH);
    }

    void applyLength(float length)
    {
        this.length = length;
        if (cachedCollisionController is { } shapes) shapes.scale = shapes.scale with { Y = length / START_LENGTH };
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        var ahead = VectorMath.unit(moveDirection);
        var across = VectorMath.unit(moveDirection + MathF.PI / 2);
        for (int i = 0; i < Crystals; i++)
        {
            // With length 128 the outermost crystal, at about 54.9, rises to (64 - 54.9) / 10, or
            // 0.91; with length 4 only the middle one shows, at 0.2.
            float place = (i - Crystals / 2) * Spacing, risen = Math.Clamp((length / 2 - MathF.Abs(place)) / RiseWidth, 0, 1) * height;
            var crystal = LinkedSprites[i].Object;
            LinkedSprites[i].Enabled = risen > 0;
            crystal.Position = position + across * place + ahead * (i % 2 * Stagger);
            crystal.SetWorldEuler(GameConstants.facingCamera); // they stand, whichever way it goes
            crystal.LocalScale = new(1, risen, 1);
        }
    }
}
