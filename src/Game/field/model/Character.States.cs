namespace app;

/// <summary>The states that all characters have. Each kind's enumeration has them by these names, in any order; a guarding form may use others.</summary>
public abstract partial class Character
{
    public int waitStateId { get; set; }
    public int damageStateId { get; set; }
    public int dieStateId { get; set; }

    /// <summary>In which it runs toward a target that is far.</summary>
    public int runStateId { get; set; }

    protected override void onStatesNamed() => useOwnStates();

    void useOwnStates() => (waitStateId, damageStateId, dieStateId, runStateId) = (findState("Wait"), findState("Damage"), findState("Die"), findState("Run"));

    /// <summary>A state of pain: it marks the character as hurt, and its end puts it back on its feet.</summary>
    public ModelState createDamage(int id) =>
        createState(id).addAction(new TempStatusAction(CharacterStatus.Damage)).addExitEvent(onDamageEnd);

    public ModelState createDamage<TEnum>(TEnum id) where TEnum : struct, Enum => createDamage(ConvertUtil.toInt(id));

    /// <summary>Enters the wait state, also anew.</summary>
    public virtual void gotoWait() => setState(waitStateId, true);
}
