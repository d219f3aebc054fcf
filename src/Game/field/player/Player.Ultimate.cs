namespace app;

/// <summary>The ultimate skill of his class.</summary>
public partial class Player
{
    const float TravellerFrames = 300, TravellerRate = 0.3f, RenewFrames = 10, UltimateShake = 5, ShakeFrames = 16;

    float ultTimer;

    /// <summary>Frames since his last ultimate skill began.</summary>
    public float ultAge { get; private set; } = float.MaxValue;

    public bool isUlt => ultTimer > 0;

    /// <summary>Frames until the skill ends.</summary>
    public float ultLeft => Math.Max(ultTimer, 0);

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
            requestEffect(HeroEffects.Flare + characterData.classId);
            (ultTimer, ultAge, data.special) = (ultDuration(), 0, 0);
        }
        else showUltimate();
        if (isClockTime) DeltaTimeController.setDeltaTime(DeltaChannel.Enemy, TravellerRate, RenewFrames);
        if (isUlt) ultTimer -= deltaTime;
        for (var aura = PlayerClass.Fighter; aura <= PlayerClass.Traveller; aura++)
            if (isUlt && !isDead && ultAge >= UltimateLight.Strikes && isClass(aura)) requestEffect(HeroEffects.Aura + (int)aura);
            else stopEffect(HeroEffects.Aura + (int)aura);
    }

    /// <summary>The light has run in to his feet, and strikes.</summary>
    void showUltimate()
    {
        bool gathered = ultAge < UltimateLight.Strikes;
        ultAge += deltaTime;
        if (!gathered || ultAge < UltimateLight.Strikes) return;
        requestEffect(HeroEffects.Embers + characterData.classId);
        GameManager.Instance?.gameCamera?.RequestCameraShake(UltimateShake, ShakeFrames, CameraShakeKind.Vertical);
    }
}
