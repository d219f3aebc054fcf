/*
 * Builds the attack states that OnCreate sets up once; from then on they run by themselves. Dust,
 * slash and sting begin with a wind-up state whose finished event sets the strike state, and the
 * strike goes back through gotoWait. The think table names the wind-ups and the recoveries but not
 * those strikes, so a strike is reached through its wind-up. The rows of wax need a single state
 * each.
 */
using static app.DeepForestBossState;

namespace app;

/// <summary>Wax, dust, a wing and a sting.</summary>
public sealed partial class EnemyDeepForestBoss
{
    /// <summary>A row of drops. Each falls from a place of its own, straight down the picture.</summary>
    void createBulletState(DeepForestBossState id, Vector3[] positions)
    {
        // The waits stagger the row: with eight places the last drop follows after 30 + 7 × 10 =
        // 100, and no wait trails behind it.
        var row = createSequence().addWait(30);
        for (int i = 0; i < positions.Length; i++)
        {
            // The lambda runs when the drop spawns, after the loop is over. Had it captured i, it
            // would find positions.Length there and index past the end.
            var place = positions[i];
            row.addAction(new BulletSpawnAction(Drop, shot => fall(shot, place))).addAction(new SEAction(SE.magicShot));
            if (i < positions.Length - 1) row.addWait(10);
        }
        createAttack(id).addCall(warnMagic).addAnimation(AnimatorHashes.AttackD).addAction(row).addFinishedEvent(gotoWait);
    }

    static void fall(Bullet shot, Vector3 place)
    {
        shot.warp(place);
        shot.defaultRotationX = 0;
        // Minus a quarter turn is straight down, for the picture and for the flight alike.
        shot.rotationZ = shot.moveDirection = -MathF.PI / 2;
    }

    void createDust()
    {
        createAttack(AttackPoisonCloudStart)
            .addCall(warnMagic)
            .addAnimation(AnimatorHashes.AttackBStart)
            .addFinishedEvent(() => setState(AttackPoisonCloud));

        var burst = createSequence().addWait(15).addAction(shake);
        for (int i = 0; i < Clouds; i++)
        {
            // Steps of 60 degrees, 0 to 300, close the ring just because Clouds is 6; change both
            // together.
            float angle = i * MathF.PI / 3;
            burst.addAction(new BulletSpawnAction(Cloud, shot => shot.moveDirection = angle), true);
        }
        createAttack(AttackPoisonCloud)
            .addAnimation(AnimatorHashes.AttackB)
            .addAction(new SEAction(SE.poison))
            .addAction(burst)
            .addFinishedEvent(gotoWait);
    }

    void createSlash()
    {
        createAttack(AttackSlashStart)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackAStart)
            .addFinishedEvent(() => setState(AttackSlash));
        createAttack(AttackSlash)
            .addAction(createSequence()
                .addWait(4)
                .addSlash(1.1f)
                .addAction(new ColliderAction(Wing), true)
                .addAction(new SEAction(SE.heavySwing), true)
                .addAction(shake, true)
                .addAction(new MoveAction(96, 10), true))
            .addAnimation(AnimatorHashes.AttackA)
            .addFinishedEvent(gotoWait);
        // No strike leads here. The think table lists it as a step of its own, so a chain can warp
        // on after a slash and recover only at its finish.
        createAttack(AttackSlashEnd).addAnimation(AnimatorHashes.AttackAEnd).addFinishedEvent(gotoWait);
    }

    void createStinger()
    {
        createAttack(AttackStingerStart)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackCStart)
            .addFinishedEvent(() => setState(AttackStingerLoop));
        createAttack(AttackStingerLoop)
            .addAnimation(AnimatorHashes.AttackC)
            .addAction(shake)
            .addAction(new SEAction(SE.heavySwing))
            .addAction(new MoveAction(128, 20))
            .addAction(createSequence().addWait(10).addAction(new ColliderAction(Sting) { isBackground = true }))
            .addFinishedEvent(gotoWait);
        createAttack(AttackStingerEnd).addAnimation(AnimatorHashes.AttackCEnd).addFinishedEvent(gotoWait);
    }
}
