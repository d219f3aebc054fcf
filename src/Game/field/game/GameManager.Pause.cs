namespace app.manager;

/// <summary>Holds the play of the scene while a menu is open. What is drawn stays; tweens and the interface go on.</summary>
public sealed partial class GameManager
{
    readonly List<Component> pausedBehaviours = [];
    readonly List<ParticleSystem> pausedParticles = [];
    readonly List<TrailRenderer> pausedTrails = [];

    public bool isPause { get; private set; }

    /// <summary>The field stands still: from the pause to the step after it, so whoever counts time for the field waits as long.</summary>
    public bool isHeld { get; private set; }

    public void requestPause()
    {
        if (isPause) return;
        isPause = true;
        setRestrict(true);
        if (isHeld) return;
        isHeld = true;
        collectPausable(ObjectParent);
        if (gameCamera.Exists()) collectPausable(gameCamera.Object);
        pausedBehaviours.RemoveAll(static behaviour => !isPausable(behaviour));
        pausedParticles.RemoveAll(static p => !p.IsPlaying);
        foreach (var behaviour in pausedBehaviours) behaviour.Enabled = false;
        foreach (var particles in pausedParticles) particles.Pause();
        foreach (var trail in pausedTrails) trail.IsPaused = true;
    }

    /// <summary>Play goes on with the next step.</summary>
    public void resume()
    {
        if (!isPause) return;
        isPause = false;
        setRestrict(false);
        World.AfterStep(awaken);
    }

    void awaken()
    {
        if (isPause || !isHeld) return;
        isHeld = false;
        foreach (var behaviour in pausedBehaviours) if (behaviour.Exists()) behaviour.Enabled = true;
        foreach (var particles in pausedParticles) if (particles.Exists()) particles.Resume();
        foreach (var trail in pausedTrails) trail.IsPaused = false;
        pausedBehaviours.Clear();
        pausedParticles.Clear();
        pausedTrails.Clear();
    }

    /// <summary>What only draws goes on.</summary>
    static bool isPausable(Component behaviour) => behaviour.Enabled && behaviour is not (Renderer or Camera or Lamp);

    void collectPausable(SceneObject node)
    {
        node.GetAllBelow(pausedBehaviours);
        node.GetAllBelow(pausedParticles);
        node.GetAllBelow(pausedTrails);
    }

    public bool restrictInput { get; private set; }

    public void setRestrict(bool on)
    {
        restrictInput = on;
        AppInput.Instance?.setRestrictInput();
    }
}
