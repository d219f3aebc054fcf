namespace app.manager;

/// <summary>The buttons on the screen, and what keeps buttons from acting.</summary>
public sealed partial class AppInput
{
    const float RestrictFrames = 10;

    InputButton reservedBits, spentBits;
    float restrictTimer;

    /// <summary>Buttons that are out of action until the next frame; renew it in every frame.</summary>
    public InputButton mask { get; set; }

    public void addMask(InputButton bits)
    {
        mask |= bits;
        heldBits &= ~mask;
        triggerBits &= ~mask;
        reservedBits &= ~mask;
    }

    public void subMask(InputButton bits) => mask &= ~bits;

    public bool isRestricted => restrictTimer > 0;

    /// <summary>Lets nothing through for some frames, so that one press does not act twice. Call it when a press has opened or closed something.</summary>
    public void setRestrictInput()
    {
        isMoveInput = isUIMoveInput = false;
        heldBits = triggerBits = reservedBits = InputButton.None;
        restrictTimer = RestrictFrames;
        awaitRelease();
    }

    /// <summary>A button that is down now counts again only after it has been let go.</summary>
    public void awaitRelease() => spentBits = readButtons();

    /// <summary>Presses buttons for the next frame. Reserved in every frame they are held.</summary>
    public void reserveButton(InputButton bits)
    {
        if (!isRestricted && (bits & ~mask) != 0) reservedBits |= bits;
    }

    public void setAttackA()
    {
        reserveButton(InputButton.AttackA);
        reserveButton(InputButton.Submit);
    }

    public void setAttackB() => reserveButton(InputButton.AttackB);

    public void setArtsA()
    {
        if (skillLevel >= 1) reserveButton(InputButton.ArtsA);
    }

    public void setArtsB()
    {
        if (skillLevel >= 2) reserveButton(InputButton.ArtsB);
    }

    public void setSpecial()
    {
        if (GameManager.Instance?.primaryPlayer is { isUltEnabled: true }) reserveButton(InputButton.Special);
    }

    public void setPause() => reserveButton(InputButton.Pause);
    public void setMap() => reserveButton(InputButton.Select);

    static int skillLevel => GameData.current.getUpgradeLevel(ShopUpgradeKind.Skill);
}
