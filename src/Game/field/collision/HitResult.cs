namespace app;

/// <summary>What the handlers of a hit can answer.</summary>
[Flags]
public enum HitResult
{
    None = 0,
    NoEffect = 1,
    NoHitEffect = 2,
    Guarded = 4,
    NoDamageValue = 8,
    NoDie = 0x10,
    /// <summary>The attack touches this victim no second time in this step, however many bodies it has.</summary>
    Once = 0x20,
    /// <summary>Said by the attacker: nothing happens to the victim.</summary>
    NoHit = 0x40,
    ListenerNoEffect = 0x80,
    Evaded = 0x100,
}
