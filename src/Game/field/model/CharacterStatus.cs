/*
 * Character raises these bits with addTempStatus, and rollStatus shifts them to the old word at
 * the next update, so a lasting condition must be raised anew each frame.
 */
namespace app;

/// <summary>What holds for a character in this frame.</summary>
[Flags]
public enum CharacterStatus
{
    None = 0,
    Jump = 1, Damage = 2, JumpTrigger = 4, AutoFall = 8, AutoWait = 0x10, DieTriggered = 0x20, RoomChanged = 0x40,
    AttackStart = 0x100, DamageHit = 0x200, Detention = 0x400, DetentionRelease = 0x800,
    HideAttackIcon = 0x1000, NoDamage = 0x2000, AttackHit = 0x4000, Push = 0x8000,
    SmallKnockBack = 0x10000, NoKnockBack = 0x20000, PressOff = 0x40000, Poison = 0x80000,
    /// <summary>
    /// NoLockon is the same bit as NoBadStatus: raising or testing one does so for both.
    /// </summary>
    NoBadStatus = 0x100000, NoLockon = NoBadStatus, Guard = 0x200000, Charge = 0x400000, Guts = 0x800000,
    Counter = 0x1000000, NoDurabilityCalc = 0x2000000,
}
