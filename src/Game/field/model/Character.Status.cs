namespace app;

/// <summary>The status words: one for this frame, one that lasts.</summary>
public abstract partial class Character
{
    CharacterStatus tempStatus, tempStatusOld;
    PersistentStatus persistentStatus;

    /// <summary>Raises bits until the next frame begins; that frame still sees them through <see cref="isTempStatusOld"/>.</summary>
    public void addTempStatus(CharacterStatus mask) => tempStatus |= mask;
    public bool isTempStatus(CharacterStatus mask) => (tempStatus & mask) != 0;
    public bool isTempStatusOld(CharacterStatus mask) => (tempStatusOld & mask) != 0;

    public void addStatus(PersistentStatus mask) => persistentStatus |= mask;
    public void subStatus(PersistentStatus mask) => persistentStatus &= ~mask;
    public bool isStatus(PersistentStatus mask) => (persistentStatus & mask) != 0;

    public bool isGuard => isTempStatus(CharacterStatus.Guard) || isTempStatusOld(CharacterStatus.Guard);
    public bool isCharge => isTempStatus(CharacterStatus.Charge) || isTempStatusOld(CharacterStatus.Charge);
    public bool isDeadEnd => isStatus(PersistentStatus.DieEnd);

    void resetStatus() => (tempStatus, tempStatusOld, persistentStatus) = (CharacterStatus.None, CharacterStatus.None, PersistentStatus.None);

    void rollStatus() => (tempStatusOld, tempStatus) = (tempStatus, CharacterStatus.None);
}
