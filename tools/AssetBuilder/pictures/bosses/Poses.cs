using System.Reflection;

/// <summary>What all poses have in common.</summary>
public static class Poses
{
    /// <summary>A pose on the way to the next one: its numbers glide, and whatever else it says is already that of the next one.</summary>
    public static TPose Toward<TPose>(this TPose pose, TPose next, float share) where TPose : struct
    {
        object between = next;
        foreach (var number in Numbers<TPose>.All) number.SetValue(between, float.Lerp((float)number.GetValue(pose)!, (float)number.GetValue(next)!, share));
        return (TPose)between;
    }

    static class Numbers<TPose>
    {
        public static readonly PropertyInfo[] All = [.. typeof(TPose).GetProperties().Where(p => p.PropertyType == typeof(float) && p.CanWrite)];
    }
}
