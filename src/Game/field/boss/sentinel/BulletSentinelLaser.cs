/*
 * Runs a ground beam through a single state and then kills it. Two clocks work side by side: the
 * sequence times the blow, the sound and the end, while open counts its own timer and sets the
 * width. Both are built on the same constants, so a change to one of these keeps them in step.
 */
namespace app;

public enum SentinelLaserState { Attack }

/// <summary>A beam that lies on the ground: first a thin line, then it opens, burns for a moment, and closes.</summary>
public sealed class BulletSentinelLaser : Bullet
{
    const float GuideFrames = 20, OpenFrames = 10, BurnFrames = 10, CloseFrames = 6, GuideWidth = 0.1f;

    float timer;

    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<SentinelLaserState>();
        createState(SentinelLaserState.Attack)
            .addEveryFrame(open)
            .addAction(createSequence()
                .addWait(GuideFrames + OpenFrames)
                .addWait(BurnFrames)
                .addAction(new ColliderAction(Shape) { isBackground = true }, true)
                .addAction(new ModelSEAction(0, Judarl.Laser), true)
                .addWait(CloseFrames))
            .addFinishedEvent(kill);
    }

    /// <summary>
    /// Rewinds the timer and the width, which the states built in OnCreate don't do; otherwise a
    /// second run would start already closed.
    /// </summary>
    public override void initialize()
    {
        base.initialize();
        timer = 0;
        cachedTransform.LocalScale = new(1, GuideWidth, 1);
    }

    void open()
    {
        timer += deltaTime;
        float opened = (timer - GuideFrames) / OpenFrames, closing = (timer - GuideFrames - OpenFrames - BurnFrames) / CloseFrames;
        // Up to frame 20 the width is 0.1, at 30 it is 1, and it holds until 40. At 43 closing is
        // 3 / 6, so the width is 0.5, and at 46 it is 0, just as the sequence's waits run out.
        float width = closing > 0 ? Math.Max(1 - closing, 0) : float.Lerp(GuideWidth, 1, MathUtil.ease(Math.Clamp(opened, 0, 1), EaseMode.EaseOut));
        cachedTransform.LocalScale = new(1, width, 1);
    }
}
