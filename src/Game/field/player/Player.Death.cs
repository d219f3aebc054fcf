namespace app;

/// <summary>Falls, spikes, his end, and his return.</summary>
public partial class Player
{
    const float SpikeRate = 0.3f, RevivedFrames = 150;
    const int FallPart = 40;

    void takeSpikeDamage()
    {
        if (tileAttribute != TileAttribute.Spike || noDamageTimer > 0 || isDead || isState(PlayerStateId.Dodge)) return;
        if (isNPC)
        {
            setNoDamage(SafeFrames);
            setState(PlayerStateId.Dodge);
            return;
        }
        float damage = ParameterMaster.getAttackForLevel(GameManager.Instance?.stageLevel ?? level) * SpikeRate;
        hurt(damage * (1 - getCharmRate(PassiveKind.Trap)));
    }

    void fallFinished()
    {
        if (isDead && !isNPC)
        {
            lieDown();
            return;
        }
        if (!isNPC && GameManager.Instance is not { GameMode: GameMode.Sanctuary })
            loseHP(maxHP * (1 - getCharmRate(PassiveKind.Fall)) / FallPart, red, SystemManager.current.isTutorial);
        if (!isDead || isNPC) gotoWait();
    }

    float getCharmRate(PassiveKind kind) => accessoryB?.getPassiveEffectRate(kind) ?? 0;

    void die() => die(null);

    /// <summary>A companion goes on at the hero's side, as a shadow, until somebody helps him up.</summary>
    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        if (isNPC)
        {
            subStatus(PersistentStatus.Die | PersistentStatus.DieEnd);
            checkDodgeEnd(); // he may have been rolling over a pit
            return;
        }
        if (touchedFall && isOverPit) setState(PlayerStateId.Fall); // beaten in the midst of a roll he would lie in the air
        else lieDown();
    }

    void lieDown()
    {
        setState(PlayerStateId.Die);
        lockedState = (int)PlayerStateId.DieEnd;
        HeroClothes.closeEyes(BodySprites);
    }

    /// <summary>Back on his feet with all his life.</summary>
    public void revive()
    {
        lockedState = 0;
        forgetPresses(); // he no longer wants what he wanted as he fell
        if (touchedFall && isOverPit) warp(safePlace); // a beaten companion rolls on after the hero
        applySprites();
        subStatus(PersistentStatus.Die | PersistentStatus.DieEnd);
        recoveryHP();
        resetPoison();
        setNoDamage(RevivedFrames);
    }

    public void recoveryHP()
    {
        fillHP();
        setState(PlayerStateId.Wait);
    }

    /// <summary>Up to a share of his life, in percent; what he has beyond it he keeps.</summary>
    public void recovery(float percent)
    {
        if (isDead) return;
        setHP(Math.Max(hp, (int)(maxHP * percent / 100)));
        setState(PlayerStateId.Wait);
    }

    /// <summary>Vanishes into a portal; nothing hurts him until he comes out.</summary>
    public void gateJump()
    {
        setState(PlayerStateId.GateJump);
        setNoDamage(float.MaxValue);
    }

    public void exitGatejump()
    {
        gotoWait();
        noDamageTimer = 0;
    }
}
