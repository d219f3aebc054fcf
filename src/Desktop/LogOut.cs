using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Windows tells a window that its user logs out, and ends the program as soon as that has answered. SDL passes nothing of it on.</summary>
static unsafe partial class LogOut
{
    const uint EndSession = 0x16;
    const int Procedure = -4;

    static Action? atEnd;
    static nint answer; // SDL's own, to all other messages

    public static void Watch(SDL_Window* window, Action end)
    {
        atEnd = end;
        nint handle = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        answer = SetWindowLongPtrW(handle, Procedure, &OnMessage);
    }

    /// <param name="first">For the end of a session: 0 where another program has held it up.</param>
    [UnmanagedCallersOnly]
    static nint OnMessage(nint window, uint message, nint first, nint second)
    {
        if (message != EndSession || first == 0) return CallWindowProcW(answer, window, message, first, second);
        try { atEnd?.Invoke(); }
        catch (Exception fault) { Log.Error("Game", "The end was cut short", fault); }
        return 0;
    }

    [LibraryImport("user32")]
    private static partial nint SetWindowLongPtrW(nint window, int place, delegate* unmanaged<nint, uint, nint, nint, nint> procedure);

    [LibraryImport("user32")]
    private static partial nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
