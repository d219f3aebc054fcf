/*
 * Carries a whirlwind through three states, each of which hands over to the next when it finishes.
 * It grows while it travels, pulls and strikes while it stands, then shrinks and is killed. The
 * size goes through resize in every state, which keeps currentScale for the next step.
 */
namespace app.bullet;

public enum CycloneState { Start, Loop, End }

/// <summary>A whirlwind that grows on its way, stands, and draws in whatever is light.</summary>
public sealed class BulletCyclone : Bullet
{
    /// <summary>So far it goes before it stands.</summary>
    public const float Way = 2 * SceneObjectUtil.CellSize;

    const float StandFrames = 90, EndFrames = 60, Smallest = 0.25f, Growth = 0.01f, Shrinking = 0.04f;
    float currentScale;

    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<CycloneState>();
        createState(CycloneState.Start)
            .addAction(new ParticleAction(0))
            .addAction(new BulletDistanceMoveAction(Way, 1))
            .addEveryFrame(grow)
            .addFinishedEvent(() => setState(CycloneState.Loop));
        // Growth goes on here, as the flight may end before full size is reached.
        createState(CycloneState.Loop)
            .addAction(new CyclonePullAction())
            .addAction(new StageDarkAction())
            .addWait(StandFrames)
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addUpdateEvent(grow)
            .addFinishedEvent(() => setState(CycloneState.End))
            .addExitEvent(() => stopEffect(0));
        createState(CycloneState.End)
            .addWait(EndFrames)
            .addEveryFrame(shrink)
            .addFinishedEvent(kill);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        resize(Smallest);
    }

    /// <summary>
    /// From 0.25 to 1 takes 75 frames at 0.01 a frame.
    /// </summary>
    void grow() => resize(Math.Min(currentScale + Growth * deltaTime, 1));
    /// <summary>
    /// From full size it reaches the floor of 0.01 in about 25 frames and stays that small for the
    /// rest of the 60.
    /// </summary>
    void shrink() => resize(Math.Max(currentScale - Shrinking * deltaTime, 0.01f));
    /// <summary>
    /// currentScale is stored without attackRange, or the range would be multiplied in again at
    /// each step.
    /// </summary>
    void resize(float scale) => Object.LocalScale = new((currentScale = scale) * attackRange);
}
