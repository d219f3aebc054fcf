namespace app;

/// <summary>The states that all characters have, by their numbers: a guarding form may use others.</summary>
public abstract partial class Character
{
    public int waitStateId { get; set; }
    public int damageStateId { get; set; } = 1;
    public int dieStateId { get; set; } = 2;

    /// <summary>In which it runs toward a target that is far.</summary>
    public int runStateId { get; set; } = 3;

    /// <summary>A state of pain: it marks the character as hurt, and its end puts it back on its feet.</summary>
    public ModelState createDamage(int id) =>
        createState(id).addAction(new TempStatusAction(CharacterStatus.Damage)).addExitEvent(onDamageEnd);

    public ModelState createDamage<TEnum>(TEnum id) where TEnum : struct, Enum => createDamage(ConvertUtil.toInt(id));

    /// <summary>Enters the wait state, also anew.</summary>
    public virtual void gotoWait() => setState(waitStateId, true);
}
