/*
 * Fires ten shots, one every 10 frames, and then erases itself. Before each shot aimNearestEnemy
 * sets moveDirection anew, so the aim can pass from one enemy to another between shots.
 */
namespace app.bullet;

public enum LightCubeState { Loop, Erase }

/// <summary>Hangs in the air and shoots at whatever enemy is nearest, or about itself.</summary>
public sealed class BulletLightCube : Bullet
{
    const int Shots = 10;
    const float ShotFrames = 10, HumFrames = 44, Reach = 4 * SceneObjectUtil.CellSize;

    public required Template Child { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<LightCubeState>();
        var shots = createSequence();
        for (int i = 0; i < Shots; i++) shots.addWait(ShotFrames).addCall(aimNearestEnemy).addAction(new BulletSpawnAction(Child));
        createState(LightCubeState.Loop)
            .addAction(new SEAction(SE.magicShot) { isBackground = true, interval = HumFrames })
            .addAction(shots)
            .addFinishedEvent(erase);
        createEraseState(LightCubeState.Erase);
    }

    void aimNearestEnemy()
    {
        // The random direction stays if there is no manager or no living enemy within reach.
        moveDirection = RandomUtil.range(RandomUtil.shared, 0, MathF.Tau);
        if (EnemyManager.Instance is not { } enemies) return;
        float least = Reach * Reach;
        foreach (var enemy in enemies.enemyWorks)
        {
            // Compares squared distances, so least starts as Reach squared. An enemy at exactly
            // that distance is left out, and of two equally near the first is kept.
            if (!enemy.Exists() || enemy.isDead || VectorMath.distanceSQ(enemy.cog, groundPosition) is var distance && distance >= least) continue;
            (least, moveDirection) = (distance, MathUtil.angle(enemy.cog - cog));
        }
    }
}
