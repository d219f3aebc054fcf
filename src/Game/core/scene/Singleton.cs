namespace app.manager;

/// <summary>The base of a scene's managers: the first one of each class is reached through <see cref="Instance"/> until it is destroyed.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static T? instance;

    public static T? Instance => instance.Exists() && instance.World == World.Current ? instance : null;

    protected override void OnCreate()
    {
        if (Instance == null) instance = (T)this;
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
