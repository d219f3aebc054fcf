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
    static int compositor = -1; // the connection to Wayland's

    public static void Watch(Action end)
    {
        atEnd = end;
        try { XSetIOErrorHandler(&OnLost); }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException) { Log.Warn("Game", "A lost display won't be noticed.", fault); }
    }

    public static void FindCompositor(SDL_Window* window)
    {
        nint display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0);
        compositor = display == 0 ? -1 : wl_display_get_fd(display);
    }

    /// <summary>Whether the Wayland compositor has gone.</summary>
    public static bool HasGone() => compositor >= 0 && HearCompositor(0);

    /// <summary>Sleeps until something happens, but no longer than this.</summary>
    public static void WaitForNews(int milliseconds)
    {
        if (compositor >= 0) HearCompositor(milliseconds); else SDL_WaitEventTimeout(null, milliseconds);
    }

    /// <summary>Waits until it has something to say, and tells whether it has gone instead.</summary>
    static bool HearCompositor(int milliseconds)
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
