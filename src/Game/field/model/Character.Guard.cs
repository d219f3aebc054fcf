namespace app;

/// <summary>What keeps a character on its feet.</summary>
public abstract partial class Character
{
    public float durability { get; set; }
    public float maxDurability => characterParameter.Durability * (isElite ? 1.5f : 1);
    public float durabilityRate => durability / maxDurability;

    /// <summary>In its guarding form: hits take its guard points first.</summary>
    public bool isGuarding { get; set; }
    public int guardPoint { get; private set; }

    public void setGuardPoint(int points) => guardPoint = points;

    /// <summary>Ends the guarding form, which may have had states of its own.</summary>
    public virtual void breakGuard()
    {
        isGuarding = false;
        useOwnStates();
    }

    public void resetDurability() => durability = maxDurability;

    /// <summary>When the damage state is left.</summary>
    public virtual void onDamageEnd() => resetDurability();

    public void resetDurabilityAndWait()
    {
        resetDurability();
        gotoWait();
    }

    void recoverDurability() => durability = Math.Min(durability + characterParameter.DurabilityRecovery * deltaTime, maxDurability);
}
