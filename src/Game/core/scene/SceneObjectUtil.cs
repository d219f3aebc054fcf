using System.Text;

namespace app;

public static class SceneObjectUtil
{
    /// <summary>The side of a cell of the floor, in units.</summary>
    public const float CellSize = 32;

    public static float toPixel(float value) => value * CellSize;
    public static float toPixel(float value, float scale) => value * CellSize * scale;
    public static float toPixel(int value) => value * CellSize;

    /// <summary>The first child of this name, or a child's child; the order of the children decides.</summary>
    public static SceneObject? findChild(Component component, string name)
    {
        foreach (var child in component.Object.Children)
        {
            if (child.Exists() && child.Name == name) return child;
            if (child.Find(name) is { } below) return below;
        }
        return null;
    }

    public static void setStartColor(ParticleSystem particles, Vector4 color) => particles.StartColor = color;

    public static StringBuilder beginColor(StringBuilder text, string color) => text.Append("<color=").Append(color).Append('>');
    public static StringBuilder endColor(StringBuilder text) => text.Append("</color>");
}
