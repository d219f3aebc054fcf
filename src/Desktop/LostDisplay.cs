using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>When an X display goes away, its library ends the program on the spot. This has the last word.</summary>
static unsafe partial class LostDisplay
{
    static Action? atEnd;

    public static void Watch(Action end)
    {
        atEnd = end;
        try { XSetIOErrorHandler(&OnLost); }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException) { Log.Warn("Game", "A lost display won't be noticed.", fault); }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnLost(nint display)
    {
        try { atEnd?.Invoke(); }
        catch (Exception fault) { Log.Error("Game", "The end was cut short", fault); }
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
