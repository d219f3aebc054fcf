namespace app;

/// <summary>
/// Elements build up in gauges; a full one breaks out for a while and shuts the others out. Fire burns, ice slows.
/// </summary>
public abstract partial class Character
{
    const float Full = 100, Decay = 0.05f, HoldFrames = 10, StatusFrames = 300, BossStatusFrames = 180, BurnFrames = 30, TintFrames = 10;
    const int BurnPart = 50, BossBurnPart = 300;

    readonly float[] badStatusGauges = new float[(int)BadStatus.Max];
    BadStatus badStatusElement;
    float badStatusTimer, gaugeHoldTimer, burnTimer;

    public bool isBadStatus(BadStatus element) => badStatusTimer > 0 && badStatusElement == element;
    public float getBadStatusGauge(BadStatus element) => badStatusGauges[(int)element];

    public void addBadStatus(BadStatus element, float amount)
    {
        if (badStatusTimer > 0) return;
        gaugeHoldTimer = HoldFrames;
        if ((badStatusGauges[(int)element] += amount) >= Full) startBadStatus(element);
    }

    void startBadStatus(BadStatus element)
    {
        Array.Clear(badStatusGauges);
        (badStatusElement, badStatusTimer, burnTimer) = (element, isBoss ? BossStatusFrames : StatusFrames, 0);
    }

    void decayGauges()
    {
        if (gaugeHoldTimer > 0) gaugeHoldTimer -= deltaTime;
        else foreach (ref float gauge in badStatusGauges.AsSpan()) gauge = Math.Max(gauge - Decay * deltaTime, 0);
    }

    void updateBadStatus()
    {
        if (isDead || badStatusTimer <= 0) return;
        setColor(colorOf(badStatusElement), TintFrames);
        if (badStatusElement == BadStatus.Fire) burn();
        badStatusTimer -= deltaTime;
        if (badStatusTimer > 0) return;
        Array.Clear(badStatusGauges);
        (gaugeHoldTimer, badStatusElement) = (0, BadStatus.None);
    }

    /// <summary>Neither the hero nor those who must not die burn to death.</summary>
    void burn()
    {
        burnTimer -= deltaTime;
        if (burnTimer > 0) return;
        burnTimer += BurnFrames;
        bool isSpared = category == ModelCategory.Player || characterParameter.hasFlag(CharacterFlags.NoDie);
        int damage = Math.Max(maxHP / (isBoss ? BossBurnPart : BurnPart), 1);
        if (isSpared) damage = Math.Min(damage, hp - 1);
        if (damage <= 0) return;

        setHP(hp - damage);
        GUIManager.Instance?.requestNumber(cog, damage, ColorResource.ElementColors.damageOverTime);
        if (isDead) die(category == ModelCategory.Enemy ? GameManager.Instance?.primaryPlayer : null);
    }

    protected static Vector4 colorOf(BadStatus element) => element switch
    {
        BadStatus.Fire => ColorResource.ElementColors.fire,
        BadStatus.Ice => ColorResource.ElementColors.ice,
        BadStatus.Thunder => ColorResource.ElementColors.thunder,
        BadStatus.Light => ColorResource.ElementColors.light,
        BadStatus.Dark => ColorResource.ElementColors.dark,
        _ => ColorResource.ElementColors.damageOverTime,
    };
}
