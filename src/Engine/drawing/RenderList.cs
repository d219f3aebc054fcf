namespace Engine;

/// <summary>Everything that is drawn. Only shown renderers are listed, so that idle objects cost nothing.</summary>
public sealed class RenderList
{
    readonly List<Renderer> shown = [];
    Renderer[] drawn = new Renderer[1024];
    ulong[] keys = new ulong[1024]; // bits: 4 layer, 12 order, 24 nearness, 24 age
    int count;

    internal void Add(Renderer renderer)
    {
        if (renderer.Listed) return;
        renderer.Listed = true;
        if (shown.Count == shown.Capacity) DropHidden(); // nobody else does where no picture is drawn
        shown.Add(renderer);
    }

    /// <summary>Sorts what the camera sees and hands it to the batch.</summary>
    public void Draw(Batch batch, in View view)
    {
        DropHidden();
        (batch.View, count) = (view, 0);
        long picture = batch.Pages.Picture;
        foreach (var renderer in shown)
            if (renderer is not SortingGroup && renderer.IsInView(view)) Enter(renderer, picture, view);
        keys.AsSpan(0, count).Sort(drawn.AsSpan(0, count));
        for (int i = 0; i < count; i++) drawn[i].DrawSafely(batch);
        drawn.AsSpan(0, count).Clear(); // or it would keep whole floors alive that have gone
    }

    /// <summary>Draws the floors, which hide all that is behind them.</summary>
    public void DrawSolid(Batch batch, in View view)
    {
        foreach (var renderer in shown)
        {
            if (renderer is not ISolid solid || !renderer.IsShown) continue;
            try { solid.DrawSolid(batch, view); }
            catch (Exception fault) { renderer.SwitchOff(fault); }
        }
    }

    void Enter(Renderer renderer, long picture, in View view)
    {
        if (GroupOf(renderer) is { } group)
        {
            if (!group.IsBegun(picture)) Enter(group, picture, view);
            group.Add(renderer, picture);
            return;
        }
        if (count == keys.Length)
        {
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref drawn, count * 2);
        }
        var foot = renderer is SortingGroup figure ? figure.Foot : renderer.Object.Position;
        keys[count] = (ulong)renderer.Layer << 60 | (ulong)Math.Clamp(renderer.Order + 2048, 0, 4095) << 48
            | (ulong)Math.Clamp((16384 - view.Distance(foot)) * 512, 0, 0xFFFFFF) << 24 | (ulong)renderer.Age & 0xFFFFFF;
        drawn[count++] = renderer;
    }

    static SortingGroup? GroupOf(Renderer renderer)
    {
        for (var at = renderer is SortingGroup ? renderer.Object.Parent : renderer.Object; at != null; at = at.Parent)
            if (at.Group is { IsShown: true } group) return group.Layer == renderer.Layer ? group : null;
        return null;
    }

    void DropHidden()
    {
        int kept = 0;
        for (int i = 0; i < shown.Count; i++)
            if (shown[i].IsShown) shown[kept++] = shown[i];
            else shown[i].Listed = false;
        shown.RemoveRange(kept, shown.Count - kept);
    }
}
