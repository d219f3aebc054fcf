namespace app;

/// <summary>Drawing a bow: the shot leaves when the button is let go, and is best just before the bow is fully drawn.</summary>
public partial class Player
{
    const float CHARGE_TIME = 38, JustFrom = 0.8f * CHARGE_TIME;

    /// <summary>Where arrows and whatever is thrown leave his hand, from his feet.</summary>
    public static readonly Vector3 WeaponOriginOffset = new(4, 24, 0);

    static readonly int[] bowClips =
        [AnimatorHashes.DrawBow, AnimatorHashes.DrawRunBow, AnimatorHashes.WaitBow, AnimatorHashes.RunBow, AnimatorHashes.AttackBow];

    float chargeTime, lowering;
    int chargeSlot;

    /// <summary>A bow lies in the other hand than all else: in a fade the next weapon would fly from there to his fist.</summary>
    bool changesHands => lowering > 0 && currentWeapon?.isWeaponKind(WeaponKind.Bow) == false;

    public float getChargeRate() => Math.Min(chargeTime / CHARGE_TIME, 1);

    /// <summary>Now is the moment to let go.</summary>
    public bool isBestShot => chargeTime is >= JustFrom and < CHARGE_TIME;

    static int bowSlot(bool handA, bool skill) => (handA ? 0 : 1) + (skill ? 2 : 0);

    bool isBowReady(bool handA, bool skill) => chargeSlot == bowSlot(handA, skill) && chargeTime >= JustFrom;

    Answer drawBow(bool held, bool handA, bool skill)
    {
        if (!held && !isBowReady(handA, skill)) return Answer.None;
        selectWeapon(handA, skill);
        if (!held) return enter(shot(handA, skill, chargeTime < CHARGE_TIME));
        chargeBow(bowSlot(handA, skill));
        addTempStatus(CharacterStatus.Charge);
        return Answer.Taken;
    }

    static PlayerStateId shot(bool handA, bool skill, bool isJust) => (skill, handA) switch
    {
        (false, _) => isJust ? PlayerStateId.Attack_Bow_Just : PlayerStateId.Attack_Bow,
        (true, true) => isJust ? PlayerStateId.Skill_Bow_Just : PlayerStateId.Skill_Bow,
        _ => isJust ? PlayerStateId.Skill2_Bow_Just : PlayerStateId.Skill2_Bow,
    };

    void chargeBow(int slot)
    {
        if (slot != chargeSlot)
        {
            (chargeSlot, chargeTime) = (slot, 0);
            if (isState(PlayerStateId.RunBow)) setState(PlayerStateId.RunBow, true); // he takes the other bow and draws it anew
        }
        if (chargeTime == 0 && !isNPC) SEManager.Instance?.RequestSE(SE.bowDrawn);
        chargeTime += deltaTime;
    }

    void updateBowCharge()
    {
        if (!isCharge) chargeTime = 0;
        lowering = bowClips.Contains(cachedAnimator?.CurrentHash ?? 0) ? RestFrames : isWaitOrRun ? lowering - deltaTime : 0;
    }
}
