namespace app;

/// <summary>What is seen of how he feels.</summary>
public partial class Player
{
    const float ClosedFrames = 6, WinceFrames = 20, DyingFlash = 5, DyingPulse = 0.1f, BarrierPulse = 0.2f, BarrierFades = 0.08f;
    static readonly Vector4 barrierColorA = new(0.38f, 1, 0.9f, 0.4f), barrierColorB = new(0.38f, 0.65f, 1, 0.4f);

    float blinkTimer, dyingBlinkTime;
    bool isBlinking;

    /// <summary>Round him after a roll in the last moment.</summary>
    public SpriteRenderer? Barrier { get; init; }

    void blinkEyes()
    {
        if (isStatus(PersistentStatus.Die)) return; // they stay closed
        blinkTimer -= deltaTime;
        if (blinkTimer > 0) return;
        isBlinking = !isBlinking;
        blinkTimer = isBlinking ? ClosedFrames : RandomUtil.range(RandomUtil.looks, 10f, 180f);
        show(BodySpriteSlot.Eye, isBlinking ? HeroSprites.closedEyes : HeroSprites.eyes[characterData.eye]);
    }

    /// <summary>It hurts. A long blink, so his eyes open by themselves.</summary>
    void wince()
    {
        (isBlinking, blinkTimer) = (true, WinceFrames);
        show(BodySpriteSlot.Eye, HeroSprites.wince);
    }

    /// <summary>He pulses red while little life is left.</summary>
    void showWeakness()
    {
        if (!isDying || isDead) return;
        dyingBlinkTime += deltaTime;
        float paleness = 1 - pulse(dyingBlinkTime * DyingPulse);
        setColor(new(1, isPoisoned ? 0 : paleness, paleness, 1), DyingFlash); // a poisoned one stays purple between two flashes
    }

    void showBarrier()
    {
        if (Barrier == null) return;
        if (isJustDodge)
        {
            Barrier.Enabled = true;
            Barrier.Color = Vector4.Lerp(barrierColorA, barrierColorB, pulse(justDodgeTimer * BarrierPulse));
        }
        else if (Barrier.Enabled && (Barrier.Alpha = Math.Max(Barrier.Alpha - BarrierFades * deltaTime, 0)) <= 0) Barrier.Enabled = false;
    }

    static float pulse(float time) => (MathF.Sin(time) + 1) / 2;
}
