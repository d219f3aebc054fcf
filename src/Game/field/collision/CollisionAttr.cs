namespace app;

[Flags]
public enum CollisionAttr
{
    None = 0,
    /// <summary>The shape does not turn with its model.</summary>
    NoRot = 2,
    /// <summary>The shape is only mirrored with its model.</summary>
    FlipOnly = 4,
    NoSkill = 8,
    FriendlyFire = 0x10,
    VfxMoveDir = 0x20,
    VfxFixedDir = 0x40,
    /// <summary>The attacker is told, and nothing is hit.</summary>
    NotifyOnly = 0x80,
    Slow = 0x100,
    NoDamage = 0x200,
    /// <summary>Breaks walls.</summary>
    Explosion = 0x400,
}
