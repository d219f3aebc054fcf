namespace app.manager;

/// <summary>Holds the play of the scene while a menu is open. What is drawn stays; tweens and the interface go on.</summary>
public sealed partial class GameManager
{
    readonly List<Component> pausedBehaviours = [];
    readonly List<ParticleSystem> pausedParticles = [];

    public bool isPause { get; private set; }

    public void requestPause()
    {
        if (isPause) return;
        collectPausable(ObjectParent);
        if (gameCamera.Exists()) collectPausable(gameCamera.Object);
        pausedBehaviours.RemoveAll(static c => !c.Enabled || c is Renderer or Camera or Lamp);
        pausedParticles.RemoveAll(static p => !p.IsPlaying);
        foreach (var behaviour in pausedBehaviours) behaviour.Enabled = false;
        foreach (var particles in pausedParticles) particles.Pause();
        isPause = true;
        setRestrict(true);
    }

    public void resume()
    {
        if (!isPause) return;
        foreach (var behaviour in pausedBehaviours) if (behaviour.Exists()) behaviour.Enabled = true;
        foreach (var particles in pausedParticles) if (particles.Exists()) particles.Resume();
        pausedBehaviours.Clear();
        pausedParticles.Clear();
        isPause = false;
        setRestrict(false);
    }

    void collectPausable(SceneObject node)
    {
        node.GetAllBelow(pausedBehaviours);
        node.GetAllBelow(pausedParticles);
    }

    public bool restrictInput { get; private set; }

    public void setRestrict(bool on)
    {
        restrictInput = on;
        AppInput.Instance?.setRestrictInput();
    }
}
