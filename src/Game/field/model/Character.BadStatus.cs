namespace app;

/// <summary>
/// Elements build up in gauges; a full one breaks out for a while and shuts the others out. Fire burns, ice slows.
/// </summary>
public abstract partial class Character
{
    const float Full = 100, Decay = 0.05f, HoldFrames = 10, StatusFrames = 300, BossStatusFrames = 180, BurnFrames = 30, TintFrames = 10;
    const int BurnPart = 50, BossBurnPart = 300;

    /// <summary>A picture with a raised sword or wings reaches far above its body.</summary>
    const float HighestMiddle = 64;

    readonly float[] badStatusGauges = new float[(int)BadStatus.Max];
    BadStatus badStatusElement;
    PoolRef<PooledEffect> badStatusEffect;
    float badStatusTimer, gaugeHoldTimer, burnTimer;

    public bool isBadStatus(BadStatus element) => badStatusTimer > 0 && badStatusElement == element;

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
        endBadStatusEffect();
        if (GameManager.Instance?.requestEffect(PoolKind.BadStatus) is not { } effect) return;
        effect.color = ColorResource.ElementColors.of(element);
        var (body, place) = (BodyTransform ?? Object, new Vector3(0, Math.Min(bodyMiddle, HighestMiddle), 0));
        // A boss of several pieces can hang far above its own place, or below it: its largest one is seen best.
        if (isBoss && body.Get<SpriteRenderer>() == null
            && LinkedSprites.Where(static part => part is { IsShown: true, Sprite: not null }).MaxBy(static part => part.Sprite!.Width * part.Sprite.Height) is { } piece)
            (body, place) = (piece.Object, new(piece.Sprite!.Left + piece.Sprite.Width / 2, -piece.Sprite.Top - piece.Sprite.Height / 2, 0));
        effect.setConstrain(body, place);
        badStatusEffect = effect;
    }

    void endBadStatusEffect() => badStatusEffect.value?.dispose();

    void resetBadStatus()
    {
        Array.Clear(badStatusGauges);
        (badStatusElement, badStatusTimer, gaugeHoldTimer) = (BadStatus.None, 0, 0);
    }

    void decayGauges()
    {
        if (gaugeHoldTimer > 0) gaugeHoldTimer -= deltaTime;
        else foreach (ref float gauge in badStatusGauges.AsSpan()) gauge = Math.Max(gauge - Decay * deltaTime, 0);
    }

    void updateBadStatus()
    {
        if (isDead) resetBadStatus(); // also for whoever gets up again in another form
        if (badStatusTimer <= 0)
        {
            endBadStatusEffect();
            return;
        }
        setColor(ColorResource.ElementColors.of(badStatusElement), TintFrames);
        if (badStatusElement == BadStatus.Fire) burn();
        badStatusTimer -= deltaTime;
        if (badStatusTimer <= 0) resetBadStatus();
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
        GameView.Instance?.requestNumber(cog, damage, ColorResource.ElementColors.damageOverTime);
        if (isDead) die(GameManager.Instance?.primaryPlayer);
    }
}
