/*
 * Runs a rooted crystal flower that fires volleys of four. Entering Attack calls spawnVolley,
 * which places the splinters and gives each an idle state through holdBullet; when that state
 * ends, the splinter launches itself. volleyBullets links the volley to onDefeated, which kills
 * what is left of it.
 */
namespace app;

public enum GemFlowerState { Wait, Damage, Die, Run, Attack }

/// <summary>
/// Opens four splinters in a cross. They hang in the air for a second, long enough to find a gap, and fly. With the flower goes whatever it opened last.
/// </summary>
public sealed class EnemyGemFlower : Enemy
{
    const int Splinters = 4, Glitter = 0;
    const float OpenFrames = 120, DazedFrames = 120, HoverFrames = 60, UnfoldFrames = 10, Ring = 12;
    static readonly Vector3 blossom = new(0, 24, -12);

    /// <summary>
    /// Holds references into a pool, whose value may be null by the time the flower falls;
    /// onDefeated passes over those.
    /// </summary>
    readonly List<PoolRef<Bullet>> volleyBullets = new(Splinters);

    public required Template Splinter { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<GemFlowerState>();
        createWaitState();
        // A hit leaves it lying in its dying pose for 120 frames before it waits again.
        createState(GemFlowerState.Damage).addAnimation(AnimatorHashes.Die).addWait(DazedFrames).addFinishedEvent(gotoWait);
        createDieState(Glitter, true, blossom.Y);
        createBreathThreat(GemFlowerState.Attack)
            .addAction(new AnimationAction(AnimatorHashes.Attack) { isBackground = true, noFlip = true })
            .addCall(spawnVolley)
            .addWait(OpenFrames)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>Needs no turn.</summary>
    protected override void tryAttack()
    {
        if (isAttackReady) setState(GemFlowerState.Attack);
    }

    void spawnVolley()
    {
        // Forgets the volley before, so splinters from that one outlive the flower.
        volleyBullets.Clear();
        for (int i = 0; i < Splinters; i++)
        {
            // Quarter turns from an eighth: 45, 135, 225 and 315 degrees, so the way straight
            // along either axis stays open. Each splinter also flies at this angle.
            float angle = i * MathF.PI / 2 + MathF.PI / 4;
            // When no bullet is to be had the volley stays short, but those already out remain
            // listed.
            if (requestBullet(Splinter, position + blossom + VectorMath.unit(angle) * Ring, angle) is not { } bullet) return;
            bullet.overwrite(holdBullet);
            // Starts without width, from which holdBullet's scaling unfolds it.
            bullet.Object.LocalScale = new(0, 1, 1);
            volleyBullets.Add(bullet);
        }
    }

    /// <summary>Unfolds, and waits before it flies.</summary>
    static void holdBullet(Bullet bullet) => bullet.createState(StraightBulletState.Idle)
        .addAction(new ScaleToAction(UnfoldFrames, true, false, 1))
        .addWait(HoverFrames)
        .addFinishedEvent(((BulletStraight)bullet).launch);

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        foreach (var splinter in volleyBullets) splinter.value?.kill();
        base.onDefeated(killer, weapon);
    }
}
