namespace app;

/// <summary>Hit points, healing and death.</summary>
public abstract partial class Character
{
    static readonly Vector4 healColor = new(0, 1, 0, 1);

    public virtual int hp { get; private set; } = 1;
    public virtual int maxHP { get; private set; } = 1;

    public float hpRate => (float)hp / maxHP;
    public bool isMaxHp => hp >= maxHP;
    public bool isDead => hp < 1;

    /// <summary>The fight isn't won while this is set, even when no life is left: another form is to come, or the death isn't over yet.</summary>
    public bool holdsFight { get; protected set; }

    /// <summary>It has no life left, but another form to come.</summary>
    public virtual bool comesBack => false;

    /// <summary>Its own death state sets <see cref="PersistentStatus.DieEnd"/> when it is over.</summary>
    public bool deferDieEnd { get; set; }

    public virtual void setHP(int value) => hp = value;

    public void initializeHP(int value)
    {
        setHP(value);
        maxHP = value;
    }

    public void initializeMaxHP(int value)
    {
        maxHP = value;
        setHP(Math.Min(hp, maxHP));
    }

    public void addHP(int amount) => setHP(Math.Clamp(hp + amount, 0, maxHP));
    public void fillHP() => setHP(maxHP);
    public void forceDie() => setHP(0);

    /// <summary>Heals a percentage of the maximum and gives back the percentage that was too much.</summary>
    public float addHPRate(float percent)
    {
        int missing = maxHP - hp;
        if (missing <= 0) return percent;
        float amount = lifeOf(percent);
        if (amount <= missing)
        {
            addHP(Math.Max((int)amount, 1));
            return 0;
        }
        fillHP();
        return (1 - missing / amount) * 100;
    }

    /// <summary>Heals a percentage, shows it, and gives back what was too much.</summary>
    public float healHP(float percent)
    {
        GameView.Instance?.requestNumber(cog, (int)lifeOf(percent), healColor);
        return addHPRate(percent);
    }

    /// <summary>Divided last: a hundredth is no exact number, and 30 percent of 170 would be 50.</summary>
    float lifeOf(float percent) => percent * maxHP / 100;

    public void die(GameModel? killer, ItemData? weapon = null)
    {
        addTempStatus(CharacterStatus.DieTriggered);
        addStatus(deferDieEnd ? PersistentStatus.Die : PersistentStatus.Die | PersistentStatus.DieEnd);
        onDefeated(killer, weapon);
    }

    /// <summary>Called when its life has run out: kinds enter their death state here.</summary>
    protected virtual void onDefeated(GameModel? killer, ItemData? weapon) { }

    /// <summary>Returns to its pool, or is destroyed if it has none.</summary>
    public virtual void kill()
    {
        if (!dispose()) Object.Destroy();
    }
}
