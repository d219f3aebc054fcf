/*
 * Runs an enemy that chases its target and then spits a volley from one spot in its attack order.
 * OnCreate sets up the states, selectAttack enters AttackB, and that state's sequence calls
 * aimShot before each bullet.
 */
namespace app;

public enum RockState { Wait, Damage, Die, Run, AttackA, AttackB, Dodge }

/// <summary>A small volcano in a bad mood: spits three times, and each time at where its target is by then.</summary>
public sealed class EnemyRock : Enemy
{
    const int Volley = 3;
    const float FirstShot = 34, Pause = 20, FarthestCells = 6;

    public required Template Magma { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<RockState>();
        createWaitState();
        createDamageState();
        createJumpDieState();
        createChaseState();
        createAttackBState();
    }

    void createAttackBState()
    {
        // The waits put the shots at about frames 34, 54 and 74; the pause after the last one
        // holds the sequence until about 94.
        var volley = createSequence().addWait(FirstShot);
        for (int i = 0; i < Volley; i++)
            volley.addCall(aimShot).addAction(new BulletSpawnAction(Magma) { offset = new(0, 24, 0) }, true).addAction(new SEAction(SE.spit), true).addWait(Pause);
        createThreat(RockState.AttackB)
            .addAnimation(AnimatorHashes.Attack)
            .addAction(volley)
            .addFinishedEvent(gotoWait);
    }

    void aimShot()
    {
        // Aims afresh for each shot, within 6 cells turned into pixels, then turns to face the
        // target.
        aimTargetPosition(SceneObjectUtil.toPixel(FarthestCells));
        faceTarget();
    }

    protected override void selectAttack() => setState(RockState.AttackB);
}
