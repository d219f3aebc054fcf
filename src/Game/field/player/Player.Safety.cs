namespace app;

/// <summary>The frames in which nothing hurts him: after a hit, at the beginning of a roll, and after one that came in the last moment.</summary>
public partial class Player
{
    /// <summary>What is left of the pause between two rolls when he can be hit again, and when it is too late for a reward.</summary>
    const float EvadesFrom = DODGE_TIME - 16, JustFrames = DODGE_TIME - 8;

    const float JustBarrier = 60, JustAgain = 44, GrowingRate = 0.15f, SpecialShare = 25;
    const float SolidFrames = 14, BlinkFrames = 8, BlinkAlpha = 0.62f;

    float justDodgeTimer, solidTimer;

    public bool isJustDodge => justDodgeTimer > 0;

    /// <summary>A hit at the beginning of a roll goes by; in the very first frames it also rewards him.</summary>
    bool isDodged(HitInfo hit)
    {
        if (dodgeTimer < EvadesFrom) return false;
        if (dodgeTimer < JustFrames || justDodgeTimer > JustAgain) return true;
        if (!isNPC && getCurrentSkillLevel(SkillKind.Dodge) > 0) rewardDodge();
        hit.addResult(HitResult.Evaded);
        justDodgeTimer = JustBarrier;
        return true;
    }

    void rewardDodge()
    {
        requestEffect(HeroEffects.Evade);
        SEManager.Instance?.RequestSE(SE.lastMoment);
        float rate = getClassRate(SkillKind.Dodge);
        switch ((PlayerClass)characterData.classId)
        {
            case PlayerClass.Fighter:
                burst(HeroShapes.CounterBurst, rate);
                break;
            case PlayerClass.Warrior:
                addBuf(PlayerBuffKind.Warrior, getClassFrames(SkillKind.Dodge), GrowingRate);
                break;
            case PlayerClass.Wizard:
                if (skillWeaponA?.isWeaponType(DamageType.Magic) == true) skillChargeA.addRate(rate);
                if (skillWeaponB?.isWeaponType(DamageType.Magic) == true) skillChargeB.addRate(rate);
                if (getCurrentSkillLevel(SkillKind.Ult) > 0 && !isUlt) data.special = Math.Min(data.special + rate * SpecialShare, SPECIAL_MAX);
                break;
            case PlayerClass.Traveller:
                burst(HeroShapes.SlowBurst, rate);
                break;
        }
    }

    void burst(CollisionData shape, float growth)
    {
        attackRange = growth + 1;
        requestCollider(shape);
    }

    /// <summary>While he is safe he flickers, and never goes out; else his body can be hit in this frame. Beaten he falls without it.</summary>
    void updateSafety()
    {
        if (justDodgeTimer > 0) justDodgeTimer -= deltaTime;
        if (isState(PlayerStateId.GateJump)) return;
        if (noDamageTimer > 0)
        {
            noDamageTimer -= deltaTime;
            solidTimer -= deltaTime;
            setAlpha(noDamageTimer > 0 && solidTimer <= 0 && !isDead && noDamageTimer % BlinkFrames < BlinkFrames / 2 ? BlinkAlpha : 1);
        }
        else if (!isDead && !isTempStatus(CharacterStatus.Damage | CharacterStatus.NoDamage)) requestCollider(HeroShapes.Body);
    }
}
