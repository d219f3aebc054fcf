namespace app;

/// <summary>
/// Gives a blow its length. Near its end the next press is kept, and whoever wants to go on leaves the blow early; a skill and a roll are kept at any time.
/// </summary>
public sealed class PlayerComboAction(float duration, bool dodgeCancel = true) : PlayerAction
{
    const float releasedCancelLead = 20; // who lets go and presses again is heard earlier than who just holds on

    float timer, effectiveDuration;
    bool started, attackHeld, stickRested;

    /// <summary>In the last frames any kept press and the stick end it.</summary>
    public float moveCancelWindow { get; init; } = 10;

    /// <summary>In the last frames a kept skill or roll ends it; not at all with 0.</summary>
    public float earlyCancelWindow { get; init; }

    /// <summary>The stick steers it: each push is answered at once, and nothing is left of it at the end.</summary>
    public bool isSteered { get; init; }

    public override void start()
    {
        base.start();
        (timer, effectiveDuration, started, attackHeld, stickRested) = (0, duration, false, player.isAttackHeld, false);
        if (player.currentWeapon is { } weapon) effectiveDuration *= 1 - 0.01f * ParameterMaster.getEffectValue(weapon, WeaponEffect.Lite);
    }

    public override void update()
    {
        attackHeld &= player.isAttackHeld;
        stickRested |= !player.isMoveInput; // a direction that he ran in before is no tap
        timer += getDeltaTime();
        float left = effectiveDuration - timer;
        if (started) keepPresses(left);
        started = true;
        isFinished = left <= 0
            || left <= earlyCancelWindow && player.isReserved(ReservedCommand.Skills | ReservedCommand.Dodge)
            || left <= moveCancelWindow && (player.isReserved(ReservedCommand.All) || player.isMoveInput);
    }

    void keepPresses(float left)
    {
        if (left <= (attackHeld ? moveCancelWindow : releasedCancelLead)) player.checkCancel();
        player.checkSkillCancel();
        if (dodgeCancel) player.checkDodgeCancel();
        player.keepDirection(stickRested && !isSteered);
    }
}
