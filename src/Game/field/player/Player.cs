namespace app;

/// <summary>The hero, and allies who fight like him.</summary>
public partial class Player : PlayerBase
{
    const float Straight = 0.1f; // a stick that leans less to one side
    const float Slant = 0.01f; // two keys point so exactly between their directions

    /// <summary>A hair to the right, or it would count as left.</summary>
    public const float Up = MathF.PI * 0.49999f;

    /// <summary>Two fingers never move in the same frame. What they do within so many belongs together.</summary>
    public const int Together = 5;

    int slantFrames;

    /// <summary>His place in the party: 0 for the hero.</summary>
    public int playerIndex { get; set; }

    /// <summary>A companion, who decides for himself.</summary>
    public bool isNPC => playerIndex > 0;

    /// <summary>What the player wants; nothing for an ally.</summary>
    AppInput? input => isNPC ? null : AppInput.Instance;
    static bool isRestricted => GameManager.Instance is { restrictInput: true };

    public bool isMoveInput => input is { isMoveInput: true };

    /// <summary>Where the stick points. Straight up or down he keeps the side that he faces, however a thumb trembles: it leans a hair to that side.</summary>
    public float inputDirection
    {
        get
        {
            if (input?.inputDirection is not { } way) return 0;
            float aside = MathF.Cos(way);
            return MathF.Abs(aside) < Straight && aside > 0 == isFlip ? MathF.CopySign(isFlip ? MathF.PI / 2 : Up, way) : way;
        }
    }

    /// <summary>
    /// Where he looks as he runs, and rolls: whoever lets go of two keys means for a moment where both have led him. A blow can't be put right a moment
    /// later, as a roll can: it goes where the stick points.
    /// </summary>
    public float meantDirection { get; private set; }

    public bool isAttackHeld => input is { isAttackAOn: true } or { isAttackBOn: true };

    void readDirection()
    {
        slantFrames--;
        if (!isMoveInput) return;
        float way = inputDirection;
        if (MathF.Abs(MathF.Cos(2 * way)) < Slant) slantFrames = Together;
        else if (slantFrames > 0 && MathF.Abs(MathUtil.angleDelta(meantDirection, way)) < MathF.PI / 4 + Slant) return;
        meantDirection = way;
    }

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
        readDirection();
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
