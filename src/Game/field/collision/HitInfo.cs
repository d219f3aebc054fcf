namespace app;

/// <summary>One hit on its way through the handlers. The attacker uses the same one for all of its hits: copy what you keep.</summary>
public sealed class HitInfo
{
    public GameModel? victim { get; internal set; }
    public GameModel? attacker { get; internal set; }
    public float directionAngle { get; internal set; }
    public float effectAngle { get; internal set; }
    public Vector3 hitPosition { get; internal set; }
    public CollisionData? data { get; internal set; }
    public HitResult result { get; internal set; }

    public AttackElement element => data?.Elem ?? AttackElement.None;

    /// <summary>What the element builds up in its victim; poison builds up nothing.</summary>
    public BadStatus badStatus => statusOf(element);
    public static BadStatus statusOf(AttackElement element) => element < AttackElement.Poison ? (BadStatus)element : BadStatus.None;

    public bool hasResult(HitResult mask) => (result & mask) != 0;
    public void addResult(HitResult mask) => result |= mask;

    public void copyFrom(HitInfo other)
    {
        (victim, attacker, data, result) = (other.victim, other.attacker, other.data, other.result);
        (directionAngle, effectAngle, hitPosition) = (other.directionAngle, other.effectAngle, other.hitPosition);
    }
}
