namespace app;

/// <summary>How presses become states. Those that come while a blow or a roll runs are kept for the next decision.</summary>
public partial class Player
{
    /// <summary>What a press has led to: nothing, something without a new state, or a new state.</summary>
    enum Answer { None, Taken, Started }

    ReservedCommand reservedCommands;
    float? reservedDirection;
    bool wantsPotion;

    /// <summary>Where the stick points, or pointed in a tap that was over before he could answer it.</summary>
    float? wantedDirection => isMoveInput ? inputDirection : reservedDirection;

    public bool isReserved(ReservedCommand mask) => (reservedCommands & mask) != 0;

    /// <summary>Keeps an attack whose button is held; true if anything is kept.</summary>
    public bool checkCancel()
    {
        if (reservedCommands != ReservedCommand.None) return true;
        if (input is { isAttackAOn: true }) reservedCommands = ReservedCommand.AttackA;
        else if (input is { isAttackBOn: true }) reservedCommands = ReservedCommand.AttackB;
        return reservedCommands != ReservedCommand.None;
    }

    public bool checkSkillCancel()
    {
        if (input is { isSkillATrigger: true } && checkArtsEnabled(true)) reservedCommands |= ReservedCommand.SkillA;
        else if (input is { isSkillBTrigger: true } && checkArtsEnabled(false)) reservedCommands |= ReservedCommand.SkillB;
        else return false;
        return true;
    }

    public bool checkDodgeCancel()
    {
        if (input is { isDodgeTrigger: true }) reservedCommands |= ReservedCommand.Dodge;
        return reservedCommands != ReservedCommand.None;
    }

    /// <summary>Call it after what keeps presses: with one of them the stick counts also if he has held it since before the blow.</summary>
    public void keepDirection(bool isTapped)
    {
        if (isMoveInput && (isTapped || reservedCommands != ReservedCommand.None)) reservedDirection = meantDirection;
    }

    void forgetPresses() => (reservedCommands, reservedDirection) = (ReservedCommand.None, null);

    /// <summary>The hand's skill has been bought and its gauge is full.</summary>
    public bool checkArtsEnabled(bool handA) =>
        GameData.current.getUpgradeLevel(ShopUpgradeKind.Skill) >= (handA ? 1 : 2) && (handA ? skillChargeA : skillChargeB).isFull();

    /// <summary>Answers what is pressed and what was kept; true when a state was entered.</summary>
    bool processCommands()
    {
        moveDirection = wantedDirection ?? moveDirection; // whoever holds a button on goes from blow to blow, and never walks in between
        bool isStarted = input is { } now && decide(now) == Answer.Started;
        forgetPresses();
        return isStarted;
    }

    Answer decide(AppInput now)
    {
        if (wantsPotion) drink();
        if (dodgeTimer <= 0 && (now.isDodgeTrigger || isReserved(ReservedCommand.Dodge)))
        {
            chargeTime = 0;
            return enter(PlayerStateId.Dodge);
        }
        var answer = trySkill(now.isSkillATrigger, now.isSkillAOn, ReservedCommand.SkillA, true, skillWeaponA);
        if (answer == Answer.None) answer = trySkill(now.isSkillBTrigger, now.isSkillBOn, ReservedCommand.SkillB, false, skillWeaponB);
        if (answer == Answer.None) answer = tryAttack(weaponA, now.isAttackAOn, ReservedCommand.AttackA, true);
        return answer == Answer.None ? tryAttack(weaponB, now.isAttackBOn, ReservedCommand.AttackB, false) : answer;
    }

    /// <summary>Whoever calls for a potion in the middle of a blow gets it before the next one, however long it takes.</summary>
    void keepPotion() => wantsPotion = !isDead && (wantsPotion || input is { isPotionTrigger: true });

    void drink()
    {
        wantsPotion = false;
        GameManager.Instance?.applyPotion();
        GameManager.Instance?.reqSaveSuspend();
    }

    /// <summary>A skill needs a press of its own and empties the hand's gauge.</summary>
    Answer trySkill(bool trigger, bool held, ReservedCommand mask, bool handA, ItemData? weapon)
    {
        if (weapon == null || !checkArtsEnabled(handA)) return Answer.None;
        if (weapon.isWeaponKind(WeaponKind.Bow))
        {
            var shot = drawBow(held, handA, true);
            if (shot == Answer.Started) (handA ? skillChargeA : skillChargeB).clear();
            return shot;
        }
        if (!trigger && !isReserved(mask)) return Answer.None;
        selectWeapon(handA, true);
        (handA ? skillChargeA : skillChargeB).clear();
        return enter(handA ? currentBehaviour.skillStateId() : currentBehaviour.skill2StateId());
    }

    /// <summary>Attacks repeat as long as their button is held.</summary>
    Answer tryAttack(ItemData? weapon, bool held, ReservedCommand mask, bool handA)
    {
        if (weapon?.isWeaponKind(WeaponKind.Bow) == true) return drawBow(held || isReserved(mask) && !isBowReady(handA, false), handA, false);
        if (!held && !isReserved(mask)) return Answer.None;
        if (needsCharge(weapon))
        {
            var charges = handA ? cooldownA : cooldownB;
            if (charges.isEmpty()) return Answer.None;
            charges.consume();
        }
        selectWeapon(handA, false);
        if (weapon == null) return enter(PlayerStateId.Attack_FistA);
        return currentBehaviour.comboAttack() ? Answer.Started : enter(currentBehaviour.attackStateId());
    }

    Answer enter(PlayerStateId state)
    {
        int clip = cachedAnimator?.CurrentHash ?? 0;
        setState(state, true);
        if (changesHands && cachedAnimator is { } animator && animator.CurrentHash != clip) animator.Play(animator.CurrentHash); // without its fade
        return Answer.Started;
    }

    /// <summary>Takes a weapon into use; blows and shots have its size.</summary>
    void selectWeapon(bool handA, bool skill)
    {
        currentWeapon = handA ? skill ? skillWeaponA : weaponA : skill ? skillWeaponB : weaponB;
        attackRange = getWeaponScale().X;
        for (int i = 0; i < ParticleObject.Count; i++)
            if (HeroEffects.isOfBlow(i)) ParticleObject[i].Object.LocalScale = new(ParticleObject[i].StartSize = attackRange);
    }
}
