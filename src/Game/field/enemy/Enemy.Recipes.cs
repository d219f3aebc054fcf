namespace app;

/// <summary>What the attacks of many kinds have in common. Each is announced by a mark, a flash and a sound, and by the pose of its clip.</summary>
public abstract partial class Enemy
{
    const float ThreatFrames = 14;
    static readonly Vector4 threat = new(1, 0.85f, 0.3f, 1), magicThreat = new(0.75f, 0.35f, 1, 1);

    /// <summary>Turns to its target and warns; the way is fixed from then on.</summary>
    protected ModelState createThreat<TEnum>(TEnum id) where TEnum : struct, Enum => createThreat(id, warn, setNoticeAttack);

    protected ModelState createMagicThreat<TEnum>(TEnum id) where TEnum : struct, Enum => createThreat(id, warnMagic, setNoticeMagic);

    /// <summary>Whoever breathes, roars or spits flashes like magic, but casts nothing: the mark is that of a blow.</summary>
    protected ModelState createBreathThreat<TEnum>(TEnum id) where TEnum : struct, Enum => createThreat(id, warnMagic, setNoticeAttack);

    ModelState createThreat<TEnum>(TEnum id, Action warning, Action notice) where TEnum : struct, Enum => createAttack(id)
        .addEnterEvent(faceTarget)
        .addCall(warning)
        .addEveryFrame(notice);

    protected void warn() => warn(threat, SE.threat);
    protected void warnMagic() => warn(magicThreat, SE.chant);

    void warn(Vector4 color, SoundId sound)
    {
        setSignalColor(color, ThreatFrames);
        SEManager.Instance?.RequestSE(sound, calcVolume(position));
    }

    /// <summary>Nothing will come of what it has announced.</summary>
    void endAttack()
    {
        setSignalColor(default, 0);
        cachedCollisionController?.dropLastingAttacks();
    }

    /// <summary>After the wind-up the track of the blow, its sound and its hit shape, all at once.</summary>
    protected ActionSequence createStrike(CollisionData shape, float windUp, float size = 0.8f) => createSequence()
        .addWait(windUp)
        .addSlash(size)
        .addAction(new SEAction(SE.swing), true)
        .addAction(new ColliderAction(kind.rate(shape)), true);
}
