namespace app.manager;

/// <summary>Holds the play of the scene while a menu is open. What is drawn stays; tweens and the interface go on.</summary>
public sealed partial class GameManager
{
    readonly List<Component> pausedBehaviours = [];

    public bool isPause { get; private set; }

    public void requestPause()
    {
        if (isPause) return;
        ObjectParent.GetAllBelow(pausedBehaviours);
        pausedBehaviours.RemoveAll(static c => !c.Enabled || c is Renderer);
        foreach (var behaviour in pausedBehaviours) behaviour.Enabled = false;
        isPause = true;
        setRestrict(true);
    }

    public void resume()
    {
        if (!isPause) return;
        foreach (var behaviour in pausedBehaviours) if (behaviour.Exists()) behaviour.Enabled = true;
        pausedBehaviours.Clear();
        isPause = false;
        setRestrict(false);
    }

    public bool restrictInput { get; private set; }

    public void setRestrict(bool on)
    {
        restrictInput = on;
        AppInput.Instance?.setRestrictInput();
    }
}
