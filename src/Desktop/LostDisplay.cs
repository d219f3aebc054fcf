using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// When a display goes away, a library ends the program on the spot: X's own, and on Wayland the one that draws the title bars for GNOME. This has
/// the last word with X; a Wayland compositor must be asked before SDL turns to it.
/// </summary>
static unsafe partial class LostDisplay
{
    static Action? atEnd;

    public static void Watch(Action end)
    {
        atEnd = end;
        try { XSetIOErrorHandler(&OnLost); }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException) { Log.Warn("Game", "A lost display won't be noticed.", fault); }
    }

    /// <summary>The connection to the window's Wayland compositor; -1 on other systems.</summary>
    public static int FindCompositor(SDL_Window* window)
    {
        nint display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0);
        return display == 0 ? -1 : wl_display_get_fd(display);
    }

    /// <summary>Waits until the compositor has something to say, and tells whether it has gone instead.</summary>
    public static bool IsGone(int compositor, int milliseconds = 0)
    {
        const short hasNews = 1, hasGone = 16;
        var wait = new Wait { Connection = compositor, For = hasNews };
        return poll(&wait, 1, milliseconds) > 0 && (wait.Found & hasGone) != 0;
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

    [LibraryImport("libwayland-client.so.0")]
    private static partial int wl_display_get_fd(nint display);

    [LibraryImport("libc")]
    private static partial int poll(Wait* waits, nuint count, int milliseconds);

    struct Wait
    {
        public int Connection;
        public short For, Found;
    }
}
