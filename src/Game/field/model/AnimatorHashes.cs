/*
 * Turns the names of animation clips into integer keys once, when the class is initialised, so
 * that callers can name a state without hashing its text each time. All fields get their number
 * from toHash, which passes the name to Animator.Hash. It is public, so a name that has no field
 * here can be turned into a key in the same way.
 */
namespace app;

/// <summary>The states of the animators, by the names of their clips.</summary>
public static class AnimatorHashes
{
    /// <summary>
    /// The text decides the number, not the field. Renaming a field leaves its key as it was, while
    /// a changed or misspelt string still compiles and gives a key for another name. The values are
    /// computed at run time and are no constants, so they can't serve as case labels in a switch.
    /// </summary>
    public static readonly int Appear = toHash("Appear"), Hide = toHash("Hide"), Wait = toHash("Wait"), Walk = toHash("Walk"),
        Damage = toHash("Damage"), DamageVertical = toHash("DamageVertical"), Die = toHash("Die"), Run = toHash("Run"), RunD = toHash("RunD"),
        RunR = toHash("RunR"), JumpStart = toHash("JumpStart"), JumpLoop = toHash("JumpLoop"), JumpEnd = toHash("JumpEnd"),
        Attack = toHash("Attack"), AttackMagic = toHash("AttackMagic"), AttackChant = toHash("AttackChant"), AttackGun = toHash("AttackGun"),
        AttackBow = toHash("AttackBow"), AttackSpear = toHash("AttackSpear"), Dodge = toHash("Dodge"), AttackA = toHash("AttackA"),
        AttackB = toHash("AttackB"), AttackC = toHash("AttackC"), AttackD = toHash("AttackD"), AttackE = toHash("AttackE"),
        AttackR = toHash("AttackR"), AttackStart = toHash("AttackStart"), AttackAStart = toHash("AttackAStart"),
        AttackBStart = toHash("AttackBStart"), AttackCStart = toHash("AttackCStart"), AttackDStart = toHash("AttackDStart"),
        AttackEStart = toHash("AttackEStart"), AttackEnd = toHash("AttackEnd"), AttackAEnd = toHash("AttackAEnd"), AttackBEnd = toHash("AttackBEnd"),
        AttackCEnd = toHash("AttackCEnd"), AttackDEnd = toHash("AttackDEnd"), AttackEEnd = toHash("AttackEEnd"), Fall = toHash("Fall"),
        AttackSwordB = toHash("AttackSwordB"), AttackSwordC = toHash("AttackSwordC"), SwordSkill = toHash("SwordSkill"), SwordSkill2 = toHash("SwordSkill2"),
        AttackAxe = toHash("AttackAxe"), AttackAxeBack = toHash("AttackAxeBack"), AttackAxeB = toHash("AttackAxeB"), AxeSkill = toHash("AxeSkill"),
        AttackFistA = toHash("AttackFistA"), AttackFistB = toHash("AttackFistB"), AttackFistC = toHash("AttackFistC"),
        AttackFistE = toHash("AttackFistE"), AttackFistF = toHash("AttackFistF"), AttackFistF_Counter = toHash("AttackFistF_Counter"),
        DrawBow = toHash("DrawBow"), DrawRunBow = toHash("DrawRunBow"), WaitBow = toHash("WaitBow"),
        RunBow = toHash("RunBow"), AttackMagicIce = toHash("AttackMagicIce"), AttackMagicThunder = toHash("AttackMagicThunder"),
        AttackMagicLight = toHash("AttackMagicLight"), AttackMagicDark = toHash("AttackMagicDark"), WaitBomb = toHash("WaitBomb"),
        AttackBomb = toHash("AttackBomb"), AttackBombEx = toHash("AttackBombEx"), WaitFlail = toHash("WaitFlail"), WalkFlail = toHash("WalkFlail"),
        AttackFlail = toHash("AttackFlail");

    /// <summary>
    /// The one place where names become keys: whatever is compared with the fields above should
    /// come from here too.
    /// </summary>
    public static int toHash(string name) => Animator.Hash(name);
}
