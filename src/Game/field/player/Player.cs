namespace app;

/// <summary>The hero, and allies who fight like him.</summary>
public partial class Player : PlayerBase
{
    /// <summary>His place in the party: 0 for the hero.</summary>
    public int playerIndex { get; set; }

    /// <summary>A companion, who decides for himself.</summary>
    public bool isNPC => playerIndex > 0;

    /// <summary>What the player wants; nothing for an ally.</summary>
    AppInput? input => isNPC ? null : AppInput.Instance;
    static bool isRestricted => GameManager.Instance is { restrictInput: true };

    public bool isMoveInput => input is { isMoveInput: true };

    /// <summary>Straight up or down he keeps the side that he faces: there it leans a hair to the right, or it would count as left.</summary>
    public float inputDirection => input?.inputDirection is not { } way ? 0 : !isFlip && MathF.Abs(way) == MathF.PI / 2 ? way * 0.9999f : way;

    public bool isAttackHeld => input is { isAttackAOn: true } or { isAttackBOn: true };

    protected override void OnCreate()
    {
        base.OnCreate();
        category = ModelCategory.Player;
        deferDieEnd = true;
        createStates();
        createWeaponBehaviours();
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        setState(PlayerStateId.Wait);
        activatePressGroup(true);
    }

    protected override void OnUpdate()
    {
        if (hp > maxHP) setHP(maxHP);
        tileAttribute = stage?.getTileAttribute(position) ?? TileAttribute.None;
        updateBowCharge();
        keepPotion();
        updatePoison();
        slide();
        showWeakness();
        base.OnUpdate();
        if (isDead) setWeight(-1);
        updateUltimate();
        updateDodge();
        blinkEyes();
        showBarrier();
        updateSafety();
        updateAlly();
        updateBuffs();
        updateDash();
        cooldownA.update(deltaTime);
        cooldownB.update(deltaTime);
        updateSubObjects();
        takeSpikeDamage();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        catchUp();
        steadyPicture();
        requestFootStep();
    }
}
