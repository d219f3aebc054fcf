using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A figure of several pictures that sorts as one, by its foot. Pictures below it on other layers, such as a shadow or a life bar, sort by
/// themselves.
/// </summary>
public sealed class SortingGroup : Renderer
{
    readonly List<Renderer> members = [];
    long drawn;

    /// <summary>Finds the ground below whoever leaps, or else he would get behind what he stands before.</summary>
    public Func<Vector3>? Ground { get; init; }

    /// <summary>The place by which it sorts.</summary>
    public Vector3 Foot => Ground?.Invoke() ?? Object.Position;

    internal void Add(Renderer member, long picture)
    {
        if (drawn != picture) members.Clear();
        drawn = picture;
        members.Add(member);
    }

    internal bool IsBegun(long picture) => drawn == picture;

    /// <summary>Members keep their order from picture to picture, so there is next to nothing to sort.</summary>
    public override void Draw(Batch batch)
    {
        var sorted = CollectionsMarshal.AsSpan(members);
        for (int i = 1; i < sorted.Length; i++)
        {
            var member = sorted[i];
            int at = i;
            for (; at > 0 && IsBefore(member, sorted[at - 1]); at--) sorted[at] = sorted[at - 1];
            sorted[at] = member;
        }
        foreach (var member in sorted) member.DrawSafely(batch);
    }

    static bool IsBefore(Renderer a, Renderer b) => a.Order != b.Order ? a.Order < b.Order : a.Age < b.Age;

    protected override void OnCreate() => Object.Group = this;
}
