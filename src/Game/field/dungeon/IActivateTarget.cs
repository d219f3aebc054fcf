namespace app;

/// <summary>Something in the scene that lives only near the camera.</summary>
public interface IActivateTarget
{
    bool isHidden { get; }
    Vector3 position { get; }
    SceneObject Object { get; }
}
