namespace app.vfx;

/// <summary>Hides its object when its particles have gone.</summary>
[Runs(Phase.Effects)]
public sealed class ParticleSystemDeactivator : Component
{
    ParticleSystem? particle;

    protected override void OnCreate() => particle = Object.Get<ParticleSystem>();

    protected override void OnUpdate()
    {
        if (particle is not { IsAlive: true }) Object.Active = false;
    }
}
