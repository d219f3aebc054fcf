namespace app;

/// <summary>How a companion decides: he helps against whoever is near, keeps out of trouble, and never lets the hero go alone. Distances are in cells.</summary>
public partial class Player
{
    const float Sight = 8, UnarmedRange = 5, FollowFrom = 2, FollowInFight = 1, TooNear = 1, Leeway = 1;
    const float Apart = 24, Beside = 16, StepAside = 1.5f, StepBehind = 0.5f, Patience = 30, PaceFrames = 6;
    const float SkillPause = 300, DodgePause = 120, AttackChance = 0.5f, DeadAlpha = 0.5f;

    float npcSkillTimer, dodgeBanTimer, inTheWayTimer, paceTimer;
    bool isShadow, isOnHisWay;

    static Player? leader => GameManager.Instance?.primaryPlayer;

    float targetCells => targetDistance / SceneObjectUtil.CellSize;

    /// <summary>From here the weapon that reaches further is of use.</summary>
    float keepRange => Math.Max(usefulRange(weaponA, cooldownA), usefulRange(weaponB, cooldownB)) is > 0 and var range ? range : UnarmedRange;

    float closeRange => (weaponA ?? weaponB) is not { } any ? UnarmedRange : Math.Min(any.getWeaponParam, (weaponB ?? any).getWeaponParam);

    float usefulRange(ItemData? weapon, WeaponCooldown charges) =>
        weapon == null || behaviourOf(weapon).hasCooldown() && charges.isEmpty() ? 0 : weapon.getWeaponParam;

    /// <summary>He would lower a drawn bow again and again while an enemy or the hero goes to and fro at one of these limits.</summary>
    float leeway => chargeTime > 0 ? Leeway : 0;

    /// <summary>An enemy nearby, but far from the hero only one who attacks; in all other cases the hero.</summary>
    void acquireTarget()
    {
        targetModel = leader;
        float sight = Sight + leeway;
        if (isDead || EnemyManager.Instance?.findNearest(cog, SceneObjectUtil.toPixel(sight)) is not { } enemy) return;
        if (targetCells < sight || enemy.isAttack) targetModel = enemy;
    }

    void decideStanding()
    {
        acquireTarget();
        if (targetModel is not Character target) return;
        if (target == leader)
        {
            if (targetCells < FollowFrom) return;
            turnTimer = TurnFrames; // he sets out the right way round
            setState(PlayerStateId.Run);
        }
        else if (isInDanger(target)) rollAway();
        else if (targetCells > keepRange) setState(PlayerStateId.Run);
        else attackTarget();
    }

    bool isInDanger(Character enemy) => dodgeBanTimer <= 0 && (enemy.isAttack || targetCells < closeRange - TooNear);

    void rollAway()
    {
        dodgeBanTimer = DodgePause;
        moveDirection = MathUtil.wrapAngle(targetDirection + MathF.PI);
        setState(PlayerStateId.Dodge);
    }

    void decideRunning()
    {
        isOnHisWay = false;
        acquireTarget();
        float wanted = targetModel != leader ? keepRange + leeway : GameManager.Instance is { isBattle: true } ? FollowInFight : FollowFrom;
        if (targetModel != null && targetCells >= wanted)
        {
            paceTimer = PaceFrames;
            runToTarget();
        }
        else if (isMakingRoom || targetModel == leader && leader is { isWalking: true } && (paceTimer -= deltaTime) > 0)
            (isOnHisWay, dashTimer) = (true, 0); // behind a slower hero he would begin to run anew at every step
        else if (chargeTime <= 0 || targetModel is not Character enemy || enemy == leader) gotoWait();
        else if (isInDanger(enemy)) rollAway(); // he stands and draws
        else attackTarget();
    }

    /// <summary>A bow that he has begun to draw, then a skill from time to time, and else whatever reaches.</summary>
    void attackTarget()
    {
        moveDirection = targetDirection;
        flipScale(getDirection2() == Direction2.Left);
        turnTimer = 0;
        if (chargeTime > 0) shootWhenDrawn();
        else if (!tryAllySkill()) strikeTarget();
        if (chargeTime > 0 && isState(PlayerStateId.Wait)) setState(PlayerStateId.RunBow);
    }

    /// <summary>A companion who shoots on draws at once, or his hands would be empty for a frame.</summary>
    public void endShot()
    {
        gotoWait();
        if (isNPC && isState(PlayerStateId.Wait)) waitUpdate();
    }

    void shootWhenDrawn()
    {
        bool handA = chargeSlot % 2 == 0, isSkill = chargeSlot > 1, isHeld = chargeTime < CHARGE_TIME;
        if (isSkill) trySkill(false, isHeld, default, handA, handA ? skillWeaponA : skillWeaponB);
        else tryAttack(handA ? weaponA : weaponB, isHeld, default, handA);
    }

    bool tryAllySkill()
    {
        if (npcSkillTimer > 0) return false;
        npcSkillTimer = SkillPause;
        return trySkill(true, true, default, true, skillWeaponA) != Answer.None || trySkill(true, true, default, false, skillWeaponB) != Answer.None;
    }

    void strikeTarget()
    {
        if (weaponA?.getWeaponParam >= targetCells && RandomUtil.chance(RandomUtil.shared, AttackChance)) tryAttack(weaponA, true, default, true);
        else if (weaponB?.getWeaponParam >= targetCells) tryAttack(weaponB, true, default, false);
    }

    /// <summary>Most blows miss one who is on his feet: the more of them, the worse he is off and the longer the hero holds back.</summary>
    bool allyEvades(GameModel attacker)
    {
        float chance = 0.3f;
        if (GameManager.Instance is { playerAttackHitTimer: <= 180 }) chance += 0.3f;
        if (isDying) chance += 0.2f;
        return attacker.topOwner is Trap || RandomUtil.chance(RandomUtil.shared, chance);
    }

    /// <summary>He runs there, unless somebody is to be fought or a wall holds him.</summary>
    bool isMakingRoom => inTheWayTimer > Patience && targetModel == leader && !terrainHit && !isRestricted && !isState(PlayerStateId.RunBow);

    /// <summary>
    /// Magic and falls bring him to the very place where the hero stands, whom he would hide there. He steps to the side that is free; where none is, he
    /// also gets behind him.
    /// </summary>
    void makeRoom()
    {
        if (leader is not { } hero) return;
        var way = position - hero.position;
        inTheWayTimer = way.Length() < Apart ? inTheWayTimer + deltaTime : 0;
        if (inTheWayTimer <= Patience || !isWaitOrRun && !isState(PlayerStateId.RunBow)) return;
        float side = way.X > 0 ? 1 : -1;
        if (isFree(side)) stepAside(side);
        else if (isFree(-side)) stepAside(-side);
        else moveDelta(side * StepAside, StepBehind);

        void stepAside(float side)
        {
            moveDelta(side * StepAside, 0);
            if (!isMakingRoom) return;
            moveDirection = side > 0 ? 0 : MathF.PI;
            flipScale(side < 0);
            setState(PlayerStateId.Run);
        }

        bool isFree(float side)
        {
            Vector3 place = hero.position + new Vector3(side * Beside, 0, 0), goal = hero.position + new Vector3(side * Apart, 0, 0);
            return restrict(goal) == goal // a closed room holds him without a wall
                && TerrainManager.Instance?.contact(place + new Vector3(0, terrainProbeHeight, 0), terrainProbeRadius, ColliderType.Obstacle) != true;
        }
    }

    void updateAlly()
    {
        if (!isNPC) return;
        makeRoom();
        if (npcSkillTimer > 0) npcSkillTimer -= deltaTime;
        if (dodgeBanTimer > 0) dodgeBanTimer -= deltaTime;
        if (isDead || isShadow) setAlpha(!isDead ? 1 : isState(PlayerStateId.GateJump) ? Math.Min(alpha, DeadAlpha) : DeadAlpha); // a portal takes him, too
        isShadow = isDead;
    }
}
