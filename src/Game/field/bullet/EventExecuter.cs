namespace app;

/// <summary>One thing that happens when a bullet begins or disappears. Without a target it happens to the bullet itself.</summary>
public sealed class EventExecuter
{
    ParticleSystem? particle;
    SpriteAnimation? animation;

    public ExecuterEvent EType { get; init; }
    public ExecuterAction AType { get; init; } = ExecuterAction.Activate;
    public SceneObject? Target { get; set; }

    /// <summary>A common sound, or the place of one in the first list of the bullet's own.</summary>
    public SoundId SEID { get; init; }

    /// <summary>The sound is softer for a hero who is far away.</summary>
    public bool Attenuation { get; init; }

    public bool isSE => AType is ExecuterAction.CommonSE or ExecuterAction.SE;

    /// <summary>A sound needs no target.</summary>
    public void bind(SceneObject bullet)
    {
        if (isSE) return;
        Target ??= bullet;
        particle = Target.Get<ParticleSystem>();
        animation = Target.Get<SpriteAnimation>();
    }

    public void fire(Bullet bullet)
    {
        switch (AType)
        {
            case ExecuterAction.PlayParticle: particle?.Play(); break;
            case ExecuterAction.StopParticle: particle?.Stop(); return;
            case ExecuterAction.PlaySpriteAnimation: animation?.play(); break;
            case ExecuterAction.CommonSE:
                SEManager.Instance?.RequestSE(SEID, Attenuation ? GameModel.calcVolume(bullet.position) : SEManager.OwnVolume);
                return;
            case ExecuterAction.SE:
                bullet.requestSE(0, SEID.Entry);
                return;
        }
        Target!.Active = true;
    }

    /// <summary>With the end of the bullet's life.</summary>
    public void stop()
    {
        switch (AType)
        {
            case ExecuterAction.PlayParticle: particle?.Stop(); break;
            case ExecuterAction.PlaySpriteAnimation: animation?.stop(); break;
            case ExecuterAction.Activate: Target!.Active = false; break;
        }
    }
}
