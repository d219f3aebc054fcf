namespace app;

/// <summary>Poison builds up in a gauge; a full one hurts until it has run out.</summary>
public partial class Player
{
    const float POISON_MAX = 90, HitPoison = 30, MistPoison = 2.5f, TilePoison = 1.2f, PoisonHold = 130, PoisonDecay = 0.5f, PoisonTick = 30;
    const float PoisonFlash = 2; // the first of them is over before he is seen
    const int PoisonPart = 80;
    static readonly Vector4 purple = new(1, 0, 1, 1);

    float poisonGauge, poisonHoldTimer, poisonTimer;

    public bool isPoisoned { get; private set; }

    public float poisonRate => poisonGauge / POISON_MAX;

    public void resetPoison() => (poisonGauge, poisonTimer, isPoisoned) = (0, 0, false);

    void addPoison(float amount)
    {
        if (isNPC) return;
        poisonGauge = Math.Min(poisonGauge + amount, POISON_MAX);
        isPoisoned |= poisonGauge >= POISON_MAX;
        poisonHoldTimer = PoisonHold;
    }

    void updatePoison()
    {
        if (tileAttribute == TileAttribute.Poison && noDamageTimer <= 0) addPoison(TilePoison * deltaTime);
        if (poisonHoldTimer > 0) poisonHoldTimer -= deltaTime;
        else poisonGauge = Math.Max(poisonGauge - PoisonDecay * deltaTime, 0);
        isPoisoned &= poisonGauge > 0;
        if (!isPoisoned || isDead || isState(PlayerStateId.GateJump)) return;

        setColor(purple, PoisonFlash);
        poisonTimer -= deltaTime;
        if (poisonTimer > 0) return;
        poisonTimer += PoisonTick;
        int damage = Math.Min(Math.Max(maxHP / PoisonPart, 1), maxHP - 1);
        if (damage > 0) loseHP(damage, ColorResource.ElementColors.poison);
    }
}
