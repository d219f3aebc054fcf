/*
 * Builds the states in which she fades out, is moved while unseen, and fades in again before
 * gotoWait. The order matters: the callback that moves her stands between the two fades, or the
 * jump would show. Each state also restores her alpha on exit, since it may be cut off halfway
 * through a fade.
 */
using static app.DeepForestBossState;

namespace app;

/// <summary>How she is somewhere else.</summary>
public sealed partial class EnemyDeepForestBoss
{
    /// <summary>
    /// SideX is a place on the stage, BesideX a distance from the target. Below equals Hover, her
    /// COGOffset, so her centre ends level with the target's; change them together.
    /// </summary>
    const float SideX = 120, BesideX = 48, Below = 64;

    bool nextWarpLeft;

    void createWarps()
    {
        createState(Warp).addAction(createSequence()
            .addAction(new FadeAction(30))
            .addCall(vanish, true)
            .addCall(warpToSide)
            .addAction(new AnimationAction(AnimatorHashes.Wait) { isBackground = true })
            .addAction(new FadeAction(30, fadeIn: true)))
            .addExitEvent(comeBack)
            .addFinishedEvent(gotoWait);
        createWarpState(WarpPlayer, warpBesideTarget);
        createWarpState(WarpCenter, warpToCenter);
    }

    /// <summary>
    /// Fades of 10 and 4, against 30 and 30 in Warp, leave far less time to react.
    /// </summary>
    void createWarpState(DeepForestBossState id, Action callback) => createState(id).addAction(createSequence()
        .addAction(new FadeAction(10))
        .addCall(vanish, true)
        .addCall(callback)
        .addAction(new AnimationAction(AnimatorHashes.Wait, 0) { isBackground = true })
        .addAction(new FadeAction(4, fadeIn: true)))
        .addExitEvent(comeBack)
        .addFinishedEvent(gotoWait);

    /// <summary>Whatever tears her out of it, she can be seen.</summary>
    void comeBack() => setAlpha(1);

    void vanish()
    {
        SEManager.Instance?.RequestSE(SE.warp);
        requestEffect(Moths);
    }

    void warpToSide()
    {
        // The flag starts false, so the first warp goes to X = 120, the next to -120, and so on by
        // turns.
        bool isLeft = nextWarpLeft;
        nextWarpLeft = !isLeft;
        var centre = targetCOG;
        appear(centre with { X = isLeft ? -SideX : SideX, Y = centre.Y - Below }, isLeft);
    }

    void warpBesideTarget()
    {
        bool isLeft = RandomUtil.chance(RandomUtil.shared, 0.5f);
        var centre = targetCOG;
        appear(centre + new Vector3(isLeft ? -BesideX : BesideX, -Below, 0), isLeft);
    }

    /// <summary>Facing the right from the left, and the other way round.</summary>
    void appear(Vector3 place, bool isLeft)
    {
        warp(place);
        flipScale(!isLeft);
        // Angle 0 points right: from the left side she heads inwards, towards the target when she
        // stands beside it.
        moveDirection = isLeft ? 0 : MathF.PI;
    }

    void warpToCenter()
    {
        faceTarget();
        warp(default);
    }
}
