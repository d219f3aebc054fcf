namespace app;

public static class HierarchyUtil
{
    public static void destroyChildren(SceneObject parent)
    {
        foreach (var child in parent.Children) child.Destroy();
    }

    /// <summary>Without a parent the object stays where it is.</summary>
    public static void setParent(SceneObject thing, SceneObject? parent)
    {
        if (parent.Exists()) thing.SetParent(parent);
    }

    public static bool isActive(SceneObject? thing) => thing.Exists() && thing.IsActiveInScene;
}
