namespace app;

/// <summary>A thing that a weapon shows now and then. Out of sight it is kept for ten seconds after it was made.</summary>
public sealed class SubObjectInstance
{
    const float LifeFrames = 600;

    Template? template;
    float timer;

    public SceneObject? instance { get; private set; }

    public void set(SceneObject instance, Template template) => (this.instance, this.template, timer) = (instance, template, LifeFrames);

    /// <summary>Shows it again where it was, if it is one of these and free.</summary>
    public bool reactivate(Template template)
    {
        if (template != this.template || isDestroyed() || instance!.Active) return false;
        return instance.Active = true;
    }

    public bool isDestroyed() => !instance.Exists();

    /// <summary>What is in sight when its time runs out stays for good.</summary>
    public void update(float delta)
    {
        if (timer <= 0) return;
        timer -= delta;
        if (timer <= 0 && instance is { Active: false }) instance.Destroy();
    }
}
