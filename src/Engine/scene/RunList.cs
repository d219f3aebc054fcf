/*
 * Calls one callback on its components, in order of age. Add only queues; Run merges the queue
 * first, so what is added during a run waits for the next. The same pass closes the gaps and
 * clears the listed flag of whatever drops out.
 */
namespace Engine;

/// <summary>The components that run in one phase, oldest first. Those that were hidden fall out by themselves at the next run.</summary>
sealed class RunList(Callback callback)
{
    readonly List<Component> running = new(256), added = new(256); // room for a fight
    readonly bool late = callback == Callback.LateUpdate;

    public void Add(Component component) => added.Add(component);

    public void Run(long step)
    {
        Merge();
        int kept = 0;
        for (int i = 0; i < running.Count; i++)
        {
            var component = running[i];
            // An update waits for the step after the showing, a late update does not. IsShown is
            // read again below because the callback may hide its own component.
            if (component.IsShown && !component.Destroyed && (late || component.ShownAt < step)) component.Call(callback);
            if (component.IsShown) running[kept++] = component;
            else if (late) component.LateListed = false;
            else component.UpdateListed = false;
        }
        running.RemoveRange(kept, running.Count - kept);
    }

    void Merge()
    {
        if (added.Count > 32)
        {
            running.AddRange(added);
            running.Sort(static (a, b) => a.Age.CompareTo(b.Age));
        }
        else
        {
            foreach (var component in added)
            {
                int at = running.Count;
                while (at > 0 && running[at - 1].Age > component.Age) at--;
                running.Insert(at, component);
            }
        }
        added.Clear();
    }
}
