/*
 * Builds the imp: an EnemyGoblinF given fixed numbers, a body shape and a fork.
 */
namespace app;

/// <summary>Show-offs with a fork. No pit keeps them away.</summary>
public static class Imps
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 10, PressOffset = new(0, 12, 0), DefaultWeight = 60, MoveSpeed = 1.3f, Durability = 60, ChaseRange = 2, KnockBackRate = 1.25f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 13, true)] },
        fork = new() { Name = "fork", Shapes = [new(new(24, 0), default, 18, true)], Duration = 6, NoHitTimer = 60, Knockback = 0.3f };

    /// <summary>
    /// Because SlashSize is set, EnemyGoblinF.OnCreate builds the weapon strike and not the tackle.
    /// The lunge covers 1 cell in 10 frames, where the defaults are 2.5 in 20.
    /// </summary>
    public static SceneObject imp() => Enemy.build(new EnemyGoblinF
    {
        EnemyID = EnemyId.Imp, Parameter = numbers, Body = body, Lunge = fork, LungeCells = 1, LungeFrames = 10, SlashSize = 0.5f,
    });
}
