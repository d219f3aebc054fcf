namespace app;

/// <summary>Starts one of the model's effects.</summary>
public sealed class ParticleAction(int effectIndex, bool stopAtExit = false) : ModelAction
{
    ParticleSystem? particle;

    /// <summary>Leaves the effect's own turn and size.</summary>
    public bool keepTransform { get; init; }

    /// <summary>Holds the state until the last particle has gone.</summary>
    public bool waitWhilePlaying { get; init; }

    /// <summary>Puts the effect where the model is at the start.</summary>
    public bool placeAtModel { get; init; }

    internal override bool goesOnAlone => stopAtExit;

    public override void start()
    {
        base.start();
        particle = model.requestEffect(effectIndex, keepTransform: keepTransform);
        if (!waitWhilePlaying) isFinished = true;
        if (placeAtModel && particle != null) particle.Object.Position = model.position;
    }

    public override void update()
    {
        if (waitWhilePlaying) isFinished = !particle.Exists() || !particle.IsAlive;
    }

    public override void exit()
    {
        if (stopAtExit) model.stopEffect(effectIndex);
        particle = null;
    }
}
