namespace app;

/// <summary>What the game manager keeps pools of. The blows follow the elements of attacks.</summary>
public enum PoolKind
{
    DieEffect, Gem, DropItem, HitEffect, Slash, Warning, EnemyAppear, EnemyAwaiter, Explosion, BadStatus, Unused, SetModel, Shadow, Icon,
    Blow, Blow_Fire, Blow_Ice, Blow_Thunder, Blow_Light, Blow_Dark,
}
