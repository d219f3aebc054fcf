using System.Reflection;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>Has the code compiled before it is needed: what happens for the first time in a fight is then as quick as ever after.</summary>
static class Precompiler
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Beside the game, with whatever time it leaves.</summary>
    public static void Start(params Assembly[] parts) =>
        new Thread(() => Run(parts)) { IsBackground = true, Priority = ThreadPriority.Lowest, Name = "Precompiler" }.Start();

    public static void Run(params Assembly[] parts)
    {
        foreach (var type in parts.SelectMany(part => part.GetTypes()).Where(type => !type.ContainsGenericParameters))
            foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                if (!method.ContainsGenericParameters && method.GetMethodBody() != null) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
