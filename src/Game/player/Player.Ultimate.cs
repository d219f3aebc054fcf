namespace app;

/// <summary>The ultimate skill of his class.</summary>
public partial class Player
{
    const float TravellerFrames = 300, TravellerRate = 0.3f, RenewFrames = 10;

    float ultTimer;

    public bool isUlt => ultTimer > 0;
    public bool isUltEnabled => getCurrentSkillLevel(SkillKind.Ult) > 0 && data.special >= SPECIAL_MAX;

    /// <summary>A traveller holds the time of all others.</summary>
    public bool isClockTime => isUlt && isClass(PlayerClass.Traveller);

    /// <summary>For the picture of the gauge: how full it is, or how much of the skill is left.</summary>
    public float specialRate => isUlt ? ultTimer / ultDuration() : Math.Min(data.special / SPECIAL_MAX, 1);

    public float ultDuration() => isClass(PlayerClass.Traveller) ? TravellerFrames : getClassFrames(SkillKind.Ult);

    void updateUltimate()
    {
        if (isUltEnabled && !isDead && !isRestricted && AppInput.Instance is { isSpecialTrigger: true })
        {
            SEManager.Instance?.RequestSE(SE.ultimate);
            requestEffect(HeroEffects.Flare);
            (ultTimer, data.special) = (ultDuration(), 0);
        }
        if (isClockTime) DeltaTimeController.setDeltaTime(DeltaChannel.Enemy, TravellerRate, RenewFrames);
        if (isUlt) ultTimer -= deltaTime;
        for (var aura = PlayerClass.Fighter; aura <= PlayerClass.Traveller; aura++)
            if (isUlt && isClass(aura)) requestEffect(HeroEffects.Aura + (int)aura);
            else stopEffect(HeroEffects.Aura + (int)aura);
    }
}
