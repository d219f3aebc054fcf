using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which callbacks a component class overrides and when they run; looked up once for each class, so that idle components cost nothing.</summary>
sealed class Callbacks
{
    static readonly ConcurrentDictionary<Type, Callbacks> Known = new();

    public readonly bool Starts, Updates, LateUpdates;
    public readonly Phase Phase = Phase.Models;
    public readonly Late Late = Late.Models;

    public static Callbacks Of(Type type) => Known.GetOrAdd(type, t => new Callbacks(t));

    Callbacks(Type type)
    {
        bool Overrides(string name) =>
            type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
        (Starts, Updates, LateUpdates) = (Overrides("OnStart"), Overrides("OnUpdate"), Overrides("OnLateUpdate"));
        if (type.GetCustomAttribute<RunsAttribute>(true) is { } runs) (Phase, Late) = (runs.Update, runs.Late);
    }
}
