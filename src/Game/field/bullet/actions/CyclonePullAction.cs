/*
 * Moves each enemy that canPull accepts a step toward the bullet's middle on every update, as long
 * as it is in reach.
 */
namespace app;

/// <summary>Draws in whatever is light, small and near, all at the same pace.</summary>
public sealed class CyclonePullAction : BulletAction
{
    const float Reach = 7 * SceneObjectUtil.CellSize, Speed = 2.5f, Unmoved = 1000;

    public CyclonePullAction() => isBackground = true;

    public override void update()
    {
        if (EnemyManager.Instance is not { } enemies) return;
        foreach (var enemy in enemies.enemyWorks)
        {
            if (!enemy.Exists() || !canPull(enemy) || VectorMath.distanceSQ(bullet.cog, enemy.cog) > Reach * Reach) continue;
            // The direction is scaled by a fixed speed, so neither distance nor weight changes the
            // pace.
            var way = VectorMath.toward(enemy.cog, bullet.cog) * (Speed * getDeltaTime());
            enemy.move(way.X, way.Y);
        }
    }

    /// <summary>
    /// Weights from 0 up to, but not including, 1000 can be drawn; a negative weight rules the
    /// enemy out.
    /// </summary>
    static bool canPull(Character enemy) =>
        enemy.category == ModelCategory.Enemy && !enemy.isBoss && !enemy.isTrap
        && !enemy.characterParameter.hasFlag(CharacterFlags.IgnoreInhale) && enemy.characterParameter.DefaultWeight is >= 0 and < Unmoved;
}
